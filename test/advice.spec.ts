import { expect, test } from './host'

test('a home buyer follows the bank’s advice and applies again', async ({ host }) => {
  await host.open({ story: 'home-loan-advice' })
  await host.module.getByRole('button', { name: 'ดูคำแนะนำ' }).click()
  await expect(host.key('VOSKPreautoAdviceOption.addLoanBtn')).toBeDisabled()
  await host.expectAccessible()

  await host.key('VOSKPreautoAdviceOption.arrowM').click()
  await expect(host.key('VOSKPreautoDecreaseAmount.sliderKey')).toHaveValue('1800000')
  await expect(host.key('VOSKPreautoDecreaseAmount.requestedLoanAmountRightText')).toHaveText(
    '2,500,000.00',
  )
  await host.expectAccessible()
  await host.key('VOSKPreautoDecreaseAmount.decreaseButtonKey').click()
  await host.key('VOSKPreautoDecreaseAmount.nextButton').click()
  const details = 'VOSKPreautoDecreaseAmountDetailPageKey'
  await expect(host.key(`${details}.loanInfoDescription_HOUSE_LOAN`)).toHaveText('1,700,000.00')
  await host.key(`${details}.saveButton`).click()
  await expect(host.key('VOSKPreautoAdviceOption.savedTextM')).toBeVisible()
  const told = (await host.sent('http')).map(({ body }) => String(body)).join()
  expect(told).toContain(String.raw`decreaseAmountFlag: \"Y\"`)
  expect(told).toMatch(/postPreautoDecreaseAmount \([^)]* loanAmount: \\"1700000.0/)

  await host.key('VOSKPreautoAdviceOption.arrowO').nth(1).click()
  await expect(host.key('VOSKPreautoIncreaseIncomePageKey.sePercentShareInput_CB_1')).toHaveValue(
    '25.00',
  )
  await expect(host.module.getByLabel('เงินเดือน')).toHaveValue('45,000.00')
  await host.expectAccessible()
  await host.key('VOSKPreautoIncreaseIncomePageKey.saveButton').click()
  await host.key('VOSKPreautoAdviceOption.arrowO').nth(0).click()
  await expect(host.key('VOSKPreautoAddCoborrowerPageKey.coborrowerName_1')).toBeVisible()
  await host.expectAccessible()
  await host.key('VOSKPreautoAddCoborrowerPageKey.backButton').click()
  await expect(host.key('VOSKPreautoAdviceOption.savedTextO')).toHaveCount(2)

  await host.key('VOSKPreautoAdviceOption.cancelLoanBtn').click()
  await host.module.getByRole('button', { name: 'ปิด' }).click()
  await host.key('VOSKPreautoAdviceOption.addLoanBtn').click()
  await expect(host.key('VOSKWaitCoborrowerPageKey.html')).toBeVisible()
  const sent = await host.sent('firebaseEvent')
  expect(sent).toContainEqual({
    eventName: 'VOSK_9_pre_auto_result_page',
    params: expect.objectContaining({ pre_auto_result: 'Advice' }),
  })
})
