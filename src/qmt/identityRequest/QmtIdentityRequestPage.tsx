import { useStateHolder } from '../../journey/PageHolder'
import { Button } from '../../ui/Button'
import { keepWords } from '../../ui/keepWords'
import { Page } from '../../ui/Page'
import { icon } from '../../ui/pictures'
import type { QmtRequest } from '../request'
import css from './QmtIdentityRequestPage.module.css'
import { QmtIdentityRequestStateHolder } from './QmtIdentityRequestStateHolder'

/** Asks the customer to prove who they are, before their request goes to the banks. */
export function QmtIdentityRequestPage(request: Omit<QmtRequest, 'productId'>) {
  const holder = useStateHolder(QmtIdentityRequestStateHolder, request)
  const wording = holder.wording.value
  const buttons = (
    <>
      <Button
        type="secondary"
        label="ยกเลิก"
        onClick={() => holder.cancel()}
        dataKey="qmt.identity.request.cancel"
      />
      <Button label="ตกลง" onClick={() => holder.confirm()} dataKey="qmt.identity.request.submit" />
    </>
  )
  return (
    <Page
      title="ยืนยันตัวตน"
      titleKey="qmt.identity.request.title"
      grey={wording !== undefined}
      footer={wording !== undefined && buttons}
    >
      {wording !== undefined && (
        <div class={css.wording}>
          <img
            src={icon('suspect_circle')}
            width={48}
            height={48}
            alt=""
            data-key="qmt.identity.request.icon"
          />
          <p>{keepWords(wording)}</p>
        </div>
      )}
    </Page>
  )
}
