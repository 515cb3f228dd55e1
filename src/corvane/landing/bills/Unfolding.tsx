/*
 * Wraps the browser's own details element, which keeps the open state itself, and reports each
 * opening to the caller.
 */
import type { ComponentChildren } from 'preact'
import { Icon } from '../../../ui/Icon'
import { picture } from '../../pictures'
import css from './Unfolding.module.css'

interface UnfoldingProps {
  head: ComponentChildren
  onOpen(): void
  dataKey: string
  headKey?: string
  iconKey?: string
  children: ComponentChildren
}

/** A head that a tap unfolds. */
export function Unfolding(props: UnfoldingProps) {
  return (
    <details
      class={css.unfolding}
      onToggle={({ currentTarget }) => {
        // The toggle event comes on closing too, which must neither scroll nor be reported as an
        // opening.
        if (!currentTarget.open) return
        // It may have come behind the page's button.
        currentTarget.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
        // Called at each opening, so a card opened twice is reported twice.
        props.onOpen()
      }}
      data-key={props.dataKey}
    >
      <summary data-key={props.headKey}>
        {props.head}
        <span class={css.icon} data-key={props.iconKey}>
          <Icon src={picture('ic_right_arrow')} size={16} />
        </span>
      </summary>
      {props.children}
    </details>
  )
}
