import type { Rules } from '../../ui/form/Form'
import type { Choice } from '../../ui/form/options'
import { required } from '../parts/required'
import { keptChoice, keptYesNo, type YesNo } from './answers'
import type { Home } from './Home'
import type { Answers } from './homeForm'

export interface Bank extends Choice {
  shortName?: string
}

/** How the customer uses the home that they own, and whom it secures already. */
export interface StatusAnswers {
  livesThere: YesNo
  isMortgaged: YesNo
  isAtBank: YesNo
  bank?: Bank
}

/** The bank's codes for what the form asks here. */
export type StatusQuestion =
  'RESIDENTIAL_STATUS' | 'COLLATERAL_STATUS' | 'OBLIGATION_BANK_FLAG' | 'COLLATERAL_PAYABLE'

export function startStatus({ info }: Home): StatusAnswers {
  const bank = keptChoice(info.collateralObligationBankCode, info.collateralObligationBank)
  return {
    livesThere: keptYesNo(info.residentialStatus),
    isMortgaged: keptYesNo(info.collateralStatus),
    isAtBank: keptYesNo(info.obligationBankFlag),
    bank: bank && { ...bank, shortName: info.bankNameShortEn },
  }
}

export function statusRules(home: Home): Rules<Answers, keyof StatusAnswers> {
  const asks = (code: StatusQuestion, when: (answers: Answers) => unknown = () => true) =>
    home.asks(code, (answers) => !home.isNew && !home.isTogether && when(answers))
  return {
    livesThere: { ...asks('RESIDENTIAL_STATUS'), required },
    isMortgaged: { ...asks('COLLATERAL_STATUS'), required },
    isAtBank: {
      ...asks('OBLIGATION_BANK_FLAG', ({ isMortgaged }) => isMortgaged === 'Y'),
      required,
    },
    bank: {
      ...asks(
        'COLLATERAL_PAYABLE',
        ({ isMortgaged, isAtBank }) => isMortgaged === 'Y' && isAtBank === 'Y',
      ),
      required,
    },
  }
}
