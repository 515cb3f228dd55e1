import { useStateHolder } from '../../journey/PageHolder'
import { Loading } from '../../ui/Loading'
import { Page } from '../../ui/Page'
import type { StatusInput } from '../request'
import { QmtRequestStatusFailView } from './QmtRequestStatusFailView'
import { QmtRequestStatusLoadingView } from './QmtRequestStatusLoadingView'
import { QmtRequestStatusStateHolder } from './QmtRequestStatusStateHolder'
import { QmtRequestStatusSuccessView } from './QmtRequestStatusSuccessView'
import { QmtRequestStatusWaitingView } from './QmtRequestStatusWaitingView'

const views = {
  waiting: {
    title: 'รอดำเนินการ',
    scrollKey: 'qmt.request.status.scrollbar',
    View: QmtRequestStatusWaitingView,
  },
  checking: {
    title: 'รอดำเนินการ',
    scrollKey: 'qmt.tessavo.select.product.scrollbar',
    View: QmtRequestStatusLoadingView,
  },
  delivered: {
    title: 'ทำรายการสำเร็จ',
    scrollKey: 'qmt.request.status.success.status.scrollbar',
    View: QmtRequestStatusSuccessView,
  },
  undelivered: {
    title: 'ทำรายการไม่สำเร็จ',
    scrollKey: 'qmt.request.status.scrollbar',
    View: QmtRequestStatusFailView,
  },
}

/** Where a statement request stands, from the other banks' apps to the statements. */
export function QmtRequestStatusPage(input: StatusInput) {
  const status = useStateHolder(QmtRequestStatusStateHolder, input)
  const view = status.view.value
  const { title, scrollKey, View } = view ? views[view] : {}
  const back = { key: 'qmt.tessavoRequestStatus.backButton', run: () => status.leave() }
  return (
    <>
      <Page
        title={title}
        back={view === 'checking' ? back : undefined}
        scrollKey={scrollKey}
        onPull={view === 'waiting' || view === 'checking' ? () => status.refresh() : undefined}
      >
        {View && <View status={status} />}
      </Page>
      {status.covered.value && <Loading />}
    </>
  )
}
