import { useMemo } from 'preact/hooks'
import { dropStrayTaps } from '../ui/dropStrayTaps'
import { OverlayView } from '../ui/OverlayView'
import { Screens } from '../ui/Screens'
import { type Journey, JourneyContext } from './Journey'

/** One journey: its pages, and above them what keeps the customer waiting or asks them something. */
export function JourneyView({ journey }: { journey: Journey }) {
  const { overlay, navigator, settings } = journey
  const taps = useMemo(dropStrayTaps, [])
  const ignoreWhileCovered = (event: Event) => {
    if (!overlay.covers) return
    event.preventDefault()
    event.stopPropagation()
  }
  return (
    <JourneyContext.Provider value={journey}>
      <div class={settings.theme} {...taps}>
        <div onClickCapture={ignoreWhileCovered}>
          <Screens navigator={navigator} />
        </div>
        <OverlayView overlay={overlay} cards={settings.popupCards} />
      </div>
    </JourneyContext.Provider>
  )
}
