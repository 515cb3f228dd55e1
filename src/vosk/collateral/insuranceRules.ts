import type { Rules } from '../../ui/form/Form'
import type { Choice } from '../../ui/form/options'
import { required } from '../parts/required'
import { keptChoice, keptYesNo, type YesNo } from './answers'
import type { Home } from './Home'
import type { Answers } from './homeForm'
import { isListed } from './homeRules'

/** A home of this kind isn't insured against fire. */
const withoutFire = '8'

export interface InsuranceAnswers {
  fire: YesNo
  /** What the home is used for, which the fire insurance wants to know. */
  use?: Choice
  life: YesNo
  coverage: '0' | '1' | ''
}

/** The bank's codes for what the form asks here. */
export type InsuranceQuestion =
  'FIRE_INSURANCE_RDO1' | 'LIFE_INSURANCE_RDO1' | 'LIFE_INSURANCE_COVERAGE_RDO1'

export function startInsurance({ info }: Home): InsuranceAnswers {
  const { lifeInsuranceCoverage: coverage } = info
  return {
    fire: keptYesNo(info.fireInsurance),
    use: keptChoice(info.fireInsuranceUseOfCollateralCode, info.fireInsuranceUseOfCollateral),
    life: keptYesNo(info.lifeInsurance),
    coverage: coverage === '0' || coverage === '1' ? coverage : '',
  }
}

export function insuranceRules(home: Home): Rules<Answers, keyof InsuranceAnswers> {
  const { info, isNew, isTogether } = home
  const hasFire = (answers: Answers) =>
    !isTogether && (isNew || constructionCode(answers) !== withoutFire)
  const hasLife = info.creditLifeInsuranceDisplayFlag === 'N'
  return {
    fire: { ...home.asks('FIRE_INSURANCE_RDO1', hasFire), required },
    use: {
      ...home.asks(
        'FIRE_INSURANCE_RDO1',
        (answers) => hasFire(answers) && answers.fire === 'Y' && !(isNew && isListed(answers)),
      ),
      required,
    },
    life: { ...home.asks('LIFE_INSURANCE_RDO1', () => hasLife), required },
    coverage: {
      ...home.asks('LIFE_INSURANCE_COVERAGE_RDO1', ({ life }) => hasLife && life === 'Y'),
      required,
    },
  }
}

/** The kind of the home that is told. */
function constructionCode({ card, construction }: Answers) {
  return card ? card.collateralType : construction?.code
}
