import css from './AnswerLength.module.css'
import type { CorvaneQuestionHolder } from './CorvaneQuestionHolder'

/** Stands above the button, in sight while the keyboard is up, and says why a long answer can't be sent. */
export function AnswerLength({ holder: { tooLong, counter } }: { holder: CorvaneQuestionHolder }) {
  return tooLong.value ? (
    <p id="answerLength" class={css.tooLong} data-key="loyalty.error">
      คำตอบยาวเกินไป {counter}
    </p>
  ) : (
    <p id="answerLength" class={css.length}>
      {counter}
    </p>
  )
}
