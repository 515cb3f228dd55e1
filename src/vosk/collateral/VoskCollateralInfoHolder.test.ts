import { expect, test, vi } from 'vitest'
import { forgottenBy } from '../../ui/form/testRequest'
import { required } from '../parts/required'
import { testVosk } from '../testVosk'
import { collateralRequest } from './collateralRequest'
import { HomeSummary, StatusSummary } from './HomeSummary'
import { VoskCollateralInfoHolder } from './VoskCollateralInfoHolder'

const codes =
  `CONSTRUCTION_TYPE DEVELOPER PROJECT_NAME PARCEL_LAND_NUMBER HOUSE_PLAN TITLE_DEED_NUMBER AREA_SIZE_SQ_WA
  ESTIMATE_PRICE DOWN_PAYMENT LOCATION SALES_NAME SALES_MOBILE_NUMBER LAND_SALE_CONTRACT_SIGNING_DATE
  RESIDENTIAL_STATUS COLLATERAL_STATUS OBLIGATION_BANK_FLAG COLLATERAL_PAYABLE HOME_INSTALLMENT
  NUMBER_OF_HOUSE_INSTALLMENT MULTI_PURPOSE_LOAN FIRE_INSURANCE_RDO1 LIFE_INSURANCE_RDO1
  LIFE_INSURANCE_COVERAGE_RDO1 DATA_CONFIRMATION REFERENCE_CODE REFERENCE_CODE_1 REFERENCE_CODE_2`.split(
    /\s+/,
  )

const card = {
  sequence: '7',
  collateralType: '10',
  collateralName: 'คอนโด',
  collateralDeveloper: 'ธารทอง',
  collateralProjectName: 'ริมธาร',
  collateralAddressNo: '9/1',
  collateralTumbon: 'บางจาก',
  collateralAmphor: 'พระโขนง',
  collateralProvince: 'กรุงเทพฯ',
  collateralPostcode: '10260',
  collateralAddressFormatted: '9/1 บางจาก',
}

const masters = {
  masterDataList: [
    {
      companyGroupCode: 'G1',
      companyGroupName: 'ลำพู',
      companyList: [
        {
          companyCode: 'C1',
          uwcGroup: ['01', '05'],
          projectList: [
            { projectCode: 'P1', projectName: 'สวน' },
            { projectCode: 'P2', projectName: 'ตึก' },
          ],
        },
      ],
    },
    {
      companyGroupCode: 'G2',
      companyGroupName: 'ทอง',
      companyList: [
        { companyCode: 'C2', projectList: [{ projectCode: 'P3', projectName: 'ธาร' }] },
      ],
    },
  ],
}

const house = {
  plotNo: 'A1',
  modelName: 'ชบา',
  appraisalPrice: '2000000',
  buildingStructure: 'R1',
  mfInsurancePrice: '900000',
  areaTotalingSqWah: '50',
  areaTotalingSqMeter: '30',
  salePricepermeter: '40000',
}
const flat = { ...house, modelName: '', floorNumber: '8', appraisalPrice: '3,000,000' }

const address = {
  addressNumber: '1',
  addressDistrict: 'ปากเกร็ด',
  addressSubdistrict: 'บางพูด',
  addressProvince: 'นนทบุรี',
  addressZipCode: '11120',
  addressFormatted: ['1 บางพูด'],
}
const { addressFormatted, ...located } = address

async function open(
  info: object = {},
  application: object = {},
  { answers = {}, data = {} }: { answers?: object; data?: object } = {},
) {
  const labelList = codes.map((labelCode) => ({ labelCode }))
  const known = { data: { labelList, collateralInfo: info, ...data } }
  const host = testVosk(
    {
      inquiryCollateralInformation: [known],
      inquiryMortgageCompanyMasters: [{ data: masters }],
      inquiryMortgageProjectAppraisalMasters: [{ data: { masterDataList: [house] } }],
      postCollateralInformation: [{ data: { nextPageCode: '2' } }],
      ...answers,
    },
    { applicationId: 'A1', productType: 'NEW_HOME', ...application },
  )
  void host.journey.navigator.push(() => null, {})

  /** The customer comes to the page, for the first time or again. The bank may know more by then. */
  const come = async (more: object = {}) => {
    Object.assign(known.data, more)
    const done = vi.fn()
    const holder = new VoskCollateralInfoHolder(host.journey, { done })
    await holder.start()
    const home = holder.home.value
    if (!home) throw new Error('no home')
    if (!home.isTogether) await home.load()

    /** What the bank got, without what is empty. */
    const post = async () => {
      const before = host.documents().length
      void holder.next(home)
      await expect
        .poll(() => host.operations().slice(before))
        .toContain('postCollateralInformation')
      const document = host.documents().findLast((one) => one.includes('postCollateral')) ?? ''
      const values = Array.from(document.matchAll(/(\w+): "([^"]*)"/g), ([, name, value]) => [
        name,
        value,
      ])
      return Object.fromEntries(values.filter(([, value]) => value))
    }
    const tell = (values: object) => {
      for (const [name, value] of Object.entries(values))
        Object(home.form.fields)[name].value = value
    }
    return { holder, home, done, post, tell }
  }
  return { ...host, ...(await come()), come }
}

