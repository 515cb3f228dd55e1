import { readThaiDay } from '../../text/readThaiDay'
import { thaiDate } from '../../text/thaiDate'
import type { Rules } from '../../ui/form/Form'
import type { Choice } from '../../ui/form/options'
import { missingPlace, type VoskAddress } from '../address/VoskAddress'
import { isName, isTradeName } from '../parts/isName'
import { readAmount } from '../parts/readAmount'
import { required } from '../parts/required'
import { wrongPhone } from '../parts/wrongPhone'
import { areaBetween, deedRules, keptChoice, lowPrice } from './answers'
import type { Home } from './Home'
import type { Answers } from './homeForm'
import { chosenCard, keptCard } from './knownHomeRules'
import type { Project } from './Projects'

/** A home as the customer describes it, and whose it is. */
export interface HomeAnswers {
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

/** Whether the bank has the project in its lists. */
export const isListed = ({ developer, project }: Partial<Answers>) =>
  Boolean(developer?.code && project?.code)

export const wrongTradeName = (name: string) =>
  !isTradeName(name) && `ต้องเป็นตัวอักษร ตัวเลข หรือเครื่องหมาย _ - * ' " # & () @ . , / เท่านั้น`

/** What is in the list is right as it is. */
const typedName = (name: Choice | undefined) => name && !name.code && wrongTradeName(name.label)

/** A name that was typed has no code. */
function keptName(code: string | undefined, label: string | undefined) {
  return label ? { code: code ?? '', label } : undefined
}

export function startHome(home: Home): HomeAnswers {
  const { collateralOwnershipCode, collateralOwnership } = home.info
  // What was kept of a home among the cards is no other one's.
  const isOfCard = keptCard(home) !== undefined
  const info: Home['info'] = isOfCard ? {} : home.info
  return {
    construction: keptChoice(info.constructionCode, info.constructionType),
    developer: keptName(info.developerCode, info.developer),
    project: keptName(info.projectCode, info.projectName),
    plot: keptChoice(info.parcelLandNumber, info.parcelLandNumber),
    plan: keptChoice(info.housePlan, info.housePlan),
    deed: info.titleDeedNumber ?? '',
    area: readAmount(info.areaSize),
    price: readAmount(info.estimatePrice),
    downPayment: readAmount(info.downPayment),
    address: isOfCard ? undefined : home.known.collateralAddress,
    saleName: info.saleName ?? '',
    salePhone: info.saleMobileNumber?.replace(/\D/g, '') ?? '',
    signingDay:
      readThaiDay(thaiDate(info.landSaleContractSigningDate ?? '', 'ddMMyyyy') ?? '') ?? '',
    keptPrice: info.appraisalPrice ?? '',
    ownership: keptChoice(collateralOwnershipCode, collateralOwnership),
  }
}

export function homeRules(home: Home): Rules<Answers, keyof HomeAnswers> {
  const { isNew, isTogether, projects } = home
  const asks = (code: string, when: (answers: Answers) => unknown = () => true) =>
    home.asks(code, (answers) => !isTogether && !chosenCard(answers) && when(answers))
  const asksOfNew = (code: string, when: (answers: Answers) => unknown = () => true) =>
    asks(code, (answers) => isNew && when(answers))
  // While the bank's list isn't there, what was kept stands.
  const plotShown = (answers: Answers) =>
    isListed(answers) && (projects.plots(answers)?.length ?? answers.plot)
  return {
    construction: { shown: asks('CONSTRUCTION_TYPE'), required },
    developer: { shown: asks('DEVELOPER'), required, rules: [typedName] },
    project: { shown: asks('PROJECT_NAME'), required, rules: [typedName] },
    plot: { shown: asksOfNew('PARCEL_LAND_NUMBER', plotShown), required },
    plan: {
      shown: asksOfNew(
        'HOUSE_PLAN',
        (answers) => plotShown(answers) && (projects.plans(answers)?.length ?? answers.plan),
      ),
      required,
    },
    deed: {
      shown: asks('TITLE_DEED_NUMBER', (answers) => !isNew || !isListed(answers)),
      required,
      rules: deedRules,
    },
    area: { shown: asks('AREA_SIZE_SQ_WA'), required, rules: [areaBetween(9, 9_999)] },
    price: { shown: asks('ESTIMATE_PRICE'), required, warns: lowPrice },
    downPayment: {
      shown: asksOfNew('DOWN_PAYMENT'),
      rules: [
        (payment, { price }) =>
          payment !== '' &&
          (Number(payment) < 10_000 || Number(payment) > Number(price)) &&
          required,
      ],
    },
    address: {
      shown: asks('LOCATION'),
      required,
      rules: [missingPlace],
    },
    saleName: {
      shown: asksOfNew('SALES_NAME'),
      rules: [(name) => name !== '' && !isName(name) && required],
    },
    salePhone: { shown: asksOfNew('SALES_MOBILE_NUMBER'), rules: [wrongPhone] },
    signingDay: { shown: asksOfNew('LAND_SALE_CONTRACT_SIGNING_DATE'), required },
    keptPrice: {},
    ownership: { shown: () => !isTogether, required },
  }
}
