import { picture } from '../../pictures'
import css from './EmptyHistory.module.css'

export function EmptyHistory({ words }: { words: string }) {
  return (
    <div class={css.empty}>
      <img
        src={picture('img_mascot')}
        width="120"
        height="120"
        alt=""
        data-key="loan_summary.icon.blank_WH_list_view_error_icon"
      />
      <p data-key="loan_summary.text.blank_WH_list_view_error_msg">{words}</p>
    </div>
  )
}
