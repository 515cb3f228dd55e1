import type { Page } from '@playwright/test'
import { expect, test } from './host'
import { test as onPhone } from './onPhone'

const home = { url: 'dizavavuzi://lifestylelanding' }

onPhone(
  'an enrolled customer gets the statements of three banks and goes home',
  async ({ pickUp }) => {
    const host = await pickUp({ story: 'statements-arrive' })
    await host.press('qmt.btLandingPrivateidp')

    await host.press(host.module.getByText('บัตรเครดิต'))
    await host.press('qmt.tessavo.select.product.submit')

    for (const bank of ['ออรัม', 'บ้านทอง', 'เจ้าพระ']) {
      await host.press(host.module.getByRole('checkbox', { name: bank }))
    }
    // Low on the first line, and close to the link below it.
    await host.key('qmt.selectAsPageTermAndConText').tap({ position: { x: 60, y: 20 } })
    await host.press('qmt.btSelectAs')

    await expect(host.key('qmt.identity.request.submit')).toBeVisible()
    await host.expectAccessible()
    await host.press('qmt.identity.request.submit')
    await host.page.getByRole('button', { name: 'accept' }).click()

    await expect(host.key('circleCountdownTimerKey-timer')).toHaveText(/^(1:00|0:59)$/)
    const title = await host.module.locator('h1:focus').elementHandle()
    await host.expectAccessible()
    await expect(host.key('qmt.tessavoRequestStatusSuccessHeaderKey')).toBeVisible()
    await expect(host.module.getByRole('heading', { name: 'ทำรายการสำเร็จ' })).toBeFocused()
    // A screen reader tells only of what gets the focus anew.
    expect(await title?.evaluate((element) => element.isConnected)).toBe(false)
    await host.expectAccessible()
    await host.press('qmt.tessavoRequestStatusSuccessSecondaryButtonKey')
    await expect.poll(() => host.sent('openLink')).toEqual([home])

    const requests = await host.sent('http')
    expect(requests.at(-1)?.headers).toMatchObject({
      'Api-Auth': expect.stringContaining('after PIN'),
    })
    expect(await host.events()).toEqual([
      'common_tessavo_intro_pg',
      'common_tessavo_intro_click',
      'common_tessavo_select_pd_next_click',
      'common_tessavo_bank_selection_page',
      'common_tessavo_tandc_check',
      'common_tessavo_bank_selection_next',
      'common_qmt_identify_verification_pg',
      'common_tessavo_waiting_load',
      'common_tessavo_waiting_load',
      'common_tessavo_waiting_load',
      'common_qmt_all_success_result_load',
      'common_qmt_all_success_result_back',
    ])
  },
)

onPhone('the largest letters leave room for the banks on a low screen', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'statements-arrive', letters: '200%', way: '0' })
  await phone.module.setViewportSize({ width: 320, height: 568 })
  await phone.press('qmt.btLandingPrivateidp')
  await phone.press(phone.module.getByText('บัตรเครดิต'))
  await phone.press('qmt.tessavo.select.product.submit')
  const bank = phone.module.getByRole('checkbox', { name: 'บ้านทอง' })
  await phone.press(bank)
  await expect(bank).toBeChecked()
  await phone.press('qmt.selectAsPageTermAndConCheckbox')
  await phone.press('qmt.btSelectAs')
  await expect(phone.key('qmt.identity.request.submit')).toBeVisible()
})

test('the landing explains itself, and a request can start from there', async ({ host, page }) => {
  await host.open({ story: 'statements-arrive' })
  const links = host.key('qmt.stepStatementBottomSheetTxt')
  await expect(links).toHaveCount(2)
  await host.expectAccessible()

  await links.last().click()
  const sheet = host.module.getByRole('dialog')
  await expect(sheet).toContainText('โดยที่คุณไม่ต้องขอ')
  await host.expectAccessible()
  await host.module.getByRole('button', { name: 'ปิด' }).click({ position: { x: 9, y: 9 } })
  await expect(sheet).toBeHidden()
  await expect(links.last()).toBeFocused()

  await links.first().click()
  await host.expectAccessible()
  await host.key('qmt.btStartRequestNow').click()
  await expect(host.key('qmt.tessavo.select.product.submit')).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(host.key('qmt.btStartRequestNow')).toBeVisible()
})

