/*
 * Tests the vehicle, house and salary forms together through what they share: filling in,
 * checking, picking files and reaching the review page. open builds a form with valid answers, and
 * a test changes the one it is about. The cases cover the metadata each form hands on, the words
 * for wrong answers, what analytics hears, and how long a half-done form is kept. The clock is
 * fixed, because the rules for years and dates depend on today.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { DocumentFile } from '../../../../journey/files/DocumentFile'
import type { Field } from '../../../../ui/form/Form'
import { testCorvane } from '../../../testCorvane'
import { CorvaneHouseRegistrationHolder } from '../house/CorvaneHouseRegistrationHolder'
import { CorvaneSalaryDocumentHolder } from '../payslip/CorvaneSalaryDocumentHolder'
import { CorvaneVehicleRegistrationHolder } from '../vehicle/CorvaneVehicleRegistrationHolder'

beforeEach(() => {
  // Only Date is faked; real timers have to go on running, or expect.poll would never try again.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2027-01-15T09:00+07:00') })
})
afterEach(() => {
  vi.useRealTimers()
})

/**
 * Answers that pass the checks on the fixed day. The spaces around the vehicle number are there to
 * show that it is tidied before it is handed on.
 */
const forms = {
  vehicle: {
    Holder: CorvaneVehicleRegistrationHolder,
    answers: {
      vehicleType: 'รถจักรยานยนต์สาธารณะ',
      number: ' 1กก 1234 ',
      province: 'เบตง',
      year: '2560',
      brand: 'อื่นๆ',
    },
  },
  house: {
    Holder: CorvaneHouseRegistrationHolder,
    answers: { houseType: 'บ้าน', code: '01234567890', ownership: 'เจ้าบ้าน', year: '2545' },
  },
  salary: {
    Holder: CorvaneSalaryDocumentHolder,
    answers: {
      kind: 'payslip',
      frequency: 'รายเดือน',
      amount: '25000.5',
      issued: '2026-08-31',
    },
  },
}

/**
 * Has a name so that a test can tell by it that no page was opened on top.
 */
const Below = () => null

/** A form that a customer has filled in. */
function open(form: keyof typeof forms, change: Record<string, string> = {}) {
  const host = testCorvane()
  void host.journey.navigator.push(Below, {})
  const { Holder, answers } = forms[form]
  const [leave, done] = [vi.fn(), vi.fn()]
  const input = { customerId: 'C1', productId: 'P1', coinsToEarn: 30, leave, done }
  const holder = new Holder(host.journey, input)
  const fields = holder.form.fields as Record<string, Field<string>>
  const fill = (values: Record<string, string>) => {
    // Assigning to value goes through the field itself. A name the form doesn't have lands on a
    // throwaway object and is ignored.
    for (const [name, value] of Object.entries(values)) Object.assign(fields[name] ?? {}, { value })
  }
  fill({ ...answers, ...change })
  return { ...host, holder, fields, restore: () => fill(answers) }
}

// Years go from the Buddhist to the common era: 2560 - 543 = 2017 and 2545 - 543 = 2002. The house
// code turns into a number and loses its leading zero, and the salary date becomes midnight at
// +07:00. The type of vehicle decides between the motorcycle and the car document.
test.each<[keyof typeof forms, Record<string, string>, string, object]>([
  [
    'vehicle',
    {},
    'motorcycleRegistration',
    {
      documentCode: '000761',
      vehicleRegistrationNumber: '1กก 1234',
      vehicleRegistrationYear: 2017,
    },
  ],
  [
    'vehicle',
    { vehicleType: 'อื่นๆ' },
    'carRegistration',
    { documentCode: '000509', vehicleType: 'อื่นๆ', vehicleBrand: 'อื่นๆ', vehicleProvince: 'เบตง' },
  ],
  [
    'house',
    {},
    'houseRegistration',
    { documentCode: '000809', houseRegistrationYear: 2002, houseRegistrationNumber: 1234567890 },
  ],
  [
    'salary',
    {},
    'payslip',
    {
      documentCode: '000495',
      annualSalary: 25000.5,
      dateSalaryOrCertificate: '2026-08-31T00:00:00+07:00',
    },
  ],
  [
    'salary',
    { kind: 'salaryCertificate' },
    'salaryCertificate',
    { documentCode: '000494', frequencyPayslip: 'รายเดือน' },
  ],
])('%s %o is handed in as %s', async (form, change, documentType, metadata) => {
  const { holder, page, sent } = open(form, change)
  // Not awaited, because upload waits for the picker, which is answered by hand below.
  void holder.upload()
  const files = [{ name: 'a.pdf', bytes: new Uint8Array() }]
  const picker = page() as { name?: string; done?(files: DocumentFile[]): void }
  expect(picker.name).toBe('FilePickerSheet')
  picker.done?.(files)
  await expect.poll(() => page().name).toBe('CorvaneUploadReviewPage')
  expect(page()).toMatchObject({ files, document: { documentType, metadata } })
  expect(sent('firebaseEvent')).toMatchObject([
    { eventName: expect.stringMatching(/_conf_pg$/), params: { customer_id: 'C1' } },
  ])
})

