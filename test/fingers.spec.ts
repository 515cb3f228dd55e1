import { expect, middleOf, test } from './onPhone'

test('a text that came under a cover is read to its end', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan', way: '1000' })
  await phone.readTerms()
})

test('a sheet that is pulled down is gone, also when its height is no whole number', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'statements-arrive', letters: '107%' })
  await phone.press(phone.key('qmt.stepStatementBottomSheetTxt').first())
  const sheet = phone.module.getByRole('dialog')
  await phone.draw(sheet, { y: 400 })
  await expect(sheet).toHaveCount(0)
})

test('a thumb that drifts down on its way aside turns to another loan', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'three-loans' })
  const mark = phone.key('landing_coach_mark_button')
  for (const _picture of [1, 2]) await phone.press(mark)
  const owed = phone.key('landing.loan_summary_card.used_amount_text').locator('visible=true')
  await middleOf(owed)
  // Only a page that is scrolled to its top can be pulled.
  await phone.module.locator('main').evaluate((page) => page.scrollTo(0, 0))
  await phone.draw({ x: 300, y: 260 }, { x: -220, y: 150 })
  for (const _picture of [1, 2]) await phone.press(mark)
  await expect(owed).toHaveText('25,001.50')
  const asked = (await phone.sent('http')).map(({ body }) => String(body))
  expect(asked.filter((body) => body.includes('getLanding'))).toHaveLength(2)
})

test('what a field offers is chosen as soon as it comes', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-begun', way: '0' })
  const offer = (name: string) => phone.module.getByRole('button', { name, exact: true })
  await phone.press('PersonalInfo.personalMaritalStatusDropdown')
  await offer('เสร็จ').tap()
  await expect(offer('เสร็จ')).toBeHidden()
  await phone.press('PersonalInfo.personalMailingAddressInput')
  await phone.press('text_field_province_and_address_search')
  await offer('เชียงใหม่').tap()
  await expect(offer('แม่ริม')).toBeVisible()
})

test('a long list that is scrolled covers no field, and shows what is found from its beginning', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'home-loan-begun' })
  await phone.press('PersonalInfo.personalMailingAddressInput')
  await phone.press('text_field_province_and_address_search')
  const provinces = phone.module.getByRole('listitem')
  const search = phone.module.getByRole('searchbox')
  await phone.draw(provinces.nth(5), { y: -90 })
  // A tap on a list that glides only stops it.
  await phone.module.waitForTimeout(1000)
  const { x = 0, y = 0 } = (await search.boundingBox()) ?? {}
  await phone.module.touchscreen.tap(x + 99, y + 20)
  await expect(search).toBeFocused()
  // The keyboard is open.
  await phone.module.setViewportSize({ width: 360, height: 440 })
  await phone.draw({ x: 99, y: 400 }, { y: -300 })
  await expect(provinces.first()).not.toBeInViewport()
  await phone.module.keyboard.type('นคร')
  await expect(provinces.first()).toBeInViewport({ ratio: 1 })
})

test('a password is typed as soon as the cover has gone', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'one-offer', way: '900' })
  await phone.press('review_submission.section_loan_contract-checkbox')
  await phone.press('review_submission.btn_submit')
  const place = await middleOf(phone.key('registration_otp.button.num_pad_keyboard_2'))
  const came = await phone.module.evaluate(() => performance.timeOrigin + window.stirred)
  for (const after of [100, 250, 400]) await phone.tap(place, came + after)
  await expect(phone.module.getByRole('textbox', { name: 'รหัส OTP' })).toHaveValue('222')
})

test('a due day is chosen as soon as it comes, and ordered by nobody who hasn’t looked', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'draw-with-coins' })
  for (const _picture of [1, 2, 3]) await phone.press('loan_drawdown.coachMarkButtonKey')
  const change = phone.key('loan_drawdown.dueDate')
  const ok = phone.key('loan_drawdown.modalButton')
  const day = 'ทุกวันที่ 15 ของเดือน'
  await phone.press(change)
  const places = [await middleOf(phone.module.getByText(day)), await middleOf(ok)] as const
  const came = await phone.module.evaluate(() => performance.timeOrigin + window.stirred)
  await phone.tap(places[0], came + 300)
  await phone.tap(places[1], came + 650)
  await phone.module.waitForTimeout(1000)
  await expect(ok).toBeVisible()
  await phone.press(ok)
  await expect(change).toHaveText(day)
})

test('who has just ticked a box reads what it says, and a tap each moment leads back', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'statements-arrive', way: '100' })
  const start = phone.key('qmt.btLandingPrivateidp')
  await phone.press(start)
  await phone.press(phone.module.getByText('บัตรเครดิต'))
  await phone.press('qmt.tessavo.select.product.submit')
  const box = phone.key('qmt.selectAsPageTermAndConCheckbox')
  const link = phone.key('qmt.selectAsPageTermAndConHyperlinkText')
  await phone.press(box)
  await phone.tap(await middleOf(link), Date.now())
  await expect(link).toBeHidden()
  await expect(box).toBeChecked()
  const arrows = [
    'termsAndCondition.backArrow',
    'tessavo.backButton',
    'tessavo.select.product.back.button',
  ]
  const time = Date.now()
  for (const [place, arrow] of arrows.entries()) {
    await phone.tap(await middleOf(phone.key(`qmt.${arrow}`)), time + (place + 1) * 600)
  }
  await expect(start).toBeInViewport()
})

