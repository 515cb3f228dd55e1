import { expect, test, vi } from 'vitest'
import type { Answers as BankAnswers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import type { Application } from '../../VoskJourney'
import { findCompanies, findJobs } from './lists'
import type { Answers } from './occupationForm'
import { VoskOccupationInfoHolder } from './VoskOccupationInfoHolder'

const labels = (section: string, ...codes: string[]) =>
  codes.map((labelCode) => ({ section, labelCode, labelOrder: '1' }))

const office = {
  addressNumber: '99/1',
  addressDistrict: 'จตุจักร',
  addressSubdistrict: 'ลาดยาว',
  addressProvince: 'กรุงเทพมหานคร',
  addressZipCode: '10900',
  addressFormatted: ['99/1', 'ลาดยาว จตุจักร'],
}

const engineer = {
  labelList: [
    ...labels('OCCUPATION_INFO', 'OCC_GROUP', 'JOB_TITLE', 'POSITION', 'SOURCE_INCOME'),
    ...labels('OCCUPATION_INFO_SA', 'COMPANY_NAME', 'WORK_ADDRESS', 'WORK_CONTACT_NO'),
    ...labels('OCCUPATION_INFO_SA', 'LENGTH_EMP_CURRENT', 'MONTHLY_INCOME', 'EXTRA_MONTHLY_INCOME'),
    ...labels('OCCUPATION_INFO_SE', 'COMPANY_NAME', 'WORK_ADDRESS', 'BUSINESS_TYPE'),
    ...labels('OCCUPATION_INFO_SE', 'LENGTH_BUSINESS', 'MONTHLY_INCOME', 'PERCENT_SHAREHOLDER'),
  ],
  occupationGroupList: [
    { value: 'เจ้าของธุรกิจ', code: 'SE', sortOrder: '2' },
    { value: 'พนักงาน', code: 'SA', sortOrder: '1' },
  ],
  occupation: {
    groupCode: 'SA',
    code: '201',
    description: 'วิศวกร',
    isicCode: '71',
    customerGroupCode: '10',
  },
  position: { code: '03', description: 'พนักงาน' },
  sourceOfIncome: { countryCode: 'TH', countryName: 'ไทย' },
  workAddress: office,
  company: { code: 'C3', name: 'ฟ้าใส' },
  companyPhone: '02-123-4567',
  monthlyIncome: '45000',
  extraMonthlyIncome: '1,500.5',
  packageLoanFlag: 'Y',
}

const companies = {
  data: {
    companyList: [
      { companyCode: 'C2', companyName: 'แสงตะวัน' },
      { companyCode: 'C1', companyName: 'รุ่งเรือง' },
      { companyCode: 'C9', companyName: 'ใหญ่มาก', topCompanyFlag: 'Y' },
    ],
  },
}

const referral: Partial<Application> = {
  applicationId: 'A1',
  productType: 'NEW_HOME',
  flowType: 'MORTGAGE',
  isReferral: '1',
}
const knownCustomer = { ...referral, flowType: 'NON_REFERRAL_MORTGAGE', isReferral: '0' }

async function open(answers: BankAnswers = {}, application = referral, data: object = engineer) {
  const host = testVosk(
    { inquiryOccupationInformation: [{ data }], inquiryCompany: [companies], ...answers },
    application,
  )
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskOccupationInfoHolder(host.journey, { done })
  await holder.start()
  const worker = holder.worker.value
  if (!worker) throw new Error('Nothing was loaded.')
  const { fields } = worker.form
  fields.stay.value = [4, 3]
  const next = () => void holder.next(worker)
  const wrong = () => Object.entries(fields).flatMap(([name, { wrong }]) => (wrong ? name : []))
  return { ...host, holder, worker, fields, next, wrong, done }
}

test('an employee’s work is sent as the screen shows it', async () => {
  const { documents, next } = await open()
  next()
  await expect.poll(() => documents().length).toBe(3)
  expect(documents().at(-1)).toContain(
    'occupation: { groupCode: "SA", code: "201", isicCode: "71", customerGroupCode: "10" }, ' +
      'positionCode: "03", employmentStatusCode: "", employmentCharCode: "", sourceOfIncomeCountryCode: "TH", ' +
      'companyName: "ฟ้าใส", companyCode: "C3", companyPhone: "021234567", businessTypeCode: "", ' +
      'workAddress: { floorNumber: "", unitNumber: "", addressNumber: "99/1"',
  )
  expect(documents().at(-1)).toContain(
    'yearsOfBusinessExpCurrent: "3", monthsOfBusinessExpCurrent: "2", yearsOfBusinessExp: "", monthsOfBusinessExp: "", ' +
      'monthlyIncome: "45000.00", extraMonthlyIncome: "1500.50", shareholder: "", isConfirmStage: "Y", ' +
      'materialPercent: "", isReferral: "1", packageLoanCode: ""',
  )
})

test('who comes again to another employer that they have told of is asked what they earn there', async () => {
  const { journey, fields, operations } = await open({}, knownCustomer)
  fields.company.value = { code: 'C2', label: 'แสงตะวัน' }
  journey.begin(knownCustomer)
  const holder = new VoskOccupationInfoHolder(journey, { done: vi.fn() })
  await holder.start()
  const worker = holder.worker.value
  if (worker) void holder.next(worker)
  await expect.poll(() => journey.overlay.popup.value?.title).toMatch('ใส่ข้อมูลให้ครบ')
  expect(worker?.form.values.company?.code).toBe('C2')
  expect(worker?.form.fields.income.wrong).toBeDefined()
  expect(operations()).not.toContain('postOccupationInformation')
})

test('who turns to a business of their own begins without a profession, and tells what it needs', async () => {
  const { holder, worker, fields, wrong, next, documents } = await open()
  fields.group.value = { code: 'SE', label: 'เจ้าของธุรกิจ' }
  holder.changeGroup(worker)
  expect(wrong()).toEqual(['job', 'experience', 'share'])
  fields.job.value = { code: '301', label: 'ร้านอาหาร', isicCode: '56', customerGroupCode: '20' }
  fields.experience.value = [12, 0]
  fields.businessType.value = { code: 'B1', label: 'ค้าปลีก', materialPercent: '10' }
  fields.share.value = '100.01'
  expect(wrong()).toEqual(['share'])
  fields.share.value = '100.00'
  next()
  await expect.poll(() => documents().length).toBe(3)
  const document = documents().at(-1)
  expect(document).toContain('businessTypeCode: "B1"')
  expect(document).toContain(
    'yearsOfBusinessExpCurrent: "", monthsOfBusinessExpCurrent: "", yearsOfBusinessExp: "11", monthsOfBusinessExp: "0", ' +
      'monthlyIncome: "45000.00", extraMonthlyIncome: "", shareholder: "100.00", isConfirmStage: "Y", materialPercent: "10"',
  )
})

test('a workplace without a line to read is asked for', async () => {
  const { fields, wrong } = await open()
  fields.address.value = { ...office, addressFormatted: ['', ''] }
  expect(wrong()).toEqual(['address'])
})

test('a known customer isn’t asked for incomes, which go back as they came', async () => {
  const { fields, next, documents } = await open({}, knownCustomer)
  expect([fields.income.shown, fields.extraIncome.shown]).toEqual([false, false])
  next()
  await expect.poll(() => documents().length).toBe(3)
  expect(documents().at(-1)).toContain('monthlyIncome: "45000", extraMonthlyIncome: "1,500.5"')
  expect(documents().at(-1)).toContain('isReferral: "0"')
})

test.each<[string, boolean, Partial<Answers>]>([
  ['another employer', true, { company: { code: '', label: 'อื่น' } }],
  ['no employer', true, { company: undefined }],
  ['another profession', true, { job: { code: '202', label: 'ครู' } }],
  ['another address', true, { address: { ...office, addressFormatted: ['1'] } }],
  [
    'an address with other blanks',
    false,
    { address: { ...office, addressFormatted: ['99/1 ลาดยาว', 'จตุจักร'] } },
  ],
  ['the same profession again', false, { job: { code: '201', label: 'วิศวกร' } }],
])('a known customer with %s is asked for their income: %s', async (_change, asked, change) => {
  const { holder, worker, fields } = await open({}, knownCustomer)
  for (const [name, value] of Object.entries(change)) Object(fields)[name].value = value
  holder.notice(worker)
  expect(fields.income.shown).toBe(asked)
  // Who turns back is still asked.
  fields.company.value = worker.before.company
  holder.notice(worker)
  expect(fields.income.shown).toBe(asked)
})

test.each(['job', 'company'] as const)(
  'a list for the %s that comes after the page was closed doesn’t reach the next application',
  async (name) => {
    const { holder, worker, fields, journey } = await open({}, knownCustomer)
    fields[name].value = { code: '', label: 'อื่น' }
    // The field looks for its name in the list once that is there.
    void worker[name].settle().then(() => holder.notice(worker))
    holder.end()
    journey.begin(knownCustomer)
    await new Promise((later) => setTimeout(later, 20))
    expect(journey.application.flowType).toBe(knownCustomer.flowType)
  },
)

const offered = { offerPackageLoan: 'Y', payrollStaff: 'Y', ats: 'N' }
const accepted = { ...offered, offerPackageLoan: 'N' }
test.each([
  [
    'an employer who offers a loan',
    'ฟ้าใส',
    offered,
    'C3',
    'VoskPackageLoanAcceptancePage',
    undefined,
  ],
  ['an employer whose offer was accepted', 'ฟ้าใส', accepted, 'C3', 'VoskRepaymentMethodPage', 'Y'],
  ['another employer', 'รุ่งเรือง', accepted, 'C1', 'VoskRepaymentMethodPage', undefined],
  [
    'an employer that the bank doesn’t know',
    'อื่น',
    accepted,
    undefined,
    'VoskRepaymentMethodPage',
    undefined,
  ],
  ['no employer', '', accepted, undefined, 'VoskRepaymentMethodPage', undefined],
])('%s decides what follows', async (_who, name, data, code, following, payroll) => {
  const { fields, next, documents, page } = await open({ inquiryPackageLoan: [{ data }] })
  if (name !== 'ฟ้าใส') {
    fields.company.value = name ? { code: '', label: name } : undefined
  }
  next()
  await expect.poll(() => page().name).toBe(following)
  const asked = documents().find((document) => document.includes('inquiryPackageLoan'))
  expect(/companyCode: "(\w+)"/.exec(asked ?? '')?.[1]).toBe(code)
  expect(documents().at(-1)).toContain(`companyName: "${name}", companyCode: "${code ?? ''}"`)
  expect(Object(page()).packageLoan?.payrollStaff).toBe(payroll)
})

test('a loan that was accepted a page later, and how it’s repaid, count when the applicant comes back', async () => {
  const data = { ...engineer, packageLoanFlag: 'N' }
  const offers = { inquiryPackageLoan: [{ data: offered }, { data: accepted }] }
  const { next, page } = await open(offers, referral, data)
  next()
  await expect.poll(() => page().name).toBe('VoskPackageLoanAcceptancePage')
  page().done({ accepted: true, repayment: { method: 'PayrollStaff' } })
  next()
  await expect.poll(() => page().name).toBe('VoskRepaymentMethodPage')
  expect(page()).toMatchObject({ packageLoan: accepted, choice: { method: 'PayrollStaff' } })
})

test('a profession that was typed while its list couldn’t be had is sent with its code', async () => {
  const jobs = [{ occupationCode: '202', occupationDescription: 'ครู', isicCode: '85' }]
  const inquiryOccupations = ['offline' as const, { data: { jobs } }]
  const { worker, next, documents } = await open({ inquiryOccupations })
  await worker.job.enter()
  worker.job.type('ครู')
  worker.job.leave()
  next()
  await expect.poll(() => documents().at(-1)).toContain('code: "202", isicCode: "85"')
})

test('a known customer who empties the employer’s field is asked for their income once they have left it', async () => {
  const { worker, fields } = await open({}, knownCustomer)
  void worker.company.enter()
  worker.company.clear()
  worker.company.type('ฟ้าใส')
  worker.company.leave()
  expect(fields.income.shown).toBe(false)
  void worker.company.enter()
  worker.company.clear()
  expect(fields.income.shown).toBe(false)
  worker.company.leave()
  expect(fields.income.shown).toBe(true)
})

test('a co-borrower goes on to the home, whatever their employer offers', async () => {
  const { next, page, operations } = await open({}, { ...referral, borrowerType: 'C' })
  next()
  await expect.poll(() => page().name).toBe('VoskCollateralInfoPage')
  expect(operations()).toEqual(['inquiryOccupationInformation', 'postOccupationInformation'])
})

test('nothing is sent while something is missing, or while the employer’s offer isn’t known', async () => {
  const { journey, fields, next, operations, page, press } = await open({
    inquiryPackageLoan: ['offline', {}],
  })
  fields.stay.value = undefined
  next()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาใส่ข้อมูลให้ครบก่อนดำเนินการต่อ')
  expect(fields.stay.error).toBeUndefined()
  await press()
  await expect.poll(() => fields.stay.error).toBeDefined()
  fields.stay.value = [2, 1]
  next()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่สามารถดำเนินการต่อได้')
  await press()
  await expect.poll(() => journey.overlay.covers).toBe(false)
  expect(operations()).not.toContain('postOccupationInformation')
  next()
  await expect.poll(() => page().name).toBe('VoskRepaymentMethodPage')
})

test('the largest employers and the most common professions stand first', async () => {
  const jobs = [
    ['A', '10'],
    ['B', '9'],
    ['C', '11', '2'],
    ['D', '12', '1'],
  ].map(([occupationDescription, sortSequence, recommendOrder]) => ({
    occupationDescription,
    sortSequence,
    recommendOrder,
    recommendFlag: recommendOrder ? '1' : '0',
  }))
  const { journey } = await open({ inquiryOccupations: [{ data: { jobs } }] })
  const named = (list: { label: string }[]) => list.map(({ label }) => label)
  expect(named(await findCompanies(journey))).toEqual(['ใหญ่มาก', 'รุ่งเรือง', 'แสงตะวัน'])
  expect(named(await findJobs(journey, 'SA'))).toEqual(['D', 'C', 'B', 'A'])
})
