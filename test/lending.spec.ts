import { expect, test } from './host'

const qz = 'landing.loan_summary_card.used_amount_text'
const coachMark = 'landing_coach_mark_button'

test('a borrower reads what they owe, looks at another loan and pays', async ({ host, page }) => {
  await host.open({ story: 'three-loans' })
  await host.key(coachMark).click()
  await host.key(coachMark).click()
  await expect(host.module.getByText('มาลี')).toBeVisible()
  await host.expectAccessible()

  const slider = host.key('landing.product_slider.carousel_key')
  await slider.press('ArrowRight')
  await host.key(coachMark).click()
  await host.key(coachMark).click()
  await expect(host.key(qz).locator('visible=true')).toHaveText('25,001.50')

  await page.getByLabel('The bank answers').selectOption('refusal')
  await slider.press('ArrowRight')
  await host.key('landing.popup_api_error_primary_btn').click()
  await expect(host.key(qz).locator('visible=true')).toHaveText('25,001.50')
  await page.getByLabel('The bank answers').selectOption('')

  await expect(host.key('landing.bill_summary_card.total_due_amount_text')).toHaveText('1,500.50')
  await expect(
    host.key('landing.loan_summary_card.unused_amount_text').locator('visible=true'),
  ).toHaveText('24,998.50')
  await host.key('landing_bill_summary_card_button').click()
  await expect
    .poll(() => host.sent('corvaneBillPayment'))
    .toMatchObject([{ prodPackageId: '0014_TJ_RV_01', paymentFullAmount: '1500.5' }])
  await page.getByRole('button', { name: 'Return to the module' }).click()

  // Who has seen the pictures isn't shown them again.
  await host.tell('loan')
  await expect(host.key(qz)).toHaveText('12,500.75')
  await expect(host.key(coachMark)).toBeHidden()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'dizavavuzi://lifestylelanding' }])
})

test('who turns to another loan and straight back keeps theirs', async ({ host }) => {
  await host.open({ story: 'three-loans', way: '300' })
  await host.key(coachMark).click()
  await host.key(coachMark).click()
  await host.key('landing.product_slider.carousel_key').evaluate(async (slider) => {
    for (const place of [1, 0]) {
      const rest = new Promise((end) => slider.addEventListener('scrollend', end, { once: true }))
      slider.children[place]?.scrollIntoView({ behavior: 'instant', block: 'nearest' })
      await rest
    }
  })
  const asked = async () => (await host.sent('http')).map(({ body }) => String(body))
  const loads = async () => (await asked()).filter((body) => body.includes('getLanding')).length
  await expect.poll(loads).toBe(3)
  await expect(host.key('loadingOverlay')).toBeHidden()
  await expect(host.key(qz).locator('visible=true')).toHaveText('12,500.75')
})

test('who comes back from paying owes nothing any more', async ({ host, page }) => {
  await host.open({ story: 'loan-paid' })
  const pay = host.key('landing_bill_summary_card_button')
  await pay.click()
  await page.getByRole('button', { name: 'Return to the module' }).click()
  await expect(pay).toHaveCount(0)
  await expect(host.key(qz)).toBeVisible()
})

test('a page that is slow to load is left by its arrow', async ({ host, page }) => {
  await host.open({ story: 'three-loans' })
  await host.key(coachMark).click()
  await host.key(coachMark).click()
  await page.route('**/phone/http', () => undefined)
  await host.key('landing.loan_summary_card.see_more_button').first().click()
  const cover = host.key('loadingOverlay')
  await cover.getByRole('button', { name: 'ย้อนกลับ' }).click()
  await expect(host.key('loan_summary.button.back')).toHaveCount(0)
  // Nor does the page below hold anybody while it loads anew.
  await expect(cover.getByRole('button', { name: 'ย้อนกลับ' })).toBeVisible()
})

test('who can’t draw money reads why, and what helps', async ({ host }) => {
  await host.open({ story: 'loan-overdue', letters: '150%' })
  await host.key(coachMark).click()
  await host.key(coachMark).click()
  // What doesn't fit beside the amounts stays on the right.
  const edges = ['see_more_button', 'circular_indicator'].map(async (part) => {
    const box = await host.key(`landing.loan_summary_card.${part}`).boundingBox()
    return box && Math.round(box.x + box.width)
  })
  const [more, ring] = await Promise.all(edges)
  expect(ring).toBe(more)
  await expect(host.key('landing.bill_summary_card.due_date_text')).toContainText('1,500.50')
  await host.key('landing.loan_summary_card.right_chevron_fail_button').click()
  await host.expectAccessible()
  await host.key('landing.loan_summary_card.modal_primary_button').click()
  await expect.poll(() => host.sent('corvaneBillPayment')).toHaveLength(1)
})

test('a service that is closed says so, and leads home', async ({ host }) => {
  await host.open({ story: 'lending-closed' })
  await expect(host.module.getByRole('dialog', { name: 'ปิดให้บริการ' })).toContainText('กรุณากลับมาใหม่')
  await host.key('landing.popup_api_error_primary_btn').click()
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'dizavavuzi://lifestylelanding' }])
})
