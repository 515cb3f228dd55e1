import { Component } from 'preact'
import type { Platform } from '../platform/platform'
import type { Session } from '../platform/session'
import { JourneyView } from '../ui/JourneyView'
import type { Journey } from '../ui/journey'
import type { JourneyName } from './hearHandOffs'
import { Notice } from './Notice'

type Start = (platform: Platform, session: Session) => Promise<Journey>

/** A journey's code is loaded when the host asks for it. */
const starts: Partial<Record<JourneyName, () => Promise<Start>>> = {
  qmt: async () => (await import('../qmt/startQmt')).startQmt,
}
const unbuilt = { tovex: 'Lending', vosk: 'Home loan', qmt: '' }

interface Props {
  platform: Platform
  name: JourneyName
  session: Session
}

/** One hand-off from its start to the next one. Nothing of it is left behind. */
export class ActiveJourney extends Component<Props, { journey?: Journey; failed?: boolean }> {
  private gone = false

  override async componentDidMount() {
    const { platform, name, session } = this.props
    try {
      const start = await starts[name]?.()
      const journey = await start?.(platform, session)
      if (this.gone) journey?.end()
      else this.setState({ journey })
    } catch (error) {
      this.componentDidCatch(error)
    }
  }

  override componentDidCatch(error: unknown) {
    reportError(error)
    this.state.journey?.end()
    this.setState({ failed: true, journey: undefined })
  }

  override componentWillUnmount() {
    this.gone = true
    this.state.journey?.end()
  }

  override render() {
    const { platform, name } = this.props
    const close = () => platform.close()
    if (!starts[name]) return <Notice title={`${unbuilt[name]}: not built yet`} onClose={close} />
    if (this.state.failed) {
      return (
        <Notice title="ไม่สามารถดำเนินการต่อได้" text="ระบบไม่สามารถทำรายการได้ในขณะนี้" onClose={close} />
      )
    }
    return this.state.journey && <JourneyView journey={this.state.journey} />
  }
}
