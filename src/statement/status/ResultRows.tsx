/*
 * Splits the banks of a result into those that have delivered and the rest, and draws each group
 * under its own heading. A group without banks gets no heading.
 */
import { Icon } from '../../ui/Icon'
import { icon } from '../../ui/pictures'
import css from './ResultView.module.css'
import type { RequestResult } from './requestResult'

interface ResultRowsProps {
  result: RequestResult
  /** The headings above the banks that have delivered, and above those that haven't. */
  delivered: string
  missing: string
}

/** What has come of each bank that was asked. */
export function ResultRows({
  result: { requestDetail: banks = [] },
  ...headings
}: ResultRowsProps) {
  // Without this an empty card would stand on the page; a result without `requestDetail` ends here
  // too.
  if (!banks.length) return null
  const delivered = banks.filter(({ status }) => status === 'SUCCESS')
  // Whatever isn't 'SUCCESS' lands here, a bank still pending as well as a failed one, so no bank
  // is dropped or shown twice.
  const missing = banks.filter(({ status }) => status !== 'SUCCESS')
  return (
    <section class={css.card}>
      {delivered.length > 0 && <h3>{headings.delivered}</h3>}
      {delivered.map(({ asAbbrevName, numberOfAccount }) => (
        <p class={css.delivered}>
          <Icon src={icon('check')} />
          <span>{asAbbrevName}</span>
          {numberOfAccount !== undefined && <span>{numberOfAccount} บัญชี</span>}
        </p>
      ))}
      {missing.length > 0 && <h3>{headings.missing}</h3>}
      {missing.map(({ asAbbrevName }) => (
        <p class={css.missing}>
          <Icon src={icon('close')} />
          <span>{asAbbrevName}</span>
        </p>
      ))}
    </section>
  )
}
