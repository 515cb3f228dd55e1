import { type Signal, signal } from '@preact/signals'
import type { VNode } from 'preact'

/** Every page gets `done`, which closes it and hands its result to whoever opened it. */
export type Page<Props> = (props: Props) => VNode | null
type Input<Props> = Omit<Props, 'done'>
type Result<Props> = Props extends { done(result?: infer R): void } ? R | undefined : undefined

export interface Screen {
  id: number
  view: VNode
  /** The page below a sheet stays in sight. */
  sheet: boolean
  /** What the back gesture does here, if anything. */
  back?(): void
  /** Whether the page has an arrow that does so. */
  arrow: Signal<boolean>
  end(result: unknown): void
}

/** The pages of one journey, kept in memory: a page that is covered stays as it was left. */
export class Navigator {
  readonly screens = signal<Screen[]>([])
  /** Whether a page is still on its way out: the one below hasn't been seen, and isn't left yet. */
  leaving = false
  private lastId = 0

  /** `leave` runs when the first page closes itself. */
  constructor(private readonly leave: () => void) {}

  push<Props extends object>(page: Page<Props>, input: Input<Props>) {
    return this.open(page, input, false)
  }

  sheet<Props extends object>(page: Page<Props>, input: Input<Props>) {
    return this.open(page, input, true)
  }

  /**
   * Puts a page in the place of the top one, or of the last `first` and all that it led to. Its result goes to
   * whoever opened that one.
   */
  replace<Props extends object>(page: Page<Props>, input: Input<Props>, first?: Page<never>) {
    const screens = this.screens.value
    const place = screens.findLastIndex(({ view }) => view.type === first)
    const top = screens.findLastIndex((screen) => !screen.sheet)
    // Whoever opened what lay above goes as well, and needs no answer.
    const [replaced] = this.take(Math.max(0, place < 0 ? top : place))
    return this.open(page, input, false, replaced)
  }

  /** Makes a page the only one. */
  reset<Props extends object>(page: Page<Props>, input: Input<Props>) {
    this.cut(0)
    return this.push(page, input)
  }

  /** Whether there is an arrow to leave by. Before there is a page, the journey has one. */
  get arrow() {
    return this.top?.arrow.value ?? true
  }

  /** Closes the top page; the first one closes the journey. */
  close() {
    const top = this.screens.value.length - 1
    if (top > 0) this.cut(top)
    else this.leave()
  }

  /** Asks the top page to use the back gesture. Before there is a page, the journey is left. */
  back() {
    if (!this.top) this.leave()
    else if (this.leavable) this.top.back?.()
  }

  /** Whether the top page has a way back. */
  get leavable() {
    return !this.leaving && this.top?.back !== undefined
  }

  private get top() {
    return this.screens.value.at(-1)
  }

  private open<Props extends object>(
    Page: Page<Props>,
    input: Input<Props>,
    sheet: boolean,
    replaced?: Screen,
  ) {
    return new Promise<Result<Props>>((resolve) => {
      const done = (result?: unknown) => {
        const place = this.screens.value.indexOf(screen)
        if (place === 0) this.leave()
        if (place > 0) this.cut(place, result)
      }
      const screen: Screen = {
        id: ++this.lastId,
        view: <Page {...({ ...input, done } as unknown as Props)} />,
        sheet,
        back: done,
        arrow: signal(false),
        end: (result) => {
          resolve(result as Result<Props>)
          replaced?.end(result)
        },
      }
      this.screens.value = [...this.screens.value, screen]
    })
  }

  /** Ends the screen at a place, and with it all above. */
  private cut(place: number, result?: unknown) {
    const [ended, ...above] = this.take(place)
    for (const screen of above) screen.end(undefined)
    ended?.end(result)
  }

  private take(place: number) {
    const screens = this.screens.value
    this.screens.value = screens.slice(0, place)
    return screens.slice(place)
  }
}
