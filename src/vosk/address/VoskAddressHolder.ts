import { PageHolder } from '../../journey/PageHolder'
import { SearchPage } from '../../ui/form/SearchPage'
import type { VoskJourney } from '../VoskJourney'
import { type Area, addressForm } from './addressForm'
import { inquiryAddress, inquiryProvince } from './operations'
import { formatAddress, type VoskAddress } from './VoskAddress'

export interface AddressInput {
  title: string
  address?: VoskAddress
  /** What the button says. */
  button?: string
  done(address?: VoskAddress): void
}

const capital = 'กท'

/** Asks for one address in Thailand. */
export class VoskAddressHolder extends PageHolder<VoskJourney, AddressInput> {
  readonly form = addressForm(this.input.address)

  /** Leads from the province to the postal code. Each step back shows the list before. */
  async chooseArea() {
    const reply = await this.ask(inquiryProvince, {})
    if (!reply.ok) return this.fail(reply, 'errorDialog')
    const { province } = reply.data
    const isCapital = ({ provinceCode }: (typeof province)[number]) => provinceCode === capital
    const area = await this.pick(
      'จังหวัดในประเทศไทย',
      'ค้นหาจังหวัด',
      [...province.filter(isCapital), ...province.filter((one) => !isCapital(one))].map(
        ({ provinceName }) => provinceName,
      ),
      (addressProvince) => this.chooseDistrict({ addressProvince }),
    )
    if (area) this.form.fields.area.value = area
  }

  private async chooseDistrict(area: Area) {
    const places = await this.findPlaces(area)
    return (
      places &&
      this.pick(
        `เขต/อำเภอใน ${area.addressProvince}`,
        'ค้นหาเขต/อำเภอ',
        places.map(({ district }) => district),
        (addressDistrict) => this.chooseSubdistrict({ ...area, addressDistrict }),
      )
    )
  }

  private async chooseSubdistrict(area: Area) {
    const places = await this.findPlaces(area)
    return (
      places &&
      this.pick(
        `แขวง/ตำบลใน ${area.addressDistrict}`,
        'ค้นหาแขวง/ตำบล',
        places.map(({ subdistrict }) => subdistrict),
        (addressSubdistrict) => this.choosePostalCode({ ...area, addressSubdistrict }),
      )
    )
  }

  private async choosePostalCode(area: Area): Promise<Area | undefined> {
    const places = await this.findPlaces(area)
    if (!places) return
    const codes = new Set(places.map(({ postalCode }) => postalCode))
    const [only] = codes
    if (codes.size === 1 && only) return { ...area, addressZipCode: only }
    return this.pick(
      `รหัสไปรษณีย์ใน ${area.addressSubdistrict}`,
      'ค้นหารหัสไปรษณีย์',
      [...codes],
      async (addressZipCode) => ({ ...area, addressZipCode }),
    )
  }

  private async findPlaces({ addressProvince, addressDistrict, addressSubdistrict }: Area) {
    const reply = await this.ask(inquiryAddress, {
      province: addressProvince ?? '',
      district: addressDistrict ?? '',
      subDistrict: addressSubdistrict ?? '',
      postalCode: '',
    })
    if (reply.ok) return reply.data.address
    await this.fail(reply, 'errorDialog')
  }

  private pick(
    title: string,
    hint: string,
    names: (string | undefined)[],
    next: (name: string) => Promise<Area | undefined>,
  ) {
    return this.journey.navigator.push(SearchPage<string, Area>, {
      title,
      hint,
      keys: 'VOSKAddressKey',
      fromFirstSign: true,
      options: [...new Set(names)].flatMap((name, place) =>
        name ? { value: name, label: name, dataKey: `list_${place}` } : [],
      ),
      next,
    })
  }

  confirm() {
    if (!this.form.check()) return
    const { area, ...typed } = this.form.values
    const address = { ...typed, ...area }
    this.input.done({ ...address, addressFormatted: formatAddress(address) })
  }
}
