/*
 * Holds the form for one address, fills its area through a chain of lists, and saves the result to
 * the customer's draft. Choosing a province loads all its places, and the later lists are cut from
 * that memory without another request. Saving checks the form, joins the area with the typed parts
 * and hands the address to the opener once the bank has taken it.
 */
import type { DataOf } from '../../../../api/operation'
import { PageHolder } from '../../../../journey/PageHolder'
import { searchArea } from '../../../../ui/form/searchArea'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { fetchList } from '../fetchList'
import type { Address } from '../profile'
import { draftOf, updateCustomerProfileDraft } from '../updateDraft'
import { type Area, addressForm } from './addressForm'
import { getAddressMaster, getProvinceList } from './operations'

export interface AddressInput {
  custInfoDraftId: string
  kind: 'workAddress' | 'contactAddress'
  /**
   * Without one the form starts from nothing.
   */
  address?: Address
  done(address?: Address): void
}

/** The lists that lead to an area. */
const lists = {
  provinceLocal: { title: 'เลือกจังหวัด', hint: 'ค้นหาจังหวัด' },
  districtLocal: { title: 'เลือกเขต/อำเภอ', hint: 'ค้นหาเขตหรืออำเภอ' },
  subdistrictLocal: { title: 'เลือกแขวง/ตำบล', hint: 'ค้นหาแขวงหรือตำบล' },
  zipCode: { title: 'เลือกรหัสไปรษณีย์' },
}

/** Asks for one address, and keeps it at the bank. */
export class CorvaneAddressHolder extends PageHolder<CorvaneJourney, AddressInput> {
  /**
   * Reads the input while the object is being built, so the base class has to have set it by then.
   */
  readonly form = addressForm(this.input.address)

  /** What lies in the province that was chosen last. */
  private places: DataOf<typeof getAddressMaster.data>['address'] = []

  /**
   * Each search starts from an empty area, not from the present one. If it ends without a result,
   * the area in the form stays as it was.
   */
  async chooseArea() {
    const area = await searchArea<Area>(
      this.journey.navigator,
      {},
      {
        parts: ['provinceLocal', 'districtLocal', 'subdistrictLocal', 'zipCode'],
        page: (part) => ({ ...lists[part], keys: 'general_address_input' }),
        // The part's name isn't needed: which names are already in the area tells how far the
        // search has come.
        find: (_part, area) => this.findNames(area),
      },
    )
    if (area) this.form.fields.area.value = area
  }

  /** The bank tells all places of a province at once. */
  private async findNames({ provinceLocal: province, districtLocal, subdistrictLocal }: Area) {
    // No district yet covers two steps: without a province the provinces are fetched, with one its
    // places are.
    if (!districtLocal) {
      const reply = await this.patiently(async () =>
        province
          ? this.journey.api.call(getAddressMaster, { province })
          : fetchList(this.journey, 'province', getProvinceList),
      )
      // No reply means that the customer didn't wait. Like the failure below it gives undefined
      // instead of names, and another province can then be chosen.
      if (!reply) return
      if (!reply.ok) return void (await this.fail({}, 'address_input.button.ok'))
      if ('provinceList' in reply.data) {
        return reply.data.provinceList.map(({ provinceNameTh }) => provinceNameTh)
      }
      // Must be set before the names are returned, since the next two steps read it. A new
      // province replaces the places of the last.
      this.places = reply.data.address
      // One name per place, so a district with three places comes three times.
      return this.places.map(({ districtNameTh }) => districtNameTh)
    }
    // Narrowed by district first, because sub-district names can recur: สุเทพ is 50200 in เมือง
    // but 50180 in แม่ริม in the tests.
    const inDistrict = this.places.filter(({ districtNameTh }) => districtNameTh === districtLocal)
    if (!subdistrictLocal) return inDistrict.map(({ subdistrictNameTh }) => subdistrictNameTh)
    return inDistrict
      .filter(({ subdistrictNameTh }) => subdistrictNameTh === subdistrictLocal)
      .map(({ postalCode }) => postalCode)
  }

  async save() {
    if (!this.form.check()) return
    // The area is one field in the form but four parts at the bank, so it is taken out and spread
    // beside the typed parts.
    const { area, ...parts } = this.form.values
    const address = { ...parts, ...area, countryCode: 'TH' }
    const { custInfoDraftId, kind } = this.input
    const reply = await this.ask(
      updateCustomerProfileDraft,
      draftOf({ custInfoDraftId, [kind]: address }),
    )
    if (!reply.ok) return this.fail({}, 'address_input.button.ok')
    // Reached only after the bank has accepted, so the opener doesn't show an address that wasn't
    // kept.
    this.input.done(address)
  }
}
