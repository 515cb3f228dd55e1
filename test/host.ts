import { test as base, expect, type FrameLocator, type Locator, type Page } from '@playwright/test'
import axe from 'axe-core'
import type { Phone } from '../dev/host/Phone'
import type { Permission } from '../src/platform/platform'

declare global {
  interface Window {
    phone: Phone
  }
}

export interface Settings {
  story?: string
  deepLink?: string
  environment?: string
  server?: 'bank' | 'impostor'
  photos?: Permission
  camera?: Permission
  letters?: string
  /** Of the phone, in pixels. */
  width?: string
  /** Whether the phone's own bars lie over the page. */
  bars?: 'over'
  /** How many milliseconds each of the bank's answers takes on its way. */
  way?: string
}

/** The development host with the module inside, as a test sees them. */
export class Host {
  readonly module: FrameLocator | Page

  constructor(readonly page: Page) {
    this.module = page.frameLocator('iframe')
  }

  async open(settings: Settings = {}) {
    await this.page.goto(`/?${new URLSearchParams({ way: process.env.WAY ?? '0', ...settings })}`)
  }

  /** Another story in the place of the one that is told, as a second hand-off of the same app. */
  async tell(story: string) {
    await this.page.getByLabel('Story').selectOption(story)
  }

  /** An element of the module by its page key. */
  key(name: string) {
    return this.module.locator(`[data-key="${name}"]`)
  }

  /** What the module is drawn in. */
  get frame() {
    return this.page.frames()[1]
  }

  protected find(target: Locator | string) {
    return typeof target === 'string' ? this.key(target) : target
  }

  async press(target: Locator | string) {
    const found = this.find(target)
    // Looked for anew after a while: it may have found the arrow of a page that was just covered. Pressed only once.
    await expect(() => found.click({ trial: true, timeout: 10_000 })).toPass()
    await found.click()
  }

  /** The phone's gesture. */
  async back() {
    await this.page.evaluate(() => window.phone.back())
  }

  /** Types letter by letter, as a person does. */
  async type(target: Locator | string, text: string) {
    await this.press(target)
    await this.find(target).pressSequentially(text, { delay: 30 })
  }

  /** What the module has sent to its host by one method. */
  sent(method: string) {
    return this.page.evaluate(
      (method) =>
        window.phone.calls.value
          .filter((call) => call.from === 'module' && call.method === method)
          .map((call) => call.arguments),
      method,
    )
  }

  /** The last text message that came to the customer's phone. */
  get message() {
    return this.page.locator('.message')
  }

  /** Opens the sheet of a field by its page key, and turns its wheels to these options. */
  async turn(name: string, ...options: string[]) {
    await this.press(name)
    const sheet = this.module.getByRole('dialog')
    for (const [place, name] of options.entries()) {
      const wheel = sheet.getByRole('radiogroup').nth(place)
      await wheel.getByRole('radio', { name, exact: true }).press('Space')
    }
    await this.press(sheet.getByRole('button', { name: 'เสร็จ' }))
  }

  /** Reads the home loan's terms to their end, as they must be before they can be answered. */
  async readTerms() {
    const text = this.module.frameLocator('iframe').locator('html')
    await expect(async () => {
      await text.evaluate((html) => html.scrollTo(0, html.scrollHeight))
      await expect(this.key('termAndCon.acceptButton')).toBeEnabled({ timeout: 500 })
    }).toPass()
  }

  /** Types a one-time password: the one that has come last, if none is given. */
  async typePassword(password?: string) {
    const [digits = ''] = /\d{6}/.exec(password ?? (await this.message.innerText())) ?? []
    for (const digit of digits) {
      await this.press(`registration_otp.button.num_pad_keyboard_${digit}`)
    }
  }

  /** The files that the bank got from this customer, in order. */
  async received() {
    const data = await this.page.evaluate(() => window.phone.customer)
    const files = await (await this.page.request.post('/phone/received', { data })).json()
    return (files as { fileName: string; contentType: string; bytes: string }[]).map((file) => ({
      ...file,
      bytes: Buffer.from(file.bytes, 'base64'),
    }))
  }

  /** The names of the analytics events so far. */
  async events() {
    return (await this.sent('firebaseEvent')).map(({ eventName }) => eventName)
  }

  /** Checks what is on the screen for people who can't see it, can't touch it, or need larger letters. */
  async expectAccessible() {
    await this.frame?.evaluate(axe.source)
    const violations = await this.frame?.evaluate(async () => {
      // The colours are the bank's, and the browser itself lets a keyboard scroll.
      const rules = {
        'color-contrast': { enabled: false },
        'scrollable-region-focusable': { enabled: false },
      }
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({ rules })
      return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`)
    })
    expect(violations).toEqual([])
    const cut = await this.frame?.evaluate(() => {
      const { style } = document.documentElement
      style.fontSize = '200%'
      const boxes = document.querySelectorAll('header, main, footer, dialog, [role="dialog"]')
      const wide = Array.from(boxes).filter((box) => box.scrollWidth > box.clientWidth)
      const cut = wide.map(({ outerHTML }) => outerHTML)
      // Every amount has one line, and would have one if it were the largest.
      const largest = '12,345,678.90'
      const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
      const range = document.createRange()
      while (texts.nextNode()) {
        const text = texts.currentNode as Text
        const { data } = text
        const amount = /\d+(,\d{3})+(\.\d\d)?/.exec(data)
        if (!amount) continue
        text.data = data.replace(amount[0], largest)
        range.setStart(text, amount.index)
        range.setEnd(text, amount.index + largest.length)
        if (range.getClientRects().length > 1) cut.push(data)
        text.data = data
      }
      style.fontSize = ''
      return cut
    })
    expect(cut).toEqual([])
  }
}

/** What a person does with an element. However a test says it, it waits until the page hears it. */
const acts = [
  'check',
  'click',
  'dblclick',
  'fill',
  'hover',
  'press',
  'pressSequentially',
  'selectOption',
  'selectText',
  'tap',
  'uncheck',
]

/**
 * Resolves when the page that an element lies on hears presses. While a request runs it doesn't, and for the first
 * 0.2 s no cover shows that.
 */
async function untilHeard(element: Element) {
  const pages = element.closest('[data-layer]')?.parentElement
  // Beside everything: where it's heard, it does nothing.
  const press = () => new PointerEvent('click', { bubbles: true, cancelable: true })
  while (pages?.dispatchEvent(press()) === false) await new Promise(requestAnimationFrame)
}

export const test = base.extend<{ host: Host }>({
  page: async ({ page }, use) => {
    const locators = Object.getPrototypeOf(page.locator('html'))
    const own = Object.fromEntries(acts.map((name) => [name, locators[name]]))
    for (const [name, act] of Object.entries(own)) {
      locators[name] = async function (this: Locator, ...args: unknown[]) {
        const { timeout } = Object(args.at(-1))
        await this.evaluate(untilHeard, undefined, { timeout })
        return act.apply(this, args)
      }
    }
    await use(page)
    Object.assign(locators, own)
  },
  host: async ({ page }, use) => use(new Host(page)),
})

export { expect }
