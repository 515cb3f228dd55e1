import { createContext } from 'preact'
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks'
import type { Navigator, Screen } from './Navigator'
import css from './Screens.module.css'

/** The screen that a page is drawn on; null once the page is closed, though it's drawn until it's out. */
const ScreenContext = createContext<Screen | null | undefined>(undefined)

export function Screens({ navigator }: { navigator: Navigator }) {
  const screens = navigator.screens.value
  /** The screens as they were when the last motion ended. */
  const [settled, settle] = useState(screens)
  /** All that were there since, also one that is called back while it still comes. */
  const seen = useRef(screens)
  const ref = useRef<HTMLDivElement>(null)
  const moving = settled !== screens
  const top = screens.at(-1)
  seen.current = moving ? [...new Set([...seen.current, ...screens])] : screens
  // A newer screen lies above an older one.
  const drawn = seen.current.toSorted((one, other) => one.id - other.id)
  const covered = settled.slice(0, topPage(settled))
  const inSight = screens.slice(topPage(screens))
  const leaving = drawn.filter((screen) => !screens.includes(screen) && screen.id > (top?.id ?? 0))

  useLayoutEffect(() => {
    navigator.leaving = leaving.length > 0
    if (!moving || !ref.current) return
    let latest = true
    void endOfMotion(ref.current).then(() => latest && settle(screens))
    return () => {
      latest = false
    }
  }, [screens, moving])

  const looksOf = (screen: Screen) => [
    screen.sheet ? css.layer : css.page,
    covered.includes(screen) && !inSight.includes(screen) && css.covered,
    leaving.includes(screen) && css.leaving,
    screens.some(({ id, sheet }) => sheet && id > screen.id) && css.blurred,
  ]
  return (
    <div class={css.screens} ref={ref}>
      {drawn.map((screen) => (
        <ScreenContext.Provider key={screen.id} value={screens.includes(screen) ? screen : null}>
          <Layer
            screen={screen}
            top={screen === top}
            looks={looksOf(screen).filter(Boolean).join(' ')}
          />
        </ScreenContext.Provider>
      ))}
      {/* A press while pages move was meant for what was there before. */}
      {moving && <div class={css.shield} />}
    </div>
  )
}

/** The place of the top page: above it are its sheets. */
function topPage(screens: Screen[]) {
  return screens.findLastIndex(({ sheet }) => !sheet)
}

/** Longer than any motion takes, in milliseconds. */
const longestMotion = 2000

async function endOfMotion(element: Element) {
  // A sheet that is closed is told so right after the screens are drawn, and only then begins to sink.
  await undefined
  const motions = element.getAnimations({ subtree: true }).filter(
    (motion) =>
      motion instanceof CSSTransition &&
      /^(translate|opacity)$/.test(motion.transitionProperty) &&
      // On a covered page nothing moves on: a button that faded there never ends.
      (motion.effect as KeyframeEffect).target?.checkVisibility(),
  )
  // A busy browser may never say that one has ended.
  await Promise.race([
    Promise.allSettled(motions.map(({ finished }) => finished)),
    new Promise((end) => setTimeout(end, longestMotion)),
  ])
}

function Layer({ screen, top, looks }: { screen: Screen; top: boolean; looks: string }) {
  const ref = useRef<HTMLDivElement>(null)
  const focused = useRef<HTMLElement>(null)
  useEffect(() => {
    if (!top) return
    // What had the focus may be gone by the time that the page comes back.
    const isKnown = () => {
      const last = focused.current
      return last ? last !== ref.current && last.isConnected : screen.id === 1
    }
    const takeFocus = () => {
      // A screen reader starts at a new page's title, or at what stands first on one without, and goes on where it was
      // when the page comes back.
      const page = ref.current
      const title = screen.sheet ? null : page?.querySelector<HTMLElement>('h1, h2')
      if (title) title.tabIndex = -1
      const place = isKnown() ? focused.current : (title ?? page)
      place?.focus({ preventScroll: true })
    }
    takeFocus()
    // A page that came below a cover or a popup gets it once that is closed. Where the bank was quicker, none came: then
    // it's taken once more, but not from somebody who is in a field by then, or has left it.
    document.addEventListener('close', takeFocus, true)
    const clock = setTimeout(() => isKnown() || takeFocus(), 300)
    return () => {
      document.removeEventListener('close', takeFocus, true)
      clearTimeout(clock)
    }
  }, [top])
  return (
    <div
      class={looks}
      ref={ref}
      data-layer
      tabIndex={-1}
      inert={!top}
      onFocusIn={(event) => {
        focused.current = event.target as HTMLElement
      }}
    >
      {screen.view}
    </div>
  )
}

/** Says what the back gesture does on the page that calls it, if there is a way back, and whether an arrow shows it. */
export function useBack(back?: () => void, arrow = false) {
  const screen = useContext(ScreenContext)
  useLayoutEffect(() => {
    if (!screen) return
    screen.back = back
    screen.arrow.value = arrow
  })
}

/** False for a page that is closed and on its way out. */
export function useOpen() {
  return useContext(ScreenContext) !== null
}

/** Runs when a page comes, and what it returns as soon as the page is closed. */
export function useWhileOpen(run: () => (() => void) | undefined) {
  const open = useOpen()
  useLayoutEffect(() => (open ? run() : undefined), [open])
}
