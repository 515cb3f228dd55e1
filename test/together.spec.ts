import { expect, type Host, test } from './host'

const form = (host: Host, name: string) => host.key(`AddCoborrower.${name}`)

async function turn({ module }: Host, field: ReturnType<typeof form>, choice: string) {
  await field.click()
  await module.getByText(choice, { exact: true }).last().click()
  await module.getByRole('button', { name: 'เสร็จ' }).click()
}

async function tellAboutBrother(host: Host) {
  await turn(host, form(host, 'titleInput'), 'นาย')
  await form(host, 'firstnameInput').fill('สมชาย')
  await form(host, 'lastnameInput').fill('ใจดี')
  await form(host, 'dobInput').click()
  await host.key('textField').fill('03022533')
  await host.key('OK').click()
  await expect(form(host, 'dobInput')).toHaveText('03 ก.พ. 2533')
  await form(host, 'cidInput').fill('1101700230708')
  await form(host, 'mobileNoInput').fill('0812345678')
  await turn(host, form(host, 'relationshipInput'), 'พี่น้อง')
}

test('a home buyer adds a brother once, though the line breaks, and goes on', async ({
  host,
  page: phone,
}) => {
  const page = (name: string) => host.key(`VOSKCoborrowerDetailPageKey.${name}`)
  await host.open({ story: 'home-loan-together' })
  await expect(page('confirmButton')).toBeDisabled()
  await host.expectAccessible()
  await page('coborrowerMoreInformation').click()
  await expect(host.module.locator('canvas').first()).toBeVisible()
  await host.page.evaluate(() => window.phone.back())

  await page('addCoborrowerButton').click()
  await expect(form(host, 'addCoborrowerButton')).toBeDisabled()
  await tellAboutBrother(host)
  await host.expectAccessible()
  await form(host, 'addCoborrowerButton').click()
  await expect(page('coborrowerName_1')).toHaveText('นาย สมชาย ใจดี')
  await expect(page('coborrowerName_2')).toHaveCount(0)
  await host.expectAccessible()

  // The bank takes the brother away, and neither says so nor lists who is left.
  const answers = phone.getByLabel('The bank answers')
  await page('deleteIcon_1').click()
  await answers.selectOption('broken')
  await page('onDeleteDialogRightButton').click()
  await expect(page('singleActionDialogTitle')).toHaveText('ยังไม่ทราบผลการทำรายการ')
  await answers.selectOption('')
  await page('singleActionDialogAction').click()
  await expect(page('coborrowerName_1')).toHaveCount(0)

  await page('addCoborrowerButton').click()
  await tellAboutBrother(host)
  await form(host, 'addCoborrowerButton').click()
  await page('confirmButton').click()
  await expect(host.key('PersonalInfo.nextButton')).toBeVisible()
})

test('who is invited accepts the terms, then borrows too, and comes back another day', async ({
  host,
}) => {
  const page = (name: string) => host.key(`VOSKCoborrowerAcceptancePageKey.${name}`)
  await host.open({ story: 'home-loan-invited' })
  await host.readTerms()
  await host.key('termAndCon.acceptButton').click()
  await expect(page('loanAmountValue')).toHaveText('3,500,000.00')
  await expect(page('relationshipValue')).toHaveText('พี่น้อง')
  await host.expectAccessible()
  await page('btnDenie').click()
  await expect(page('custonDialogTitle')).toHaveText('ปฏิเสธการเป็นผู้กู้ร่วม')
  await page('custonDialogBottomBtn').click()
  await page('btnAccept').click()
  await page('custonDialogTopBtn').click()
  await expect(host.key('coBorrowerAccepted.content')).toContainText('15 ม.ค. 2570')
  await host.expectAccessible()
  await host.key('coBorrowerAccepted.button').click()
  await expect(host.key('PersonalInfo.nextButton')).toBeVisible()

  await host.tell('home-loan-invited-before')
  await expect(host.key('PersonalInfo.nextButton')).toBeVisible()
  const about = async () => {
    const questions = (await host.sent('http')).map(({ body }) => String(body))
    return questions.filter((body) => body.includes('inquiryPersonalInformation'))
  }
  await expect.poll(about).toEqual([expect.anything(), expect.stringContaining('APP-3001')])
})

test('who has accepted on another phone goes on with the same application', async ({ host }) => {
  await host.open({ story: 'home-loan-invited-before' })
  await expect(host.key('PersonalInfo.nextButton')).toBeVisible()
  await expect
    .poll(async () => (await host.sent('http')).map(({ body }) => String(body)))
    .toContainEqual(expect.stringContaining('inquiryPersonalInformation (appId: \\"APP-3001\\"'))
})

for (const [story, page, ...words] of [
  ['home-loan-waits', 'VOSKWaitCoborrowerPageKey', '30 ธ.ค. 2569 - 10:00', '6 ม.ค. 2570'],
  ['home-loan-with-newcomer', 'VOSKNoneWkrCoborrowerPageKey', '28 ธ.ค. 2569 - 10:00'],
]) {
  test(`${story}: who comes back another day reads the same`, async ({ host }) => {
    await host.open({ story })
    await host.key('VOSKLanding.featureTile_2').click()
    await host.key('ProductSelection.productCard_1').click()
    for (const text of words) await expect(host.key(`${page}.html`)).toContainText(text)
    await host.expectAccessible()
  })
}

test('who waits for longer than any calendar lasts can read so', async ({ host, page }) => {
  await page.route('**/phone/http', async (route) => {
    const response = await route.fetch()
    const body = (await response.text()).replace(/(coBorrowerPeriod\W+)7/, '$1999999999999')
    await route.fulfill({ response, body })
  })
  await host.open({ story: 'home-loan-waits' })
  await host.key('VOSKLanding.featureTile_2').click()
  await host.key('ProductSelection.productCard_1').click()
  await expect(host.key('VOSKWaitCoborrowerPageKey.html')).toContainText('30 ธ.ค. 2569 - 10:00')
  // An answer may still be on its way.
  await page.unrouteAll({ behavior: 'ignoreErrors' })
})

test('after a decline the customer invites another one', async ({ host }) => {
  const page = (name: string) => host.key(`VOSKChangeCoborrowerDeclinePageKey.${name}`)
  await host.open({ story: 'home-loan-declined' })
  await expect(page('html')).toContainText('ผู้กู้ร่วมปฏิเสธคำขอ')
  await host.expectAccessible()
  await page('changeCoborrowerButton').click()
  await tellAboutBrother(host)
  await form(host, 'addCoborrowerButton').click()
  await expect(host.key('VOSKWaitCoborrowerPageKey.html')).toBeVisible()
  await expect(page('html')).toHaveCount(0)
})
