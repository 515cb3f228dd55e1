/*
 * Connects one status holder to the shared status page and supplies a view for each of the four
 * stages. The holder's `view` signal names the current stage, and that name also picks the scroll
 * key. All four views are handed the same holder or fixed words, so they show one common result.
 */
import { useStateHolder } from '../../journey/PageHolder'
import { CheckingView } from '../../statement/status/CheckingView'
import { StatusPage } from '../../statement/status/StatusPage'
import type { StatusInput } from '../request'
import { QmtRequestStatusFailView } from './QmtRequestStatusFailView'
import { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'
import { QmtRequestStatusSuccessView } from './QmtRequestStatusSuccessView'
import { QmtRequestStatusWaitingView } from './QmtRequestStatusWaitingView'

/**
 * The names must match those in `views` below, as both are looked up by stage.
 */
const scrollKeys = {
  waiting: 'qmt.request.status.scrollbar',
  checking: 'qmt.tessavo.select.product.scrollbar',
  delivered: 'qmt.request.status.success.status.scrollbar',
  undelivered: 'qmt.request.status.scrollbar',
}
const checking = 'แอป WKR PELLIQA\nกำลังตรวจสอบการขอรายการเดินบัญชี\nกรุณารอสักครู่'

/** Where a statement request stands, from the other banks' apps to the statements. */
export function QmtRequestStatusPage(input: StatusInput) {
  const status = useStateHolder(QmtRequestStatusStateHolder, input)
  // Back is offered during checking alone, pulling to refresh during waiting and checking; in
  // other stages the handlers are undefined.
  const view = status.view.value
  return (
    <StatusPage
      status={status}
      views={{
        waiting: <QmtRequestStatusWaitingView status={status} />,
        checking: <CheckingView words={checking} prefix="qmt" />,
        delivered: <QmtRequestStatusSuccessView status={status} />,
        undelivered: <QmtRequestStatusFailView status={status} />,
      }}
      scrollKeys={scrollKeys}
      onBack={view === 'checking' ? () => status.leave() : undefined}
      backKey="qmt.tessavoRequestStatus.backButton"
      onPull={view === 'waiting' || view === 'checking' ? () => status.refresh() : undefined}
    />
  )
}
