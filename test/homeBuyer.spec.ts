import { expect, type Host, test } from './host'

async function enterAddress(host: Host) {
  await host.key('input_house_number_input').fill('7')
  await host.key('input_moo_input').fill('4')
  await host.key('province_and_address_search').click()
  for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
    await host.module.getByRole('button', { name, exact: true }).click()
  }
  await host.key('next_btn').click()
}

async function tellOfWork(host: Host) {
  await host.turn('OccupationInfo.employeeCharDropdown', 'เต็มเวลา')
  await host.turn('OccupationInfo.lengthEmpCurrentTextField', '3 ปี', '5 เดือน')
  await host.turn('OccupationInfo.lengthEmpTextField', '>10 ปี')
  await host.key('OccupationInfo.nextButton').click()
}

/** From the loan's terms to the password, which submits the application. */
async function submit(host: Host) {
  const { module } = host
  await host.key('LoanInfoPageKey.termAndConDescription').click()
  await host.key('accept_btn').click()
  for (const answer of [0, 1]) {
    await module.getByRole('radio', { name: 'ไม่ยินยอม', exact: true }).nth(answer).check()
  }
  await module.getByRole('button', { name: 'ส่งคำขอสินเชื่อ' }).click()
  await host.key('ncbConsent.acceptButton').click()
  await host.key('ncbConsent.errorDialogSecondaryBtn').click()
  const password = module.getByLabel('รหัส OTP')
  await expect(password).toBeVisible()
  await password.fill(/\d{6}/.exec(await host.message.innerText())?.[0] ?? '')
}

/** Checks that every page has told the bank about the same application. */
async function expectOneApplication(host: Host, applicationId: string) {
  const told = (await host.sent('http')).map(({ body }) => String(body))
  const posted = told.filter((body) => /mutation/.test(body) && !/AcceptContent/.test(body))
  const named = `applicationId: \\"${applicationId}\\"`
  expect(posted.filter((body) => !body.includes(named))).toEqual([])
  return posted
}

test('a home buyer walks the whole road, leaves it once, and submits one application', async ({
  host,
}) => {
  const { module, page } = host
  const back = () => page.evaluate(() => window.phone.back())
  const person = (name: string) => host.key(`PersonalInfo.${name}`)
  const work = (name: string) => host.key(`OccupationInfo.${name}`)
  const home = (name: string) => host.key(`CollateralInfo.${name}`)

  await host.open({ story: 'home-loan' })
  await host.readTerms()
  await host.key('termAndCon.acceptButton').click()
  await host.key('VOSKLanding.featureTile_2').click()
  await host.key('ProductSelection.productCard_1').click()
  await host.key('productIntro.applyButton').click()
  await host.key('VOSKCoborrowerDetailPageKey.skipButton').click()

  await person('personalMailingAddressInput').click()
  await enterAddress(host)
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

  await tellOfWork(host)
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
  await enterAddress(host)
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
  await submit(host)
  await host.key('VOSKSubmitResultPageKey.statusTrackingButton').click()
  await expect(module.getByText('ได้รับคำขอแล้ว')).toBeVisible()

  const posted = await expectOneApplication(host, 'APP-1001')
  expect(posted.findLast((body) => body.includes('postOperativeAccount'))).toContain(
    'repaymentAccountNo: \\"1112223334\\"',
  )
})

test('who is invited to borrow too walks a road of their own to its end', async ({ host }) => {
  const home = (name: string) => host.key(`CollateralInfo.${name}`)
  await host.open({ story: 'home-loan-invited' })
  await host.readTerms()
  await host.key('termAndCon.acceptButton').click()
  await host.key('VOSKCoborrowerAcceptancePageKey.btnAccept').click()
  await host.key('VOSKCoborrowerAcceptancePageKey.custonDialogTopBtn').click()
  await host.key('coBorrowerAccepted.button').click()

  await expect(host.key('PersonalInfo.title')).toHaveText('ข้อมูลผู้กู้ร่วม')
  await host.key('PersonalInfo.personalMailingAddressInput').click()
  await enterAddress(host)
  await host.key('PersonalInfo.nextButton').click()
  await tellOfWork(host)
  await home('houseInstallmentOption1Radio').check()
  await home('lifeInsuranceOption1Radio').check()
  await home('confirmationCheckbox').check()
  await home('nextButton').click()
  await submit(host)
  await expect(host.key('VOSKSubmitResultCoborrowerPageKey.textArea')).toBeVisible()
  await expectOneApplication(host, 'APP-3001')
})
