import { PageHolder } from '../../../../journey/PageHolder'
import { SearchPage } from '../../../../ui/form/SearchPage'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { fetchList } from '../fetchList'
import type { Address } from '../profile'
import { draftOf, updateCustomerProfileDraft } from '../updateDraft'
import { type Area, addressForm } from './addressForm'
import { getAddressMaster, getProvinceList } from './operations'

export interface AddressInput {
  custInfoDraftId: string
  kind: 'workAddress' | 'contactAddress'
  address?: Address
  done(address?: Address): void
}

const popupKey = 'address_input.button.ok'

const lists = {
  province: { title: 'เลือกจังหวัด', hint: 'ค้นหาจังหวัด' },
  district: { title: 'เลือกเขต/อำเภอ', hint: 'ค้นหาเขตหรืออำเภอ' },
  subdistrict: { title: 'เลือกแขวง/ตำบล', hint: 'ค้นหาแขวงหรือตำบล' },
  postcode: { title: 'เลือกรหัสไปรษณีย์' },
}

/** Asks for one address, and keeps it at the bank. */
export class CorvaneAddressHolder extends PageHolder<CorvaneJourney, AddressInput> {
  readonly form = addressForm(this.input.address)

  /** Leads from the province to the postcode. Each step back shows the list before. */
  async chooseArea() {
    const reply = await this.during(() => fetchList(this.journey, 'province', getProvinceList))
    if (!reply.ok) return this.fail({}, popupKey)
    const provinces = reply.data.provinceList.map(({ provinceNameTh }) => provinceNameTh)
    const area = await this.pick('province', provinces, (province) => this.chooseDistrict(province))
    if (area) this.form.fields.area.value = area
  }

  private async chooseDistrict(provinceLocal: string) {
    const reply = await this.ask(getAddressMaster, { province: provinceLocal })
    if (!reply.ok) {
      await this.fail({}, popupKey)
      return
    }
    const { address } = reply.data
    const districts = address.map(({ districtNameTh }) => districtNameTh)
    return this.pick('district', districts, (districtLocal) => {
      const inDistrict = address.filter(({ districtNameTh }) => districtNameTh === districtLocal)
      const subdistricts = inDistrict.map(({ subdistrictNameTh }) => subdistrictNameTh)
      return this.pick('subdistrict', subdistricts, async (subdistrictLocal) => {
        const area = { provinceLocal, districtLocal, subdistrictLocal }
        const postcodes = new Set(
          inDistrict
            .filter(({ subdistrictNameTh }) => subdistrictNameTh === subdistrictLocal)
            .map(({ postalCode }) => postalCode),
        )
        const [zipCode] = postcodes
        if (postcodes.size < 2) return { ...area, zipCode }
        return this.pick('postcode', [...postcodes], async (zipCode) => ({ ...area, zipCode }))
      })
    })
  }

  private pick(
    level: keyof typeof lists,
    names: string[],
    next: (name: string) => Promise<Area | undefined>,
  ) {
    return this.journey.navigator.push(SearchPage<string, Area>, {
      ...lists[level],
      keys: 'general_address_input',
      options: [...new Set(names)].map((name) => ({ value: name, label: name })),
      next,
    })
  }

  async save() {
    if (!this.form.check()) return
    const { area, ...parts } = this.form.values
    const address = { ...parts, ...area, countryCode: 'TH' }
    const { custInfoDraftId, kind } = this.input
    const reply = await this.ask(
      updateCustomerProfileDraft,
      draftOf({ custInfoDraftId, [kind]: address }),
    )
    if (!reply.ok) return this.fail({}, popupKey)
    this.input.done(address)
  }
}
