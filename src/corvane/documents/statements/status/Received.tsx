/*
 * Shows which statements arrived and which didn't, and from when a new request is possible.
 * Everything comes from the holder's current result. When all have arrived, the date stands alone
 * as a remark; otherwise it joins a list that first sends the customer to the bank concerned.
 * Without a date that part is left out in both cases.
 */
import { ResultRows } from '../../../../statement/status/ResultRows'
import css from '../../../../statement/status/ResultView.module.css'
import { allArrived } from '../../../../statement/status/requestResult'
import { thaiDate } from '../../../../text/thaiDate'
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import type { CorvaneTessavoStatusHolder } from './CorvaneTessavoStatusHolder'

/**
 * The start of the view's data keys; each element adds its own ending, such as "HeaderKey".
 */
const dataKey = 'loyalty.tessavoRequestStatusSuccess'

/** Some or all statements have come. */
export function Received({ status }: { status: CorvaneTessavoStatusHolder }) {
  const result = status.result.value
  const { noticePeriod, isPassedNoticePeriod, nextAvailableDate } = result
  // A notice period of 7 that hasn't passed promises news within 7 days. A missing flag counts as
  // not passed; a missing period or a passed one shows the thanks instead.
  const awaited = noticePeriod !== undefined && !isPassedNoticePeriod
  return (
    <div class={css.result}>
      <img
        src="packages/corvane_loyalty/lib/assets/images/upload_coin_success.svg"
        width={160}
        height={160}
        alt=""
      />
      <h2 data-key={`${dataKey}HeaderKey`}>{'QZ ได้รับรายการเดินบัญชี\nของคุณแล้ว'}</h2>
      <p class={css.time} data-key={`${dataKey}SubtitleKey`}>
        {awaited
          ? `หากคุณได้รับวงเงินเพิ่ม\nเราจะแจ้งให้คุณทราบภายใน ${noticePeriod} วัน`
          : 'ขอบคุณที่ใช้บริการ tessavo'}
      </p>
      <ResultRows result={result} delivered="รายการที่เราได้รับ" missing="รายการที่เราไม่ได้รับ" />
      {allArrived(result) ? (
        nextAvailableDate && (
          <p class={css.remark} data-key={`${dataKey}RemarkSubtitleTwoKey`}>
            {nextRequest(status, '\n')}
          </p>
        )
      ) : (
        <section class={css.remarks}>
          <h3 data-key={`${dataKey}RemarkHeaderKey`}>สิ่งที่ควรรู้</h3>
          <ul>
            <li data-key={`${dataKey}RemarkSubtitleOneKey`}>
              สำหรับรายการที่เราไม่ได้รับ กรุณาติดต่อธนาคารที่ทำรายการ
            </li>
            {nextAvailableDate && (
              <li data-key={`${dataKey}RemarkSubtitleTwoKey`}>{nextRequest(status, ' ')}</li>
            )}
          </ul>
        </section>
      )}
      <Button
        label="กลับหน้าแรก QZ"
        onClick={() => status.goHome()}
        dataKey={`${dataKey}ButtonKey`}
      />
    </div>
  )
}

/** From when on the customer may ask for statements again. */
function nextRequest({ result, months }: CorvaneTessavoStatusHolder, space: string) {
  const { nextAvailableDate = '' } = result.value
  // A date that `thaiDate` gives nothing for is shown as the bank sent it.
  const date = thaiDate(nextAvailableDate, 'd MMM yy') ?? nextAvailableDate
  // Six months add "(6 เดือนนับจากนี้)"; 0 stands for an unknown or too short period and adds
  // nothing.
  const distance = months.value > 0 ? ` (${months.value} เดือนนับจากนี้)` : ''
  // The caller picks the gap: a line break in the lone remark, a space in the list.
  return keepWords(`คุณสามารถขอรายการเดินบัญชีได้อีกครั้ง${space}ตั้งแต่วันที่ ${date} เป็นต้นไป${distance}`)
}
