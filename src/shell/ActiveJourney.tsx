import { Component } from 'preact'
import type { Journey } from '../journey/Journey'
import { JourneyView } from '../journey/JourneyView'
import type { Platform } from '../platform/platform'
import type { Start } from './journeys'
import { Notice } from './Notice'

interface Props {
  platform: Platform
  start: Start
}

interface State {
  journey?: Journey
  /** Why there is no journey to show. */
  missing?: { title: string; text?: string }
}

const failure = { title: 'ไม่สามารถดำเนินการต่อได้', text: 'ระบบไม่สามารถทำรายการได้ในขณะนี้' }

/** One hand-off from its start to the next one. Nothing of it is left behind. */
export class ActiveJourney extends Component<Props, State> {
  private gone = false

  override async componentDidMount() {
    const { platform, start } = this.props
    try {
      const journey = await start(platform)
      if (this.gone) journey?.end()
      else if (journey) this.setState({ journey })
      else this.setState({ missing: { title: 'This journey isn’t built yet' } })
    } catch (error) {
      this.componentDidCatch(error)
    }
  }

  override componentDidCatch(error: unknown) {
    reportError(error)
    this.state.journey?.end()
    this.setState({ journey: undefined, missing: failure })
  }

  override componentWillUnmount() {
    this.gone = true
    this.state.journey?.end()
  }

  override render() {
    const { journey, missing } = this.state
    if (missing) return <Notice {...missing} onClose={() => this.props.platform.close()} />
    return journey && <JourneyView journey={journey} />
  }
}
