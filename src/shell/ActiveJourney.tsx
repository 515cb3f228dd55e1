/*
 * Shows a single journey from the promise of its start until it is unmounted. The promise is
 * awaited after mounting; its journey goes into the state, which draws it, and a failure leads to
 * a notice instead. Since `started` is read just once, another hand-off needs a new instance, by a
 * new key.
 */
import { Component } from 'preact'
import { loadAhead } from '../journey/door'
import type { Journey } from '../journey/Journey'
import { JourneyView } from '../journey/JourneyView'
import type { Platform } from '../platform/platform'
import type { Start } from './journeys'
import { Notice } from './Notice'

interface Props {
  platform: Platform
  started: ReturnType<Start>
}

interface State {
  journey?: Journey
  failed?: boolean
}

/** One hand-off from its start to the next one. Nothing of it is left behind. */
export class ActiveJourney extends Component<Props, State> {
  /**
   * Set on unmounting, for a start that is still pending then: its journey isn't in the state yet,
   * so unmounting can't end it.
   */
  private gone = false

  override async componentDidMount() {
    try {
      const { journey, doors } = await this.props.started
      if (this.gone) return journey.end()
      this.setState({ journey })
      void loadAhead(journey, doors)
    } catch (error) {
      // A failed start takes the same way as an error thrown while drawing, so both are reported
      // and end in the notice.
      this.componentDidCatch(error)
    }
  }

  override componentDidCatch(error: unknown) {
    reportError(error)
    this.state.journey?.end()
    // Clearing the journey keeps unmounting from ending it a second time.
    this.setState({ journey: undefined, failed: true })
  }

  override componentWillUnmount() {
    this.gone = true
    this.state.journey?.end()
  }

  override render() {
    const { journey, failed } = this.state
    // While the start is pending there is neither a journey nor a failure, and nothing is drawn.
    if (!failed) return journey && <JourneyView journey={journey} />
    return (
      <Notice
        title="ไม่สามารถดำเนินการต่อได้"
        text="ระบบไม่สามารถทำรายการได้ในขณะนี้"
        onClose={() => this.props.platform.close()}
      />
    )
  }
}
