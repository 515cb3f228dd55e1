import type { Locator, Page } from '@playwright/test'
import { test as base, expect, Host, type Settings } from './host'

interface Point {
  x: number
  y: number
}

/** The module in a customer's hand: the page itself, moved by a finger, with a bank that takes its time. */
export class OnPhone extends Host {
  constructor(
    page: Page,
    override readonly module: Page,
  ) {
    super(page)
  }

  /** Types as a person does, letter by letter, into the field that they tap. */
  async type(name: string, text: string) {
    await this.key(name).tap()
    await this.module.keyboard.type(text, { delay: 40 })
  }

  /** Puts a finger down where something is, however little it is waited for, and lifts it at once. */
  async touch({ x, y }: Point) {
    await this.module.touchscreen.tap(x, y)
  }

  /** Taps twice in one place, as quickly as some people do everywhere. */
  async tapTwice(target: Locator, pause = 200) {
    const place = await middleOf(target)
    await this.touch(place)
    await this.module.waitForTimeout(pause)
    await this.touch(place)
  }

  /** Draws a finger over the screen, from the middle of something or from a place. */
  async draw(from: Locator | Point, by: Partial<Point>) {
    const start = 'x' in from ? from : await middleOf(from)
    const line = await this.module.context().newCDPSession(this.module)
    const steps = 12
    for (let step = 0; step <= steps; step++) {
      const x = start.x + ((by.x ?? 0) * step) / steps
      const y = start.y + ((by.y ?? 0) * step) / steps
      const type = step ? 'touchMove' : 'touchStart'
      await line.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] })
      await this.module.waitForTimeout(16)
    }
    await line.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await line.detach()
  }
}

async function middleOf(target: Locator) {
  // Whatever still moves is waited for, as a person does.
  await target.hover({ trial: true })
  const box = await target.boundingBox()
  if (!box) throw new Error('Nothing is there.')
  const { x, y, width, height } = box
  return { x: x + width / 2, y: y + height / 2 }
}

export const test = base.extend<{ pickUp(settings?: Settings): Promise<OnPhone> }>({
  isMobile: true,
  hasTouch: true,
  viewport: { width: 360, height: 740 },
  contextOptions: { reducedMotion: 'no-preference' },
  pickUp: async ({ page }, use) =>
    use(async (settings = {}) => {
      await page.goto(`/?${new URLSearchParams({ place: 'alone', way: '300', ...settings })}`)
      const opened = page.waitForEvent('popup')
      await page.getByText('Open the module').click()
      return new OnPhone(page, await opened)
    }),
})

export { expect }
