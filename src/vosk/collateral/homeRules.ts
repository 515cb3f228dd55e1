import { readThaiDay } from '../../text/readThaiDay'
import { thaiDate } from '../../text/thaiDate'
import type { Rules } from '../../ui/form/Form'
import type { Choice } from '../../ui/form/options'
import { typings } from '../../ui/form/typings'
import { formatAddress, missingPlace, type VoskAddress } from '../address/VoskAddress'
import { isName, wrongTradeName } from '../parts/isName'
import { readAmount } from '../parts/readAmount'
import { required } from '../parts/required'
import { wrongPhone } from '../parts/wrongPhone'
import { areaBetween, deedRules, keptChoice, lowPrice } from './answers'
import { usualFloor } from './appraisal'
import type { Home, HomeCard } from './Home'
import type { Answers } from './homeForm'
import { opensTo } from './owners/maritalStatus'
import type { Project } from './Projects'

/** The home, and whose it is. */
export interface HomeAnswers {
  /** One that the bank knows. Only its deed, area and price are asked for; any other one is described. */
  card?: HomeCard
  construction?: Choice
  developer?: Choice
  project?: Project
  plot?: Choice
  plan?: Choice
  deed: string
  /** In the unit that its kind is measured by. */
  area: string
  price: string
  downPayment: string
  address?: VoskAddress
  saleName: string
  salePhone: string
  /** Such as "2026-12-30". */
  signingDay: string
  /** What the bank appraised when the customer was here before. */
  keptPrice: string
  ownership?: Choice
}

/** The bank's codes for what the form asks of any home. */
export type HomeQuestion = 'TITLE_DEED_NUMBER' | 'AREA_SIZE_SQ_WA' | 'ESTIMATE_PRICE'

/** The codes for what it asks besides when the bank doesn't know the home. */
export type DescribedQuestion =
  | 'CONSTRUCTION_TYPE'
  | 'DEVELOPER'
  | 'PROJECT_NAME'
  | 'PARCEL_LAND_NUMBER'
  | 'HOUSE_PLAN'
  | 'DOWN_PAYMENT'
  | 'LOCATION'
  | 'SALES_NAME'
  | 'SALES_MOBILE_NUMBER'
  | 'LAND_SALE_CONTRACT_SIGNING_DATE'

/** Whether the bank has the project in its lists. */
export const isListed = ({ developer, project }: Partial<Answers>) =>
  Boolean(developer?.code && project?.code)

export const wrongProjectName = wrongTradeName(
  `ต้องเป็นตัวอักษร ตัวเลข หรือเครื่องหมาย _ - * ' " # & () @ . , / เท่านั้น`,
)

/** What is in the list is right as it is. */
const typedName = (name: Choice | undefined) => name && !name.code && wrongProjectName(name.label)

/** A name that was typed has no code. */
function keptName(code: string | undefined, label: string | undefined) {
  return label ? { code: code ?? '', label } : undefined
}

/** Where a home stands that the bank knows, in the words of one that is described. */
export const placeOf = (card: HomeCard) => ({
  construction: keptChoice(card.collateralType, card.collateralName),
  developer: keptName('', card.collateralDeveloper),
  project: keptName('', card.collateralProjectName),
  address: {
    addressNumber: card.collateralAddressNo,
    addressDistrict: card.collateralAmphor,
    addressSubdistrict: card.collateralTumbon,
    addressProvince: card.collateralProvince,
    addressZipCode: card.collateralPostcode,
    addressFormatted: [card.collateralAddressFormatted ?? ''],
  },
})

/**
 * Where a home stands, as it was typed. Nobody types a floor without its room: the bank got such a one with a flat whose
 * floor wasn't told. It belongs to that flat, and not to the address.
 */
function keptAddress({ info, known: { collateralAddress: kept } }: Home) {
  const { floorNumber, ...typed }: VoskAddress = kept ?? {}
  const isOfFlat = !typed.unitNumber && (floorNumber === usualFloor || info.parcelLandNumber)
  return floorNumber && isOfFlat ? { ...typed, addressFormatted: formatAddress(typed) } : kept
}