const construction = (code: string) => ({ code, label: code })
const developer = { code: 'G1', label: 'ลำพู' }
const owner = { code: '1', label: 'ฉัน' }
const project = { code: 'P1', label: 'สวน', companyCode: 'C1', isTop: true }

const newHome = {
  construction: construction('02'),
  price: '5000000.00',
  downPayment: '500000.00',
  address,
  saleName: 'สมหญิง',
  salePhone: '0812345678',
  signingDay: '2024-02-29',
  ownership: owner,
  pays: 'N',
  wantsMore: 'N',
  fire: 'Y',
  isRight: true,
}
const newHomeSent = {
  applicationId: 'A1',
  productType: 'NEW_HOME',
  constructionType: '02',
  estimatePrice: '5000000.00',
  downPayment: '500000.00',
  ...located,
  saleName: 'สมหญิง',
  saleMobileNumber: '0812345678',
  landSaleContractSigningDate: '29/02/2567',
  collateralOwnership: '1',
  houseInstallment: 'N',
  multiPurposeLoan: 'N',
  fireInsurance: 'Y',
  confirmation: '1',
}
const listedSent = {
  developer: 'ลำพู',
  developerCode: 'G1',
  projectName: 'สวน',
  projectCode: 'P1',
  collateralCompanyCode: 'C1',
  mfFlag: 'Y',
  mfTopFlag: 'Y',
}

test('a new home is described from its project to its plan, with land that differs from the plan', async () => {
  const { home, tell, post, page, sent } = await open()
  tell({ ...newHome, developer, project })
  await home.chooseProject()
  expect(await home.findPlots()).toEqual([{ code: 'A1', label: 'A1' }])
  tell({ plot: { code: 'A1', label: 'A1' } })
  await home.choosePlot()
  // A plot with several kinds of houses has no size of its own.
  expect(home.form.fields.area.value).toBe('')
  tell({ plan: { code: 'ชบา', label: 'ชบา' } })
  home.takeArea()
  expect(home.form.fields.area.value).toBe('50.00')
  expect(home.form.fields.deed.shown).toBe(false)
  tell({ area: '45.00' })
  expect(await post()).toEqual({
    ...newHomeSent,
    ...listedSent,
    parcelLandNumber: 'A1',
    housePlan: 'ชบา',
    areaSize: '45.00',
    appraisalPrice: '1800000',
    riskClass: 'R1',
    mfInsurancePrice: '900000',
  })
  await expect.poll(() => page().name).toBe('VoskLoanInformationPage')
  expect(sent('firebaseEvent').at(-1)).toMatchObject({
    eventName: 'VOSK_5_2_collateral_info_next',
    params: { collateral_type: '02', MF_project: 'Yes', fire_insurance: 'Yes', CL_insurance: 'No' },
  })
})

test.each<[string, object?]>([
  ['lists the flat itself', { data: { masterDataList: [flat] } }],
  ['refuses to list any', { code: 1999 }],
  ['has nothing to list', {}],
])('a flat is as the bank knows it, which of its kinds %s', async (_, answer) => {
  const appraisals = [{ data: { masterDataList: [flat] } }, answer]
  const { home, tell, post } = await open(
    {},
    {},
    { answers: { inquiryMortgageProjectAppraisalMasters: appraisals } },
  )
  tell({ ...newHome, construction: construction('10'), developer, project })
  await home.chooseProject()
  tell({ plot: { code: 'A1', label: 'A1' } })
  await home.choosePlot()
  expect(home.form.fields.plan.shown).toBe(false)
  tell({ area: '35.00' })
  expect(await post()).toEqual({
    ...newHomeSent,
    ...listedSent,
    constructionType: '10',
    floorNumber: '8',
    parcelLandNumber: 'A1',
    areaSize: '35.00',
    appraisalPrice: '3500000',
    riskClass: 'R1',
    mfInsurancePrice: '900000',
  })
})

