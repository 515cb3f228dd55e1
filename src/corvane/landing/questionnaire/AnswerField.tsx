/*
 * Takes the customer's written answer into the holder's text signal on each input. A text over the
 * limit is marked invalid but not cut, and "answerLength" is the id of the paragraph that
 * AnswerLength draws.
 */
import css from './AnswerField.module.css'
import type { CorvaneQuestionHolder } from './CorvaneQuestionHolder'

export function AnswerField({ holder }: { holder: CorvaneQuestionHolder }) {
  const { text, tooLong } = holder
  return (
    <div class={css.answer} data-key="loyalty.openQuestion.Key">
      <textarea
        rows={6}
        aria-label="พิมพ์คำตอบตรงนี้นะ..."
        placeholder="พิมพ์คำตอบตรงนี้นะ..."
        aria-invalid={tooLong.value}
        aria-describedby="answerLength"
        value={text.value}
        onInput={({ currentTarget }) => {
          text.value = currentTarget.value
        }}
        data-key="loyalty.common.multiLineTextField"
      />
    </div>
  )
}