test('a tap each moment leads back out of the camera, too', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-known-home', camera: 'granted' })
  const next = phone.key('VOSKUploadDocListPageKey.nextButton')
  await phone.press(next)
  await phone.press('VOSKUploadDocPageKey.documentListAddButton_2102')
  await phone.press('VOSKUploadDocPageKey.takePhotoButton')
  await phone.tapTwice(phone.key('takePhoto.backButton'), 600)
  await expect(next).toBeInViewport()
})

test('the arrow of the cover leads on to the next one, also when it’s used again', async ({
  pickUp,
}) => {
  const phone = await pickUp({ story: 'statements-arrive', way: '2500' })
  const start = phone.key('qmt.btLandingPrivateidp')
  const arrow = phone.key('loadingOverlay').getByRole('button')
  await phone.press(start)
  await phone.press(arrow)
  await phone.press(start)
  await phone.tapTwice(arrow, 600)
  await expect.poll(() => phone.sent('openLink')).toHaveLength(1)
})

test.describe('the second of two quick taps', () => {
  test('answers no page that has come since', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'statements-arrive', way: '0' })
    for (const [pause, apart] of [
      [300, 0],
      [450, 60],
      [600, 120],
    ]) {
      await phone.tapTwice(phone.key('qmt.btLandingPrivateidp'), pause, 0, apart)
      await phone.module.waitForTimeout(1000)
      await expect(phone.key('qmt.btSelectAs')).toHaveCount(0)
      await phone.back()
    }
  })

  test('answers none that has only just come, however long the bank took', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'statements-arrive', way: '900' })
    const start = phone.key('qmt.btLandingPrivateidp')
    const place = await middleOf(start)
    await phone.press(start)
    await phone.key('qmt.tessavo.select.product.submit').hover({ trial: true })
    const came = await phone.module.evaluate(() => performance.timeOrigin + window.stirred)
    await phone.tap(place, came + 100)
    await phone.module.waitForTimeout(2500)
    await expect(phone.key('qmt.btSelectAs')).toHaveCount(0)
  })

  test('sends no ID card that the first has only just photographed', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'home-loan-known-home', camera: 'granted' })
    await phone.press('VOSKUploadDocListPageKey.nextButton')
    await phone.press(phone.key('VOSKUploadDocPageKey.documentListAddButton_2101').first())
    await phone.press('VOSKUploadDocPageKey.takePhotoButton')
    const shutter = phone.key('takePhoto.captureButton')
    await expect(shutter).toBeEnabled()
    await phone.tapTwice(shutter, 600)
    await phone.module.waitForTimeout(1000)
    await expect(phone.key('takePhoto.previewImage')).toBeVisible()
    expect(await phone.received()).toEqual([])
  })

  test('neither answers nor takes away the question that the first has opened', async ({
    pickUp,
  }) => {
    const phone = await pickUp({ story: 'home-loan-offer' })
    const question = phone.module.getByRole('dialog')
    const accept = phone.key('VOSKLoanAcceptanceKey.submitBtn')
    for (const close of [
      () => phone.module.touchscreen.tap(20, 20),
      () => phone.module.keyboard.press('Escape'),
    ]) {
      await phone.tapTwice(accept)
      await phone.module.waitForTimeout(1000)
      await expect(question).toBeVisible()
      await close()
      await expect(question).toBeHidden()
    }
  })

  test('skips no second question', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'questionnaire', way: '100' })
    const skip = phone.module.getByRole('button', { name: 'ข้าม', exact: true })
    await phone.press(phone.module.getByRole('button', { name: 'เริ่มตอบแบบสอบถาม' }))
    await phone.press(skip)
    await phone.press(phone.module.getByRole('button', { name: 'ข้ามและไม่เก็บเหรียญ' }))
    await expect(phone.module.getByRole('heading', { name: 'คำถามที่ 2' })).toBeVisible()
    await phone.tapTwice(skip, 450)
    await phone.module.waitForTimeout(1000)
    await expect(phone.module.getByRole('heading', { name: 'คำถามที่ 3' })).toBeVisible()
  })

  test('presses nothing on a popup, and nothing that it uncovers', async ({ pickUp }) => {
    const phone = await pickUp({ story: 'draw-with-coins' })
    for (const _picture of [1, 2, 3]) await phone.press('loan_drawdown.coachMarkButtonKey')
    const change = phone.key('loan_drawdown.dueDate')
    const ok = phone.key('loan_drawdown.modalButton')
    // What opens the popup lies below its button.
    await phone.press(change)
    const { y = 0 } = (await ok.boundingBox()) ?? {}
    await change.evaluate((link, y) => {
      const page = link.closest('main')
      page?.scrollBy(0, link.getBoundingClientRect().top - y - 10)
    }, y)
    await phone.tapTwice(ok, 400, 100)
    await phone.module.waitForTimeout(1000)
    await expect(ok).toBeHidden()
    await phone.tapTwice(change, 400, 0, -60)
    await phone.module.waitForTimeout(1000)
    await expect(ok).toBeVisible()
  })
})