test('a flat of a plan lies on the floor that the customer has typed', async () => {
  const appraisals = [{ data: { masterDataList: [{ ...house, floorNumber: '8' }] } }]
  const { home, tell, post } = await open(
    {},
    {},
    { answers: { inquiryMortgageProjectAppraisalMasters: appraisals } },
  )
  const high = { ...address, floorNumber: '12' }
  tell({ ...newHome, construction: construction('10'), developer, project, address: high })
  await home.chooseProject()
  tell({ plot: { code: 'A1', label: 'A1' } })
  await home.choosePlot()
  tell({ plan: { code: 'ชบา', label: 'ชบา' } })
  home.takeArea()
  expect(await post()).toMatchObject({ housePlan: 'ชบา', floorNumber: '12' })
})

const kept = {
  constructionCode: '02',
  constructionType: '02',
  developer: 'ลำพู',
  developerCode: 'G1',
  projectName: 'สวน',
  projectCode: 'P1',
  parcelLandNumber: 'A1',
  housePlan: 'ชบา',
  areaSize: '60',
  estimatePrice: '5000000',
  appraisalPrice: '123',
  downPayment: '500,000.5',
  saleName: 'สมหญิง',
  saleMobileNumber: '1572',
  landSaleContractSigningDate: '2024-02-28T17:00:00Z',
  collateralOwnershipCode: '1',
  collateralOwnership: 'ฉัน',
  houseInstallment: 'N',
  multiPurposeLoan: 'N',
  fireInsurance: 'Y',
  fireInsuranceUseOfCollateralCode: '01',
  fireInsuranceUseOfCollateral: 'อยู่',
  creditLifeInsuranceDisplayFlag: 'N',
  lifeInsurance: 'Y',
  lifeInsuranceCoverage: '1',
  referenceCode1: 'R7',
  confirmation: '1',
  borrowerType: 'M',
}
const openKept = (answers = {}, data = {}) =>
  open(kept, {}, { answers, data: { collateralAddress: address, ...data } })
const keptSent = {
  ...newHomeSent,
  ...listedSent,
  downPayment: '500000.50',
  saleMobileNumber: '1572',
  parcelLandNumber: 'A1',
  housePlan: 'ชบา',
  areaSize: '60.00',
  lifeInsurance: 'Y',
  lifeInsuranceCoverage: '1',
  referenceCode1: 'R7',
  borrowerType: 'M',
}

test.each([
  ['everything', {}],
  ['nothing', { labelList: [] }],
])('of a home that was kept the bank asks %s, and it goes out as it was', async (_, asked) => {
  const { post } = await openKept({}, asked)
  expect(await post()).toEqual({
    ...keptSent,
    appraisalPrice: '2400000',
    riskClass: 'R1',
    mfInsurancePrice: '900000',
  })
})

test('another developer takes the house away, and a house that isn’t listed is told in words', async () => {
  const { post, home, tell } = await openKept()
  tell({ developer: { code: 'G2', label: 'ทอง' } })
  await home.chooseDeveloper()
  expect(await home.findProjects()).toMatchObject([{ code: 'P3', companyCode: 'C2' }])
  const { project, area, deed, use } = home.form.fields
  expect([project, area, deed, use].map(({ shown, wrong }) => shown && Boolean(wrong))).toEqual([
    true,
    true,
    true,
    false,
  ])
  tell({ project: { code: '', label: 'บ้านเร' }, area: '70.00', deed: '๑๒-3' })
  await home.chooseProject()
  tell({ project: { code: '', label: 'บ้านเรา' } })
  await home.chooseProject()
  const { parcelLandNumber, housePlan, ...others } = keptSent
  expect(await post()).toEqual({
    ...others,
    developer: 'ทอง',
    developerCode: 'G2',
    projectName: 'บ้านเรา',
    projectCode: undefined,
    collateralCompanyCode: undefined,
    mfFlag: 'N',
    mfTopFlag: 'N',
    areaSize: '70.00',
    titleDeedNumber: '๑๒-3',
    fireInsuranceUseOfCollateral: '01',
  })
})

test('what the bank has appraised of an unlisted house goes back as it came', async () => {
  const { tell, post } = await open({ projectName: 'บ้านเรา', appraisalPrice: '1234567' })
  const typed = { developer: { code: '', label: 'เรา' }, area: '70.00', deed: '12' }
  tell({ ...newHome, ...typed, fire: 'N' })
  expect(await post()).toMatchObject({ projectName: 'บ้านเรา', appraisalPrice: '1234567' })
})

test('the appraisal of an unlisted house isn’t taken for another developer’s', async () => {
  const info = { developer: 'เรา', projectName: 'บ้านเรา', appraisalPrice: '1234567' }
  const { home, tell, post } = await open(info)
  tell({ ...newHome, area: '70.00', deed: '12', fire: 'N' })
  await home.developer.enter()
  home.developer.type('อื่น')
  home.developer.leave()
  expect((await post()).appraisalPrice).toBeUndefined()
})

