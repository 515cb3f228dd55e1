/*
 * Holds the form of one Thai address and hands the finished address to whoever asked for it. The
 * typed parts sit in fields of their own, while province, district, subdistrict and postal code
 * form one field that is filled through a chain of lists. For each list `searchArea` calls back
 * with the names chosen so far, and `findNames` asks the bank for the next ones. `confirm` then
 * joins both halves and adds the lines to read.
 */
import { PageHolder } from '../../journey/PageHolder'
import { searchArea } from '../../ui/form/searchArea'
import { dialogTextKeys } from '../parts/dialogKeys'
import type { VoskJourney } from '../VoskJourney'
import { type Area, addressForm } from './addressForm'
import { inquiryAddress, inquiryProvince } from './operations'
import { formatAddress, type VoskAddress } from './VoskAddress'

export interface AddressInput {
  title: string
  address?: VoskAddress
  /** What the button says. */
  button?: string
  /**
   * `confirm` calls it with the whole address and the page's way back with nothing, so a caller
   * has to be ready for both.
   */
  done(address?: VoskAddress): void
}

/** The lists that lead to an area. All but the first one name where their places lie. */
const lists = {
  addressProvince: { title: 'จังหวัดในประเทศไทย', hint: 'ค้นหาจังหวัด' },
  addressDistrict: { name: 'district', title: 'เขต/อำเภอใน', hint: 'ค้นหาเขต/อำเภอ' },
  addressSubdistrict: { name: 'subdistrict', title: 'แขวง/ตำบลใน', hint: 'ค้นหาแขวง/ตำบล' },
  addressZipCode: { name: 'postalCode', title: 'รหัสไปรษณีย์ใน', hint: 'ค้นหารหัสไปรษณีย์' },
} as const

/** Asks for one address in Thailand. */
export class VoskAddressHolder extends PageHolder<VoskJourney, AddressInput> {
  /**
   * Set up after the parent's constructor has run, so `input` has to be in place by then.
   */
  readonly form = addressForm(this.input.address)

  async chooseArea() {
    const area = await searchArea<Area>(
      this.journey.navigator,
      {},
      {
        parts: ['addressProvince', 'addressDistrict', 'addressSubdistrict', 'addressZipCode'],
        // The title ends with the name chosen last: after "เชียงใหม่" and "เมือง" it is
        // "แขวง/ตำบลใน เมือง". This relies on `area` getting its keys in the order of the lists;
        // while it is empty, the title stands alone.
        page: (part, area) => ({
          title: [lists[part].title, ...Object.values(area).slice(-1)].join(' '),
          hint: lists[part].hint,
          keys: 'VOSKAddressKey',
          barKey: 'search_bar',
          listKey: 'VOSKAddressKey.provinceListView',
          fromFirstSign: true,
        }),
        find: (part, area) => this.findNames(part, area),
      },
    )
    // The four parts are replaced together, so a district never stands beside another province.
    // Without a result the former area stays.
    if (area) this.form.fields.area.value = area
  }

  /**
   * Gives the names for one list, or undefined when there is no reply or a refusal, which is shown
   * first. The names come as the bank sent them, so some may be missing or repeated.
   */
  private async findNames(part: keyof Area, area: Area) {
    const { api } = this.journey
    const { addressProvince: province, addressDistrict, addressSubdistrict } = area
    const places = {
      province: province ?? '',
      district: addressDistrict ?? '',
      subDistrict: addressSubdistrict ?? '',
      postalCode: '',
    }
    // Until a province is chosen there is nothing to look up places by, so the list of provinces
    // is asked for instead.
    const reply = await this.patiently(async () =>
      province ? api.call(inquiryAddress, places) : api.call(inquiryProvince, {}),
    )
    if (!reply) return
    if (!reply.ok) return void (await this.fail(reply, dialogTextKeys('errorDialog')))
    const { data } = reply
    if (data && 'province' in data) return provincesOf(data.province)
    const list = lists[part]
    // The entry for provinces has no `name`; if their reply brings no such list, the result is
    // empty.
    return 'name' in list ? (data?.address ?? []).map((place) => place[list.name]) : []
  }

  confirm() {
    if (!this.form.check()) return
    // The area's keys are those of an address, so it can be spread flat beside the typed parts
    // before the lines are made from both.
    const { area, ...typed } = this.form.values
    const address = { ...typed, ...area }
    this.input.done({ ...address, addressFormatted: formatAddress(address) })
  }
}

/** The capital stands first. */
function provincesOf(all: { provinceCode?: string; provinceName?: string }[]) {
  const isCapital = ({ provinceCode }: (typeof all)[number]) => provinceCode === 'กท'
  // Split rather than sorted, so that the other provinces keep the bank's order.
  const others = all.filter((province) => !isCapital(province))
  return [...all.filter(isCapital), ...others].map(({ provinceName }) => provinceName)
}
