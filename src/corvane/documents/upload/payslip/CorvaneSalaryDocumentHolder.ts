/*
 * Holds the form for a payslip or an employer's certificate and turns it into the document for the
 * bank. The chosen kind picks an entry of salaryDocuments, which gives the labels, the picker's
 * title and the document code. The day comes from a sheet and is kept as yyyy-mm-dd, the form that
 * the picker's bounds and the age rule use too. describe writes amount and day once for the bank
 * and once in readable form for the customer.
 */
import { formatAmount } from '../../../../text/formatAmount'
import { thaiDate } from '../../../../text/thaiDate'
import { today } from '../../../../text/today'
import { DatePicker } from '../../../../ui/form/DatePicker'
import { Form } from '../../../../ui/form/Form'
import { withSatang } from '../../../../ui/form/typings'
import type { IncomeDocument } from '../document'
import { needsChoice } from '../form/choices'
import { DocumentFormHolder } from '../form/DocumentFormHolder'

/** What differs between the two documents. */
export const salaryDocuments = {
  payslip: {
    name: 'สลิปเงินเดือน',
    code: '000495',
    amount: 'รายได้ตามสลิปฉบับล่าสุด (ก่อนหักค่าใช้จ่าย)',
    issued: 'วันที่ออกสลิป (ดูในสลิปเดือนล่าสุด)',
    pickerTitle: 'วันที่ออกสลิป',
    needed: 'สลิปต่อเนื่อง 3 ฉบับ ย้อนหลังไม่เกิน ',
  },
  salaryCertificate: {
    name: 'หนังสือรับรองเงินเดือน',
    code: '000494',
    amount: 'รายได้ตามเอกสาร (ก่อนหักค่าใช้จ่าย)',
    issued: 'วันที่ออกเอกสาร',
    pickerTitle: 'วันที่ออกเอกสาร',
    needed:
      'หนังสือรับรองเงินเดือน\nพร้อมลายเซ็นหรือตราประทับจากนายจ้างปัจจุบัน\nบนกระดาษมีหัวจดหมายบริษัท ย้อนหลังไม่เกิน ',
  },
}

/**
 * The cast lets kind start empty and otherwise hold just a key of salaryDocuments, so that words
 * can look it up directly.
 */
const blank = {
  kind: '' as keyof typeof salaryDocuments | '',
  frequency: '',
  amount: '',
  issued: '',
}
const noAmount = 'ต้องเป็นตัวเลขที่มากกว่า 0'

export class CorvaneSalaryDocumentHolder extends DocumentFormHolder<typeof blank> {
  protected override readonly event = 'salary'
  /**
   * An amount such as '0.00' counts as 0 and gets the same message as an empty one. Days are
   * compared as text, which works because yyyy-mm-dd sorts by date: the day 182 days ago still
   * passes, the one before it doesn't.
   */
  override readonly form = new Form(blank, {
    kind: needsChoice,
    frequency: needsChoice,
    amount: {
      required: noAmount,
      rules: [(amount) => Number(amount) === 0 && noAmount],
      tidy: withSatang,
    },
    issued: {
      ...needsChoice,
      rules: [(day) => day < daysAgo(182) && 'วันที่ออกสลิปต้องผ่านมาไม่เกิน 6 เดือน'],
    },
  })

  /** The words of the chosen document; those of a payslip until there is one. */
  get words() {
    return salaryDocuments[this.form.fields.kind.value || 'payslip']
  }

  async chooseDay() {
    const { issued } = this.form.fields
    // Five months are at most 153 days, so a day between first and last also passes the form's
    // rule of 182 days.
    const day = await this.heard(
      this.journey.navigator.sheet(DatePicker, {
        title: this.words.pickerTitle,
        day: issued.value,
        first: fiveMonthsAgo(),
        last: today(),
        outside: 'วันที่ออกเอกสารต้องผ่านมาไม่เกิน 6 เดือน',
      }),
    )
    // Without a day from the sheet, the earlier choice stays.
    if (day) issued.value = day
  }

  protected override noteMistake() {
    // The capital letter matters: the variable's name becomes the name of the event's parameter.
    // Its value is the error message, not the amount.
    const Salary = this.form.fields.amount.error
    if (Salary) this.note('cvn_doc_upload_invalid_salary', { Salary })
  }

  protected override describe({ kind, frequency, amount, issued }: typeof blank): IncomeDocument {
    // Takes name and code out, so that words keeps the labels. An issued day of 2024-03-05 goes to
    // the bank as 2024-03-05T00:00:00+07:00, midnight in Thailand.
    const { name, code, ...words } = this.words
    return {
      category: 'Payslip / Payment Certificate',
      documentType: kind,
      metadata: {
        documentCode: code,
        frequencyPayslip: frequency,
        annualSalary: Number(amount),
        dateSalaryOrCertificate: `${issued}T00:00:00+07:00`,
      },
      details: [
        { label: 'ประเภทเอกสาร', value: name },
        { label: 'ประเภทรายได้', value: frequency },
        { label: words.amount, value: `${formatAmount(Number(amount))} บาท` },
        { label: 'วันที่ออกเอกสาร', value: thaiDate(issued, 'dd MMM yyyy') ?? '' },
      ],
    }
  }
}

/**
 * A bare date is parsed as midnight UTC and written back in UTC, so taking off whole days can't
 * slip to a neighbouring date through the phone's time zone. One day before 2024-03-01 gives
 * 2024-02-29.
 */
function daysAgo(days: number) {
  return new Date(Date.parse(today()) - days * 86_400_000).toISOString().slice(0, 10)
}

/**
 * Counts in UTC for the same reason. A month below January runs into the year before, and a day
 * that the month lacks runs on into the next: 2023-07-31 would be 31 February and becomes
 * 2023-03-03.
 */
function fiveMonthsAgo() {
  const day = new Date(today())
  day.setUTCMonth(day.getUTCMonth() - 5)
  return day.toISOString().slice(0, 10)
}
