import { expect, test } from './host'

test('a home buyer walks the whole road, leaves it once, and submits one application', async ({
  host,
}) => {
  const { module, page } = host
  const back = () => page.evaluate(() => window.phone.back())
  const person = (name: string) => host.key(`PersonalInfo.${name}`)
  const work = (name: string) => host.key(`OccupationInfo.${name}`)
  const home = (name: string) => host.key(`CollateralInfo.${name}`)
  const loan = (name: string) => host.key(`LoanInfoPageKey.${name}`)
  const enterAddress = async () => {
    await host.key('input_house_number_input').fill('7')
    await host.key('input_moo_input').fill('4')
    await host.key('province_and_address_search').click()
    for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
      await module.getByRole('button', { name, exact: true }).click()
    }
    await host.key('next_btn').click()
  }

  await host.open({ story: 'home-loan' })
  await host.readTerms()
  await host.key('termAndCon.acceptButton').click()
  await host.key('VOSKLanding.featureTile_2').click()
  await host.key('ProductSelection.productCard_1').click()
  await host.key('productIntro.applyButton').click()
  await host.key('VOSKCoborrowerDetailPageKey.skipButton').click()

  await person('personalMailingAddressInput').click()
  await enterAddress()
  await person('nextButton').click()

  // Page by page back to the products, where the bank knows that an application has begun.
  await expect(work('nextButton')).toBeVisible()
  await back()
  await expect(person('personalMailingAddressInput')).toContainText('ริมใต้')
  await back()
  await expect(host.key('VOSKCoborrowerDetailPageKey.skipButton')).toBeVisible()
  await back()
  await expect(host.key('productIntro.applyButton')).toBeVisible()
  await back()
  await host.key('ProductSelection.productCard_1').click()
  await expect(person('personalMailingAddressInput')).toContainText('ริมใต้')
  await person('nextButton').click()

  await host.turn('OccupationInfo.employeeCharDropdown', 'เต็มเวลา')
  await host.turn('OccupationInfo.lengthEmpCurrentTextField', '3 ปี', '5 เดือน')
  await host.turn('OccupationInfo.lengthEmpTextField', '>10 ปี')
  await work('nextButton').click()
  // Two accounts look the same.
  await host.key('repayment_acc_list-1').check()
  await host.key('next_btn_operative_acc').click()
  await expect(home('nextButton')).toBeVisible()
  await back()
  await back()
  await work('nextButton').click()
  await host.key('next_btn_operative_acc').click()

  await host.turn('CollateralInfo.constructionTypeDropdown', 'บ้านเดี่ยว')
  await home('developerInput').fill('บ้านสวนริมคลอง')
  await home('projectNameInput').fill('สวนริมคลอง')
  await home('titleDeedNumberInput').fill('12345')
  await home('areaSizeInput').fill('6000')
  await home('estimatePriceInput').fill('450000000')
  await home('locationTextBox').click()
  await enterAddress()
  await home('signingDateInput').click()
  await host.key('OK').click()
  await home('collateralOwnerShipDropdown').click()
  await module.getByText('ผู้กู้เป็นเจ้าของคนเดียว').click()
  await host.key('collateralOwnershipSelection.confirmButton').click()
  await home('houseInstallmentOption1Radio').check()
  await home('multiPurposeOption0Radio').check()
  await home('fireInsuranceOption1Radio').check()
  await home('lifeInsuranceOption1Radio').check()
  await home('confirmationCheckbox').check()
  await home('nextButton').click()

  await host.turn('LoanInfoPageKey.durationInputTextField', '20 ปี')
  await loan('termAndConDescription').click()
  await host.key('accept_btn').click()
  for (const answer of [0, 1]) {
    await module.getByRole('radio', { name: 'ไม่ยินยอม', exact: true }).nth(answer).check()
  }
  await loan('submitButton').click()
  await host.key('ncbConsent.acceptButton').click()
  await host.key('ncbConsent.errorDialogSecondaryBtn').click()
  const password = module.getByLabel('รหัส OTP')
  await expect(password).toBeVisible()
  await password.fill(/\d{6}/.exec(await host.message.innerText())?.[0] ?? '')
  await host.key('VOSKSubmitResultPageKey.statusTrackingButton').click()
  await expect(module.getByText('ได้รับคำขอแล้ว')).toBeVisible()

  // Every page has told the bank about the same application.
  const told = (await host.sent('http')).map(({ body }) => String(body))
  const posted = told.filter((body) => /mutation/.test(body) && !/AcceptContent/.test(body))
  expect(posted.filter((body) => !body.includes('applicationId: \\"APP-1001\\"'))).toEqual([])
  expect(posted.findLast((body) => body.includes('postOperativeAccount'))).toContain(
    'repaymentAccountNo: \\"1112223334\\"',
  )
})
