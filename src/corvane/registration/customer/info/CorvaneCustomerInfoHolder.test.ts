import { expect, test, vi } from 'vitest'
import { forgottenBy } from '../../../../ui/form/testRequest'
import { testCorvane } from '../../../testCorvane'
import { listed, testLists } from '../testLists'
import { CorvaneCustomerInfoHolder } from './CorvaneCustomerInfoHolder'
import { customerDraft } from './customerDraft'
import type { Answers } from './customerForm'

const home = {
  numberLocal: '9/1',
  mooLocal: '4',
  subdistrictLocal: 'สุเทพ',
  districtLocal: 'เมือง',
  provinceLocal: 'เชียงใหม่',
  zipCode: '50200',
  countryCode: 'LA',
}

const profile = {
  custInfoDraftId: 'D1',
  titleTh: 'นาง',
  firstNameTh: 'มาลี',
  lastNameTh: 'ใจดี',
  mobileNumbers: ['081-234-5678', '0899995678'],
  selectedMobileNumber: '',
  email: 'malee@example.com',
  gender: 'F/..',
  workPhoneNumber: '+66 81 234 5678',
  workAddress: home,
  contactAddress: home,
  occupation: {
    occupationCodeDescription: 'ลูกจ้าง',
    occupationIsicCode: '47111',
    occupationDescription: 'ขับเรือ',
    companyName: 'ฟ้าใส',
    countryDescriptionSourceOfIncome: 'ไทย',
    employmentStatusDescription: 'ประจำ',
    employmentCharacteristicDescription: 'รายเดือน',
  },
  privacyConsent: { content: '' },
  incomeInfo: { incomeFlag: 1, sourceOfIncome: { salary: 15000.5 }, maxIncome: 90000 },
}

/** Code, name, whether it needs a subtype, whether it asks for a status, and the status that it has otherwise. */
const jobs = [
  ['01', 'ลูกจ้าง', 'Y', 'Y'],
  ['18', 'แม่บ้าน', 'N', 'N', '05'],
  ['42', 'ค้าขาย', 'N', 'N', '09'],
  ['93', 'ข้าราชการ', 'N', 'Y'],
] as const

const lists = {
  occupation: {
    getOccupationList: listed({
      occupationList: jobs.map(([occupationCode, _name, occupationSubTypeReq]) => ({
        occupationCode,
        occupationDescTh: '',
        occupationDescEn: '',
        occupationSubTypeReq,
      })),
      occupationRDTList: jobs.map(([code, name, _subtype, flag, employmentDefaultCode]) => ({
        occupationCode: code,
        occupationDescTh: name,
        occupationDescEn: '',
        occupationRDTCode: `R${code}`,
        occupationRDTDescTh: '',
        employmentStatusFlag: flag,
        employmentCharacteristicFlag: flag,
        employmentDefaultCode,
      })),
    }),
  },
  'business-type': {
    getBusinessTypeList: listed({
      businessTypeList: [{ businessCode: '47111', businessDescTh: 'ขายของชำ', businessDescEn: '' }],
    }),
  },
  country: {
    getCountryList: listed(
      { countryList: [{ countryCode: 'TH', countryDescTh: 'ไทย', countryDescEn: '' }] },
      1001,
    ),
  },
  'title-f': {
    getTitleList: listed({
      titleList: ['old', 'new'].map((shortPrefixTh) => ({
        longPrefixTh: 'นาง',
        longPrefixEn: 'Mrs.',
        shortPrefixTh,
        shortPrefixEn: 'Mrs.',
      })),
    }),
  },
}

const status = (code: string, name: string, employmentCharacteristicReq: string) => ({
  employmentStatusCode: code,
  employmentStatusDescTh: name,
  employmentStatusDescEn: '',
  employmentCharacteristicReq,
  employmentStatusDisplayOrder: 1,
})

const subtype = (name: string, occupationSubtypeDetailReq: string) => ({
  occupationSubtypeCode: name,
  occupationSubtypeDescTh: name,
  occupationSubtypeDetailReq,
  occupationCode: '01',
})

const replies = () => ({
  getCustomerInfo: [{ data: profile }],
  getEmploymentStatusList: [
    {
      data: {
        employmentStatusList: [status('01', 'ประจำ', 'Y'), status('05', 'ไม่ได้ทำงาน', 'N')],
      },
    },
  ],
  getEmploymentCharacteristicList: [
    {
      data: {
        employmentCharacteristicList: [
          {
            employmentCharacteristicCode: '1',
            employmentCharacteristicDescTh: 'รายเดือน',
            employmentCharacteristicDescEn: '',
            employmentCharacteristicDisplayOrder: 1,
            employmentCharacteristicIsSelected: 'N',
          },
        ],
      },
    },
  ],
  getOccupationSubTypeList: [
    { data: { occupationSubtypeList: [subtype('ขับรถ', 'N'), subtype('อื่นๆ', 'Y')] } },
  ],
})

