import { expect, test } from './host'
import { test as onPhone } from './onPhone'

type Host = Parameters<Parameters<typeof test>[2]>[0]['host']

const coachMark = 'landing_coach_mark_button'
const used = 'landing.loan_summary_card.used_amount_text'
const received = 'loyalty.tessavoRequestStatusSuccess'

/** From the landing's mission to the first page about statements. */
async function openMission(host: Host) {
  await host.key(coachMark).click()
  await host.key(coachMark).click()
  await host.module.getByText('ขอรายการเดินบัญชี').click()
}

/** From the introduction to the page that follows the request. */
async function sendRequest(host: Host, look = async () => {}) {
  await host.key('loyalty.btLandingPrivateidp').click()
  await look()
  await host.key('loyalty.btStartRequestNow').click()
  for (const bank of ['ออรัม', 'บ้านทอง', 'เจ้าพระ']) {
    await host.module.getByRole('checkbox', { name: bank }).check()
  }
  await look()
  await host.key('loyalty.selectAsPageTermAndConHyperlinkText').click()
  await host.key('loyalty.termsAndCondition.accept').click()
  await host.key('loyalty.btSelectAs').click()
  await expect(host.key('loyalty.termsAndCondition.accept')).toBeEnabled()
  await look()
  // A tap beside the question leads back to the terms.
  await expect(host.key('loyalty.termsAndCondition.decline')).toHaveText('ไม่ยอมรับ')
  await host.key('loyalty.termsAndCondition.decline').click()
  await expect(host.key('btnSecondaryKey')).toBeVisible()
  await host.page.locator('iframe').click({ position: { x: 5, y: 300 } })
  await expect(host.key('btnSecondaryKey')).toBeHidden()
  await host.key('loyalty.termsAndCondition.accept').click()
  await host.page.getByRole('button', { name: 'accept' }).click()
}

test('a borrower whose first request runs out of time gets the statements by a second one', async ({
  host,
}) => {
  test.slow()
  await host.open({ story: 'statements' })
  await openMission(host)
  await expect(host.key('loyalty.btLandingPrivateidp')).toBeVisible()
  await host.expectAccessible()
  await sendRequest(host, () => host.expectAccessible())

  await expect(host.key('circleCountdownTimerKey-timer')).toBeVisible()
  await expect(host.key('loyalty.request.status.timeout.primary.button')).toBeVisible()
  await host.expectAccessible()
  await host.key('loyalty.request.status.timeout.primary.button').click()

  await sendRequest(host)
  await expect(host.key('circleCountdownTimerKey-timer')).toHaveText(/^(1:00|0:59)$/)
  await host.expectAccessible()
  await expect(host.key(`${received}HeaderKey`)).toBeVisible()
  await expect(host.module.getByText('รายการที่เราได้รับ')).toBeVisible()
  await host.expectAccessible()
  await host.key(`${received}ButtonKey`).click()
  await expect(host.key(used)).toHaveText('12,500.75')

  const requests = await host.sent('http')
  expect(requests.at(-1)?.headers).toMatchObject({
    'Api-Auth': expect.stringContaining('after PIN'),
  })
})

onPhone('a request whose answer is lost is found where it stands', async ({ pickUp, page }) => {
  const deepLink = 'radezi://loyalty/tessavo_privateidp_landing'
  const phone = await pickUp({ story: 'statements-under-way', deepLink })
  await phone.press('loyalty.btLandingPrivateidp')
  await phone.press('loyalty.btStartRequestNow')
  await phone.press(phone.module.getByRole('checkbox', { name: 'ออรัม' }))
  await phone.press('loyalty.selectAsPageTermAndConCheckbox')
  await phone.press('loyalty.btSelectAs')
  await phone.press('loyalty.termsAndCondition.accept')
  const answers = page.getByLabel('The bank answers')
  await answers.selectOption('broken')
  await page.getByRole('button', { name: 'accept' }).click()
  const check = phone.module.getByRole('button', { name: 'ตรวจสอบ' })
  await check.waitFor()
  await phone.expectAccessible()
  await answers.selectOption('')
  await phone.press(check)
  await expect(phone.key('circleCountdownTimerKey-timer')).toBeVisible()
  const requests = (await phone.sent('http')).map(({ body }) => String(body))
  expect(requests.filter((body) => body.includes('submitTessavoRequest'))).toHaveLength(1)
})

test('a borrower proves who they are by NDID, and comes back to their request', async ({
  host,
  page,
}) => {
  await host.open({ story: 'statements-by-ndid' })
  await openMission(host)
  await expect(host.key('loyalty.tessavo.btFindUs')).toBeVisible()
  await host.expectAccessible()
  await host.key('loyalty.tessavo.ndidTile').click()
  await host.expectAccessible()
  await host.key('loyalty.tessavo.btVerify').click()
  const event = 'pelliqaNavigateToNdidInstructionNationalIdEvent'
  await expect.poll(() => host.sent(event)).toMatchObject([{ flow: 'LANDINGPAGE' }])

  const [ndid] = await host.sent(event)
  await page.getByLabel('Deep link').fill(String(ndid?.callbackDeeplink))
  await page.getByRole('button', { name: 'Hand over' }).click()
  await expect(host.key('circleCountdownTimerKey-timer')).toBeVisible()
  await host.key(`${received}ButtonKey`).click()
  await expect(host.key(used)).toHaveText('12,500.75')
})