test.describe('a finger', () => {
  test.use({ hasTouch: true })

  /** Pulls down what lies under a point. */
  const pull = async (page: Page, x: number, y: number) => {
    const devtools = await page.context().newCDPSession(page)
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: object[]) =>
      devtools.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: points as { x: number; y: number }[],
      })
    await touch('touchStart', [{ x, y }])
    for (let way = 0; way <= 170; way += 10) {
      await touch('touchMove', [{ x, y: y + way }])
      await page.waitForTimeout(16)
    }
    await touch('touchEnd', [])
  }

  test('pulls the page down to ask anew, and a sheet to close it', async ({ host, page }) => {
    await host.open({ story: 'statements-take-long' })
    await expect(host.key('circleCountdownTimerKey-timer')).toBeVisible()
    const asked = async () =>
      (await host.sent('http')).filter(({ method }) => method === 'POST').length
    const before = await asked()
    await pull(page, 200, 150)
    await expect.poll(asked).toBeGreaterThan(before)

    await host.key('qmt.tessavoRequestResult.bottomSheet').click()
    const sheet = host.key('qmt.tessavoRequestStatusBottomSheetKey')
    // A finger reaches it once it has risen.
    await sheet.hover()
    // A screen reader brings into view what it reads.
    const title = sheet.getByRole('heading').first()
    await title.evaluate((element) => element.scrollIntoView({ block: 'end' }))
    await expect(sheet).toBeInViewport({ ratio: 1 })
    const box = await sheet.boundingBox()
    await pull(page, 200, (box?.y ?? 0) + 10)
    await expect(sheet).toBeHidden()
  })
})

test.describe('a customer who isn’t enrolled', () => {
  test.beforeEach(async ({ host }) => {
    await host.open({ story: 'not-enrolled' })
    await host.key('qmt.btLandingPrivateidp').click()
  })

  test('accepts the terms and goes on', async ({ host }) => {
    await host.key('qmt.termsAndCondition.accept').click()
    await expect(host.key('qmt.tessavo.select.product.submit')).toBeVisible()
  })

  test('declines them, is asked once more, and leaves', async ({ host }) => {
    await host.key('qmt.termsAndCondition.decline').click()
    await host.expectAccessible()
    await host.key('qmt.termsAndCondition.decline.popup.secondary').click()
    await expect.poll(() => host.sent('close')).toHaveLength(1)
  })
})

test('a request that ran out of time is renewed', async ({ host }) => {
  await host.open({ story: 'fees-run-out-of-time' })
  await expect(host.key('qmt.tessavoRequestStatus.backButton')).toBeVisible()
  await host.expectAccessible()
  await host.key('qmt.request.status.timeout.primary.button').click()
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
})

test.describe('a customer who comes back', () => {
  for (const [story, key] of [
    ['resume-at-status', 'circleCountdownTimerKey-timer'],
    ['resume-at-identity', 'qmt.identity.request.submit'],
    ['back-by-notification', 'circleCountdownTimerKey-timer'],
  ] as const) {
    test(`finds their request (${story})`, async ({ host }) => {
      await host.open({ story })
      await expect(host.key(key)).toBeVisible()
    })
  }
})

onPhone('a request whose answer is lost is sent once', async ({ pickUp, page }) => {
  const phone = await pickUp({ story: 'resume-at-identity' })
  const answers = page.getByLabel('The bank answers')
  const ok = phone.key('qmt.identity.request.submit')
  await ok.waitFor()
  await answers.selectOption('broken')
  await phone.press(ok)
  const check = phone.module.getByRole('button', { name: 'ตรวจสอบ' })
  await check.waitFor()
  await phone.expectAccessible()
  await answers.selectOption('')
  await phone.press(check)
  // The bank leads back to this page, which finds the request sent.
  await expect(check).toBeHidden()
  await phone.press(ok)
  await page.getByRole('button', { name: 'accept' }).click()
  await expect(phone.key('circleCountdownTimerKey-timer')).toBeVisible()
  const requests = (await phone.sent('http')).map(({ body }) => String(body))
  expect(requests.filter((body) => body.includes('submitTessavoRequest'))).toHaveLength(1)
})

