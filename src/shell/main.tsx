// Before the styles of all pages, which may say more.
import './base.css'
import { render } from 'preact'
import { Bridge, type HostApp } from '../platform/bridge'
import { hostChannel, Platform } from '../platform/platform'
import { reportCrash } from '../platform/reportCrash'
import { ActiveJourney } from './ActiveJourney'
import { hearHandOffs } from './hearHandOffs'
import { Notice } from './Notice'

declare global {
  interface Window {
    hostApp?: HostApp
  }
}

function start(host: HostApp) {
  measureLetters(document.documentElement)
  const bridge = new Bridge(host)
  const report = (error: unknown) => {
    const detail = error instanceof Error ? error.stack : undefined
    reportCrash(bridge.channel(hostChannel('tovex')), String(error), detail)
  }
  addEventListener('error', (event) => report(event.error ?? event.message))
  addEventListener('unhandledrejection', (event) => report(event.reason))

  const platform = new Platform(bridge)
  let handOffs = 0
  hearHandOffs(platform, (start) => {
    // It reads its settings while the first thing is drawn.
    const started = start(platform)
    render(<ActiveJourney key={++handOffs} platform={platform} started={started} />, document.body)
  })
  platform.ready()
}

/** Tells the styles how large the customer wants letters: where these must fit, the phone's own enlarging doesn't ask. */
function measureLetters(root: HTMLElement) {
  const size = Number.parseFloat(getComputedStyle(root).fontSize)
  root.style.setProperty('--enlarged', String(size / 16))
}

if (window.hostApp) start(window.hostApp)
else render(<Notice title="This page needs its host app." />, document.body)
