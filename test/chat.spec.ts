import { test } from './host'
import { expect, test as onPhone } from './onPhone'

test('a home buyer asks a person, and another customer of the phone reads nothing of it', async ({
  host,
  page,
}) => {
  const { module } = host
  const desk = page.getByRole('group', { name: 'Home loan chat' })
  const agent = async (text: string) => {
    await desk.getByLabel('An agent writes').fill(text)
    await desk.getByLabel('An agent writes').press('Enter')
  }
  const chat = module.getByRole('button', { name: 'สอบถาม', exact: true }).last()
  const news = module.getByRole('button', { name: 'สอบถาม มีข้อความใหม่' }).last()
  const field = module.getByLabel('พิมพ์ข้อความ')

  await host.open({ story: 'home-loan-somebody-else' })
  await host.key('VOSKLanding.profileTile').click()
  await host.key('VOSKLoanStatusTracking.continueButton').waitFor()
  await chat.click()
  await expect(field).toBeDisabled()
  await module.getByRole('button', { name: 'เริ่มการสนทนา' }).click()
  await desk.getByRole('button', { name: 'Products' }).click()
  await module.getByRole('button', { name: 'สินเชื่อเพื่อที่อยู่อาศัย' }).click()
  await expect(module.getByRole('button', { name: 'สินเชื่อเพื่อที่อยู่อาศัย' })).toBeHidden()
  // The bank gets this answer in two lines; the customer reads it as it fits.
  await desk.getByRole('button', { name: 'Issues' }).click()
  const fireInsurance = 'การทำประกันอัคคีภัย / ประกันชีวิตคุ้มครองวงเงินสินเชื่อ'
  await module.getByRole('button', { name: fireInsurance }).click()
  await expect(module.getByRole('log').getByText(fireInsurance)).toBeVisible()
  await expect
    .poll(async () => (await host.sent('firestoreAddMessage')).at(-1)?.label)
    .toBe(fireInsurance.replace(/สินเชื่อ$/, '\nสินเชื่อ'))

  await agent('สวัสดีค่ะ')
  await field.fill('เบี้ยเท่าไร 😀')
  // What an agent writes moves no caret.
  await field.press('ArrowLeft')
  await field.press('ArrowLeft')
  await agent('มีอะไรให้ช่วยคะ')
  await module.getByText('มีอะไรให้ช่วยคะ').waitFor()
  await field.press('?')
  await expect(field).toHaveValue('เบี้ยเท่าไ?ร ')
  await host.expectAccessible()
  await module.getByRole('button', { name: 'ส่ง', exact: true }).click()
  await expect(module.getByText('เบี้ยเท่าไ?ร')).toBeVisible()
  await expect(field).toHaveValue('')

  await field.fill('ขอบคุณ')
  await module.getByRole('button', { name: 'ย่อหน้าต่างแชต' }).click()
  await chat.waitFor()
  // A message is news by its time, which counts seconds.
  await page.waitForTimeout(1000)
  await agent('ยินดีค่ะ')
  await news.click()
  await expect(module.getByText('ยินดีค่ะ')).toBeInViewport()
  await expect(field).toHaveValue('ขอบคุณ')
  await desk.getByRole('button', { name: 'Survey' }).click()
  await module.getByRole('button', { name: '5' }).click()
  await expect(module.getByText('5 คะแนน')).toBeVisible()
  await desk.getByRole('button', { name: 'End the chat' }).click()
  await expect(module.getByRole('button', { name: 'เริ่มการสนทนา' })).toBeVisible()
  await expect(field).toHaveValue('')

  await host.tell('home-loan-terms-accepted')
  await chat.click()
  await expect(module.getByRole('button', { name: 'เริ่มการสนทนา' })).toBeVisible()
  await expect(module.getByText('5 คะแนน')).toBeHidden()
})

onPhone(
  'the chat takes the whole screen, and its keyboard stays while a message is on its way',
  async ({ pickUp }) => {
    const phone = await pickUp({ story: 'home-loan-terms-accepted' })
    const { module, page } = phone
    const field = module.getByLabel('พิมพ์ข้อความ')
    const chat = module.getByRole('button', { name: 'สอบถาม' })
    await chat.waitFor()
    // The keyboard of the page below goes only now.
    await module.setViewportSize({ width: 360, height: 400 })
    await phone.press(chat)
    await field.waitFor()
    await module.setViewportSize({ width: 360, height: 740 })
    await expect.poll(async () => (await field.boundingBox())?.y).toBeGreaterThan(600)

    await phone.tapTwice(module.getByRole('button', { name: 'เริ่มการสนทนา' }), 50)
    await page.getByLabel('An agent writes').fill('สวัสดีค่ะ')
    await page.getByLabel('An agent writes').press('Enter')
    await field.tap()
    await module.keyboard.type('เบี้ยเท่าไร', { delay: 40 })
    await page.getByLabel('The chat’s answers').selectOption('silence')
    await phone.tapTwice(module.getByRole('button', { name: 'ส่ง', exact: true }))
    await expect(field).toBeFocused()
    expect(await phone.sent('firestoreAddMessage')).toHaveLength(1)
    expect(await phone.sent('firestoreAddRequest')).toHaveLength(1)
  },
)

test('each page offers the chat when the bank’s answer to it does', async ({ host }) => {
  const chat = host.module.getByRole('button', { name: 'สอบถาม' })
  await host.open({ story: 'home-loan-status-without-chat' })
  await host.key('VOSKLanding.profileTile').click()
  await host.key('VOSKLoanStatusTracking.continueButton').waitFor()
  await expect(chat).toBeHidden()
  await host.module.getByText('รายละเอียดสินเชื่อ').click()
  await expect(host.key('loanInfoDetail.liveChatButton')).toBeVisible()
  await host.key('loanInfoDetail.backButton').click()
  await host.key('VOSKLoanStatusTracking.continueButton').waitFor()
  await host.page.evaluate(() => window.phone.back())
  await expect(chat).toBeVisible()
})