test('who types the developer of their project and takes the name away keeps the project', async () => {
  const { home, tell } = await open()
  tell({ project, area: '60.00' })
  await home.developer.enter()
  home.developer.type('ลำพู')
  home.developer.type('')
  home.developer.leave()
  expect(home.form.values).toMatchObject({ project, area: '60.00' })
})

test('who types on from the name of a listed project to an unlisted one keeps what they have told', async () => {
  const { home, tell } = await open()
  tell({ developer, project: { code: '', label: 'สวนบก' }, area: '60.00' })
  await home.project.enter()
  for (const name of ['สวน', 'สวนบัว']) home.project.type(name)
  home.project.leave()
  expect(home.form.values).toMatchObject({ project: { label: 'สวนบัว' }, area: '60.00' })
})

test('the plots of a project are there as soon as its name is typed', async () => {
  const { home, tell } = await open()
  tell({ developer })
  await home.project.enter()
  home.project.type('สวน')
  await expect.poll(() => home.projects.plots(home.form.values)).toHaveLength(1)
})

test('the developer of an unlisted house may be corrected without telling the rest anew', async () => {
  const { home, tell } = await open()
  const typed = (label: string) => ({ code: '', label })
  tell({ ...newHome, developer: typed('เร'), project: typed('บ้านเรา'), area: '70.00' })
  await home.chooseProject()
  tell({ developer: typed('เรา') })
  await home.chooseDeveloper()
  expect(home.form.values).toMatchObject({ project: { label: 'บ้านเรา' }, area: '70.00' })
})

test.each([
  ['goes when its developer is taken away', undefined, project, undefined],
  ['goes when another developer is chosen', { code: 'G2', label: 'ทอง' }, project, undefined],
  ['stays when its developer is told after it', developer, project, project],
  ['stays when it isn’t listed', developer, { code: '', label: 'บ้านเรา' }, { label: 'บ้านเรา' }],
])('a project %s', async (_, chosen, before, after) => {
  const { home, tell } = await open()
  tell({ project: before })
  await home.chooseProject()
  tell({ developer: chosen })
  await home.chooseDeveloper()
  if (after) expect(home.form.values.project).toMatchObject(after)
  else expect(home.form.values.project).toBeUndefined()
})

test('who changes the developer finds all of them, and who has chosen a project first only its own', async () => {
  const { home, tell } = await open()
  tell({ project })
  expect(await home.findDevelopers()).toEqual([developer])
  tell({ developer })
  expect(await home.findDevelopers()).toHaveLength(2)
})

test('names that were typed before the lists came count as chosen, and nothing is lost', async () => {
  const { holder, home, tell, press } = await open()
  const typed = (label: string) => ({ code: '', label })
  tell({ ...newHome, developer: typed('ลำพู'), project: typed('สวน'), area: '60.00' })
  void holder.next(home)
  await press()
  const { values, fields } = home.form
  expect(values).toMatchObject({ developer, project, area: '60.00' })
  expect([fields.plot.error, fields.deed.shown]).toEqual([required, false])
})

test('a list that comes late stays with its own project', async () => {
  const { home, tell } = await open()
  tell({ ...newHome, developer, project })
  const first = home.chooseProject()
  tell({ project: { code: 'P2', label: 'ตึก' }, area: '70.00' })
  expect(home.form.fields.plot.shown).toBe(false)
  await first
  expect([home.form.fields.plot.shown, home.form.fields.area.value]).toEqual([false, '70.00'])
})

const unlisted = {
  developer: 'เรา',
  developerCode: '',
  projectName: 'ตึกเรา',
  projectCode: '',
  parcelLandNumber: '',
  titleDeedNumber: '12',
}
const room = { unitNumber: '5', addressVillage: 'ตึก' }
const stay = () => undefined

async function moveAway({ home, tell }: Road) {
  tell({ project: { code: '', label: 'บ้านเรา' } })
  await home.chooseProject()
  tell({ area: '60.00', deed: '12' })
}

