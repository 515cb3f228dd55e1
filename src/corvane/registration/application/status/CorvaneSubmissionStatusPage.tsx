/*
 * Renders what the CorvaneStatusHolder knows about an application: a picture, a title, a
 * description and, when there is a note, the note with the reference number under it. The page
 * keeps no state of its own; it reads the holder's result signal and hands the clicks back to
 * leave() or reapply(). A result with a reapply gets two buttons, and one without it gets a single
 * button that leaves.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import { Page } from '../../../../ui/Page'
import type { StatusInput } from '../../entry'
import { picture } from '../../pictures'
import { CorvaneStatusHolder } from './CorvaneStatusHolder'
import css from './CorvaneSubmissionStatusPage.module.css'

const key = 'submission_status.btn'

/** What became of an application. The buttons lead on, and nothing leads back. */
export function CorvaneSubmissionStatusPage(input: StatusInput) {
  const holder = useStateHolder(CorvaneStatusHolder, input)
  const result = holder.result.value
  const leave = () => holder.leave()
  // Until the holder has a result there are no buttons, so this untitled page offers a way back
  // that leaves. With a result, no back is passed.
  if (!result) return <Page title="" back={{ run: leave }} />
  // Both conditions must hold: a result in progress under another flow still gets the title for
  // results.
  const checking = input.flow === 'preApproveRegis' && result.status === 'IN-PROGRESS'
  return (
    <Page
      title={checking ? 'กำลังตรวจสอบข้อมูล' : 'ผลการสมัคร'}
      footer={
        <div class={css.buttons}>
          {result.reapply ? (
            <>
              <Button
                label="สมัครสินเชื่ออีกครั้ง"
                onClick={() => holder.reapply()}
                dataKey={`${key}.ok`}
              />
              <Button
                type="secondary"
                label="ไว้ภายหลัง"
                onClick={leave}
                dataKey={`${key}.Secondary`}
              />
            </>
          ) : (
            <Button label="ตกลง" onClick={leave} dataKey={`${key}.ok`} />
          )}
        </div>
      }
    >
      <div class={css.result} role="status">
        <img src={picture(result.picture)} width={200} height={200} alt="" />
        <h2>{keepWords(result.title)}</h2>
        <p>{keepWords(result.description)}</p>
        {result.note && (
          <>
            <p class={css.note}>{keepWords(result.note)}</p>
            <p class={css.reference}>{result.reference}</p>
          </>
        )}
      </div>
    </Page>
  )
}
