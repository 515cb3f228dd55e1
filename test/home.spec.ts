import { test } from './host'
import { expect, test as testOnPhone } from './onPhone'

const key = (name: string) => `CollateralInfo.${name}`

test('a home buyer describes a new home, and finds it all again', async ({ host }) => {
  const { module, page } = host
  const find = async (field: string, name: string) => {
    await host.key(key(field)).pressSequentially(name)
    await module.getByRole('option', { name }).click()
  }
  /** What the bank got of the home, each time. */
  const posted = async () => {
    const bodies = (await host.sent('http')).map(({ body }) => String(body))
    return bodies.filter((body) => body.includes('postCollateralInformation'))
  }

  await host.open({ story: 'home-loan-home' })
  await host.turn(key('constructionTypeDropdown'), 'บ้านเดี่ยว')
  await find('developerInput', 'ลำพูพัฒนา')
  await find('projectNameInput', 'ลำพูวิลล์ ราชพฤกษ์')
  await host.key(key('estimatePriceInput')).pressSequentially('450000000')
  await host.turn(key('parcelNumberDropdown'), 'A13')
  await host.turn(key('housePlanDropdown'), 'ลีลาวดี')
  await expect(host.key(key('areaSizeInput'))).toHaveValue('52.50')
  await host.key(key('areaSizeInput')).selectText()
  await host.key(key('areaSizeInput')).pressSequentially('6000')
  await host.key(key('houseInstallmentOption1Radio')).check()
  await expect(host.key(key('multiPurposeOption0Radio'))).toHaveAccessibleName('ต้องการ')
  await host.key(key('multiPurposeOption0Radio')).check()
  await host.key(key('fireInsuranceOption0Radio')).check()
  await host.key(key('lifeInsuranceOption0Radio')).check()
  await expect(host.key(key('lifeInsuranceCoverageOption1Radio'))).toHaveAccessibleName(
    'คุ้มครองบางส่วน',
  )
  await host.key(key('lifeInsuranceCoverageOption1Radio')).check()
  await host.key(key('confirmationCheckbox')).check()
  await host.expectAccessible()

  await host.key(key('nextButton')).click()
  await module.getByRole('button', { name: 'ตกลง' }).click()
  await expect(host.key(key('locationTextBox'))).toBeFocused()
  await host.key(key('locationTextBox')).click()
  await host.key('input_house_number_input').pressSequentially('7')
  await host.key('input_moo_input').pressSequentially('4')
  await host.key('input_unit_input').pressSequentially('12')
  await host.key('input_floor_input').pressSequentially('3')
  await host.key('input_village_input').pressSequentially('ตึกฟ้า')
  await host.key('text_field_province_and_address_search').click()
  for (const name of ['เชียงใหม่', 'แม่ริม', 'ริมใต้']) {
    await module.getByRole('button', { name, exact: true }).click()
  }
  await host.key('next_btn').click()
  await expect(host.key(key('locationTextBox'))).toContainText('ห้อง 12 ชั้น 3')
  await host.key(key('collateralOwnerShipDropdown')).click()
  await module.getByText('ผู้กู้เป็นเจ้าของคนเดียว').click()
  await host.key('collateralOwnershipSelection.confirmButton').click()
  await host.key(key('signingDateInput')).click()
  await host.key('OK').click()
  await host.key(key('nextButton')).click()
  await expect(host.key(key('nextButton'))).toBeHidden()
  const [first] = await posted()
  expect(first).toMatch(/multiPurposeLoan: ."Y.*lifeInsuranceCoverage: ."1/)
  expect(JSON.parse(first ?? '').query).toContain(
    'parcelLandNumber: "A13", housePlan: "ลีลาวดี", titleDeedNumber: "", areaSize: "60.00"',
  )

  // Another day the bank knows it, and what the customer sees goes out again as it was.
  await page.evaluate(() => window.phone.back())
  await page.evaluate(() => window.phone.back())
  await host.key('next_btn_operative_acc').click()
  await expect(host.key(key('housePlanDropdown'))).toHaveText('ลีลาวดี')
  await expect(host.key(key('collateralOwnerShipDropdown'))).toHaveText('ผู้กู้เป็นเจ้าของคนเดียว')
  await host.key(key('nextButton')).click()
  await expect(host.key(key('nextButton'))).toBeHidden()
  expect((await posted())[1]).toBe(first)
})