const application = { productGroup: 'QZ', custInfoDraftId: 'D1', applicationDraftId: 'A1' }

async function open(changes = {}, files: object = lists) {
  const host = testCorvane({ ...replies(), ...changes })
  const read = testLists(host.journey, files as typeof lists)
  const done = vi.fn()
  void host.journey.navigator.push(() => null, {})
  const holder = new CorvaneCustomerInfoHolder(host.journey, { application, done })
  const started = holder.start()
  await expect.poll(() => holder.customer.value || host.journey.overlay.popup.value).toBeDefined()
  const answer = async () => {
    await expect.poll(() => host.journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
    await host.press()
  }
  return { ...host, holder, done, read, started, answer }
}

async function fill(changes = {}) {
  const host = await open(changes)
  await host.started
  const customer = host.holder.customer.value
  if (!customer) throw new Error('nobody')
  /** The values that went to the bank, by their names. */
  const draft = () => {
    const [document = ''] = host.documents().slice(-1)
    return Object.fromEntries(
      Array.from(document.matchAll(/(\w+): ("[^"]*"|[\d.]+)/g), ([, name, value]) => [name, value]),
    )
  }
  return { ...host, customer, form: customer.form, fields: customer.form.fields, draft }
}

test('a customer finds what the bank knows, and what they confirm is the draft', async () => {
  const { holder, customer, form, documents, draft, page, sent } = await fill()
  expect(form.values).toMatchObject({
    title: { longPrefixTh: 'นาง' },
    mobileNumber: '081-234-5678',
    occupation: { occupationCode: '01' },
    subtype: { occupationSubtypeCode: 'อื่นๆ' },
    detail: 'ขับเรือ',
    businessType: { businessCode: '47111' },
    workPhone: '0812345678',
    hasIncome: true,
    country: { countryCode: 'TH' },
  })
  await holder.confirm(customer)
  expect(draft()).toMatchObject({
    custInfoDraftId: '"D1"',
    titleTh: '"นาง"',
    titleShortTh: '"new"',
    selectedMobileNumber: '"0812345678"',
    workPhoneNumber: '"0812345678"',
    numberLocal: '"9/1"',
    countryCode: '"TH"',
    countrySourceOfIncome: '"TH"',
    occupationDescription: '"ขับเรือ"',
    occupationSubtypeDetailReq: '"Y"',
    occupationIsicCode: '""',
    incomeFlag: '1',
    salary: '15000.5',
  })
  expect(documents().at(-1)).toContain('sourceOfIncome: { salary: 15000.5 }')
  expect(page()).toMatchObject({ name: 'CorvaneReviewPage', application })
  expect(sent('firebaseEvent').at(-1)).toMatchObject({
    eventName: 'cvn_regis_input_cust_info_next',
    params: { job_title: '01', business_type: '47111', source_of_income: 'TH' },
  })

  // The customer comes back from a review that was kept under another id.
  page().done('A2')
  await holder.confirm(customer)
  expect(page()).toMatchObject({ application: { ...application, applicationDraftId: 'A2' } })
})

const all = ['businessType', 'status', 'characteristic', 'companyName', 'workPhone', 'workAddress']

test.each<[string, string[], object]>([
  [
    '18',
    [],
    {
      workPhoneNumber: '""',
      companyName: '""',
      occupationDescription: '""',
      occupationSubtypeDetailReq: '"N"',
      employmentStatusCode: '"05"',
      employmentCharacteristicCode: '""',
    },
  ],
  [
    '42',
    ['businessType', 'companyName', 'workPhone', 'workAddress'],
    { occupationIsicCode: '"47111"', companyName: '"ฟ้าใส"', employmentStatusCode: '""' },
  ],
  [
    '93',
    ['status', 'characteristic', 'workPhone', 'workAddress'],
    { companyName: '""', workPhoneNumber: '"0812345678"', employmentStatusCode: '"01"' },
  ],
])('occupation %s asks for %s', async (code, asked, told) => {
  const { holder, customer, form, fields, documents, draft } = await fill()
  fields.occupation.value = customer.known.lists.occupations.find(
    ({ occupationCode }) => occupationCode === code,
  )
  expect(all.filter((name) => fields[name as keyof Answers].shown)).toEqual(asked)
  expect(form.check()).toBe(true)
  await holder.confirm(customer)
  expect(draft()).toMatchObject({ occupationCode: `"${code}"`, ...told })
  const noWorkplace = 'workAddress: { numberLocal: "", villageLocal: "", floorLocal: ""'
  expect(documents().at(-1)?.includes(noWorkplace)).toBe(code === '18')
})

test.each<['companyName' | 'workPhone' | 'detail', string, string | undefined]>([
  ['companyName', '', 'กรุณาใส่ชื่อบริษัท'],
  ['companyName', 'ก ', 'ต้องใส่อย่างน้อย 2 ตัวอักษร'],
  ['companyName', 'ก'.repeat(41), 'ต้องยาวไม่เกิน 40 ตัวอักษร'],
  ['companyName', 'a*b', 'ใส่ได้แค่ตัวอักษร ตัวเลข และ _ - # & () @ . , / เท่านั้น'],
  ['companyName', 'ลูกจ้าง', 'ต้องไม่เป็นคำเดียวกับชื่ออาชีพ'],
  ['companyName', 'บ. ฟ้า-ใส & (2)', undefined],
  ['workPhone', '', undefined],
  ['workPhone', '123456789', 'ต้องขึ้นต้นด้วยเลข 0'],
  ['workPhone', '081234567', 'ต้องเป็นหมายเลขที่ขึ้นต้นด้วย 02, 03, 04, 05 หรือ 07'],
  ['workPhone', '02123456', 'ต้องเป็นตัวเลข 9 หลัก'],
  ['workPhone', '021234567', undefined],
  ['detail', 'ก', 'ต้องใส่อย่างน้อย 2 ตัวอักษร'],
  ['detail', 'ก'.repeat(31), 'ต้องยาวไม่เกิน 30 ตัวอักษร'],
  ['detail', 'a#b', 'ใส่ได้แค่ตัวอักษร ตัวเลข และ - () @ . , / เท่านั้น'],
  ['detail', '12ะ', 'ต้องมีตัวอักษร'],
])('%s "%s": %s', async (name, value, text) => {
  const { fields } = await fill()
  fields[name].value = value
  expect(fields[name].wrong).toBe(text)
})

test('without an income nothing is asked about it, and the country that is known stays', async () => {
  const occupation = { ...profile.occupation, countryDescriptionSourceOfIncome: '' }
  const { holder, customer, form, fields, documents } = await fill({
    getCustomerInfo: [{ data: { ...profile, occupation, incomeInfo: undefined } }],
  })
  expect(form.check()).toBe(false)
  expect([fields.income.error, fields.title.error]).toEqual(['กรุณาใส่ที่มาของรายได้', undefined])
  fields.hasIncome.value = false
  await holder.confirm(customer)
  expect(documents().at(-1)).toContain('incomeInfo: { incomeFlag: 0, sourceOfIncome: {  } }')
  expect(documents().at(-1)).toContain('countryCode: "LA"')
})

test('a draft that the bank refuses is told, and the form stays', async () => {
  const changes = { updateCustomerProfileDraft: [{ code: 1001, head: 'No' }] }
  const { holder, customer, answer, page } = await fill(changes)
  const confirmed = holder.confirm(customer)
  await answer()
  await confirmed
  expect(page().name).not.toBe('CorvaneReviewPage')
})

test.each([
  ['the bank', { getEmploymentStatusList: [{ code: 1001 }] }, lists],
  ['a list', {}, { ...lists, 'business-type': undefined }],
  ['everything', { getCustomerInfo: ['offline'] }, {}],
])('without %s the page ends, once', async (_name, changes, files) => {
  const { answer, done, started, journey } = await open(changes, files)
  await answer()
  await started
  expect(done).toHaveBeenCalledTimes(1)
  expect(journey.overlay.popup.value).toBeUndefined()
})

test('titles that didn’t come are asked for again when they are wanted', async () => {
  const { 'title-f': titles, ...others } = lists
  const { holder, answer, started, read, page } = await open({}, others)
  await started
  const customer = holder.customer.value
  if (!customer) throw new Error('nobody')
  const chosen = holder.chooseTitle(customer)
  await answer()
  await chosen
  expect(page().name).not.toBe('SearchPage')
  read.mockRestore()
  testLists(holder.journey, { 'title-f': titles })
  void holder.chooseTitle(customer)
  await expect.poll(() => page().name).toBe('SearchPage')
})

test.each([
  [
    'its code',
    { occupationSubtypeCode: 'ค้าขาย', occupationDescription: 'ขายผัก' },
    'ค้าขาย',
    'ขายผัก',
  ],
  ['its name', { occupationDescription: 'ขับรถ' }, 'ขับรถ', ''],
  [
    'its name, where another has the same code',
    { occupationSubtypeCode: 'ขับรถ', occupationDescription: 'ส่งของ' },
    'ส่งของ',
    '',
  ],
  [
    'its name, and not by what was typed below it',
    { occupationSubtypeCodeDescription: 'อื่นๆ', occupationDescription: 'ขับรถ' },
    'อื่นๆ',
    'ขับรถ',
  ],
  ['neither', { occupationDescription: 'ขับเรือ' }, 'อื่นๆ', 'ขับเรือ'],
  ['nothing', { occupationDescription: '' }, undefined, ''],
])('a kind of work that the bank has kept is found by %s', async (_way, kept, name, detail) => {
  const occupation = { ...profile.occupation, ...kept }
  const occupationSubtypeList = [
    subtype('ขับรถ', 'N'),
    subtype('อื่นๆ', 'Y'),
    subtype('ค้าขาย', 'Y'),
    { ...subtype('ส่งของ', 'N'), occupationSubtypeCode: 'ขับรถ' },
  ]
  const { form } = await fill({
    getCustomerInfo: [{ data: { ...profile, occupation } }],
    getOccupationSubTypeList: [{ data: { occupationSubtypeList } }],
  })
  expect(form.values.subtype?.occupationSubtypeDescTh).toBe(name)
  expect(form.values.detail).toBe(detail)
})

test('a kind of work whose name stands twice comes back as the one that was chosen', async () => {
  const kept = { occupationSubtypeCode: '2', occupationSubtypeCodeDescription: 'ขับรถ' }
  const occupation = { ...profile.occupation, ...kept }
  const occupationSubtypeList = ['1', '2'].map((occupationSubtypeCode) => ({
    ...subtype('ขับรถ', 'N'),
    occupationSubtypeCode,
  }))
  const { form } = await fill({
    getCustomerInfo: [{ data: { ...profile, occupation } }],
    getOccupationSubTypeList: [{ data: { occupationSubtypeList } }],
  })
  expect(form.values.subtype?.occupationSubtypeCode).toBe('2')
})

test('who had no work, and has some now, is asked how they are employed', async () => {
  const occupation = {
    ...profile.occupation,
    occupationCode: '18',
    occupationCodeDescription: undefined,
    employmentStatusDescription: 'ไม่ได้ทำงาน',
  }
  const { form } = await fill({ getCustomerInfo: [{ data: { ...profile, occupation } }] })
  expect([form.values.occupation?.occupationCode, form.values.status]).toEqual(['18', undefined])
})

test('a title goes out with its English one, also when its list no longer comes', async () => {
  const { holder, journey, customer, page, draft, done } = await fill({
    getCustomerInfo: [{ data: { ...profile, titleTh: 'นางสาว' } }],
  })
  const chosen = holder.chooseTitle(customer)
  await expect.poll(() => page().name).toBe('SearchPage')
  page().done(Object(page()).options[0].value)
  await chosen
  holder.end()
  const { 'title-f': _titles, ...others } = lists
  testLists(journey, others as typeof lists)
  const again = new CorvaneCustomerInfoHolder(journey, { application, done })
  await again.start()
  if (again.customer.value) await again.confirm(again.customer.value)
  expect(draft()).toMatchObject({ titleTh: '"นาง"', titleEn: '"Mrs."' })
})

test('whoever leaves and comes back finds what they typed', async () => {
  const { holder, journey, fields, done } = await fill()
  const before = fields.companyName.value
  fields.companyName.value = 'ฟ้าใหม่'
  holder.end()
  const again = async (custInfoDraftId: string) => {
    const input = { application: { ...application, custInfoDraftId }, done }
    const holder = new CorvaneCustomerInfoHolder(journey, input)
    await holder.start()
    return holder.customer.value?.form.values.companyName
  }
  expect(await again('D1')).toBe('ฟ้าใหม่')
  expect(await again('D2')).toBe(before)
})

test('whoever had no workplace for a while finds its address again', async () => {
  const replies = [{ data: profile }, { data: { ...profile, workAddress: { numberLocal: '' } } }]
  const { holder, journey, customer, fields, done } = await fill({ getCustomerInfo: replies })
  const jobs = customer.known.lists.occupations
  fields.occupation.value = jobs.find(({ occupationCode }) => occupationCode === '18')
  await holder.confirm(customer)
  const again = new CorvaneCustomerInfoHolder(journey, { application, done })
  await again.start()
  expect(again.customer.value?.form.values.workAddress).toMatchObject(home)
})

test('every answer reaches the bank', async () => {
  const { customer, form } = await fill()
  expect(forgottenBy(() => customerDraft(customer.known, form, []), form)).toEqual([])
})
