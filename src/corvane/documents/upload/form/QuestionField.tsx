/*
 * Shows a question above its radio buttons.
 */
import type { Option } from '../../../../ui/form/ChoiceField'
import type { Field } from '../../../../ui/form/Form'
import { RadioField } from '../../../../ui/form/RadioField'
import css from './QuestionField.module.css'

interface QuestionFieldProps {
  field: Field<string>
  question: string
  options: readonly Option<string>[]
}

/** A question with all of its answers in sight. */
export function QuestionField({ field, question, options }: QuestionFieldProps) {
  // The visible question is hidden from screen readers, because RadioField gets the same words as
  // its label and they would be read twice. The star is hidden along with it.
  return (
    <div>
      <p class={css.question} aria-hidden="true">
        {question}
        <span>*</span>
      </p>
      <RadioField field={field} label={question} options={options} />
    </div>
  )
}
