import { useEffect, useRef } from 'preact/hooks'
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import { Page } from '../../../../ui/Page'
import { takePicture } from '../../../../ui/takePicture'
import { picture } from '../../pictures'
import { CorvaneNcbSlipHolder, type SlipInput } from './CorvaneNcbSlipHolder'
import css from './CorvaneNcbSlipPage.module.css'
import { NcbSlip } from './NcbSlip'

/** Tells the customer how they answered the credit bureau's consent. There is no way back to it. */
export function CorvaneNcbSlipPage(input: SlipInput) {
  const holder = useStateHolder(CorvaneNcbSlipHolder, input)
  if (!holder.loaded.value) return <Page />
  return holder.accepted.value ? <Accepted holder={holder} /> : <Declined holder={holder} />
}

function Accepted({ holder }: { holder: CorvaneNcbSlipHolder }) {
  const ncbJpeg = holder.missed.value ? undefined : holder.input.result.ncbJpeg
  const { autoSaveSlip } = holder.journey.session
  const slip = useRef<HTMLDivElement>(null)
  /** Nothing when there is no slip. */
  const take = holder.lines
    ? async () => takePicture(slip.current as HTMLElement, 375)
    : ncbJpeg && (async () => Uint8Array.from(atob(ncbJpeg), (sign) => sign.charCodeAt(0)))
  const saveItself = () => {
    if (take && autoSaveSlip) void holder.save(take)
  }
  useEffect(() => {
    // The bank's picture is saved once it can be seen.
    if (holder.lines) saveItself()
  }, [])
  return (
    <Page
      title="ความยินยอมให้เปิดเผยข้อมูล"
      footer={
        <div class={css.buttons}>
          <Button
            label="รับทราบและไปต่อ"
            onClick={() => holder.next()}
            dataKey="ncb_slip.button.confirm"
          />
          {take && !autoSaveSlip && (
            <Button
              type="secondary"
              label="บันทึกเป็นรูปภาพ"
              onClick={() => {
                holder.track('cvn_regis_app_ncb_slip_save')
                void holder.save(take)
              }}
              dataKey="ncb_slip.button.save"
            />
          )}
        </div>
      }
    >
      {holder.lines ? (
        <>
          <NcbSlip content={holder.lines} />
          {/* The picture has a width of its own. */}
          <div class={css.lines} ref={slip} hidden>
            <NcbSlip content={holder.lines} broken />
          </div>
        </>
      ) : (
        ncbJpeg && (
          <img
            class={css.picture}
            src={`data:image/jpeg;base64,${ncbJpeg}`}
            alt="หนังสือยินยอมให้เปิดเผยข้อมูลเครดิต"
            onLoad={saveItself}
            onError={() => holder.missSlip()}
          />
        )
      )}
    </Page>
  )
}

function Declined({ holder }: { holder: CorvaneNcbSlipHolder }) {
  return (
    <Page
      title="การสมัครของคุณ"
      footer={
        <Button label="ถัดไป" onClick={() => holder.next()} dataKey="ncb_slip_decline.btn.next" />
      }
    >
      <div class={css.declined}>
        <img
          src={picture('ncb_slip_decline_icon')}
          width={200}
          height={200}
          alt=""
          data-key="ncb_slip_decline.money.bag.icon"
        />
        <h2>รายละเอียดการสมัคร</h2>
        <dl>
          <dt>ผู้สมัคร</dt>
          <dd>{holder.applicant}</dd>
          <dt>ประเภทสินเชื่อ</dt>
          <dd>{keepWords(holder.loanTypes.value)}</dd>
        </dl>
      </div>
    </Page>
  )
}