export function startHome(home: Home): HomeAnswers {
  const { info, cards } = home
  const card = cards.find(({ collateralSelected }) => collateralSelected === 'Y')
  const described = {
    construction: keptChoice(info.constructionCode, info.constructionType),
    developer: keptName(info.developerCode, info.developer),
    project: keptName(info.projectCode, info.projectName),
    address: keptAddress(home),
  }
  return {
    ...(card ? { card } : described),
    plot: keptChoice(info.parcelLandNumber, info.parcelLandNumber),
    plan: keptChoice(info.housePlan, info.housePlan),
    deed: info.titleDeedNumber ?? '',
    area: readAmount(info.areaSize),
    price: readAmount(info.estimatePrice),
    downPayment: readAmount(info.downPayment),
    saleName: info.saleName ?? '',
    salePhone: typings.phone.read(info.saleMobileNumber ?? ''),
    signingDay:
      readThaiDay(thaiDate(info.landSaleContractSigningDate ?? '', 'ddMMyyyy') ?? '') ?? '',
    keptPrice: info.appraisalPrice ?? '',
    ownership: keptChoice(info.collateralOwnershipCode, info.collateralOwnership),
  }
}

export function homeRules(home: Home): Rules<Answers, keyof HomeAnswers> {
  const { isNew, isTogether, projects, info } = home
  const asksOfAny = (code: HomeQuestion, when: (answers: Answers) => unknown = () => true) =>
    home.asks(code, (answers) => !isTogether && when(answers))
  const asks = (code: DescribedQuestion, when: (answers: Answers) => unknown = () => true) =>
    home.asks(code, (answers) => !isTogether && !answers.card && when(answers))
  const asksOfNew = (code: DescribedQuestion, when: (answers: Answers) => unknown = () => true) =>
    asks(code, (answers) => isNew && when(answers))
  // While the bank's list isn't there, what was kept stands.
  const plotShown = (answers: Answers) =>
    isListed(answers) && (projects.plots(answers)?.length ?? answers.plot)
  return {
    card: {},
    construction: { ...asks('CONSTRUCTION_TYPE'), required },
    developer: { ...asks('DEVELOPER'), required, rules: [typedName] },
    project: { ...asks('PROJECT_NAME'), required, rules: [typedName] },
    plot: { ...asksOfNew('PARCEL_LAND_NUMBER', plotShown), required },
    plan: {
      ...asksOfNew(
        'HOUSE_PLAN',
        (answers) => plotShown(answers) && (projects.plans(answers)?.length ?? answers.plan),
      ),
      required,
    },
    deed: {
      ...asksOfAny('TITLE_DEED_NUMBER', (answers) => !isNew || !isListed(answers)),
      required,
      rules: deedRules,
    },
    area: {
      ...asksOfAny('AREA_SIZE_SQ_WA'),
      required,
      rules: [(area, { card }) => (card ? areaBetween(0, 10_000) : areaBetween(9, 9_999))(area)],
    },
    price: { ...asksOfAny('ESTIMATE_PRICE'), required, warns: lowPrice },
    downPayment: {
      ...asksOfNew('DOWN_PAYMENT'),
      rules: [
        (payment, { price }) =>
          payment !== '' &&
          (Number(payment) < 10_000 || Number(payment) > Number(price)) &&
          required,
      ],
    },
    address: {
      ...asks('LOCATION'),
      required,
      rules: [missingPlace],
    },
    saleName: {
      ...asksOfNew('SALES_NAME'),
      rules: [(name) => name !== '' && !isName(name) && required],
    },
    salePhone: { ...asksOfNew('SALES_MOBILE_NUMBER'), rules: [wrongPhone], trusted: true },
    signingDay: { ...asksOfNew('LAND_SALE_CONTRACT_SIGNING_DATE'), required },
    keptPrice: {},
    ownership: {
      shown: () => !isTogether,
      required,
      // Who is no longer married can't own it with their spouse.
      tidy: (kind) => (isNew && !opensTo(info.maritalStatus, kind?.code) ? undefined : kind),
    },
  }
}
