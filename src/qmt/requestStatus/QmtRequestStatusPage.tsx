import { Loading } from '../../ui/Loading'
import { Page } from '../../ui/Page'
import { useStateHolder } from '../../ui/StateHolder'
import type { QmtJourney } from '../QmtJourney'
import { QmtRequestStatusStateHolder, type StatusInput } from './QmtRequestStatusStateHolder'

/** Where a statement request stands, from the other banks' apps to the statements. */
export function QmtRequestStatusPage(input: StatusInput) {
  const status = useStateHolder(
    (journey: QmtJourney) => new QmtRequestStatusStateHolder(journey, input),
  )
  const { views, backKey } = status.settings
  const view = status.view.value
  const { title, scrollKey, View } = view ? views[view] : {}
  return (
    <>
      <Page
        title={title}
        back={view === 'checking' ? { key: backKey, run: () => status.leave() } : undefined}
        scrollKey={scrollKey}
        onPull={view === 'waiting' || view === 'checking' ? () => status.refresh() : undefined}
      >
        {View && <View status={status} />}
      </Page>
      {status.covered.value && <Loading />}
    </>
  )
}
