import { expect, test } from './host'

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
