/*
 * Checks what the customer enters about a house registration and turns it into the document for
 * the bank. The rules work on the raw strings of the form, and a wrong house code is also noted as
 * an event. describe then gives the same values twice: as metadata in the bank's terms, and as
 * details that keep what the customer entered.
 */
import { Form } from '../../../../ui/form/Form'
import type { IncomeDocument } from '../document'
import { needsChoice } from '../form/choices'
import { DocumentFormHolder } from '../form/DocumentFormHolder'
import { commonYear, thisYear } from '../form/years'

const blank = { houseType: '', code: '', ownership: '', year: '' }
const noSuchCode = 'ไม่มีเลขรหัสประจำบ้านนี้'

export class CorvaneHouseRegistrationHolder extends DocumentFormHolder<typeof blank> {
  protected override readonly event = 'house_reg'
  /**
   * If thisYear() is 2568, the year 2468 still passes and 2467 is refused.
   */
  override readonly form = new Form(blank, {
    houseType: needsChoice,
    code: { required: noSuchCode, rules: [(code) => code.length < 11 && noSuchCode] },
    ownership: needsChoice,
    year: {
      ...needsChoice,
      rules: [(year) => Number(year) < thisYear() - 100 && 'ทะเบียนบ้านต้องจดทะเบียนมาไม่เกิน 100 ปี'],
    },
  })

  protected override noteMistake() {
    const { error, value } = this.form.fields.code
    if (error) this.note('cvn_doc_upload_invalid_reg_number', { house_registration_number: value })
  }

  /**
   * The year '2560' goes out as 2017, while the details keep 2560. A code '01234567890' becomes
   * the number 1234567890, so only the details still show its leading zero.
   */
  protected override describe({ houseType, code, ownership, year }: typeof blank): IncomeDocument {
    return {
      category: 'House Registration',
      documentType: 'houseRegistration',
      metadata: {
        documentCode: '000809',
        ownership,
        houseType,
        houseRegistrationYear: commonYear(year),
        // The bank wants a number, which has no zeros in front.
        houseRegistrationNumber: Number(code),
      },
      details: [
        { label: 'ประเภทบ้าน', value: houseType },
        { label: 'เลขรหัสประจำบ้าน', value: code },
        { label: 'สถานภาพ', value: ownership },
        { label: 'วันเดือนปีที่กำหนดบ้านเลขที่', value: year },
      ],
    }
  }
}
