import { expect, test } from './host'
import { test as onPhone } from './onPhone'

test('a married home buyer tells who they are, and finds it all again', async ({ host }) => {
  const { module } = host
  const info = (name: string) => host.key(`PersonalInfo.${name}`)
  const turn = async (name: string, choice: string) => {
    await info(name).click()
    await module.getByText(choice, { exact: true }).last().click()
    await module.getByRole('button', { name: 'เสร็จ' }).click()
  }
  await host.open({ story: 'home-loan-begun' })
  await expect(info('personalRegisAddressInput')).toContainText('ซอย ลาดพร้าว 18')
  await expect(info('spouseTitleDropdown')).toHaveCount(0)
  await host.expectAccessible()

  await turn('personalMaritalStatusDropdown', 'สมรสจดทะเบียน')
  await turn('spouseTitleDropdown', 'นาย')
  await info('spouseFirstNameInput').fill('สมชาย')
  await info('spouseLastNameInput').fill('ใจดี')
  await info('spouseDOBInput').click()
  await host.key('textField').fill('03022533')
  await host.key('OK').click()
  await expect(info('spouseDOBInput')).toHaveText('03/02/2533')
  await turn('spouseNationalityInput', 'ไทย')
  await info('spouseRefNoInput').fill('1101700230708')
  await info('spouseAddressCheckBox').click()
  await host.expectAccessible()

  // The address for letters is still missing.
  await host.press(info('nextButton'))
  await module.getByRole('button', { name: 'ตกลง' }).click()
  await expect(info('personalMailingAddressInput')).toBeFocused()
  await host.press(info('personalMailingAddressInput'))
  await expect(host.key('next_btn')).toBeDisabled()
  await host.key('input_house_number_input').fill('7')
  await host.key('input_moo_input').fill('4')
  await host.key('text_field_province_and_address_search').click()
  const search = host.key('search_bar').last()
  await search.fill(' ช ')
  await host.press(module.getByRole('button', { name: 'เชียงใหม่' }))
  await host.press(module.getByRole('banner').getByRole('button', { name: 'ย้อนกลับ' }))
  await expect(search).toHaveValue('')
  for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
    await host.press(module.getByRole('button', { name, exact: true }))
  }
  await expect(host.key('postal_code_auto_filled')).toContainText('50180')
  await expect(host.key('district_auto_filled')).toContainText('แม่ริม')
  await host.expectAccessible()
  await host.key('next_btn').click()
  await host.press(info('nextButton'))
  await expect(info('nextButton')).toBeHidden()

  const sent = (await host.sent('http')).map(({ body }) => String(body)).join()
  expect(sent).toContain(String.raw`spouseFirstname: \"สมชาย\"`)
  // It's there again, also when they come from the products.
  for (const title of ['งานและรายได้', 'ข้อมูลผู้กู้']) {
    await expect(module.getByRole('heading', { level: 1 })).toHaveText(title)
    await host.press(module.getByRole('banner').getByRole('button', { name: 'ย้อนกลับ' }))
  }
  // The products load again, and hear nothing meanwhile.
  await expect(async () => {
    await host.press('ProductSelection.productCard_1')
    await expect(info('nextButton')).toBeVisible({ timeout: 2000 })
  }).toPass()
  await expect(info('personalMailingAddressInput')).toHaveText('7\nหมู่ 4\nริมใต้ แม่ริม\nเชียงใหม่ 50180')
  await expect(info('personalMobileDropdown')).toHaveText('081-234-5678')
  await expect(info('personalMaritalStatusDropdown')).toHaveText('สมรสจดทะเบียน')
  await expect(info('spouseRefNoInput')).toHaveValue('1101700230708')
  await expect(info('spouseAddressCheckBox')).toBeChecked()
})

onPhone('the arrow ends the wait for a list, and leaves the page as it is', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-begun', way: '2000' })
  const { module } = phone
  await phone.press('PersonalInfo.personalEducationDropdown')
  await phone.press(module.getByRole('dialog').getByRole('button', { name: 'ย้อนกลับ' }))
  await expect(module.getByRole('dialog')).toHaveCount(0)
  await phone.turn('PersonalInfo.personalMaritalStatusDropdown', 'สมรสจดทะเบียน')
  await expect(phone.key('PersonalInfo.spouseFirstNameInput')).toBeVisible()
})