test.describe('the identity page', () => {
  test.beforeEach(async ({ host }) => {
    await host.open({ story: 'resume-at-identity' })
    await expect(host.key('qmt.identity.request.submit')).toBeVisible()
  })

  for (const outcome of ['refuse', 'fail', 'silence']) {
    test(`starts over when the login ends with "${outcome}", and still hears hand-offs`, async ({
      host,
      page,
    }) => {
      await host.key('qmt.identity.request.submit').click()
      await page.getByRole('button', { name: outcome }).click()
      await expect(host.key('loadingOverlay')).toBeHidden()
      await host.tell('statements-arrive')
      await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
    })
  }

  test('refuses the back gesture and lets the customer cancel', async ({ host, page }) => {
    await page.getByRole('button', { name: 'Back' }).click()
    await expect(host.key('qmt.identity.request.submit')).toBeVisible()
    await host.key('qmt.identity.request.cancel').click()
    // The bank sends this customer back to the identity page.
    await expect(host.key('qmt.identity.request.submit').last()).toBeVisible()
    expect(await host.sent('close')).toEqual([])
  })
})

test('who doesn’t wait until their identity is checked leaves', async ({ host }) => {
  await host.open({ story: 'identity-never-checked' })
  await expect(host.key('loadingOverlay')).toBeVisible()
  await host.back()
  // Who is quicker than the page closes the module itself.
  const left = async () => [...(await host.sent('openLink')), ...(await host.sent('close'))]
  await expect.poll(left).toHaveLength(1)
})

test('an identity that is never proved leads to a new request', async ({ host }) => {
  await host.open({ story: 'identity-never-checked' })
  await host.key('qmt.request.status.popup.primary.button').click()
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
})

test.describe('whatever the bank answers, the customer reads it and can go on', () => {
  for (const trouble of ['refusal', 'broken']) {
    test(trouble, async ({ host, page }) => {
      await host.open({ story: 'statements-arrive' })
      await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
      await page.getByLabel('The bank answers').selectOption(trouble)
      await host.key('qmt.btLandingPrivateidp').click()
      const words = trouble === 'refusal' ? 'ขออภัย' : 'ไม่สามารถดำเนินการต่อได้'
      await expect(host.module.getByRole('dialog', { name: words })).toBeVisible()
      await host.expectAccessible()
      await host.key('qmt.btPopupPrimary').click()
      await expect.poll(() => host.sent('openLink')).toEqual([home])
    })
  }

  test('a line that breaks while the page follows a request', async ({ host, page }) => {
    await host.open({ story: 'back-by-notification' })
    await expect(host.key('circleCountdownTimerKey-timer')).toBeVisible()
    await page.getByLabel('No connection').check()
    await page.getByRole('button', { name: 'Leave' }).click()
    await page.getByRole('button', { name: 'Return', exact: true }).click()
    // Longer than until the next question.
    await page.waitForTimeout(2500)
    await expect(host.module.getByRole('dialog')).toBeHidden()
    await expect(host.key('circleCountdownTimerKey-timer')).toBeVisible()
    await page.getByLabel('No connection').uncheck()
    await expect(host.key('qmt.tessavoRequestStatusSuccessHeaderKey')).toBeVisible()
  })
})

test('the focus goes into a popup and back', async ({ host, page }) => {
  await host.open({ story: 'statements-arrive' })
  await host.key('qmt.btLandingPrivateidp').click()
  await expect(host.key('qmt.tessavo.select.product.submit')).toBeVisible()
  await page.getByLabel('The bank answers').selectOption('refusal')
  await host.key('qmt.tessavo.select.product.submit').press('Enter')
  await expect(host.module.getByRole('dialog', { name: 'ขออภัย' })).toBeFocused()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(host.module.getByRole('dialog')).toBeHidden()
  await expect(host.key('qmt.tessavo.select.product.submit')).toBeFocused()
})

test('a second hand-off ends the polling of the first', async ({ host, page }) => {
  await host.open({ story: 'identity-never-checked' })
  await expect(host.key('loadingOverlay')).toBeVisible()
  await host.tell('resume-at-identity')
  await expect(host.key('qmt.identity.request.submit')).toBeVisible()
  const asked = (await host.sent('http')).length
  await page.waitForTimeout(2500)
  expect(await host.sent('http')).toHaveLength(asked)
  await expect(host.module.getByRole('dialog')).toBeHidden()
})
