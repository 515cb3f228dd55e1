import { useStateHolder } from '../../../journey/PageHolder'
import { CorvaneQuestionHolder } from './CorvaneQuestionHolder'
import type { QuestionnaireInput } from './CorvaneQuestionnaireHolder'
import { Earned } from './Earned'
import { QuestionView } from './QuestionView'
import type { Questions } from './questions'

export function CorvaneQuestionPage(input: QuestionnaireInput & Questions) {
  const holder = useStateHolder(CorvaneQuestionHolder, input)
  const earned = holder.earned.value
  return earned === undefined ? (
    <QuestionView holder={holder} />
  ) : (
    <Earned coins={earned} onHome={() => holder.goHome()} />
  )
}
