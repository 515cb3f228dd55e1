import { fillTemplate } from '../../text/fillTemplate'
import { thaiDateTime } from '../../text/thaiDateTime'
import { Button } from '../../ui/Button'
import { Icon } from '../../ui/Icon'
import { icon, illustration } from '../../ui/pictures'
import css from './QmtRequestStatusResultView.module.css'
import type { QmtRequestStatusStateHolder, RequestResult } from './QmtRequestStatusStateHolder'
import { allArrived } from './trackResult'

/** Some or all statements have come. */
export function QmtRequestStatusSuccessView({ status }: { status: QmtRequestStatusStateHolder }) {
  const result = status.result.value
  const all = allArrived(result)
  const requestAgain = () => {
    status.track(all ? 'common_qmt_all_result_click' : 'common_qmt_part_success_click')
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
          {thaiDateTime(result.requestStartTime)}
        </p>
      )}
      <Banks result={result} />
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

function Banks({ result: { requestDetail: banks = [] } }: { result: RequestResult }) {
  if (!banks.length) return null
  const delivered = banks.filter(({ status }) => status === 'SUCCESS')
  const missing = banks.filter(({ status }) => status !== 'SUCCESS')
  return (
    <section class={css.card}>
      {delivered.length > 0 && <h3>รายการเดินบัญชีที่เราได้รับ</h3>}
      {delivered.map(({ asAbbrevName, numberOfAccount }) => (
        <p class={css.delivered}>
          <Icon src={icon('check')} />
          <span>{asAbbrevName}</span>
          {numberOfAccount !== undefined && <span>{numberOfAccount} บัญชี</span>}
        </p>
      ))}
      {missing.length > 0 && <h3>รายการเดินบัญชีที่เราไม่ได้รับ</h3>}
      {missing.map(({ asAbbrevName }) => (
        <p class={css.missing}>
          <Icon src={icon('close')} />
          <span>{asAbbrevName}</span>
        </p>
      ))}
    </section>
  )
}

function Products({ result: { productList = [] } }: { result: RequestResult }) {
  const products = productList.filter(({ nameTh }) => nameTh)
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
function Remark({ result }: { result: RequestResult }) {
  const days = result.recommendNextRequestDay
  const date = `${days} วัน`
  if (allArrived(result)) {
    if (!days) return null
    return (
      <p class={css.remark}>
        {'แนะนำให้เว้นระยะเวลาในการขอรายการเดินบัญชี\nจากครั้งล่าสุดอย่างน้อย'} <b>{date}</b>
      </p>
    )
  }
  const key = 'qmt.tessavoRequestStatusSuccessRemarkSubtitleOneKey'
  return (
    <section class={css.remarks}>
      <h3 data-key="qmt.tessavoRequestStatusSuccessRemarkHeaderKey">หมายเหตุ:</h3>
      <ul>
        <li data-key={key}>สำหรับรายการเดินบัญชีที่เราไม่ได้รับ กรุณาติดต่อธนาคารที่ทำรายการ</li>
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
