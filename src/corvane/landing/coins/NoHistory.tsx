/*
 * Shows a picture and a message in place of a history. The button for starting to collect appears
 * only when the caller passes a handler for it.
 */
import { loyaltyPicture } from '../../parts/loyaltyPicture'
import css from './NoHistory.module.css'

interface NoHistoryProps {
  picture: string
  message: string
  /** Leads who has never collected coins to where they begin. */
  onStart?(): void
}

export function NoHistory({ picture, message, onStart }: NoHistoryProps) {
  return (
    <div class={css.nothing}>
      <img src={loyaltyPicture(picture)} width={104} height={104} alt="" />
      <p>{message}</p>
      {onStart && (
        <p>
          <button type="button" onClick={onStart}>
            เริ่มสะสมเหรียญ
          </button>
          {'  เพื่อใช้ลดดอกเบี้ย'}
        </p>
      )}
    </div>
  )
}