// The house code is one digit short of the valid one. The year 2469 is 1926, which is 101 years
// before 2027 and so one too many.
test.each([
  ['house', 'code', '0123456789', 'ไม่มีเลขรหัสประจำบ้านนี้'],
  ['house', 'year', '2469', 'ทะเบียนบ้านต้องจดทะเบียนมาไม่เกิน 100 ปี'],
  ['salary', 'amount', '0.00', 'ต้องเป็นตัวเลขที่มากกว่า 0'],
  ['salary', 'issued', '2026-07-16', 'วันที่ออกสลิปต้องผ่านมาไม่เกิน 6 เดือน'],
] as const)('%s with %s %s: %s', async (form, name, value, text) => {
  const { holder, page, fields, restore } = open(form, { [name]: value })
  await holder.upload()
  expect([fields[name]?.error, page().name, holder.complete]).toEqual([text, 'Below', false])
  // With the right answers back, complete turns true at once, without another check.
  restore()
  expect(holder.complete).toBe(true)
  void holder.upload()
  expect(page().name).toBe('FilePickerSheet')
})

test.each([
  ['house', 'code', '0123456789', { house_registration_number: '0123456789' }],
  ['salary', 'amount', '0.00', { Salary: 'ต้องเป็นตัวเลขที่มากกว่า 0' }],
] as const)('%s with %s %s is noted once the customer reads of it', (form, name, value, params) => {
  const { holder, fields, sent } = open(form, { [name]: value })
  holder.start()
  // The one event so far is that of the page itself; the wrong value is already there but not yet
  // shown to the customer.
  expect(sent('firebaseEvent')).toHaveLength(1)
  // Leaving the field brings up its error, and the effect set up in start then notes it.
  fields[name]?.leave()
  expect(sent('firebaseEvent').slice(1)).toMatchObject([{ params }])
})

test('who goes back from a form finds it as they left it, until the bank has the document', async () => {
  const { holder, journey, page } = open('house')
  holder.start()
  const come = () => {
    // A new holder on the same journey stands for the customer coming back; the answers can only
    // come from what the journey kept.
    const again = new CorvaneHouseRegistrationHolder(journey, holder.input)
    again.start()
    return again
  }
  const again = come()
  expect(again.form.values).toEqual(forms.house.answers)
  void again.upload()
  await expect.poll(() => page().name).toBe('FilePickerSheet')
  // Reports a change through the leave that the form gave the picker. That settles the form and
  // then calls the input's leave, so the next holder starts out empty.
  Object(page()).leave(true)
  expect(holder.input.leave).toHaveBeenCalledWith(true)
  expect(come().form.values.code).toBe('')
})

test('a payslip may be five months old, whatever month it is', () => {
  // Half past midnight at +07:00 is still 30 July in UTC, so the expected last day shows which
  // clock counts.
  vi.setSystemTime('2028-07-31T00:30+07:00')
  const { holder, page } = open('salary', { issued: '' })
  // open returns one of three holders, and only the salary form has chooseDay.
  if (holder instanceof CorvaneSalaryDocumentHolder) void holder.chooseDay()
  // Five months before 31 July would be 31 February. February 2028 has 29 days, so the two left
  // over lead to 2 March.
  expect(page()).toMatchObject({ first: '2028-03-02', last: '2028-07-31' })
})
