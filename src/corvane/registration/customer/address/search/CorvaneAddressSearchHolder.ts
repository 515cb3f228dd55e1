import { signal } from '@preact/signals'
import type { DataOf } from '../../../../../api/operation'
import { PageHolder } from '../../../../../journey/PageHolder'
import type { CorvaneJourney } from '../../../../CorvaneJourney'
import { fetchList } from '../../fetchList'
import type { Area } from '../addressForm'
import { getAddressMaster, getProvinceList } from '../operations'
import { CorvaneAddressSearchPage } from './CorvaneAddressSearchPage'

type Place = DataOf<typeof getAddressMaster.data>['address'][number]

export interface AddressSearchInput {
  /** What was chosen on the lists before. */
  area: Area
  /** What lies there. Only the first two lists have to ask the bank. */
  places?: Place[]
  /** Hands back the whole area, down to the postcode; nothing when the customer turns back. */
  done(area?: Area): void
}

/** The lists in their order. All but the first one show places of one province by one of their names. */
const lists = [
  { part: 'provinceLocal', words: { title: 'เลือกจังหวัด', hint: 'ค้นหาจังหวัด' } },
  {
    part: 'districtLocal',
    name: 'districtNameTh',
    words: { title: 'เลือกเขต/อำเภอ', hint: 'ค้นหาเขตหรืออำเภอ' },
  },
  {
    part: 'subdistrictLocal',
    name: 'subdistrictNameTh',
    words: { title: 'เลือกแขวง/ตำบล', hint: 'ค้นหาแขวงหรือตำบล' },
  },
  { part: 'zipCode', name: 'postalCode', words: { title: 'เลือกรหัสไปรษณีย์' } },
] as const

/** One list of the search for an area, from the provinces to the postcodes. */
export class CorvaneAddressSearchHolder extends PageHolder<CorvaneJourney, AddressSearchInput> {
  private readonly list = lists[Object.keys(this.input.area).length] ?? lists[0]
  readonly words = this.list.words
  private places = this.input.places
  readonly names = signal(this.placeNames())

  override async start() {
    if (this.places) return
    const { provinceLocal } = this.input.area
    const reply = provinceLocal
      ? await this.ask(getAddressMaster, { province: provinceLocal })
      : await this.during(() => fetchList(this.journey, 'province', getProvinceList))
    if (!reply.ok) {
      await this.fail({}, 'address_input.button.ok')
      return this.input.done()
    }
    if ('provinceList' in reply.data) {
      this.names.value = reply.data.provinceList.map(({ provinceNameTh }) => provinceNameTh)
    } else {
      this.places = reply.data.address
      this.names.value = this.placeNames()
    }
  }

  private placeNames() {
    const { list, places = [] } = this
    return 'name' in list ? [...new Set(places.map((place) => place[list.name]))] : []
  }

  /** Leads to the next list. The last one completes the area, and the only postcode is taken by itself. */
  async choose(name: string): Promise<Area | undefined> {
    const { list } = this
    const area: Area = { ...this.input.area, [list.part]: name }
    const places =
      'name' in list ? this.places?.filter((place) => place[list.name] === name) : undefined
    const [zipCode, ...others] = new Set(places?.map(({ postalCode }) => postalCode))
    if (area.subdistrictLocal && !others.length) return { ...area, zipCode }
    return this.journey.navigator.push(CorvaneAddressSearchPage, { area, places })
  }
}
