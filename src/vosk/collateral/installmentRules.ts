import type { Rules } from '../../ui/form/Form'
import type { Choice } from '../../ui/form/options'
import { required } from '../parts/required'
import { keptChoice, keptYesNo, type YesNo } from './answers'
import type { Home } from './Home'
import type { Answers } from './homeForm'

/** Whether a home buyer pays for other houses, and wants more money than the house costs. */
export interface InstallmentAnswers {
  pays: YesNo
  houses?: Choice
  wantsMore: YesNo
}

/** The bank's codes for what the form asks here. */
export type InstallmentQuestion =
  'HOME_INSTALLMENT' | 'NUMBER_OF_HOUSE_INSTALLMENT' | 'MULTI_PURPOSE_LOAN'

export function startInstallment({ info }: Home): InstallmentAnswers {
  return {
    pays: keptYesNo(info.houseInstallment),
    houses: keptChoice(info.numberOfHouseInstallmentCode, info.numberOfHouseInstallment),
    wantsMore: keptYesNo(info.multiPurposeLoan),
  }
}

export function installmentRules(home: Home): Rules<Answers, keyof InstallmentAnswers> {
  const { isNew, isTogether } = home
  return {
    pays: { ...home.asks('HOME_INSTALLMENT', () => isNew), required },
    houses: {
      ...home.asks('NUMBER_OF_HOUSE_INSTALLMENT', ({ pays }) => isNew && pays === 'Y'),
      required,
    },
    wantsMore: {
      ...home.asks(
        'MULTI_PURPOSE_LOAN',
        ({ pays, price }) => isNew && !isTogether && pays === 'N' && Number(price) < 10_000_000,
      ),
      required,
    },
  }
}
