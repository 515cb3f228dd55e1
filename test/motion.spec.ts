import type { Page } from '@playwright/test'
import { expect, test } from './host'

const start = 'qmt.btLandingPrivateidp'
const toBanks = 'qmt.tessavo.select.product.submit'
const accept = 'qmt.termsAndCondition.accept'

test.use({ contextOptions: { reducedMotion: 'no-preference' } })

/**
 * Notes at each frame what the customer sees from the first cover on, until something with a key is there:
 * a change from covered to blank and back is what they'd see as flicker.
 */
function watchCovers(page: Page, key: string) {
  return page.frames()[1]?.evaluate(async (key) => {
    const seen: string[] = []
    while (seen.at(-1) !== 'page') {
      await new Promise(requestAnimationFrame)
      const covered = document.querySelector('[data-key="loadingOverlay"][open]')
      const now = covered ? 'cover' : document.querySelector(key) ? 'page' : 'nothing'
      if (now !== seen.at(-1) && (seen.length || covered)) seen.push(now)
    }
    return seen
  }, key)
}

test('one cover lasts from the PIN login to the status page', async ({ host, page }) => {
  await host.open({ story: 'resume-at-identity' })
  await host.key('qmt.identity.request.submit').click()
  await expect(page.getByText('PIN login')).toBeVisible()
  const seen = watchCovers(page, '[data-key="circleCountdownTimerKey-timer"]')
  await page.getByRole('button', { name: 'accept' }).click()
  expect(await seen).toEqual(['cover', 'page'])
})

test('a document is accepted once it can be read, and the next page answers', async ({
  host,
  page,
}) => {
  await host.open({ story: 'terms-pdf' })
  await host.key(start).click()
  await page.frames()[1]?.evaluate(async (accept) => {
    const button = () => document.querySelector<HTMLElement>(`[data-key="${accept}"]`)
    while (!button()) await new Promise(requestAnimationFrame)
    button()?.click()
  }, accept)
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await host.key(accept).click()
  await host.module.getByText('บัตรเครดิต').click()
  await expect(host.module.getByLabel('บัตรเครดิต')).toBeChecked()
})

test('the code of a later page comes while the customer reads an earlier one', async ({
  host,
  page,
}) => {
  const code = page.waitForResponse(/VoskLoanInformationPage\S*\.js$/)
  await host.open({ story: 'home-loan' })
  await code
  await expect(host.key('termAndCon.acceptButton')).toBeVisible()
})

test('a press while pages move does nothing twice', async ({ host, page }) => {
  await host.open({ story: 'statements-arrive' })
  await host.key(start).dblclick()
  await host.key(toBanks).dblclick()
  await host.key('qmt.tessavo.backButton').dblclick()
  await expect(host.key(toBanks)).toBeVisible()
  await expect(host.key('qmt.tessavo.backButton')).toHaveCount(0)
  await host.key(toBanks).click()
  await expect(host.key('qmt.btSelectAs')).toBeVisible()
  await page.evaluate(() => window.phone.back()?.then(() => window.phone.back()))
  await expect(host.key('qmt.btSelectAs')).toHaveCount(0)
  await expect(host.key(toBanks)).toBeVisible()
})

test('a button that still fades when its page is covered keeps no later page from answering', async ({
  host,
}) => {
  await host.open({ story: 'documents' })
  const tile = host.key('loyalty.documentUpload.tileDocumentItem').first()
  await tile.evaluate(async (tile: HTMLElement) => {
    tile.click()
    while (!document.getAnimations().length) await new Promise(requestAnimationFrame)
    Object.assign(tile.style, { transition: 'opacity 2s', opacity: '0.4' })
  })
  await host.key('loyalty.uploadDocumentInstructionPageKey').click()
  await host.key('loyalty.salaryCertificate').check()
})

test('a page answers, also when the browser never says that it stands still', async ({ host }) => {
  await host.open({ story: 'statements-arrive' })
  await host.key(start).evaluate(() => {
    Object.defineProperty(Animation.prototype, 'finished', { value: new Promise(() => {}) })
  })
  await host.key(start).click()
  await host.key(toBanks).click()
  await expect(host.key('qmt.btSelectAs')).toBeVisible()
})

