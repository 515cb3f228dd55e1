import { expect, test } from './host'
import { test as onPhone } from './onPhone'

onPhone(
  'a home buyer names a married owner, finds them again, and takes them away',
  async ({ pickUp }) => {
    onPhone.slow()
    const host = await pickUp({ story: 'home-loan-home' })
    const { module } = host
    const selection = (name: string) => host.key(`collateralOwnershipSelection.${name}`)
    const info = (name: string) => host.key(`CollateralInfo.${name}`)
    const wheel = async (field: string, option: string, place = 0) => {
      await host.press(info(field).nth(place))
      await module.getByRole('radio', { name: option, exact: true }).press('Space')
      await host.press(module.getByRole('button', { name: 'เสร็จ' }))
    }
    const bornOn = async (day: string, place = 0) => {
      await host.press(info('birthDateInput').nth(place))
      await host.type('textField', day)
      await host.press('OK')
    }

    await host.press(info('collateralOwnerShipDropdown'))
    await expect(selection('radioButton-0')).toBeChecked()
    await host.press(selection('radioButton-2'))
    await host.expectAccessible()
    await host.press(selection('addOwnershipButton'))

    await wheel('titleDropdown', 'นาง')
    await host.type(info('nameInput'), 'มาลัย')
    await host.type(info('surnameInput'), 'ใจดี')
    await bornOn('29022503')
    await host.type(info('referenceNumberInput'), '1101700230708')
    await wheel('titleDropdown', 'มารดา', 1)
    await expect(info('option0Radio')).toHaveAccessibleName('มีคู่สมรส')
    await host.press(info('option0Radio'))
    await wheel('spouseTitleDropdown', 'นาย')
    await host.type(info('nameOfSpouseInput'), 'สมพงษ์')
    await host.type(info('surnameOfSpouseInput'), 'ใจดี')
    await bornOn('05012501', 1)
    await host.type(info('referenceSpouseNumberInput'), '1101700230708')
    await host.expectAccessible()

    // The address is still missing.
    await host.press(selection('confirmButton').last())
    await host.press(module.getByRole('button', { name: 'ตกลง' }))
    await host.press('OccupationInfo.spouseAddressTextBox')
    await host.type('input_house_number_input', '7')
    await host.type('input_moo_input', '4')
    await host.press('text_field_province_and_address_search')
    for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
      await host.press(module.getByRole('button', { name, exact: true }))
    }
    await host.press('next_btn')
    await host.press(selection('confirmButton').last())
    await expect(selection('birthDateOwnership')).toHaveText('29 ก.พ. 2503')
    await host.expectAccessible()
    await host.press(selection('confirmButton'))
    await expect(info('collateralOwnerShipDropdown')).toHaveText('ผู้กู้และคนในครอบครัว')

    await host.press(info('collateralOwnerShipDropdown'))
    await expect(selection('maritalStatusDisplay')).toHaveText('มีคู่สมรส นาย สมพงษ์ ใจดี')
    await host.press(module.getByRole('button', { name: 'ลบ นาง มาลัย ใจดี' }))
    await host.press(selection('deleteDialogAction'))
    await expect(selection('fullNameOwnership')).toHaveCount(0)
    await host.press(selection('confirmButton'))
    await host.press(selection('confirmDialogAction'))
    await expect(selection('title')).toBeHidden()
  },
)

test('a home buyer reads what the insurances cover, and keeps a document', async ({ host }) => {
  await host.open({ story: 'home-loan-home', photos: 'granted' })
  await host.module.getByText('ดูรายละเอียดผลิตภัณฑ์').click()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await host.page.evaluate(() => window.phone.back())
  await expect(host.module.locator('canvas')).toHaveCount(0)

  await host.module.getByText('ดูรายละเอียดความคุ้มครอง').click()
  await expect(host.key('life_insurance_html')).toContainText('3,000,000')
  await host.expectAccessible()
  await host.key('hyper_link').click()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await host.expectAccessible()
  await host.key('app_bar_download').click()
  await expect(host.key('flushBarMessage')).toBeVisible()
  const [file] = await host.sent('saveFile')
  expect(file?.name).toMatch(/^\d\d_\d\d_\d{4}_\d\d_\d\d_\d\d\.pdf$/)
})
