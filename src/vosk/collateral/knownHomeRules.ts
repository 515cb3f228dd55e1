import type { Rules } from '../../ui/form/Form'
import { readAmount } from '../parts/readAmount'
import { required } from '../parts/required'
import { areaBetween, deedRules, lowPrice } from './answers'
import type { Home, HomeCard } from './Home'
import type { Answers } from './homeForm'

/** What is missing of a home that the bank knows. */
export interface KnownHomeAnswers {
  card?: HomeCard
  /** Whether the customer describes a home that isn't among the cards. */
  another: boolean
  cardDeed: string
  cardArea: string
  cardPrice: string
}

/** The home whose card is chosen, unless the customer describes another one. */
export const chosenCard = ({ card, another }: Partial<Answers>) => (another ? undefined : card)

/** The home that the customer chose when they were here before. */
export const keptCard = ({ cards }: Home) =>
  cards.find(({ collateralSelected }) => collateralSelected === 'Y')

export function startKnownHome(home: Home): KnownHomeAnswers {
  const { info } = home
  return {
    card: keptCard(home),
    another: false,
    cardDeed: info.titleDeedNumber ?? '',
    cardArea: readAmount(info.areaSize),
    cardPrice: readAmount(info.estimatePrice),
  }
}

export function knownHomeRules(home: Home): Rules<Answers, keyof KnownHomeAnswers> {
  return {
    card: {},
    another: {},
    cardDeed: {
      shown: home.asks('TITLE_DEED_NUMBER', chosenCard),
      required,
      rules: deedRules,
    },
    cardArea: {
      shown: home.asks('AREA_SIZE_SQ_WA', chosenCard),
      required,
      rules: [areaBetween(0, 10_000)],
    },
    cardPrice: {
      shown: home.asks('ESTIMATE_PRICE', chosenCard),
      required,
      warns: lowPrice,
    },
  }
}
