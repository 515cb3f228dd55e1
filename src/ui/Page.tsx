import type { ComponentChildren, RefObject } from 'preact'
import css from './Page.module.css'
import { useBack } from './Screens'
import { Spinner } from './Spinner'
import { useLowScreen } from './useLowScreen'
import { usePull } from './usePull'

interface PageProps {
  /** No title, no bar. */
  title?: string
  /** The page keys: of the page itself, of its bar, and of what the bar says. */
  dataKey?: string
  titleKey?: string
  headingKey?: string
  /** The title, for who moves the focus there. */
  heading?: RefObject<HTMLHeadingElement | null>
  /** Without a way back the page shows no arrow and refuses the back gesture. */
  back?: {
    key?: string
    run(): void
    /** Shows a cross at the end of the bar in the place of the arrow. */
    cross?: boolean
  }
  /** What the back gesture does, where that isn't what the arrow does. */
  gesture?(): void
  /** Buttons at the end of the bar. */
  actions?: ComponentChildren
  /** Stands below the bar while the page scrolls, unless the screen is low: the steps of an application. */
  steps?: ComponentChildren
  scrollKey?: string
  grey?: boolean
  /** White letters on the main colour, for the first page of a journey. */
  purple?: boolean
  /** A picture behind the whole page, which has no colour of its own then. */
  ground?: ComponentChildren
  /** Runs when the customer pulls the page down. */
  onPull?(): void
  /** Stays at the bottom while the page scrolls. */
  footer?: ComponentChildren
  children?: ComponentChildren
}

export function Page(props: PageProps) {
  const {
    title,
    dataKey,
    titleKey,
    headingKey,
    heading,
    back,
    gesture = back && (() => back.run()),
    actions,
    scrollKey,
    grey,
    purple,
    ground,
    onPull,
    footer,
    children,
  } = props
  const { ref, pulled } = usePull(onPull)
  useBack(gesture, title !== undefined && back !== undefined && !back.cross)
  const low = useLowScreen(props.steps ? 20 : 0)
  const steps = props.steps && (
    <section class={css.steps} aria-label="ขั้นตอนการสมัคร">
      {props.steps}
    </section>
  )
  return (
    <div
      class={`${css.page} ${grey ? css.grey : ''} ${purple ? css.purple : ''} ${ground ? css.bare : ''}`}
      data-key={dataKey}
    >
      {ground && <div class={css.ground}>{ground}</div>}
      {title !== undefined && (
        <header class={css.bar} data-key={titleKey}>
          {back && (
            <button
              type="button"
              class={back.cross ? css.cross : css.back}
              aria-label={back.cross ? 'ปิด' : 'ย้อนกลับ'}
              onClick={() => back.run()}
              data-known={back.cross ? undefined : 'back'}
              data-key={back.key}
            />
          )}
          {title && (
            <h1 ref={heading} tabIndex={-1} data-key={headingKey}>
              {title}
            </h1>
          )}
          {actions && <div class={css.actions}>{actions}</div>}
        </header>
      )}
      {!low && steps}
      <div class={css.body}>
        {onPull && (
          <div class={css.behind} hidden={!pulled}>
            <Spinner />
          </div>
        )}
        <main
          class={css.scroll}
          ref={ref}
          // It follows the finger at once, and glides back by itself.
          style={pulled ? { translate: `0 ${pulled}px`, transition: 'none' } : undefined}
          data-key={scrollKey}
        >
          {low && steps}
          {children}
        </main>
      </div>
      {footer && <footer class={css.footer}>{footer}</footer>}
    </div>
  )
}
