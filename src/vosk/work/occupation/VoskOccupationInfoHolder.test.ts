import { expect, test, vi } from 'vitest'
import type { Answers as BankAnswers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import type { Application } from '../../VoskJourney'
import {
  type AcceptanceInput,
  VoskPackageLoanAcceptanceHolder,
} from '../packageLoan/VoskPackageLoanAcceptanceHolder'
import { findCompanies, findJobs } from './lists'
import type { Answers } from './occupationForm'
import { VoskOccupationInfoHolder } from './VoskOccupationInfoHolder'

const labels = (section: string, ...codes: string[]) =>
  codes.map((labelCode) => ({ section, labelCode, labelOrder: '1' }))

const office = {
  addressNumber: '99/1',
  addressDistrict: 'จตุจักร',
  addressSubdistrict: 'ริมน้ำ',
  addressProvince: 'กรุงเทพมหานคร',
  addressZipCode: '10900',
  addressFormatted: ['99/1', 'ริมน้ำ จตุจักร'],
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
  companyPhone: '(02) 123-4567 ต่อ 12',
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
      'companyName: "ฟ้าใส", companyCode: "C3", companyPhone: "02123456712", businessTypeCode: "", ' +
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

test('who has told what they earn elsewhere finds it again', async () => {
  const { journey, holder, worker, fields, next, page } = await open({}, knownCustomer)
  for (const code of ['C1', 'C2']) {
    fields.company.value = { code, label: code }
    holder.notice(worker)
    // As much as the bank knows from before.
    fields.income.value = '45000.00'
    if (code === 'C2') break
    next()
    await expect.poll(() => page().name).toBe('VoskRepaymentMethodPage')
    journey.navigator.back()
  }
  journey.begin(knownCustomer)
  const again = new VoskOccupationInfoHolder(journey, { done: vi.fn() })
  await again.start()
  expect(again.worker.value?.form.fields.income).toMatchObject({ shown: true, value: '45000.00' })
  expect(journey.application.isReferral).toBe('1')
})

test('who turns to a business of their own begins without a profession, and tells what it needs', async () => {
  const { holder, worker, fields, wrong, next, documents } = await open()
  fields.group.value = { code: 'SE', label: 'เจ้าของธุรกิจ' }
  holder.notice(worker)
  expect(wrong()).toEqual(['job', 'experience', 'income', 'share'])
  fields.job.value = { code: '301', label: 'ร้านอาหาร', isicCode: '56', customerGroupCode: '20' }
  fields.experience.value = [12, 0]
  fields.businessType.value = { code: 'B1', label: 'ค้าปลีก', materialPercent: '10' }
  fields.income.value = '300000.00'
  fields.share.value = '100.01'
  expect(wrong()).toEqual(['share'])
  fields.share.value = '100.00'
  next()
  await expect.poll(() => documents().length).toBe(2)
  const document = documents().at(-1)
  // The bank asks employees alone for their phone at work.
  expect(document).toContain('companyPhone: "", businessTypeCode: "B1"')
  expect(document).toContain(
    'yearsOfBusinessExpCurrent: "", monthsOfBusinessExpCurrent: "", yearsOfBusinessExp: "11", monthsOfBusinessExp: "0", ' +
      'monthlyIncome: "300000.00", extraMonthlyIncome: "", shareholder: "100.00", isConfirmStage: "Y", materialPercent: "10"',
  )
  // An employee again, at the same employer as before: nothing of the business is theirs.
  fields.group.value = { code: 'SA', label: 'พนักงาน' }
  holder.notice(worker)
  expect(worker.form.values).toMatchObject({
    job: { code: '201' },
    company: { code: 'C3' },
    income: '45000.00',
    stay: [4, 3],
  })
  fields.group.value = { code: 'SE', label: 'เจ้าของธุรกิจ' }
  holder.notice(worker)
  expect(worker.form.values).toMatchObject({ job: { code: '301' }, income: '300000.00' })
})

test('a workplace without a line to read is asked for', async () => {
  const { fields, wrong } = await open()
  fields.address.value = { ...office, addressFormatted: ['', ''] }
  expect(wrong()).toEqual(['address'])
})

test.each([
  ['45000', '45000.00'],
  ['0', '0.00'],
])(
  'a known customer isn’t asked for incomes, which go back as they are: %s',
  async (monthlyIncome, sent) => {
    const { fields, next, documents } = await open({}, knownCustomer, {
      ...engineer,
      monthlyIncome,
    })
    expect([fields.income.shown, fields.extraIncome.shown]).toEqual([false, false])
    next()
    await expect.poll(() => documents().length).toBe(3)
    expect(documents().at(-1)).toContain(`monthlyIncome: "${sent}", extraMonthlyIncome: "1500.50"`)
    expect(documents().at(-1)).toContain('isReferral: "0"')
  },
)

test.each([
  ['an income of 0', { monthlyIncome: '0' }, ['income']],
  [
    'no kinds of work to choose from',
    { occupationGroupList: undefined, occupation: undefined },
    ['job'],
  ],
])('with %s the applicant still has to tell %j', async (_what, known, missing) => {
  const { wrong } = await open({}, referral, { ...engineer, ...known })
  expect(wrong()).toEqual(missing)
})

test.each<[string, boolean, Partial<Answers>]>([
  ['another employer', true, { company: { code: '', label: 'อื่น' } }],
  ['no employer', true, { company: undefined }],
  ['another profession', true, { job: { code: '202', label: 'ครู' } }],
  ['another address', true, { address: { ...office, addressFormatted: ['1'] } }],
  [
    'an address with other blanks, and "ำ" as two signs',
    false,
    { address: { ...office, addressFormatted: ['99/1 ริมนํ้า', 'จตุจักร'] } },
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
  const { holder, worker, fields, next, documents, page } = await open({
    inquiryPackageLoan: [{ data }],
  })
  if (name !== 'ฟ้าใส') {
    fields.company.value = name ? { code: '', label: name } : undefined
    holder.notice(worker)
    expect(fields.income.wrong).toBeDefined()
    fields.income.value = '50000.00'
  }
  next()
  await expect.poll(() => page().name).toBe(following)
  const asked = documents().find((document) => document.includes('inquiryPackageLoan'))
  expect(/companyCode: "(\w+)"/.exec(asked ?? '')?.[1]).toBe(code)
  expect(documents().at(-1)).toContain(`companyName: "${name}", companyCode: "${code ?? ''}"`)
  expect(Object(page()).packageLoan?.payrollStaff).toBe(payroll)
})

const partner = (code: string) => ({ company: { code, name: code }, packageLoanFlag: 'Y' })
const move = (code: string) => ({ company: { code, label: code }, income: '50000.00' })
const years = { stay: [2, 1], experience: [5, 1] }

/** One visit of the page: what the bank knows by then, what the applicant changes, and how "next" ends. */
type Visit = [known: object, told?: Partial<Answers>, next?: 'taken' | 'refused']

test.each<[string, Visit[], Partial<Answers>, boolean]>([
  [
    'a raise that the bank has heard of since',
    [[{}, { income: '50000.00' }, 'taken'], [{ monthlyIncome: '60,000' }]],
    { income: '60000.00' },
    true,
  ],
  ['a refused raise', [[{}, { income: '5.00' }, 'refused'], [{}]], { income: '5.00' }, true],
  ['years that the bank never tells', [[{}, years, 'taken'], [{}]], years, true],
  [
    'an employer whose loan was never accepted',
    [[partner('C3')], [partner('C3'), move('C1'), 'taken'], [partner('C1')]],
    { income: '45000.00' },
    false,
  ],
  [
    'the first employer again, whose loan was accepted',
    [[partner('C3'), move('C1'), 'taken'], [partner('C1'), move('C3')], [partner('C1')]],
    move('C3'),
    true,
  ],
])('who comes again sends what the page shows: %s', async (_what, visits, shown, hasLoan) => {
  const { journey, documents, press, page } = testVosk(
    {
      inquiryOccupationInformation: visits.map(([known]) => ({ data: { ...engineer, ...known } })),
      inquiryPackageLoan: [{ data: accepted }],
      postOccupationInformation: [
        ...visits.flatMap(([, , next]) => (next === 'refused' ? { code: 1999 } : [])),
        {},
      ],
    },
    referral,
  )
  void journey.navigator.push(() => null, {})
  const visit = async ([, { company, ...told } = {}, next]: Visit) => {
    const holder = new VoskOccupationInfoHolder(journey, { done: vi.fn() })
    await holder.start()
    const worker = holder.worker.value
    if (!worker) throw new Error('Nothing was loaded.')
    const { fields, values } = worker.form
    if (company) fields.company.value = company
    holder.notice(worker)
    for (const [name, value] of Object.entries({ stay: values.stay ?? [4, 3], ...told })) {
      Object(fields)[name].value = value
    }
    if (next) void holder.next(worker)
    if (next === 'refused') await press()
    if (next === 'taken') await expect.poll(() => page().name).toBe('VoskRepaymentMethodPage')
    return worker.form.values
  }
  for (const one of visits.slice(0, -1)) {
    await visit(one)
    if (one[2] === 'taken') journey.navigator.back()
  }
  const values = await visit([{}, {}, 'taken'])
  expect(values).toMatchObject(shown)
  expect(documents().at(-1)).toContain(`companyName: "${values.company?.label}"`)
  expect(documents().at(-1)).toContain(`monthlyIncome: "${values.income}"`)
  expect(Object(page()).packageLoan !== undefined).toBe(hasLoan)
})

test.each([
  ['Y', offered, accepted],
  ['N', undefined, undefined],
] as const)(
  'who answers a loan by %s and comes back finds it so, as long as they work there',
  async (flag, first, later) => {
    const { journey, holder, next, page, documents } = await open(
      { inquiryPackageLoan: [{ data: offered }, { data: accepted }] },
      referral,
      { ...engineer, packageLoanFlag: 'N' },
    )
    next()
    await expect.poll(() => page().name).toBe('VoskPackageLoanAcceptancePage')
    const input = page() as unknown as AcceptanceInput
    const acceptance = new VoskPackageLoanAcceptanceHolder(journey, input)
    acceptance.answer.value = flag
    void acceptance.next()
    await expect.poll(() => page()).toMatchObject({ packageLoan: first })
    expect(documents().at(-1)).toContain(`packageLoanFlag: "${flag}"`)
    expect(new VoskPackageLoanAcceptanceHolder(journey, input).answer.value).toBe(flag)
    const { worker } = holder
    const before = worker.value
    journey.navigator.back()
    journey.navigator.back()
    // The bank has heard of something since.
    await expect.poll(() => worker.value !== before).toBe(true)
    if (worker.value) void holder.next(worker.value)
    await expect.poll(() => page()).toMatchObject({ packageLoan: later })
  },
)

test('who accepted a loan another day chooses anew: it may have been another employer’s', async () => {
  const { journey, next, page } = await open({ inquiryPackageLoan: [{ data: offered }] })
  next()
  await expect.poll(() => page().name).toBe('VoskPackageLoanAcceptancePage')
  const input = page() as unknown as AcceptanceInput
  expect(new VoskPackageLoanAcceptanceHolder(journey, input).answer.value).toBeUndefined()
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

test('a known customer who types a listed employer is asked for their income once they have left the field', async () => {
  const { worker, fields } = await open({}, knownCustomer)
  await worker.company.enter()
  worker.company.type('แสงตะวัน')
  expect(fields.income.shown).toBe(false)
  worker.company.leave()
  expect(fields.income.shown).toBe(true)
})

test.each([
  ['an employer whose name begins like a listed one', 'แสงตะวัน ๒'],
  ['a listed employer, and takes the name away', ''],
])('what somebody earns stays while they type %s', async (_what, text) => {
  const { holder, worker, fields } = await open({}, referral, { ...engineer, company: undefined })
  await worker.company.enter()
  worker.company.type('แสงตะวัน')
  worker.company.type(text)
  worker.company.leave()
  fields.extraIncome.value = '2000.00'
  holder.notice(worker)
  expect([fields.income.value, fields.extraIncome.value]).toEqual(['45000.00', '2000.00'])
})

test('an employer whom the bank lists in other capitals is the same one, and pays the same', async () => {
  const company = { code: '', name: 'acme' }
  const { holder, worker, fields } = await open({}, referral, { ...engineer, company })
  fields.company.value = { code: 'C7', label: 'Acme' }
  holder.notice(worker)
  expect(fields.income.value).toBe('45000.00')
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

test('an employer whom the bank writes with "ำ" as two signs is no fault of the customer’s', async () => {
  const company = { code: '', name: 'นํ้าใส' }
  const { worker, fields } = await open({}, referral, { ...engineer, company })
  expect(fields.company.wrong).toBeFalsy()
  await worker.company.enter()
  worker.company.type('น้ำใส')
  worker.company.leave()
  expect(fields.company.wrong).toBeFalsy()
})
