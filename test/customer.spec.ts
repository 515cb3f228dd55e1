import { expect, test } from './onPhone'

test('a new customer tells who they are, by touch and by keyboard', async ({ pickUp }) => {
  test.slow()
  const host = await pickUp({ story: 'new-customer' })
  const { module } = host
  const { keyboard } = module
  const info = (name: string) => host.key(`loan_customer_info.${name}`)
  const address = (name: string) => host.key(`address_input.${name}`)
  const choose = (name: string) => module.getByRole('button', { name, exact: true })
  await host.press('introduction.button')
  await expect(info('mobile_number')).toHaveText('xxx-xxx-5678')
  await host.expectAccessible()

  await host.press(info('privacy_text_button'))
  await expect(module.getByRole('heading', { name: 'ประกาศนโยบายความเป็นส่วนตัว' })).toBeVisible()
  await host.back()

  // The first thing that is missing has the focus, and the keyboard goes on from there.
  await host.press(info('confirm_button'))
  await expect(info('address')).toBeFocused()
  await expect(info('address')).toHaveAccessibleDescription('กรุณาใส่หรือแก้ไขที่อยู่ที่ติดต่อได้')
  await keyboard.press('Enter')
  await address('text.house_number').focus()
  for (const text of ['99/1', '4', '', '', 'สุขใจ']) {
    await keyboard.type(text)
    await keyboard.press('Enter')
  }
  await address('button.save').press('Enter')
  await expect(address('province')).toBeFocused()
  await host.expectAccessible()
  await keyboard.press('Enter')
  // Nobody types while the list is waited for.
  await expect(choose('กรุงเทพมหานคร')).toBeVisible()
  await host.key('general_address_input.searchbar').fill('มหานคร')
  await expect(module.getByRole('listitem')).toHaveCount(1)
  await host.expectAccessible()
  await choose('กรุงเทพมหานคร').press('Enter')
  await choose('จตุจักร').press('Enter')
  await choose('ลาดยาว').press('Enter')
  await address('button.save').press('Enter')
  const contact = '99/1 หมู่บ้านสุขใจ หมู่ 4 แขวงลาดยาว เขตจตุจักร กรุงเทพมหานคร 10900'
  await expect(info('address')).toHaveText(contact)

  await host.press(info('occupation'))
  await host.press(choose('พนักงานบริษัท'))
  await info('employment_status_dropdown').selectOption('ลูกจ้าง')
  await info('employment_characteristic_dropdown').selectOption('พนักงานประจำ')
  await host.press(info('company_name'))
  await keyboard.type('ฟ้าใส')
  await host.press(info('work_phone_number'))
  await keyboard.type('0212345678')
  await expect(info('work_phone_number')).toHaveValue('02-123-4567')
  await host.press(info('work_address'))
  await address('text.house_number').fill('5')
  await address('text.room').fill('12')
  await address('text.floor').fill('3')
  await address('text.village_or_building').fill('ตึกฟ้า')
  await address('text.trok').fill('ก')
  await address('text.soi').fill('9')
  await address('text.road').fill('พหลโยธิน')
  // The last field's key puts the keyboard away.
  await expect(address('text.road')).toHaveAttribute('enterkeyhint', 'done')
  await address('text.road').press('Enter')
  await expect(address('text.road')).not.toBeFocused()
  await host.press(address('province'))
  for (const name of ['กรุงเทพมหานคร', 'จตุจักร', 'จันทรเกษม', '10910']) await host.press(choose(name))
  await host.press(address('button.save'))

  await expect(module.getByRole('radio', { name: 'มีรายได้', exact: true })).toBeChecked()
  await host.press(info('txtSourceOfIncome'))
  await expect(host.key('income_selection.cardSalary')).toContainText('รายได้จากงานประจำ')
  await host.press('income_selection.checkboxSalary')
  const salary = host.key('income_selection.textFieldSalary')
  await host.press(salary)
  await keyboard.type('15000.50')
  await expect(salary).toHaveValue('15,000.50')
  await keyboard.press('Backspace')
  await host.lookElsewhere()
  await expect(salary).toHaveValue('15,000.5')
  await host.expectAccessible()
  await host.press('income_selection.btnConfirm')

  // Nothing is typed twice by a customer who has another look at the loan.
  await host.press(info('back_button'))
  await host.press('introduction.button')
  await expect(info('company_name')).toHaveValue('ฟ้าใส')
  await info('country_dropdown').selectOption('ไทย')
  await host.press(info('confirm_button'))
  await expect(host.key('loan_registration_review.text_contact_address')).toHaveText(contact)
  await expect(host.key('loan_registration_review.work_address')).toContainText(
    'ตึกฟ้า ชั้น 3 ห้อง 12 5 ตรอกก ซอย 9 ถนนพหลโยธิน',
  )
  await expect(host.key('loan_registration_review.incomeBusiness')).toHaveCount(0)
  await host.press('loan_registration_review.edit_icustomer_button')
  await expect(info('company_name')).toHaveValue('ฟ้าใส')

  // Another day the bank knows it all.
  await host.page.evaluate(() => {
    const { phone } = window
    const first = phone.calls.value.find(({ method }) => method === 'passData')
    return phone.call('tovex', 'passData', first?.arguments)
  })
  await host.press('introduction.button')
  await expect(info('address')).toHaveText(contact)
  await expect(info('work_address')).toContainText('กรุงเทพมหานคร 10910')
  await expect(info('occupation')).toHaveText('พนักงานบริษัท')
  await expect(info('employment_characteristic')).toHaveText('พนักงานประจำ')
  await expect(info('company_name')).toHaveValue('ฟ้าใส')
  await expect(info('work_phone_number')).toHaveValue('02-123-4567')
  await expect(info('txtSourceOfIncome')).toHaveText('รายได้จากงานประจำ: 15,000.5')
  await expect(info('country')).toHaveText('ไทย')
})
