import { test } from './host'
import { expect, test as testOnPhone } from './onPhone'

const key = (name: string) => `OccupationInfo.${name}`
const acceptance = (name: string) => `VOSKPackageLoanAcceptancePageKey.${name}`

test('an applicant tells of their work, changes the employer and chooses who repays', async ({
  host,
  page,
}) => {
  const { module } = host
  const back = () => page.getByRole('button', { name: 'Back', exact: true }).click()
  /** What the bank got last by an operation. */
  const told = async (operation: string) => {
    const documents = (await host.sent('http')).flatMap(({ body }) =>
      body ? JSON.parse(String(body)).query : [],
    )
    return documents.findLast((document) => document.includes(operation))
  }

  await host.open({ story: 'home-equity-work' })
  await host.key(key('nextButton')).click()
  await module.getByRole('button', { name: 'ตกลง' }).click()
  await expect(host.key(key('employeeCharDropdown'))).toBeFocused()
  await host.turn(key('employeeCharDropdown'), 'เต็มเวลา')
  await host.turn(key('lengthEmpCurrentTextField'), '3 ปี', '5 เดือน')
  await host.turn(key('lengthEmpTextField'), '>10 ปี')
  await host.expectAccessible()

  // The bank knows what its customer earns, as long as they work there.
  await expect(host.key(key('monthlyIncomeInput'))).toBeHidden()
  await host.key(key('companyNameInput')).selectText()
  await host.key(key('companyNameInput')).pressSequentially('แสงตะวัน')
  await module.getByRole('option').click()
  await host.key(key('nextButton')).click()
  await module.getByRole('button', { name: 'ตกลง' }).click()
  await expect(host.key(key('monthlyIncomeInput'))).toBeFocused()
  await host.key(key('monthlyIncomeInput')).pressSequentially('5250000')
  await expect(host.key(key('monthlyIncomeInput'))).toHaveValue('52,500.00')
  await expect(host.key(key('extraMonthlyIncomeInput'))).toHaveValue('')
  await host.key(key('nextButton')).click()

  await expect(host.key(acceptance('radioButton-0'))).toHaveAccessibleName('ต้องการขอสินเชื่อสวัสดิการ')
  await host.key(acceptance('radioButton-0')).check()
  await host.key(acceptance('nextButton')).click()
  expect(await told('postOccupationInformation')).toContain('companyCode: "C002"')
  expect(await told('postOccupationInformation')).toContain('monthlyIncome: "52500.00"')
  await expect(module.getByText('xxx-xxx666-7')).toHaveCount(2)
  await host.expectAccessible()
  await host.key('package_loan_repayment_rb-0').check()
  await back()
  await host.key(acceptance('nextButton')).click()
  await expect(host.key('package_loan_repayment_rb-0')).toBeChecked()
  await back()
  await back()

  // Another employer offers nothing. Nothing of the first one's offer stays, nor of what was earned there.
  await host.key(key('companyNameInput')).selectText()
  await host.key(key('companyNameInput')).pressSequentially('ร้านของฉัน')
  await host.key(key('nextButton')).click()
  await module.getByRole('button', { name: 'ตกลง' }).click()
  await expect(host.key(key('monthlyIncomeInput'))).toBeFocused()
  await host.key(key('monthlyIncomeInput')).pressSequentially('4800000')
  await host.key(key('nextButton')).click()
  await expect(host.key('cash_rb')).toBeChecked()
  await expect(host.key('cash_rb')).toHaveAccessibleName('หักบัญชีอัตโนมัติ')
  // Two accounts look the same.
  await host.key('repayment_acc_list-1').check()
  await host.key('Receiving_acc_list-1').check()
  await host.key('next_btn_operative_acc').click()
  await expect(host.key('CollateralInfo.nextButton')).toBeVisible()

  // Who goes back one page too far finds all as it was, and sends the same.
  const pages = ['PersonalInfo.nextButton', key('nextButton'), 'next_btn_operative_acc']
  for (const button of pages.toReversed()) {
    await back()
    await expect(host.key(button)).toBeVisible()
  }
  for (const button of pages) await host.key(button).click()
  await expect(host.key('CollateralInfo.nextButton')).toBeVisible()
  const sent = await told('postOperativeAccount')
  expect(sent).toContain('repaymentMethod: "DIRECT_DEBIT", repaymentAccountNo: "1112223334"')
  expect(sent).toContain('receivingAccountNo: "1112223334"')
  expect(await told('postOccupationInformation')).toContain(
    'companyName: "ร้านของฉัน", companyCode: ""',
  )
})