test.each<[string, object, object, (road: Road) => unknown, string | undefined, boolean]>([
  ['that nobody has told', { floorNumber: '17' }, unlisted, stay, '17', false],
  [
    'that nobody has told, and that is a house after all',
    { floorNumber: '17' },
    unlisted,
    ({ tell }) => tell({ construction: construction('02') }),
    undefined,
    false,
  ],
  ['of a plot, and then of another project', { floorNumber: '8' }, {}, moveAway, '17', false],
  ['that was typed', { ...room, floorNumber: '17' }, unlisted, stay, '17', true],
  [
    'that was typed, on a plot with one of its own',
    { ...room, floorNumber: '12' },
    {},
    stay,
    '8',
    true,
  ],
  ['that a branch has told', { floorNumber: '5' }, unlisted, stay, '5', true],
])('a flat on a floor %s', async (_which, parts, info, walk, sent, shown) => {
  const flats = { ...kept, constructionCode: '10', housePlan: '', ...info }
  const addressFormatted = ['1 ชั้นนี้']
  const road = await open(
    flats,
    {},
    {
      answers: { inquiryMortgageProjectAppraisalMasters: [{ data: { masterDataList: [flat] } }] },
      data: { collateralAddress: { ...address, ...parts, addressFormatted } },
    },
  )
  const [line] = road.home.form.values.address?.addressFormatted ?? []
  expect(line).toBe(shown ? '1 ชั้นนี้' : '1')
  await walk(road)
  expect((await road.post()).floorNumber).toBe(sent)
})

const own = { productType: 'VLEQ', flowType: 'NON_REFERRAL_MORTGAGE' }
const ownHome = {
  ownership: owner,
  livesThere: 'Y',
  isMortgaged: 'Y',
  isAtBank: 'Y',
  bank: { code: '901', label: 'ธนาคารสุขใจ', shortName: 'SJB' },
  fire: 'Y',
  use: { code: '01', label: 'อยู่' },
  isRight: true,
}
const ownHomeSent = {
  applicationId: 'A1',
  productType: 'VLEQ',
  collateralOwnership: '1',
  residentialStatus: 'Y',
  collateralStatus: 'Y',
  obligationBankFlag: 'Y',
  collateralPayable: '901',
  bankNameShortEn: 'SJB',
  fireInsurance: 'Y',
  fireInsuranceUseOfCollateral: '01',
  confirmation: '1',
}
const describedOwn = {
  construction: construction('02'),
  developer,
  project,
  deed: '77',
  area: '60.00',
  price: '5000000.00',
  address,
}

test('a home that the bank knows needs little more', async () => {
  const collateralCardList = [
    { ...card, sequence: '9' },
    { ...card, collateralSelected: 'Y' },
  ]
  const { home, tell, post } = await open({}, own, { data: { collateralCardList } })
  expect(home.cards.map(({ sequence }) => sequence)).toEqual(['7', '9'])
  // A low price is doubted, and taken.
  tell({ ...ownHome, deed: '12', area: '35.00', price: '9999.99' })
  expect(await post()).toEqual({
    ...ownHomeSent,
    constructionType: '10',
    developer: 'ธารทอง',
    projectName: 'ริมธาร',
    titleDeedNumber: '12',
    areaSize: '35.00',
    estimatePrice: '9999.99',
    floorNumber: '17',
    addressNumber: '9/1',
    addressSubdistrict: 'บางจาก',
    addressDistrict: 'พระโขนง',
    addressProvince: 'กรุงเทพฯ',
    addressZipCode: '10260',
    carouselCardSequence: '7',
    crmCollateralFlag: 'Y',
  })
  expect(home.form.fields.price.warning).toBeDefined()
})

test('a home of one’s own is described without what only a sale has', async () => {
  const { tell, post } = await open({}, own)
  tell({ ...ownHome, ...describedOwn, downPayment: '10.00' })
  expect(await post()).toEqual({
    ...ownHomeSent,
    ...located,
    constructionType: '02',
    developer: 'ลำพู',
    developerCode: 'G1',
    projectName: 'สวน',
    projectCode: 'P1',
    collateralCompanyCode: 'C1',
    titleDeedNumber: '77',
    areaSize: '60.00',
    estimatePrice: '5000000.00',
    crmCollateralFlag: 'N',
  })
})

test('a home of one’s own in a listed project goes out without the lists', async () => {
  const lost = { inquiryMortgageCompanyMasters: ['timeout'] }
  const { tell, post } = await open({}, own, { answers: lost })
  tell({ ...ownHome, ...describedOwn })
  expect(await post()).toMatchObject({ developerCode: 'G1', projectCode: 'P1' })
})

test.each([
  [
    'NEW_HOME',
    ['C', ''],
    { pays: 'Y', houses: { code: '2', label: '2 หลัง' } },
    { houseInstallment: 'Y', numberOfHouseInstallment: '2' },
    undefined,
    '13',
  ],
  // The bank may write the next page as a number, and not say again that they only join.
  ['VLEQ', [undefined, 'C'], {}, {}, '02', 13],
])(
  'who joins for %s tells only about themselves',
  async (productType, types, told, asked, kind, next) => {
    const [borrowerType, known] = types
    const together = { ...kept, borrowerType, houseInstallment: '', fireInsurance: 'N' }
    const application = { productType, borrowerType: known }
    const answers = { postCollateralInformation: [{ data: { nextPageCode: next } }] }
    const { tell, post, operations, sent, page } = await open(together, application, { answers })
    tell(told)
    expect(await post()).toEqual({
      applicationId: 'A1',
      productType,
      borrowerType: 'C',
      lifeInsurance: 'Y',
      lifeInsuranceCoverage: '1',
      confirmation: '1',
      ...asked,
    })
    expect(operations()).toEqual(['inquiryCollateralInformation', 'postCollateralInformation'])
    const { params } = sent('firebaseEvent').at(-1) ?? {}
    expect(params).toMatchObject({ MF_project: 'Yes' })
    expect(Object(params).collateral_type).toBe(kind)
    await expect.poll(() => page().name).toBe('VoskLoanInfoCoborrowerPage')
  },
)

