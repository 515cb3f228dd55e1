import { keepWords } from '../../ui/keepWords'
import { picture } from '../parts/pictures'
import css from './Choices.module.css'
import type { Choice, Message, Template } from './conversations'

const longAnswer = 'การทำประกันอัคคีภัย / ประกันชีวิตคุ้มครองวงเงินสินเชื่อ'
/** The bank knows this answer with a line break in it, which is nothing for a narrow screen. */
const brokenAnswer = longAnswer.replace(/(?=สินเชื่อ$)/, '\n')

/** An answer as the customer reads it. */
export function wordsOf({ text }: Message) {
  return text === brokenAnswer ? longAnswer : text
}

interface ChoicesProps {
  template: Template
  disabled: boolean
  onChoose(choice: Choice): void
}

/** The answers that the bank offers. */
export function Choices({ template, disabled, onChoose }: ChoicesProps) {
  const vertical = template.id === 'item-selection-vertical'
  const choose = (choice: Choice) =>
    onChoose(vertical && choice.label === longAnswer ? { ...choice, label: brokenAnswer } : choice)
  return (
    <div class={vertical ? css.column : css.row}>
      {template.actions?.map((choice) => (
        <button type="button" disabled={disabled} onClick={() => choose(choice)}>
          {vertical && <img src={picture('arrow_live_chat')} alt="" />}
          {keepWords(choice.label)}
        </button>
      ))}
    </div>
  )
}
