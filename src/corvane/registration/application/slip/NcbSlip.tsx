import { keepWords } from '../../../../ui/keepWords'
import type { Confirmation } from '../../password/CorvaneOtpHolder'
import { picture } from '../../pictures'
import css from './NcbSlip.module.css'

export type SlipContent = NonNullable<Confirmation['ncbJpegInfo']>

const details = [
  'name',
  'lastName',
  'dateOfBirth',
  'citizenId',
  'mobileNumber',
  'email',
  'productName',
  'ncbReferenceID',
  'ncbAcceptDatetime',
  'channel',
]

interface NcbSlipProps {
  content: SlipContent
  /** The bank breaks the lines for a picture. On the screen they run on, as Thai does, without a blank. */
  broken?: boolean
}

/** What the customer has allowed the bank to ask the credit bureau. */
export function NcbSlip({ content, broken }: NcbSlipProps) {
  const find = (entries: SlipContent['data'], key: string) => {
    const text = entries?.find((entry) => entry.key === key)?.value
    return broken ? text : keepWords(text?.replaceAll('\n', ''))
  }
  const label = (key: string) => find(content.template, key)
  return (
    // The arrow keys scroll what has the focus.
    <article class={css.slip} tabIndex={0}>
      <img src={picture('ncb_slip_header')} alt="" />
      <h2>{label('header1')}</h2>
      <p>{label('detail1')}</p>
      <p>{label('detail2')}</p>
      <dl>
        {details.map((name) => (
          <div>
            <dt>{label(`label_${name}`)}</dt>
            <dd>{find(content.data, name)}</dd>
          </div>
        ))}
      </dl>
      <p>{label('detail3')}</p>
      <p>{label('detail4')}</p>
      <p>
        <b>{label('label_remark')}</b> {label('remark')}
      </p>
    </article>
  )
}
