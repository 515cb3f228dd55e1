import { expect, test } from './host'

const month = 'loyalty.coinSummary.dropdown'
const history = 'loyalty.transactionList'

test('a borrower reads how their coins came and went, month by month', async ({ host }) => {
  await host.open({ story: 'coins' })
  await expect(host.key('AvailableCoinValue')).toContainText('1,234.50 เหรียญ')
  await expect(host.key('ExpiryCoinValue')).toContainText('120.00 เหรียญ')
  await expect(host.key(history)).toContainText('ใช้ลดดอกเบี้ย-500.00 เหรียญ')
  await host.expectAccessible()

  // The balance makes room for who reads on, and comes back when they turn around.
  const body = host.key('loyalty.coinsummarybodyPage')
  const scroll = (by: number) => body.evaluate((element, by) => element.scrollBy(0, by), by)
  await scroll(400)
  await expect(host.key('AvailableCoinValue')).not.toBeInViewport()
  await expect(host.key(month)).toBeInViewport()
  await scroll(-50)
  await expect(host.key('AvailableCoinValue')).toBeInViewport()

  // The wheel is turned by a finger, and left without a choice.
  const thisMonth = await host.key(month).textContent()
  await host.key(month).click()
  const wheel = host.module.getByRole('radiogroup')
  const months = wheel.getByRole('radio')
  await expect(months.last()).toBeChecked()
  await host.expectAccessible()
  await wheel.hover()
  await host.page.mouse.wheel(0, -1000)
  await expect(months.first()).toBeChecked()
  await host.page.evaluate(() => window.phone.back())
  await expect(host.key(month)).toHaveText(thisMonth ?? '')
  await expect(wheel).toHaveCount(0)

  // A year ago.
  await host.key(month).click()
  await wheel.locator('label').first().click()
  await expect(months.first()).toBeChecked()
  await host.key('titleActionDoneGestureKey').click()
  await expect(host.key(month)).toHaveText(/^\S+ \d\d$/)
  await expect(host.key(history)).toContainText('เหรียญหมดอายุ')
  await expect(wheel).toHaveCount(0)

  // Nothing happened in the month after it.
  await host.key(month).click()
  await host.module.getByRole('radio', { checked: true }).press('ArrowDown')
  await host.key('titleActionDoneGestureKey').click()
  await expect(host.module.getByText('ไม่มีประวัติเหรียญเดือนนี้')).toBeVisible()

  await host.key('loyalty.coinsummary.backButton').click()
  await expect(host.key('landing.appbar')).toBeVisible()
})

test('who has never collected coins is led to what earns them', async ({ host }) => {
  await host.open({ story: 'coins-none' })
  await expect(host.key(month)).toBeDisabled()
  await host.expectAccessible()
  await host.module.getByText('เริ่มสะสมเหรียญ').click()
  await expect(host.key('landing.appbar')).toBeVisible()
})

test('coins that can’t be told aren’t told as none', async ({ host }) => {
  await host.open({ story: 'coins-failing' })
  await host.module.getByText('เนื่องจากเมื่อสักครู่ระบบพบปัญหาขัดข้อง').waitFor()
  await expect(host.module.getByText('ไม่มีประวัติเหรียญเดือนนี้')).toBeHidden()
  await host.key('coinsTransactionFailedState').click()
  await expect(host.key('landing.appbar')).toBeVisible()
})

test('a borrower earns coins with the questions of the day', async ({ host }) => {
  await host.open({ story: 'questionnaire' })
  const press = (name: string) => host.module.getByRole('button', { name }).click()
  const title = host.module.getByRole('heading', { level: 1 })
  await host.module.getByText('เก็บเหรียญได้ง่ายๆ').waitFor()
  await host.expectAccessible()

  await press('ประกาศนโยบายความเป็นส่วนตัว')
  const notice = host.key('loyalty.webView').contentFrame()
  await expect(notice.getByRole('heading', { level: 1 })).toBeVisible()
  await expect(notice.locator('script')).toHaveCount(0)
  await host.expectAccessible()
  await host.key('loyalty.privacyPolicy.BackBtn').click()

  await press('เริ่มตอบแบบสอบถาม')
  await host.module.getByLabel('ค่าเดินทาง').check()
  await host.expectAccessible()
  await host.page.evaluate(() => window.phone.back())
  await press('ตอบแบบสอบถามต่อ')
  await press('คำถามต่อไป')

  await expect(title.last()).toHaveText('คำถามที่ 2')
  await host.key('loyalty.common.multiLineTextField').fill('ก'.repeat(256))
  await expect(host.module.getByRole('button', { name: 'คำถามต่อไป' })).toBeDisabled()
  // The keyboard leaves half of the screen.
  await host.page.setViewportSize({ width: 1200, height: 400 })
  await expect(host.key('loyalty.error')).toBeInViewport({ ratio: 1 })
  await host.key('loyalty.common.multiLineTextField').fill('ซ่อมบ้าน')
  await host.expectAccessible()
  await press('คำถามต่อไป')

  await expect(title.last()).toHaveText('คำถามที่ 3')
  await press('ข้าม')
  await press('ข้ามและไม่เก็บเหรียญ')
  await expect(title.last()).toHaveText('คุณได้รับ 15 เหรียญ')
  await host.expectAccessible()
  await press('กลับหน้าแรก QZ')
  await expect(host.key('landing.appbar')).toHaveCount(1)
})

test('the questions of the day come once', async ({ host }) => {
  await host.open({ story: 'questionnaire-done' })
  await host.module.getByText('คุณตอบแบบสอบถามครบแล้ว').waitFor()
  await host.expectAccessible()
  await host.module.getByRole('button', { name: 'อัปโหลดเอกสาร' }).click()
  await expect(host.key('loyalty.documentList')).toBeVisible()
})
