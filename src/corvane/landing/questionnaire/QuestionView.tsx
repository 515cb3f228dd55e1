import { useLayoutEffect, useRef } from 'preact/hooks'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { Radio } from '../../../ui/Radio'
import { loyaltyPicture } from '../../parts/loyaltyPicture'
import { AnswerField } from './AnswerField'
import { AnswerLength } from './AnswerLength'
import type { CorvaneQuestionHolder } from './CorvaneQuestionHolder'
import { formatCoins } from './formatCoins'
import css from './QuestionView.module.css'

export function QuestionView({ holder }: { holder: CorvaneQuestionHolder }) {
  const question = holder.question.value
  const worth = holder.worth.value
  const heading = useRef<HTMLHeadingElement>(null)
  // Each question is read from its start.
  useLayoutEffect(() => heading.current?.focus(), [question])
  return (
    <Page
      // Two taps on "skip" skip one question: the next one is another page for the finger.
      key={holder.number.value}
      title={`คำถามที่ ${holder.number.value}`}
      back={{ run: () => holder.quit() }}
      actions={
        <button type="button" onClick={() => holder.skip()}>
          ข้าม
        </button>
      }
      purple
      footer={
        <>
          {!holder.choosing.value && <AnswerLength holder={holder} />}
          <Button
            label={holder.last.value ? 'ส่งคำตอบเพื่อรับเหรียญ' : 'คำถามต่อไป'}
            disabled={!holder.answerable.value}
            onClick={() => holder.submit()}
          />
        </>
      }
    >
      {question && (
        <div class={css.question}>
          {worth !== undefined && (
            <p class={css.worth}>
              <img src={loyaltyPicture('coin')} width={20} height={20} alt="" />
              {formatCoins(worth)} เหรียญ
            </p>
          )}
          <h2 ref={heading} tabIndex={-1}>
            {question.question}
          </h2>
          {holder.choosing.value ? <Options holder={holder} /> : <AnswerField holder={holder} />}
        </div>
      )}
    </Page>
  )
}

function Options({ holder }: { holder: CorvaneQuestionHolder }) {
  const { question, choice } = holder
  return (
    <fieldset class={css.options} data-key="loyalty.multipleChoiceQuestion.Key">
      <legend>เลือกได้ 1 คำตอบนะ</legend>
      {question.value?.options?.map(({ description }, place) => (
        <Radio
          key={place}
          name="answer"
          chosen={choice.value === place}
          onChoose={() => {
            choice.value = place
          }}
          class={css.option}
        >
          {description}
        </Radio>
      ))}
    </fieldset>
  )
}