test('who has no account can neither repay from one nor get the money', async ({ host }) => {
  await host.open({ story: 'home-equity-without-account' })
  await expect(host.module.getByRole('radio', { name: 'เงินสด' })).toBeChecked()
  await expect(host.module.getByRole('radio', { name: 'หักบัญชีอัตโนมัติ' })).toBeDisabled()
  await expect(host.key('next_btn_operative_acc')).toBeDisabled()
})

test('a co-borrower with a business goes on to the home, and finds what they told when they come back', async ({
  host,
  page,
}) => {
  const back = () => page.getByRole('button', { name: 'Back', exact: true }).click()
  await host.open({ story: 'home-loan-work-together' })
  await host.turn(key('groupCodeDropdown'), 'เจ้าของธุรกิจ')
  await host.key(key('jobInput')).pressSequentially('โรงงาน')
  await host.module.getByRole('option').click()
  await host.turn(key('employeeCharDropdown'), 'เต็มเวลา')
  await host.turn(key('businessTypeDropdown'), 'การผลิต')
  await host.turn(key('lengthBusinessDropdown'), '4 ปี')
  await host.key(key('monthlyIncomeInput')).pressSequentially('9000000')
  await host.key(key('percentShareHolderInput')).pressSequentially('5050')
  await host.key(key('nextButton')).click()
  await expect(host.key('CollateralInfo.nextButton')).toBeVisible()

  await back()
  await back()
  await host.key('PersonalInfo.nextButton').click()
  await expect(host.key(key('jobInput'))).toHaveValue('เจ้าของโรงงาน')
  await expect(host.key(key('businessTypeDropdown'))).toHaveText('การผลิต')
  await expect(host.key(key('monthlyIncomeInput'))).toHaveValue('90,000.00')
  await expect(host.key(key('percentShareHolderInput'))).toHaveValue('50.50')
})

testOnPhone('the last of many professions is found on a small phone', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-work' })
  const { module } = phone
  const job = phone.key(key('jobInput'))
  await job.waitFor()
  // The keyboard is open.
  await module.setViewportSize({ width: 360, height: 340 })
  await phone.tapTwice(job)
  const options = module.getByRole('option')
  await expect(options.nth(1)).toBeInViewport({ ratio: 1 })
  await module.keyboard.press('Tab')
  await expect(phone.key(key('positionDropdown'))).toBeFocused()
  await expect(job).toHaveValue('วิศวกร')

  await phone.press(phone.key(key('jobInput')))
  const last = module.getByRole('option', { name: 'วิศวกรสิ่งทอ' })
  await expect(async () => {
    await module.getByRole('listbox').evaluate((list) => list.scrollTo(0, list.scrollHeight))
    await expect(last).toBeInViewport({ timeout: 500 })
  }).toPass()
  // The page's button lies below the list, and the second tap doesn't press it.
  const pressed = phone.key(key('nextButton')).evaluate(
    (button) =>
      new Promise((tell) => {
        button.addEventListener('click', () => tell(true))
        setTimeout(() => tell(false), 2000)
      }),
  )
  await phone.tapTwice(last)
  await expect(job).toHaveValue('วิศวกรสิ่งทอ')
  await expect(job).not.toBeFocused()
  expect(await pressed).toBe(false)
})

testOnPhone(
  'who left out their profession reads so, and finds it when they type',
  async ({ pickUp }) => {
    const phone = await pickUp({ story: 'home-loan-work', way: '1000' })
    const { module } = phone
    const job = phone.key(key('jobInput'))
    await phone.press(job)
    await phone.press(phone.key(key('jobClearIcon')))
    await module.keyboard.press('Escape')
    await phone.press(phone.key(key('nextButton')))
    await phone.press(module.getByRole('button', { name: 'ตกลง' }))
    await expect(job).toBeFocused()
    await expect(job).toHaveAccessibleDescription('กรุณาใส่ข้อมูลนี้ก่อนดำเนินการต่อ')
    await expect(module.getByRole('listbox')).toHaveCount(0)
    await module.setViewportSize({ width: 360, height: 440 })
    await module.keyboard.type('นักบัญ')
    await phone.lookElsewhere()
    await phone.press(module.getByRole('option', { name: 'นักบัญชี' }))
    await expect(job).toHaveValue('นักบัญชี')
  },
)
