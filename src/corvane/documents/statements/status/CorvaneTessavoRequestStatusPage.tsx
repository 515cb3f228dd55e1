/*
 * Builds one status holder from the page's input and hands it to the shared status page, together
 * with a view for each of the four states a request can be in. The views read the holder's signals
 * and call its methods; they keep no state themselves.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { CheckingView } from '../../../../statement/status/CheckingView'
import { StatusPage } from '../../../../statement/status/StatusPage'
import type { StatementStatusInput } from '../request'
import { CorvaneTessavoStatusHolder } from './CorvaneTessavoStatusHolder'
import { NotReceived } from './NotReceived'
import { Received } from './Received'
import { Remark } from './Remark'
import { Waiting } from './Waiting'

/** Where a statement request stands, from the other banks' apps to the statements. */
export function CorvaneTessavoRequestStatusPage(input: StatementStatusInput) {
  const status = useStateHolder(CorvaneTessavoStatusHolder, input)
  // The signals are read while rendering, so a change renders the page anew. Back and pull
  // handlers exist only while `leavable` and `resting` are true.
  return (
    <StatusPage
      status={status}
      views={{
        waiting: <Waiting status={status} />,
        checking: (
          <CheckingView words={'QZ กำลังตรวจสอบการขอรายการเดินบัญชี\nกรุณารอสักครู่'} prefix="loyalty">
            <Remark months={status.months.value} />
          </CheckingView>
        ),
        delivered: <Received status={status} />,
        undelivered: <NotReceived status={status} />,
      }}
      onBack={status.leavable.value ? () => status.leave() : undefined}
      backKey="loyalty.tessavoRequestStatus.backButton"
      onPull={status.resting.value ? () => status.refresh() : undefined}
    />
  )
}
