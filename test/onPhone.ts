import type { BrowserContext, Locator, Page } from '@playwright/test'
import { test as base, expect, Host, type Settings } from './host'

declare global {
  interface Window {
    /** When something last came, went or was pressed. */
    stirred: number
  }
}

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

  override get frame() {
    return this.module.mainFrame()
  }

  /** With a finger, and not before a person has seen what is there. */
  override async press(target: Locator | string) {
    const found = this.find(target)
    await this.see(found)
    await found.tap()
  }

  override async back() {
    await this.see()
    await super.back()
  }

  override async readTerms() {
    const text = this.module.locator('iframe')
    await text.waitFor()
    const { x = 0, y = 0, height = 0 } = (await text.boundingBox()) ?? {}
    await expect(async () => {
      // Whatever is asked of the frame would wake it: the finger knows the place.
      await this.draw({ x: x + 100, y: y + height - 80 }, { y: 160 - height })
      await expect(this.key('termAndCon.acceptButton')).toBeEnabled({ timeout: 100 })
    }).toPass()
  }

  /** Waits until something is there, and has been for as long as a person needs to look. */
  private async see(target?: Locator) {
    await expect(async () => {
      await target?.hover({ trial: true })
      const still = await this.module.evaluate(() => performance.now() - window.stirred)
      expect(still).toBeGreaterThan(700)
    }).toPass({ intervals: [100] })
  }

  /** Looks something up in another app, and comes back. */
  async lookElsewhere() {
    const line = await this.module.context().newCDPSession(this.module)
    // Until it's switched off, every page of a test believes that it's the one in front.
    for (const enabled of [true, false])
      await line.send('Emulation.setFocusEmulationEnabled', { enabled })
    await this.page.bringToFront()
    await expect.poll(() => this.module.evaluate(() => document.hasFocus())).toBe(false)
    await this.module.waitForTimeout(300)
    await this.module.bringToFront()
    await line.detach()
  }

  /**
   * Taps twice, as quickly as some people do everywhere: `aside` of the middle and so far `apart`, if that is wanted.
   */
  async tapTwice(target: Locator, pause = 200, aside = 0, apart = 0) {
    await this.see(target)
    const { x, y } = await middleOf(target)
    const place = { x: x + aside, y }
    const time = Date.now()
    await this.tap(place, time)
    await this.module.waitForTimeout(pause)
    await this.tap({ x: place.x + apart, y }, time + pause)
  }

  /** Taps a place. A busy machine does so too late, but the page learns the right time. */
  async tap(place: Point, time: number) {
    const line = await this.module.context().newCDPSession(this.module)
    for (const touchPoints of [[place], []]) {
      const type = touchPoints.length ? 'touchStart' : 'touchEnd'
      await line.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: time / 1000 })
    }
    await line.detach()
  }

  /**
   * Draws a finger over the screen, from the middle of something or from a place, and `back` if that is wanted. In few
   * `steps` it's a flick.
   */
  async draw(from: Locator | Point, by: Partial<Point>, back = false, steps = 12) {
    const start = 'x' in from ? from : await middleOf(from)
    const line = await this.module.context().newCDPSession(this.module)
    for (let step = 0; step <= (back ? 2 * steps : steps); step++) {
      const way = 1 - Math.abs(step / steps - 1)
      const x = start.x + (by.x ?? 0) * way
      const y = start.y + (by.y ?? 0) * way
      const type = step ? 'touchMove' : 'touchStart'
      await line.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] })
      await this.module.waitForTimeout(16)
    }
    await line.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await line.detach()
  }
}

export async function middleOf(target: Locator) {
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
      const usual = { place: 'alone', way: process.env.WAY ?? '300' }
      await page.goto(`/?${new URLSearchParams({ ...usual, ...settings })}`)
      const opened = page.waitForEvent('popup')
      await page.getByText('Open the module').click()
      const module = await opened
      await module.waitForLoadState('domcontentloaded')
      await module.evaluate(() => {
        const stir = () => {
          window.stirred = performance.now()
        }
        stir()
        document.addEventListener('pointerdown', stir, true)
        const changes = new MutationObserver(stir)
        changes.observe(document, { subtree: true, attributeFilter: ['inert', 'open'] })
      })
      return new OnPhone(page, module)
    }),
})

/** The bank does what it is asked, and its answer never comes. */
export const loseAnswer = (context: BrowserContext, operation: string) =>
  context.route('**/phone/http', async (route) => {
    if (!route.request().postData()?.includes(operation)) return route.fallback()
    await route.fetch()
    return route.fulfill({ status: 502, body: 'timeout' })
  })

export { expect }
