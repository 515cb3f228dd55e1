import { picture } from '../parts/pictures'
import css from './Choices.module.css'
import type { Choice, Template } from './conversations'

const longAnswer = 'การทำประกันอัคคีภัย / ประกันชีวิตคุ้มครองวงเงินสินเชื่อ'
/** The bank knows this answer with a line break in it. */
const brokenAnswer = longAnswer.replace(/(?=สินเชื่อ$)/, '\n')

interface ChoicesProps {
  template: Template
  disabled: boolean
  onChoose(choice: Choice): void
}

/** The answers that the bank offers. */
export function Choices({ template, disabled, onChoose }: ChoicesProps) {
  const vertical = template.id === 'item-selection-vertical'
  const offered = (template.actions ?? []).map((choice) =>
    vertical && choice.label === longAnswer ? { ...choice, label: brokenAnswer } : choice,
  )
  return (
    <div class={vertical ? css.column : css.row}>
      {offered.map((choice) => (
        <button type="button" disabled={disabled} onClick={() => onChoose(choice)}>
          {vertical && <img src={picture('arrow_live_chat')} alt="" />}
          {choice.label}
        </button>
      ))}
    </div>
  )
}