test('a page slides in above all of the one below, and back out when it’s left halfway', async ({
  host,
  page,
}) => {
  await host.open({ story: 'statements-arrive' })
  await host.key(start).click()
  await host.key(toBanks).hover()
  const seen = page.frames()[1]?.evaluate(async (toBanks) => {
    const frame = () => new Promise(requestAnimationFrame)
    const slides = (motion: Animation) =>
      motion instanceof CSSTransition && motion.transitionProperty === 'translate'
    document.querySelector<HTMLElement>(`[data-key="${toBanks}"]`)?.click()
    while (!document.getAnimations().some(slides)) await frame()
    const slide = document.getAnimations().find(slides) as Animation
    slide.pause()
    slide.currentTime = 190
    while (!document.querySelector('[data-key="qmt.btSelectAs"]')) await frame()

    // What a finger would meet is what is seen, once both pages may be pressed.
    const coming = (slide.effect as KeyframeEffect).target as HTMLElement
    const [below, shield] = [coming.previousElementSibling, coming.nextElementSibling]
    Object.assign(below as HTMLElement, { inert: false })
    shield?.setAttribute('style', 'pointer-events: none')
    const places = Array.from({ length: 40 }, (_, place) => (place * innerHeight) / 40)
    const above = places.filter((y) => below?.contains(document.elementFromPoint(200, y)))

    let glides = false
    coming.addEventListener('transitionrun', () => {
      glides = true
    })
    await window.parent.phone.back()
    while (coming.isConnected) await frame()
    return { above, glides }
  }, toBanks)
  expect(await seen).toEqual({ above: [], glides: true })
  await expect(host.key('qmt.btSelectAs')).toHaveCount(0)
})

test('a page that comes while the bank keeps the customer waiting gets the focus', async ({
  host,
  page,
}) => {
  await page.route('**/phone/http', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 400))
    await route.continue()
  })
  await host.open({ story: 'statements-arrive' })
  await host.key(start).click()
  await expect(host.key('loadingOverlay')).toBeVisible()
  await expect(host.key(toBanks)).toBeVisible()
  await expect(host.key('loadingOverlay')).toBeHidden()
  await expect(host.module.getByRole('heading', { name: 'เลือกผลิตภัณฑ์' })).toBeFocused()
})

test('who has left a field is not led back to it', async ({ host }) => {
  await host.open({ story: 'draw-with-coins' })
  for (const _mark of [1, 2, 3]) await host.key('loan_drawdown.coachMarkButtonKey').click()
  const amount = host.key('loan_drawdown.text_field.input_amount')
  await amount.evaluate(async (field) => {
    // Nobody is quicker than the page, whose title takes the focus first.
    while (!document.activeElement?.matches('h1')) await new Promise(requestAnimationFrame)
    field.focus()
    field.blur()
    return new Promise((resolve) => setTimeout(resolve, 400))
  })
  await expect(amount).not.toBeFocused()
})

test('a sheet sinks before what lies below it can be pressed', async ({ host }) => {
  await host.open({ story: 'statements-arrive' })
  await host.key('qmt.stepStatementBottomSheetTxt').first().click()
  await host.key('qmt.btStartRequestNow').hover()
  const sheet = host.module.getByRole('dialog')
  const sinks = await sheet.evaluate(async (panel) => {
    document.querySelector<HTMLElement>('[aria-label="ปิด"]')?.click()
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame)
    return panel.isConnected
  })
  expect(sinks).toBe(true)
  await expect(sheet).toHaveCount(0)
})

test('a sheet that grows rises', async ({ host }) => {
  await host.open({ story: 'statements-arrive' })
  await host.key('qmt.stepStatementBottomSheetTxt').first().click()
  const sheet = host.module.getByRole('dialog')
  await expect(sheet).toBeInViewport({ ratio: 1 })
  await sheet.evaluate(({ style }) => (style.paddingBottom = '100px'))
  await expect(sheet).toBeInViewport({ ratio: 1 })
})

