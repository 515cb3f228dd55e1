import type { VNode } from 'preact'
import type { Journey } from '../../journey/Journey'
import { Loading } from '../../ui/Loading'
import { Page } from '../../ui/Page'
import type { RequestResult } from './requestResult'
import type { StatusHolder } from './StatusHolder'

const titles = {
  waiting: 'รอดำเนินการ',
  checking: 'รอดำเนินการ',
  delivered: 'ทำรายการสำเร็จ',
  undelivered: 'ทำรายการไม่สำเร็จ',
}

type View = keyof typeof titles

interface StatusPageProps {
  status: StatusHolder<Journey, { requestId: string }, RequestResult>
  views: Record<View, VNode>
  scrollKeys?: Record<View, string>
  /** Without it there is no way back by the arrow or the gesture. */
  onBack?(): void
  backKey: string
  onPull?(): void
}

/** Where a statement request stands, from the other banks' apps to the statements. */
export function StatusPage(props: StatusPageProps) {
  const { status, views, scrollKeys, onBack, backKey, onPull } = props
  const view = status.view.value
  return (
    <>
      <Page
        title={view && titles[view]}
        back={onBack && { key: backKey, run: onBack }}
        scrollKey={view && scrollKeys?.[view]}
        onPull={onPull}
      >
        {view && views[view]}
      </Page>
      {status.covered.value && <Loading />}
    </>
  )
}