test('who joins reads of the home what was told of it', async () => {
  const told = { residentialStatus: 'N', collateralStatus: 'Y', obligationBankFlag: 'N' }
  const { holder, home } = await open({ ...kept, ...told, borrowerType: 'C' })
  expect(HomeSummary({ holder, home }).props.values).toMatchObject({
    ESTIMATE_PRICE: '5,000,000.00',
    APPRAISAL_PRICE: '123.00',
    DOWN_PAYMENT: '500,000.5',
  })
  expect(StatusSummary({ holder, home }).props.values).toMatchObject({
    RESIDENTIAL_STATUS: 'ไม่',
    COLLATERAL_STATUS: 'ใช่',
    OBLIGATION_BANK_FLAG: 'เจ้าหนี้อื่น',
  })
})

test.each([
  [{ pays: 'N', price: '9999999.99' }, true],
  [{ pays: 'N', price: '10000000.00' }, false],
  [{ pays: 'Y' }, false],
])('%o: more money than the house costs is offered: %s', async (values, offered) => {
  const { home, tell } = await open()
  tell(values)
  expect(home.form.fields.wantsMore.shown).toBe(offered)
})

test.each<[string, string, boolean]>([
  ['area', '8.99', false],
  ['area', '9.00', true],
  ['area', '9999.01', false],
  ['price', '9999.00', true],
  ['downPayment', '9999.00', false],
  ['downPayment', '5000000.01', false],
  ['downPayment', '', true],
  ['deed', 'ก๑-2 a', true],
  ['deed', 'กี่', false],
  ['saleName', 'ใจดี 2', false],
  ['salePhone', '0312345678', false],
])('%s "%s" is right: %s', async (name, value, right) => {
  const { home, tell } = await open()
  tell({ ...newHome, [name]: value })
  expect(Object(home.form.fields)[name].wrong === undefined).toBe(right)
})

test('what the bank refuses stays on the page, and a home that doesn’t come ends it', async () => {
  const answers = { postCollateralInformation: [{ code: 1999, head: 'ไม่ได้' }, {}] }
  const { holder, home, journey, press, tell, come } = await openKept(answers)
  tell({ price: '6000000.00' })
  const tried = holder.next(home)
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('ไม่ได้')
  await press()
  await tried
  expect(journey.navigator.screens.value).toHaveLength(1)
  expect(await (await come()).post()).toMatchObject({ estimatePrice: '6000000.00' })

  const host = testVosk({ inquiryCollateralInformation: [{}] })
  const done = vi.fn()
  const started = new VoskCollateralInfoHolder(host.journey, { done }).start()
  await host.press()
  await started
  expect(done).toHaveBeenCalled()
})

test('what the fire insurance covers is loaded when it’s wanted, and opens for who waits for it', async () => {
  const contents = { file: { data: 'JVBERg==' } }
  const data = { collateralFireInsurance: { remark: 'More', contents } }
  const { holder, documents, journey, page, sent } = await open({}, {}, { data })
  expect(documents().join()).not.toContain('file')
  const before = page().name
  const left = holder.readFireInsurance()
  expect(journey.overlay.stop()).toBe(true)
  await left
  expect(page().name).toBe(before)
  void holder.readFireInsurance()
  await expect.poll(page).toMatchObject({ name: 'VoskInsuranceDocumentPage', file: 'JVBERg==' })
  expect(sent('http').at(-1)).toMatchObject({ timeout: 180_000 })
  expect(documents().filter((document) => document.includes('file'))).toHaveLength(1)
})

test('a listed house waits for its lists, and goes out whole', async () => {
  // When the page opens, and at the first press.
  const lost = ['offline', 'offline']
  const { holder, home, post, press, operations } = await openKept({
    inquiryMortgageCompanyMasters: [...lost, { data: masters }],
    inquiryMortgageProjectAppraisalMasters: [
      ...lost,
      ...lost,
      { data: { masterDataList: [house] } },
    ],
  })
  const tried = holder.next(home)
  await press()
  await tried
  expect(operations()).not.toContain('postCollateralInformation')
  expect(await post()).toMatchObject({
    collateralCompanyCode: 'C1',
    appraisalPrice: '2400000',
    riskClass: 'R1',
    mfInsurancePrice: '900000',
  })
})

