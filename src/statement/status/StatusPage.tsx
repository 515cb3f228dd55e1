import type { VNode } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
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
  const { status, views, scrollKeys, backKey, onPull } = props
  const view = status.view.value
  const covered = status.covered.value
  // Nobody has to wait until there is something to look at.
  const onBack = covered ? () => void status.leave() : props.onBack
  const heading = useRef<HTMLHeadingElement>(null)
  // What had the focus is gone with the last view. Who listens goes on at the new title.
  useEffect(() => heading.current?.focus({ preventScroll: true }), [view])
  return (
    <>
      <Page
        key={view}
        title={view && titles[view]}
        heading={heading}
        back={onBack && { key: backKey, run: onBack }}
        scrollKey={view && scrollKeys?.[view]}
        onPull={onPull}
      >
        {view && views[view]}
      </Page>
      {covered && <Loading />}
    </>
  )
}
