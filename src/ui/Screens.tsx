import { createContext } from 'preact'
import { useContext, useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import type { Navigator, Screen } from './Navigator'
import css from './Screens.module.css'

const ScreenContext = createContext<Screen | undefined>(undefined)

export function Screens({ navigator }: { navigator: Navigator }) {
  const screens = navigator.screens.value
  const lowestInSight = screens.findLastIndex((screen) => !screen.sheet)
  return screens.map((screen, place) => (
    <ScreenContext.Provider key={screen.id} value={screen}>
      <Layer screen={screen} top={place === screens.length - 1} hidden={place < lowestInSight} />
    </ScreenContext.Provider>
  ))
}

function Layer({ screen, top, hidden }: { screen: Screen; top: boolean; hidden: boolean }) {
  const ref = useRef<HTMLDivElement>(null)
  const focused = useRef<HTMLElement>(null)
  useEffect(() => {
    // A screen reader starts at a new page's top, and goes on where it was when the page comes back.
    const place = focused.current ?? (screen.id > 1 ? ref.current : undefined)
    if (top) place?.focus({ preventScroll: true })
  }, [top])
  return (
    <div
      class={css.layer}
      ref={ref}
      tabIndex={-1}
      inert={!top}
      hidden={hidden}
      onFocusIn={(event) => {
        focused.current = event.target as HTMLElement
      }}
    >
      {screen.view}
    </div>
  )
}

/** Says what the back gesture does on the page that calls it. */
export function useBack(back: () => void) {
  const screen = useContext(ScreenContext)
  useLayoutEffect(() => {
    if (screen) screen.back = back
  })
}