test.each([
  ['project of which the bank has no houses', {}],
  ['project while the bank lists no developers', { inquiryMortgageCompanyMasters: [{}] }],
])('a %s goes out without a house', async (_which, lists) => {
  const answers = { inquiryMortgageProjectAppraisalMasters: [{ code: 1999 }], ...lists }
  const { home, tell, post } = await open({}, {}, { answers })
  tell({ ...newHome, developer, project })
  await home.chooseProject()
  tell({ area: '60.00' })
  expect(await post()).toEqual({ ...newHomeSent, ...listedSent, areaSize: '60.00' })
})

const cards = [
  { ...card, collateralSelected: 'Y' },
  { ...card, sequence: '9', collateralProjectName: 'ริมคลอง' },
]
/** What the bank says of the home whose card was chosen and sent. */
const keptCard = {
  constructionCode: '10',
  constructionType: 'คอนโด',
  developer: 'ธารทอง',
  projectName: 'ริมธาร',
  titleDeedNumber: '12',
  areaSize: '35',
  estimatePrice: '2000000',
  collateralOwnershipCode: '1',
  collateralOwnership: 'ฉัน',
  residentialStatus: 'Y',
  collateralStatus: 'N',
  fireInsurance: 'N',
  confirmation: '1',
}
const cardSent = { carouselCardSequence: '7', crmCollateralFlag: 'Y', estimatePrice: '2000000.00' }
const anotherHome = { ...ownHome, ...describedOwn, price: '6000000.00' }
const anotherSent = { projectName: 'สวน', crmCollateralFlag: 'N', estimatePrice: '6000000.00' }
/** The same home, once the bank no longer goes by what it knows. */
const cardDescribed = {
  constructionType: '10',
  projectName: 'ริมธาร',
  addressNumber: '9/1',
  crmCollateralFlag: 'N',
}

type Road = Awaited<ReturnType<typeof open>>

const openCards = () =>
  open(keptCard, own, {
    data: { collateralCardList: cards, collateralAddress: { ...address, addressNumber: '9/1' } },
  })

function describe({ home, tell }: Road) {
  home.describeAnother()
  tell(anotherHome)
}

/** Past the cards to the page before. */
function leave({ holder, done }: Road) {
  for (let press = 0; press < 2 && !done.mock.calls.length; press++) holder.back()
  expect(done).toHaveBeenCalled()
}

function choose({ home }: Road, place: number) {
  const chosen = home.cards[place]
  if (chosen) home.turnTo(chosen)
}

test.each<[string, (road: Road) => unknown, object]>([
  ['nothing was touched', () => undefined, cardSent],
  [
    'a price was corrected',
    ({ tell }) => tell({ price: '3000000.00' }),
    { ...cardSent, estimatePrice: '3000000.00' },
  ],
  ['another home was described', describe, anotherSent],
  [
    'another home was described, and then the known one chosen again',
    (road) => {
      describe(road)
      road.holder.back()
      choose(road, 0)
    },
    cardSent,
  ],
  [
    'the way to another home was only looked at',
    ({ home, holder }) => {
      home.describeAnother()
      holder.back()
    },
    cardSent,
  ],
  [
    'another card was chosen',
    (road) => {
      choose(road, 1)
      road.tell({ ...ownHome, deed: '5', area: '40.00', price: '4000000.00', livesThere: 'N' })
    },
    {
      carouselCardSequence: '9',
      projectName: 'ริมคลอง',
      estimatePrice: '4000000.00',
      residentialStatus: 'N',
    },
  ],
  [
    'the customer’s work has changed',
    ({ journey }) => journey.turnIntoReferral(),
    { ...cardDescribed, estimatePrice: '2000000.00', residentialStatus: 'Y' },
  ],
  [
    'another card was chosen, and then the customer’s work has changed',
    (road) => {
      choose(road, 1)
      road.tell({ ...ownHome, deed: '5', area: '40.00', price: '4000000.00' })
      road.journey.turnIntoReferral()
    },
    { ...cardDescribed, projectName: 'ริมคลอง', estimatePrice: '4000000.00' },
  ],
])('who leaves the page and comes back sends what they see: %s', async (_, walk, sent) => {
  const road = await openCards()
  await walk(road)
  leave(road)
  const { post, home } = await road.come()
  expect(home.form.right).toBe(true)
  expect(await post()).toMatchObject(sent)
})

