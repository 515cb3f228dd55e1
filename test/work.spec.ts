import { expect, test } from './host'

const key = (name: string) => `OccupationInfo.${name}`
const acceptance = (name: string) => `VOSKPackageLoanAcceptancePageKey.${name}`

test('an applicant tells of their work, changes the employer and chooses who repays', async ({
  host,
  page,
}) => {
  const { module } = host
  const wheel = async (field: string, ...options: string[]) => {
    await host.key(key(field)).click()
    const wheels = module.getByRole('dialog').getByRole('radiogroup')
    for (const [place, name] of options.entries()) {
      await wheels.nth(place).getByRole('radio', { name, exact: true }).press('Space')
    }
    await module.getByRole('button', { name: 'เสร็จ' }).click()
  }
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
  await wheel('employeeCharDropdown', 'เต็มเวลา')
  await wheel('lengthEmpCurrentTextField', '3 ปี', '5 เดือน')
  await wheel('lengthEmpTextField', '>10 ปี')
  await host.expectAccessible()

  // The bank knows what its customer earns, as long as they work there.
  await expect(host.key(key('monthlyIncomeInput'))).toBeHidden()
  await host.key(key('companyNameInput')).fill('แสงตะวัน')
  await module.getByRole('option').click()
  await host.key(key('nextButton')).click()
  await module.getByRole('button', { name: 'ตกลง' }).click()
  await expect(host.key(key('monthlyIncomeInput'))).toBeFocused()
  await host.key(key('monthlyIncomeInput')).fill('5250000')
  await expect(host.key(key('monthlyIncomeInput'))).toHaveValue('52,500.00')
  await host.key(key('nextButton')).click()

  await host.key(acceptance('radioButton-0')).check()
  await host.key(acceptance('nextButton')).click()
  expect(await told('postOccupationInformation')).toContain('companyCode: "C002"')
  expect(await told('postOccupationInformation')).toContain('monthlyIncome: "52500.00"')
  await expect(module.getByText('xxx-xxx666-7')).toHaveCount(2)
  await host.expectAccessible()
  await host.key('package_loan_repayment_rb-0').check()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await host.key(acceptance('nextButton')).click()
  await expect(host.key('package_loan_repayment_rb-0')).toBeChecked()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await page.getByRole('button', { name: 'Back', exact: true }).click()

  // Another employer offers nothing, and nothing of the first one's offer stays.
  await host.key(key('companyNameInput')).fill('ร้านของฉัน')
  await host.key(key('nextButton')).click()
  await expect(host.key('cash_rb')).toBeChecked()
  // Two accounts look the same.
  await host.key('repayment_acc_list-1').check()
  await host.key('next_btn_operative_acc').click()
  await expect
    .poll(() => told('postOperativeAccount'))
    .toContain('repaymentMethod: "DIRECT_DEBIT", repaymentAccountNo: "1112223334"')
  expect(await told('postOccupationInformation')).toContain(
    'companyName: "ร้านของฉัน", companyCode: ""',
  )
})