test('whoever wants less motion gets none', async ({ host, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await host.open({ story: 'statements-arrive' })
  await host.key(start).click()
  await host.key(toBanks).waitFor()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await host.key('qmt.stepStatementBottomSheetTxt').first().click()
  await host.key('qmt.btStartRequestNow').waitFor()
  const moves = () => document.getAnimations().filter((motion) => motion instanceof CSSTransition)
  expect(await page.frames()[1]?.evaluate(moves)).toEqual([])
})

test.describe('where the phone’s bars lie over the page', () => {
  /** Whether all of an element is between the bars. */
  const between = async (page: Page, selector: string) =>
    page.frames()[1]?.evaluate((selector) => {
      const boxes = Array.from(document.querySelectorAll(selector), (element) => {
        element.scrollIntoView({ block: 'nearest' })
        return element.getBoundingClientRect()
      })
      return boxes.length > 0 && boxes.every((b) => b.top >= 44 && b.bottom <= innerHeight - 34)
    }, selector)

  test('title, buttons, sheet and popup keep clear of them', async ({ host, page }) => {
    await host.open({ story: 'long-refusal', bars: 'over', letters: '150%' })
    await host.key(start).waitFor()
    expect(await between(page, `h1, header button, [data-key="${start}"]`)).toBe(true)

    await host.key('qmt.stepStatementBottomSheetTxt').first().click()
    await host.key('qmt.btStartRequestNow').hover()
    expect(await between(page, '[data-key="qmt.btStartRequestNow"]')).toBe(true)
    await host.key('qmt.btStartRequestNow').click()

    const popup = host.module.getByRole('dialog', { name: 'ขออภัย' })
    // However long it is, it opens at its title.
    await expect(popup.getByRole('heading')).toBeInViewport({ ratio: 1 })
    expect(await between(page, 'dialog[open]')).toBe(true)
    await host.expectAccessible()
  })

  test('the buttons below a page do too', async ({ host, page }) => {
    await host.open({ story: 'terms-text', bars: 'over' })
    await host.key(start).click()
    await host.key(accept).hover()
    expect(await between(page, `h1, header button, [data-key="${accept}"]`)).toBe(true)
  })
})

for (const [story, ...keys] of [
  ['statements-arrive', start, toBanks, 'qmt.btSelectAs'],
  ['bill', 'bill_details.pay_now_button'],
  [
    'documents',
    'loyalty.documentUpload.tileDocumentItem',
    'loyalty.uploadDocumentInstructionPageKey',
    'loyalty.common.ctaButton',
  ],
] as const) {
  test(`a press is seen on whatever can be pressed (${story})`, async ({ host, page }) => {
    await host.open({ story })
    for (const key of keys.slice(0, -1)) await host.key(key).first().click()
    await host.key(keys.at(-1) ?? '').hover()
    // The cover may still fade, and its arrow with it.
    const pressable = host.module.locator('button:enabled:not(label > *, dialog *), label, summary')
    for (const element of await pressable.filter({ visible: true }).all()) {
      const looks = () =>
        element.evaluate((element) => {
          const shown = [element, ...element.querySelectorAll('input')]
          return shown.map((part) => {
            const { opacity, background, color, borderColor } = getComputedStyle(part)
            return [opacity, background, color, borderColor]
          })
        })
      await element.hover({ position: { x: 20, y: 9 } })
      const before = await looks()
      await page.mouse.down()
      expect(await looks(), await element.innerHTML()).not.toEqual(before)
      await page.mouse.move(0, 0)
      await page.mouse.up()
    }
  })
}

test('long texts and larger letters leave nothing cut', async ({ host, page }) => {
  await host.open({ story: 'long-texts' })
  await host.key(start).waitFor()
  await host.expectAccessible()
  await host.key(start).click()
  await host.key(toBanks).waitFor()
  await host.expectAccessible()
  await host.key(toBanks).click()
  await host.key('availableAs_0_checkbox').check()
  await host.key('qmt.selectAsPageTermAndConCheckbox').check()
  await host.expectAccessible()
  await host.key('qmt.btSelectAs').click()
  await host.key('qmt.identity.request.submit').click()
  await page.getByRole('button', { name: 'accept' }).click()
  await host.key('circleCountdownTimerKey-timer').waitFor()
  await host.expectAccessible()
  await host.key('qmt.tessavoRequestStatusSuccessHeaderKey').waitFor()
  await host.expectAccessible()
})
