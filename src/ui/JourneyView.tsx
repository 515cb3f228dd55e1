import { type Journey, JourneyContext } from './journey'
import { OverlayView } from './OverlayView'
import { Screens } from './Screens'

/** One journey: its pages, and above them what keeps the customer waiting or asks them something. */
export function JourneyView({ journey }: { journey: Journey }) {
  const ignoreWhileCovered = (event: Event) => {
    if (!journey.overlay.covers) return
    event.preventDefault()
    event.stopPropagation()
  }
  return (
    <JourneyContext.Provider value={journey}>
      <div class={journey.theme}>
        <div onClickCapture={ignoreWhileCovered}>
          <Screens navigator={journey.navigator} />
        </div>
        <OverlayView overlay={journey.overlay} />
      </div>
    </JourneyContext.Provider>
  )
}
