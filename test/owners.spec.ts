import { expect, test } from './host'

test.use({ hasTouch: true })

test('a home buyer names a married owner, finds them again, and takes them away', async ({
  host,
}) => {
  const { module } = host
  const selection = (name: string) => host.key(`collateralOwnershipSelection.${name}`)
  const info = (name: string) => host.key(`CollateralInfo.${name}`)
  const wheel = async (field: string, option: string, place = 0) => {
    await info(field).nth(place).tap()
    await module.getByRole('radio', { name: option, exact: true }).press('Space')
    await module.getByRole('button', { name: 'เสร็จ' }).tap()
  }
  const bornOn = async (day: string, place = 0) => {
    await info('birthDateInput').nth(place).tap()
    await host.key('textField').fill(day)
    await host.key('OK').tap()
  }

  await host.open({ story: 'home-loan-home' })
  await info('collateralOwnerShipDropdown').tap()
  await expect(selection('radioButton-0')).toBeChecked()
  await selection('radioButton-2').check()
  await host.expectAccessible()
  await selection('addOwnershipButton').tap()

  await wheel('titleDropdown', 'นาง')
  await info('nameInput').fill('มาลัย')
  await info('surnameInput').fill('ใจดี')
  await bornOn('29022503')
  await info('referenceNumberInput').fill('1101700230708')
  await wheel('titleDropdown', 'มารดา', 1)
  await info('option0Radio').check()
  await wheel('spouseTitleDropdown', 'นาย')
  await info('nameOfSpouseInput').fill('สมพงษ์')
  await info('surnameOfSpouseInput').fill('ใจดี')
  await bornOn('05012501', 1)
  await info('referenceSpouseNumberInput').fill('1101700230708')
  await host.expectAccessible()

  // The address is still missing.
  await selection('confirmButton').last().tap()
  await module.getByRole('button', { name: 'ตกลง' }).tap()
  await host.key('OccupationInfo.spouseAddressTextBox').tap()
  await host.key('input_house_number_input').fill('7')
  await host.key('input_moo_input').fill('4')
  await host.key('province_and_address_search').tap()
  for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
    await module.getByRole('button', { name, exact: true }).tap()
  }
  await host.key('next_btn').tap()
  await selection('confirmButton').last().tap()
  await expect(selection('birthDateOwnership')).toHaveText('29 ก.พ. 2503')
  await host.expectAccessible()
  await selection('confirmButton').tap()
  await expect(info('collateralOwnerShipDropdown')).toHaveText('ผู้กู้และคนในครอบครัว')

  await info('collateralOwnerShipDropdown').tap()
  await expect(selection('maritalStatusDisplay')).toHaveText('มีคู่สมรส นาย สมพงษ์ ใจดี')
  await module.getByRole('button', { name: 'ลบ นาง มาลัย ใจดี' }).tap()
  await selection('deleteDialogAction').tap()
  await expect(selection('fullNameOwnership')).toHaveCount(0)
  await selection('confirmButton').tap()
  await selection('confirmDialogAction').tap()
  await expect(selection('title')).toBeHidden()
})

test('a home buyer reads what the insurances cover, and keeps a document', async ({ host }) => {
  await host.open({ story: 'home-loan-home', photos: 'granted' })
  await host.module.getByText('ดูรายละเอียดผลิตภัณฑ์').tap()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await host.page.evaluate(() => window.phone.back())
  await expect(host.module.locator('canvas')).toHaveCount(0)

  await host.module.getByText('ดูรายละเอียดความคุ้มครอง').tap()
  await expect(host.key('life_insurance_html')).toContainText('3,000,000')
  await host.expectAccessible()
  await host.key('hyper_link').tap()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await host.expectAccessible()
  await host.key('app_bar_download').tap()
  await expect(host.key('flushBarMessage')).toBeVisible()
  const [file] = await host.sent('saveFile')
  expect(file?.name).toMatch(/^\d\d_\d\d_\d{4}_\d\d_\d\d_\d\d\.pdf$/)
})
