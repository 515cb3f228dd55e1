import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Heading } from '../../parts/Heading'
import { VoskPage } from '../../parts/VoskPage'
import { VoskPreAutoAdviceOptionHolder } from './VoskPreAutoAdviceOptionHolder'
import css from './VoskPreAutoAdviceOptionPage.module.css'

const key = (name: string) => `VOSKPreautoAdviceOption.${name}`

export function VoskPreAutoAdviceOptionPage(input: { done(): void }) {
  const holder = useStateHolder(VoskPreAutoAdviceOptionHolder, input)
  const list = (kind: 'M' | 'O', name: string) => {
    const advice = holder.advice(kind)
    return (
      advice.length > 0 && (
        <section>
          <Heading text={holder.heading(name)} dataKey={key(name)} />
          {advice.map((one) => (
            <button
              type="button"
              class={css.advice}
              onClick={() => holder.follow(one)}
              data-key={key(`arrow${kind}`)}
            >
              <b data-key={key(`message${kind}`)}>{one.adviceMessage}</b>
              {holder.isSaved(one) && (
                <span class={css.saved} data-key={key(`savedText${kind}`)}>
                  บันทึกแล้ว
                </span>
              )}
              <small data-key={key(`messageDetail${kind}`)}>{one.adviceMessageDetail}</small>
            </button>
          ))}
        </section>
      )
    )
  }
  return (
    <VoskPage
      title="เพิ่มข้อมูลเพื่อส่งคำขอใหม่"
      titleKey={key('title')}
      back={{ key: key('backButton'), run: () => input.done() }}
      chat="preauto_advice_options"
      grey
      footer={
        holder.options.value && (
          <div class={css.buttons}>
            <Button
              label="เพิ่มข้อมูลในคำขอสินเชื่อ"
              disabled={!holder.ready}
              onClick={() => holder.apply()}
              dataKey={key('addLoanBtn')}
            />
            <Button
              type="text"
              label="ยกเลิกคำขอสินเชื่อ"
              onClick={() => holder.cancel()}
              dataKey={key('cancelLoanBtn')}
            />
          </div>
        )
      }
    >
      {list('M', 'MANDATORY_OPTIONS')}
      {list('O', 'OPTIONAL_OPTIONS')}
    </VoskPage>
  )
}
