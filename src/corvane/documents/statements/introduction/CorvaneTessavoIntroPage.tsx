import { useStateHolder } from '../../../../journey/PageHolder'
import { IntroductionPage } from '../../../../statement/introduction/IntroductionPage'
import { CorvaneTessavoIntroHolder, type IntroInput } from './CorvaneTessavoIntroHolder'

/** Introduces a statement request to a customer of the bank's own identity provider. */
export function CorvaneTessavoIntroPage(input: IntroInput) {
  const holder = useStateHolder(CorvaneTessavoIntroHolder, input)
  const introduction = holder.introduction.value
  return (
    <IntroductionPage
      introduction={introduction}
      header={cutHeader(introduction?.introHeader)}
      prefix="loyalty"
      onExplain={() => holder.explainOwnStatement()}
      onStart={() => holder.explainSteps()}
      onBack={() => holder.back()}
    />
  )
}

/** The last line stands below the others. */
function cutHeader(text = '') {
  return text.replaceAll('\\n', '\n').split(/\n(?!.*\n)/s)
}
