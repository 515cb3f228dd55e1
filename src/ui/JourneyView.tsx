import { type Journey, JourneyContext } from './journey'
import { OverlayView } from './OverlayView'
import { Screens } from './Screens'

/** One journey: its pages, and above them what keeps the customer waiting or asks them something. */
export function JourneyView({ journey }: { journey: Journey }) {
  return (
    <JourneyContext.Provider value={journey}>
      <div class={journey.theme}>
        <Screens navigator={journey.navigator} />
        <OverlayView overlay={journey.overlay} />
      </div>
    </JourneyContext.Provider>
  )
}
