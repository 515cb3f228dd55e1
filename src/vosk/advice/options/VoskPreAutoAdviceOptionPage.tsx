/*
 * Lists the bank's advice in two sections, mandatory and optional, with buttons to apply again or
 * to cancel. Each row shows whether its advice is saved and opens the matching page through the
 * holder's `follow`. The holder loads again afterwards, and the changed signal redraws the rows
 * and the state of the apply button.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { keepWords } from '../../../ui/keepWords'
import { Heading } from '../../parts/Heading'
import { Rows } from '../../parts/Rows'
import { VoskPage } from '../../parts/VoskPage'
import { VoskPreAutoAdviceOptionHolder } from './VoskPreAutoAdviceOptionHolder'
import css from './VoskPreAutoAdviceOptionPage.module.css'

const key = (name: string) => `VOSKPreautoAdviceOption.${name}`

export function VoskPreAutoAdviceOptionPage(input: { done(): void }) {
  const holder = useStateHolder(VoskPreAutoAdviceOptionHolder, input)
  // Builds the section for one kind of advice. `kind` picks the advice and becomes part of the row
  // keys, while `name` is both the label code of the heading and its key. All rows of a kind share
  // their keys, such as "arrowM". With no advice of that kind it returns false, so no lone heading
  // appears.
  const list = (kind: 'M' | 'O', name: string) => {
    const advice = holder.advice(kind)
    return (
      advice.length > 0 && (
        <section>
          <Heading text={holder.heading(name)} dataKey={key(name)} />
          <Rows
            rows={advice.map((one) => ({
              text: <b>{keepWords(one.adviceMessage)}</b>,
              told: holder.isSaved(one) && 'บันทึกแล้ว',
              more: one.adviceMessageDetail && (
                <span data-key={key(`messageDetail${kind}`)}>{one.adviceMessageDetail}</span>
              ),
              key: key(`arrow${kind}`),
              textKey: key(`message${kind}`),
              toldKey: key(`savedText${kind}`),
              moreKey: key(`messageDetail${kind}messageDetail`),
              // For advice with an unknown code `follow` returns at once, and no page opens.
              open: () => holder.follow(one),
            }))}
          />
        </section>
      )
    )
  }
  return (
    <VoskPage
      title="เพิ่มข้อมูลเพื่อส่งคำขอใหม่"
      keys={{ page: 'VOSKPreautoAdviceOption', title: 'title' }}
      back={{ run: () => input.done() }}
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
