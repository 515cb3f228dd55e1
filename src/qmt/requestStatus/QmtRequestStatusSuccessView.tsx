/*
 * Shows which statements arrived and which didn't, along with products and advice on when to ask
 * again. One test, `allArrived`, splits complete from partial results; it picks the analytics
 * events and the form of the remark. `Products` and `Remark` read the same result and leave
 * themselves out when they have nothing to say. The two buttons report the click before they call
 * the holder.
 */
import { ResultRows } from '../../statement/status/ResultRows'
import css from '../../statement/status/ResultView.module.css'
import { allArrived } from '../../statement/status/requestResult'
import { fillTemplate } from '../../text/fillTemplate'
import { thaiDate } from '../../text/thaiDate'
import { Button } from '../../ui/Button'
import { keepWords } from '../../ui/keepWords'
import { illustration } from '../../ui/pictures'
import type { QmtRequestStatusStateHolder, Result } from './QmtRequestStatusStateHolder'

/** Some or all statements have come. */
export function QmtRequestStatusSuccessView({ status }: { status: QmtRequestStatusStateHolder }) {
  const result = status.result.value
  // Worked out once per render, so both handlers report the same outcome that the customer is
  // looking at.
  const all = allArrived(result)
  const requestAgain = () => {
    status.track(all ? 'common_qmt_all_result_click' : 'common_qmt_part_success_click')
    // Follows the introduction link of the result directly, without going through `requestAgain`.
    status.startOver()
  }
  const goHome = () => {
    status.track(all ? 'common_qmt_all_success_result_back' : 'common_qmt_part_success_result_back')
    void status.leave()
  }
  return (
    <div class={css.result}>
      <img src={illustration('document_upload')} width={160} height={160} alt="" />
      <h2 data-key="qmt.tessavoRequestStatusSuccessHeaderKey">
        {'แอป WKR PELLIQA\nได้รับรายการเดินบัญชี\nของคุณแล้ว'}
      </h2>
      {result.requestStartTime && (
        <p class={css.time} data-key="qmt.tessavoRequestStatusSuccessSubtitleKey">
          {thaiDate(result.requestStartTime, 'dd MMM yyyy - HH:mm')}
        </p>
      )}
      <ResultRows
        result={result}
        delivered="รายการเดินบัญชีที่เราได้รับ"
        missing="รายการเดินบัญชีที่เราไม่ได้รับ"
      />
      <Products result={result} />
      <Remark result={result} />
      <Button
        label="ขอรายการเดินบัญชีอีกครั้ง"
        onClick={requestAgain}
        dataKey="qmt.tessavoRequestStatusSuccessPrimaryButtonKey"
      />
      <Button
        type="secondary"
        label="กลับหน้าหลัก"
        onClick={goHome}
        dataKey="qmt.tessavoRequestStatusSuccessSecondaryButtonKey"
      />
    </div>
  )
}

/**
 * A result without a product list is treated like one with an empty list.
 */
function Products({ result: { productList = [] } }: { result: Partial<Result> }) {
  // A product without a Thai name would give an empty bullet, so it is dropped.
  const products = productList.filter(({ nameTh }) => nameTh)
  // Tested after the filter, so a list of nameless products hides the whole card with its heading
  // and footnote.
  if (!products.length) return null
  return (
    <section class={css.card}>
      <h3>ผลิตภัณฑ์ที่คุณสนใจ*</h3>
      <ul>
        {products.map(({ nameTh, warnMsg }) => (
          <li>
            {nameTh}
            {warnMsg && (
              <ul>
                <li>{warnMsg}</li>
              </ul>
            )}
          </li>
        ))}
      </ul>
      <p>*เงื่อนไขการพิจารณาเสนอและอนุมัติสินเชื่อเป็นไปตามที่ธนาคารกำหนด</p>
    </section>
  )
}

/** When the next request makes sense. */
function Remark({ result }: { result: Partial<Result> }) {
  // The recommended gap arrives as text and may be missing.
  const days = result.recommendNextRequestDay
  // With '30' this gives '30 วัน'. It is built even when `days` is missing, so both uses below
  // must keep testing `days` first.
  const date = `${days} วัน`
  // A complete result needs just the advice on the gap; a partial one also tells the customer to
  // contact the banks that didn't deliver.
  if (allArrived(result)) {
    if (!days) return null
    return (
      <p class={css.remark}>
        {'แนะนำให้เว้นระยะเวลาในการขอรายการเดินบัญชี\nจากครั้งล่าสุดอย่างน้อย'} <b>{date}</b>
      </p>
    )
  }
  // Both list items share this key, so a lookup by it can find two elements.
  const key = 'qmt.tessavoRequestStatusSuccessRemarkSubtitleOneKey'
  return (
    <section class={css.remarks}>
      <h3 data-key="qmt.tessavoRequestStatusSuccessRemarkHeaderKey">หมายเหตุ:</h3>
      <ul>
        <li data-key={key}>{keepWords('สำหรับรายการเดินบัญชีที่เราไม่ได้รับ กรุณาติดต่อธนาคารที่ทำรายการ')}</li>
        {days && (
          <li data-key={key}>
            {fillTemplate('แนะนำให้เว้นระยะเวลาในการขอรายการเดินบัญชีจากครั้งล่าสุดอย่างน้อย {date}', {
              date,
            })}
          </li>
        )}
      </ul>
    </section>
  )
}