test('another project takes away the area of the last, also for who had turned to a known home and left', async () => {
  const road = await openCards()
  describe(road)
  road.holder.back()
  choose(road, 1)
  leave(road)
  const { home, tell } = await road.come()
  home.describeAnother()
  expect(home.form.values).toMatchObject({ project, area: '60.00' })
  tell({ project: { code: 'P2', label: 'ธาร', companyCode: 'C1' } })
  await home.chooseProject()
  expect(home.form.values.area).toBe('')
})

test('what was sent is what the bank says when the customer comes back', async () => {
  const road = await openCards()
  describe(road)
  expect(await road.post()).toMatchObject(anotherSent)
  await expect.poll(() => road.page().name).toBe('VoskLoanInformationPage')
  leave(road)
  const { post } = await road.come({
    collateralInfo: {
      ...keptCard,
      constructionCode: '02',
      projectName: 'สวน',
      projectCode: 'P1',
      developer: 'ลำพู',
      developerCode: 'G1',
      estimatePrice: '6000000',
    },
    collateralCardList: [card],
  })
  expect(await post()).toMatchObject(anotherSent)
})

test('the answers about a home go with its card, and come back with it', async () => {
  const road = await openCards()
  const { home } = road
  const missing = () =>
    Object.entries(home.form.fields).flatMap(([name, { wrong }]) => (wrong ? [name] : []))
  home.form.check()
  choose(road, 1)
  const asked = [
    'deed',
    'area',
    'price',
    'ownership',
    'livesThere',
    'isMortgaged',
    'fire',
    'isRight',
  ]
  expect(missing().sort()).toEqual(asked.sort())
  // Nobody has left it out yet.
  expect(home.form.fields.deed.error).toBeUndefined()
  home.own({ code: '2', label: 'เรา' })
  choose(road, 0)
  // Of the owners the bank keeps only the last.
  expect(missing()).toEqual(['ownership'])
})

test.each([
  ['by its kind', '2', undefined],
  ['by who is named', '5', '7'],
])('an ownership with a spouse ends with the marriage: %s', async (_, code, relationship) => {
  const info = { ...kept, collateralOwnershipCode: code, maritalStatus: 'M' }
  const collateralOwnershipList = [{ ownership: '5', relationship }]
  const answers = { inquiryCollateralOwnership: [{ data: { collateralOwnershipList } }] }
  const { home, come } = await open(info, {}, { answers })
  expect(home.form.values.ownership?.code).toBe(code)
  const { ownership } = (await come({ collateralInfo: { ...info, maritalStatus: 'S' } })).home.form
    .fields
  expect([ownership.tidied, ownership.wrong]).toEqual([undefined, required])
})

const renumber = (list: object[]) =>
  list.map((one, place) => ({ ...one, sequence: String(9 + place) }))
const twins = [card, { ...card, sequence: '9' }]

test.each<[string, object[], object[], string | undefined]>([
  ['by its home', cards, renumber(cards), '10'],
  ['among two that are alike as long as the list stays', twins, twins, '9'],
  ['never among two that are alike when the list changes', twins, renumber(twins), undefined],
])('a card is known again %s', async (_how, before, after, sequence) => {
  const road = await open(keptCard, own, { data: { collateralCardList: before } })
  choose(road, 1)
  road.tell({ price: '4000000.00' })
  leave(road)
  const { card, price, construction } = (await road.come({ collateralCardList: after })).home.form
    .values
  expect([card?.sequence, price]).toEqual([sequence, sequence ? '4000000.00' : ''])
  expect(construction).toBeUndefined()
})

test('whose a home is gets asked anew when the bank may have other owners', async () => {
  const { holder, home, page, come } = await openKept()
  const chosen = holder.chooseOwnership(home)
  page().done('unknown')
  await chosen
  expect(home.form.fields.ownership.wrong).toBe(required)
  expect((await come()).home.form.fields.ownership.wrong).toBe(required)
})

test('each application has a home of its own', async () => {
  const road = await openCards()
  road.tell({ price: '3000000.00' })
  road.journey.begin({ applicationId: 'A2', productType: 'VLEQ', flowType: own.flowType })
  const { post } = await road.come()
  expect(await post()).toMatchObject({ applicationId: 'A2', ...cardSent })
})

test.each([
  ['a new home', {}, {}],
  ['one’s own', own, {}],
  ['one that the bank knows', own, { collateralCardList: cards }],
])('every answer about %s reaches the bank', async (_which, application, more) => {
  const data = { collateralAddress: address, ...more }
  const { home, journey } = await open(kept, application, { data })
  const request = () => collateralRequest(home, journey.application)
  // The bank's old price counts only for a new home that isn't in its lists, and the codes go out themselves.
  expect(forgottenBy(request, home.form)).toEqual(['keptPrice', 'hasCodes'])
})
