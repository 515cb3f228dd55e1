/*
 * Holds the form for a vehicle's registration and turns the filled-in fields into an
 * `IncomeDocument`. The page binds its inputs to `form.fields`, and `chooseProvince` fills the one
 * field that needs a search. `describe` then gives both what the bank receives and what the
 * customer reads on review.
 */
import { Form } from '../../../../ui/form/Form'
import { searchField } from '../../../../ui/form/searchField'
import type { IncomeDocument } from '../document'
import { needsChoice } from '../form/choices'
import { DocumentFormHolder } from '../form/DocumentFormHolder'
import { commonYear } from '../form/years'
import { provinces } from './provinces'

/**
 * Serves as the form's starting values and, through `typeof`, as the type that `describe` takes
 * apart.
 */
const blank = { vehicleType: '', number: '', province: '', year: '', brand: '' }
/**
 * Compared by exact text with the chosen type, so the spelling has to match the page's list.
 */
const motorcycles = ['รถจักรยานยนต์', 'รถจักรยานยนต์สาธารณะ']

export class CorvaneVehicleRegistrationHolder extends DocumentFormHolder<typeof blank> {
  protected override readonly event = 'vehicle_reg'
  override readonly form = new Form(blank, {
    vehicleType: needsChoice,
    number: { required: 'ไม่มีเลขทะเบียนรถนี้' },
    province: needsChoice,
    year: needsChoice,
    brand: needsChoice,
  })

  chooseProvince() {
    // The name is both value and label, so the form holds the province's name; the key only marks
    // the option.
    const options = Object.entries(provinces).map(([dataKey, name]) => ({
      value: name,
      label: name,
      dataKey,
    }))
    const { province } = this.form.fields
    return searchField(this.journey.navigator, province, 'จังหวัด', options, 'loyalty.province')
  }

  protected override noteMistake() {
    const { error } = this.form.fields.number
    if (error) this.note('cvn_doc_upload_invalid_lic_number', { vehicle_license_number: error })
  }

  protected override describe({
    vehicleType,
    number,
    province,
    year,
    brand,
  }: typeof blank): IncomeDocument {
    // Decides the type and the code together: 'รถจักรยานยนต์' gives 'motorcycleRegistration' with
    // '000761', and whatever isn't in the list, even 'อื่นๆ', counts as a car.
    const motorcycle = motorcycles.includes(vehicleType)
    // The bank gets the year by way of `commonYear`, while the details repeat it as the customer
    // chose it.
    return {
      category: 'Vehicle Registration',
      documentType: motorcycle ? 'motorcycleRegistration' : 'carRegistration',
      metadata: {
        documentCode: motorcycle ? '000761' : '000509',
        vehicleType,
        vehicleRegistrationNumber: number,
        vehicleBrand: brand,
        vehicleProvince: province,
        vehicleRegistrationYear: commonYear(year),
      },
      details: [
        { label: 'ประเภทรถ', value: vehicleType },
        { label: 'เลขทะเบียนรถ', value: number },
        { label: 'จังหวัด', value: province },
        { label: 'ปีที่จดทะเบียน', value: year },
        { label: 'ยี่ห้อรถ', value: brand },
      ],
    }
  }
}
