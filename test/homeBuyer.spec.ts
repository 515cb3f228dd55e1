import { expect, type Host, test } from './host'
import { test as onPhone } from './onPhone'

async function enterAddress(host: Host) {
  await host.type('input_house_number_input', '7')
  await host.type('input_moo_input', '4')
  await host.press('text_field_province_and_address_search')
  for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
    await host.press(host.module.getByRole('button', { name, exact: true }))
  }
  await host.press('next_btn')
}

async function tellOfWork(host: Host) {
  await host.turn('OccupationInfo.employeeCharDropdown', 'เต็มเวลา')
  await host.turn('OccupationInfo.lengthEmpCurrentTextField', '3 ปี', '5 เดือน')
  await host.turn('OccupationInfo.lengthEmpTextField', '>10 ปี')
  await host.press('OccupationInfo.nextButton')
}

/** From the loan's terms to the password, which submits the application. */
async function submit(host: Host) {
  const { module } = host
  const send = module.getByRole('button', { name: 'ส่งคำขอสินเชื่อ' })
  await expect(send).toBeDisabled()
  await host.press(module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }))
  await host.press('accept_btn')
  for (const answer of [0, 1]) {
    await host.press(module.getByRole('radio', { name: 'ไม่ยินยอม', exact: true }).nth(answer))
  }
  await host.press(send)
  await host.press('ncbConsent.acceptButton')
  await host.press('ncbConsent.errorDialogSecondaryBtn')
  const password = module.getByLabel('รหัส OTP')
  await expect(password).toBeVisible()
  await password.pressSequentially(/\d{6}/.exec(await host.message.innerText())?.[0] ?? '')
}

/** Checks that every page has told the bank about the same application. */
async function expectOneApplication(host: Host, applicationId: string) {
  const told = (await host.sent('http')).map(({ body }) => String(body))
  const posted = told.filter((body) => /mutation/.test(body) && !/AcceptContent/.test(body))
  const named = `applicationId: \\"${applicationId}\\"`
  expect(posted.filter((body) => !body.includes(named))).toEqual([])
  return posted
}

onPhone(
  'a home buyer walks the whole road, leaves it once, and submits one application',
  async ({ pickUp }) => {
    onPhone.slow()
    const host = await pickUp({ story: 'home-loan' })
    const { module } = host
    const person = (name: string) => host.key(`PersonalInfo.${name}`)
    const work = (name: string) => host.key(`OccupationInfo.${name}`)
    const home = (name: string) => host.key(`CollateralInfo.${name}`)

    await host.readTerms()
    await host.press('termAndCon.acceptButton')
    await host.press('VOSKLanding.featureTile_2')
    await host.press('ProductSelection.productCard_1')
    await host.press('productIntro.applyButton')
    await host.press('VOSKCoborrowerDetailPageKey.skipButton')

    await host.press(person('personalMailingAddressInput'))
    await enterAddress(host)
    await host.press(person('nextButton'))

    // Page by page back to the products, where the bank knows that an application has begun.
    await expect(work('nextButton')).toBeVisible()
    await host.back()
    await expect(person('personalMailingAddressInput')).toContainText('ริมใต้')
    await host.back()
    await expect(host.key('VOSKCoborrowerDetailPageKey.skipButton')).toBeVisible()
    await host.back()
    await expect(host.key('productIntro.applyButton')).toBeVisible()
    await host.back()
    await host.press('ProductSelection.productCard_1')
    await expect(person('personalMailingAddressInput')).toContainText('ริมใต้')
    await host.press(person('nextButton'))

    await tellOfWork(host)
    // Two accounts look the same.
    await host.press('repayment_acc_list-1')
    await host.press('next_btn_operative_acc')
    await expect(home('nextButton')).toBeVisible()
    await host.back()
    await host.back()
    await host.press(work('nextButton'))
    await host.press('next_btn_operative_acc')

    await host.turn('CollateralInfo.constructionTypeDropdown', 'บ้านเดี่ยว')
    await host.type(home('developerInput'), 'บ้านสวนริมคลอง')
    await host.type(home('projectNameInput'), 'สวนริมคลอง')
    await host.type(home('titleDeedNumberInput'), '12345')
    await host.type(home('areaSizeInput'), '6000')
    await host.type(home('estimatePriceInput'), '450000000')
    await host.press(home('locationTextBox'))
    await enterAddress(host)
    await host.press(home('signingDateInput'))
    await host.press('OK')
    await host.press(home('collateralOwnerShipDropdown'))
    await host.press(module.getByText('ผู้กู้เป็นเจ้าของคนเดียว'))
    await host.press('collateralOwnershipSelection.confirmButton')
    await host.press(home('houseInstallmentOption1Radio'))
    await host.press(home('multiPurposeOption0Radio'))
    await host.press(home('fireInsuranceOption1Radio'))
    await host.press(home('lifeInsuranceOption1Radio'))
    await host.press(home('confirmationCheckbox'))
    await host.press(home('nextButton'))

    await host.turn('LoanInfoPageKey.durationInputTextField', '20 ปี')
    await submit(host)
    await host.press('VOSKSubmitResultPageKey.statusTrackingButton')
    await expect(module.getByText('ได้รับคำขอแล้ว')).toBeVisible()

    const posted = await expectOneApplication(host, 'APP-1001')
    expect(posted.findLast((body) => body.includes('postOperativeAccount'))).toContain(
      'repaymentAccountNo: \\"1112223334\\"',
    )
  },
)

test('who is invited to borrow too walks a road of their own to its end', async ({ host }) => {
  const home = (name: string) => host.key(`CollateralInfo.${name}`)
  await host.open({ story: 'home-loan-invited' })
  await host.readTerms()
  await host.press('termAndCon.acceptButton')
  await host.press('VOSKCoborrowerAcceptancePageKey.btnAccept')
  await host.press('VOSKCoborrowerAcceptancePageKey.custonDialogTopBtn')
  await host.press('coBorrowerAccepted.button')

  await expect(host.key('PersonalInfo.title')).toHaveText('ข้อมูลผู้กู้ร่วม')
  await host.press('PersonalInfo.personalMailingAddressInput')
  await enterAddress(host)
  await host.press('PersonalInfo.nextButton')
  await tellOfWork(host)
  await host.press(home('houseInstallmentOption1Radio'))
  // Who applies wants money beside the home.
  await expect(host.module.getByText('ต้องการ', { exact: true })).toBeVisible()
  await host.press(home('lifeInsuranceOption1Radio'))
  await host.press(home('confirmationCheckbox'))
  await host.press(home('nextButton'))
  await submit(host)
  await expect(host.key('VOSKSubmitResultCoborrowerPageKey.textArea')).toBeVisible()
  await expectOneApplication(host, 'APP-3001')
})