testOnPhone('what is typed stays in its own field', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-loan-home' })
  await phone.type(key('developerInput'), 'บ้านเรา')
  await phone.type(key('projectNameInput'), 'สวนเรา')
  await expect(phone.key(key('developerInput'))).toHaveValue('บ้านเรา')
  await expect(phone.key(key('projectNameInput'))).toHaveValue('สวนเรา')
})

testOnPhone(
  'a tap on a name finishes its field, and what it brings pushes no other away',
  async ({ pickUp }) => {
    const phone = await pickUp({ story: 'home-loan-home', way: '1000' })
    const { module } = phone
    const field = (name: string) => phone.key(key(name))
    const choose = async (name: string, option: string) => {
      await phone.press(field(name))
      await phone.press(module.getByRole('option', { name: option }))
      await expect(field(name)).not.toBeFocused()
    }
    await field('developerInput').waitFor()
    // The keyboard is open.
    await module.setViewportSize({ width: 360, height: 440 })
    await choose('developerInput', 'ธารทองเรียลตี้')
    await choose('projectNameInput', 'ริมธาร คอนโด อ่อนนุช')
    await expect(field('parcelNumberDropdown')).toBeVisible()

    await phone.press(field('developerInput'))
    await phone.press(field('developerClearIcon'))
    await expect(field('projectNameInput')).toHaveValue('')
    await phone.press(module.getByRole('option', { name: 'ลำพูพัฒนา' }))
    await choose('projectNameInput', 'ลำพูวิลล์ ราชพฤกษ์')
    await phone.press(field('parcelNumberDropdown'))
    await phone.press(module.getByRole('button', { name: 'เสร็จ' }))
    await phone.press(field('areaSizeInput'))
    const place = await field('areaSizeInput').boundingBox()
    await expect(field('housePlanDropdown')).toBeAttached()
    expect(await field('areaSizeInput').boundingBox()).toEqual(place)
  },
)

testOnPhone('what a press brings onto a long page comes into sight', async ({ pickUp }) => {
  const phone = await pickUp({ story: 'home-equity-home' })
  await phone.press(phone.module.getByRole('button', { name: 'เพิ่มทรัพย์สิน' }))
  await phone.press(key('referenceSection'))
  await expect(phone.key(key('reference2Input'))).toBeInViewport({ ratio: 1 })
  await phone.back()
  await expect(phone.key(key('carouselCardList'))).toBeInViewport({ ratio: 1 })
})

testOnPhone(
  'who goes back too far and corrects their work finds the home that they chose',
  async ({ pickUp }) => {
    testOnPhone.slow()
    const phone = await pickUp({ story: 'home-equity-home', way: '1000' })
    const { module } = phone
    const bodies = async () => (await phone.sent('http')).map(({ body }) => String(body))
    /** What the bank has of the home. */
    const posted = async () => {
      const body = (await bodies()).findLast((body) => body.includes('postCollateralInformation'))
      const names =
        /(projectName|titleDeedNumber|estimatePrice|addressNumber|residentialStatus): "[^"]*"/g
      return JSON.parse(body ?? '').query.match(names)
    }
    const next = async () => {
      await phone.press(key('nextButton'))
      await expect(phone.key(key('nextButton'))).toBeHidden()
    }

    await phone.press(key('carouselCardList-1'))
    await phone.type(key('titleDeedNumberInput'), '12345')
    await phone.type(key('areaSizeInput'), '6000')
    await phone.type(key('estimatePriceInput'), '200000000')
    await phone.press(key('collateralOwnerShipDropdown'))
    await phone.press(module.getByText('ผู้กู้เป็นเจ้าของคนเดียว'))
    await phone.press('collateralOwnershipSelection.confirmButton')
    await phone.press(key('residentialOption0Radio'))
    await phone.press(key('collateralStatusOption1Radio'))
    await phone.press(key('fireInsuranceOption1Radio'))
    await phone.press(key('lifeInsuranceOption1Radio'))
    await phone.press(key('confirmationCheckbox'))
    await next()
    const first = await posted()

    await phone.back()
    await phone.back()
    await phone.back()
    await phone.press('OccupationInfo.workAddressTextBox')
    await phone.type('input_house_number_input', '7')
    await phone.press('next_btn')
    await phone.press('OccupationInfo.nextButton')
    await phone.press('next_btn_operative_acc')
    await expect(phone.key(key('projectNameInput'))).toHaveValue('ริมธาร เรสซิเดนซ์')
    await next()
    expect(await posted()).toEqual(first)
  },
)
