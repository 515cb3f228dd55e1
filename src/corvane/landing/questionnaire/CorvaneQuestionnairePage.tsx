import { useStateHolder } from '../../../journey/PageHolder'
import { CorvaneQuestionnaireHolder, type QuestionnaireInput } from './CorvaneQuestionnaireHolder'
import { Finished } from './Finished'
import { Introduction } from './Introduction'

/** Invites the customer to earn coins with a few questions, once a day. */
export function CorvaneQuestionnairePage(input: QuestionnaireInput) {
  const holder = useStateHolder(CorvaneQuestionnaireHolder, input)
  return holder.open.value === false ? (
    <Finished holder={holder} />
  ) : (
    <Introduction holder={holder} />
  )
}
