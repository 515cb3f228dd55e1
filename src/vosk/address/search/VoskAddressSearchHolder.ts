import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import type { VoskJourney } from '../../VoskJourney'
import type { Area } from '../addressForm'
import { inquiryAddress, inquiryProvince } from '../operations'
import { VoskAddressSearchPage } from './VoskAddressSearchPage'

export interface AddressSearchInput {
  /** What was chosen on the lists before. */
  area: Area
  /** Hands back the whole area, down to the postal code; nothing when the customer turns back. */
  done(area?: Area): void
}

/** The lists in their order. All but the first one name where their places lie. */
const lists = [
  { name: 'addressProvince', part: 'province', title: 'จังหวัดในประเทศไทย', hint: 'ค้นหาจังหวัด' },
  { name: 'addressDistrict', part: 'district', title: 'เขต/อำเภอใน', hint: 'ค้นหาเขต/อำเภอ' },
  { name: 'addressSubdistrict', part: 'subdistrict', title: 'แขวง/ตำบลใน', hint: 'ค้นหาแขวง/ตำบล' },
  { name: 'addressZipCode', part: 'postalCode', title: 'รหัสไปรษณีย์ใน', hint: 'ค้นหารหัสไปรษณีย์' },
] as const

/** One list of the search for an area, from the provinces to the postal codes. */
export class VoskAddressSearchHolder extends PageHolder<VoskJourney, AddressSearchInput> {
  readonly names = signal<string[]>([])
  readonly list = lists[Object.keys(this.input.area).length] ?? lists[0]

  get title() {
    return [this.list.title, ...Object.values(this.input.area).slice(-1)].join(' ')
  }

  override async start() {
    const { area, done } = this.input
    const reply = await (area.addressProvince
      ? this.ask(inquiryAddress, {
          province: area.addressProvince,
          district: area.addressDistrict ?? '',
          subDistrict: area.addressSubdistrict ?? '',
          postalCode: '',
        })
      : this.ask(inquiryProvince, {}))
    if (!reply.ok) {
      await this.fail(reply, dialogTextKeys('errorDialog'))
      return done()
    }
    const { data } = reply
    const found =
      data && 'province' in data
        ? provincesOf(data.province)
        : (data?.address ?? []).map((place) => place[this.list.part])
    const names = [...new Set(found)].flatMap((name) => name || [])
    const [only, ...others] = names
    const isLast = this.list.name === 'addressZipCode'
    if (isLast && only && !others.length) return done(await this.choose(only))
    this.names.value = names
  }

  /** Leads to the next list. The last one completes the area. */
  async choose(name: string): Promise<Area | undefined> {
    const area = { ...this.input.area, [this.list.name]: name }
    if (area.addressZipCode) return area
    return this.journey.navigator.push(VoskAddressSearchPage, { area })
  }
}

/** The capital stands first. */
function provincesOf(all: { provinceCode?: string; provinceName?: string }[]) {
  const isCapital = ({ provinceCode }: (typeof all)[number]) => provinceCode === 'กท'
  const others = all.filter((province) => !isCapital(province))
  return [...all.filter(isCapital), ...others].map(({ provinceName }) => provinceName)
}
