import { readFileSync, writeFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { expect, test } from './host'

const tile = 'loyalty.documentUpload.tileDocumentItem'
const begin = 'loyalty.uploadDocumentInstructionPageKey'
const upload = 'loyalty.common.ctaButton'
const submit = 'loyalty.fileReview.submitInfoButton'
const typed = 'loyalty.common.customTextField.textField2'

const pdf = readFileSync('dev/bank/files/terms.pdf')

/** Chooses files of the disk: a busy machine would take minutes to hand the browser the bytes of a large one. */
async function choose(page: Page, press: () => Promise<void>, files: [string, Buffer][]) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press()])
  const paths = files.map(([name, bytes]) => {
    const path = test.info().outputPath(name)
    writeFileSync(path, bytes)
    return path
  })
  await chooser.setFiles(paths)
}

test('a borrower photographs a payslip, adds a file, and sends again what the line has lost', async ({
  host,
  page,
}) => {
  const { module } = host
  await host.open({ story: 'documents', camera: 'granted' })
  await expect(host.key(tile)).toHaveText([/รับ 80 เหรียญ$/, /รับ 30 เหรียญ$/, /รับ 50 เหรียญ$/])
  await host.expectAccessible()
  await host.key('loyalty.openBottomSheet').click()
  await expect(module.getByRole('dialog')).toContainText('ใช้เหรียญทำอะไรได้บ้าง')
  await host.expectAccessible()
  await module.getByRole('button', { name: 'ปิด' }).click({ position: { x: 9, y: 9 } })
  // A picture that is late pushes nothing away when it comes.
  await page.route('**/salary_accepted.svg', () => undefined)
  await host.key(tile).first().click()
  expect(await host.key('loyalty.acceptedImg').boundingBox()).toMatchObject({ height: 104 })
  await host.expectAccessible()
  await host.key(begin).click()

  await host.key('loyalty.salaryCertificate').check()
  await expect(module.getByLabel('รายได้ตามเอกสาร')).toBeVisible()
  await expect(host.key('loyalty.payslip')).toHaveAccessibleName('สลิปเงินเดือน')
  await host.key('loyalty.payslip').check()
  await host.key('loyalty.btTitle').selectOption('รายเดือน')
  await host.key('salary.text.box.field').fill('25000.5')
  await expect(host.key(upload)).toBeDisabled()
  await host.expectAccessible()

  // A day that never was, one that is too old, and one from the calendar.
  await host.key('loyalty.dateField').click()
  await host.expectAccessible()
  await host.key('edit').click()
  await expect(host.key('textField')).toBeFocused()
  await page.keyboard.type('31022567')
  await host.key('OK').click()
  await expect(module.getByText('ต้องเป็นวัน/เดือน/ปี พ.ศ.')).toBeVisible()
  await host.expectAccessible()
  await host.key('textField').fill('29/02/2567')
  await expect(module.getByText('วันที่ออกเอกสารต้องผ่านมาไม่เกิน 6 เดือน')).toBeVisible()
  await host.key('edit').click()
  await module.getByRole('button', { name: 'เดือนก่อนหน้า' }).click()
  await expect(module.getByRole('button', { name: 'เดือนถัดไป' })).toBeEnabled()
  const month = module.locator(':not([inert]) > [role="radiogroup"]')
  await month.getByRole('radio', { name: / 15 / }).check()
  await host.key('OK').click()
  await expect(host.key('loyalty.dateField')).toHaveText(/^15 /)

  await host.key(upload).click()
  await host.expectAccessible()
  await module.getByRole('button', { name: 'ถ่ายรูป' }).click()
  await page.getByRole('button', { name: 'take the picture' }).click()
  await module.getByRole('button', { name: 'อัปโหลดเพิ่มด้วยวิธีอื่น' }).click()
  await choose(page, () => module.getByRole('button', { name: 'เลือกไฟล์' }).click(), [
    ['slip.pdf', pdf],
  ])
  await page.route('**/phone/http', (route) => route.abort(), { times: 1 })
  await page.setViewportSize({ width: 1200, height: 600 })
  await host.key('sd').click()

  const files = module.getByRole('listitem')
  await expect(files).toHaveText([/photo-\d+\.jpg.*ไม่สำเร็จ/, /slip\.pdf.*พร้อมส่ง/])
  await expect(module.getByRole('button', { name: 'ลองอีกครั้ง' })).toBeInViewport()
  await expect(module.getByText('25,000.50 บาท')).toBeVisible()
  await expect(host.key(submit)).toBeDisabled()
  await host.expectAccessible()
  await module.getByRole('button', { name: 'ลองอีกครั้ง' }).click()
  await host.key(submit).click()
  await expect(module.getByText(/คุณจะได้รับ 80 เหรียญ/)).toBeVisible()
  await host.expectAccessible()

  const photo = await page.evaluate(() => {
    const read = window.phone.calls.value.filter(({ method }) => method === 'readFile')
    const [{ result }] = read.map(({ answer }) => answer) as [{ result: ArrayBuffer }]
    return Array.from(new Uint8Array(result))
  })
  const received = await host.received()
  expect(received.map(({ bytes }) => bytes)).toEqual([pdf, Buffer.from(photo)])

  await host.key('loyalty.backToHomeButton').click()
  await expect(host.key(tile).first()).toContainText('อยู่ระหว่างการตรวจสอบ')
  await host.key('upload.home.back.Button').click()
  await expect(host.key('landing.appbar')).toBeVisible()
})

test('what the bank wouldn’t take is refused with words, until a house is registered', async ({
  host,
  page,
}) => {
  const { module } = host
  await host.open({ story: 'documents', photos: 'granted' })
  await host.key(tile).nth(1).click()
  await host.key(begin).click()
  await host.key('loyalty.btTitle').selectOption('บ้าน')
  await host.key(typed).fill('0123456789')
  await module.getByText('ผู้อาศัย', { exact: true }).click()
  await module.getByLabel('วันเดือนปีที่กำหนดบ้านเลขที่').selectOption('2545')
  await expect(module.getByText('ไม่มีเลขรหัสประจำบ้านนี้')).toBeVisible()
  await expect(host.key(upload)).toBeDisabled()
  await host.key(typed).fill('01234567890x')

  const gallery = () => module.getByRole('button', { name: 'เลือกรูปภาพ' }).click()
  const png = Buffer.from([0x89, 0x50, 0x4e, 0x47])
  const jpg = Buffer.from([0xff, 0xd8, 0xff, 0xe0])
  const large = Buffer.concat([jpg, Buffer.alloc(10_000_000)])
  for (const [name, buffer] of [
    ['trick.jpg', png],
    ['large.jpg', large],
  ] as const) {
    await host.key(upload).click()
    await choose(page, gallery, [[name, buffer]])
    await expect(host.key('loyalty.uploadError.textWidget')).toContainText(name)
    await host.expectAccessible()
    await module.getByRole('button', { name: 'อัปโหลดเอกสารอีกครั้ง' }).click()
  }
  await host.key(upload).click()
  await choose(
    page,
    gallery,
    ['1', '2', '3', '4'].map((name) => [`${name}.jpg`, jpg]),
  )
  await expect(module.getByRole('dialog').last()).toContainText('ไม่เกิน 3 รูปภาพ')
  await choose(page, () => host.key('dd').click(), [['1.jpg', jpg]])
  await host.key('sd').click()
  await expect(module.getByText('01234567890')).toBeVisible()
  await host.key(submit).click()
  await host.key('loyalty.backToHomeButton').click()
  await expect(host.key(tile).nth(1)).toContainText('อยู่ระหว่างการตรวจสอบ')
  expect((await host.received()).map(({ bytes }) => bytes)).toEqual([jpg])
})

test('the last document, a vehicle’s, leaves nothing to send', async ({ host, page }) => {
  const { module } = host
  await host.open({ story: 'documents-last' })
  await host.key(tile).last().click()
  await host.key(begin).click()
  await host.key('loyalty.btVehicleTypeDropdown').selectOption('รถจักรยานยนต์')
  await host.key(typed).fill('1กก AB 1234')
  await host.key('loyalty.provinceDropdown').click()
  await module.getByRole('searchbox').fill('เชียง')
  await host.expectAccessible()
  await module.getByRole('button', { name: 'เชียงใหม่' }).click()
  await module.getByLabel('ปีที่จดทะเบียน').selectOption('2560')
  await host.key('loyalty.btBrandDropdown').selectOption('HONDA')
  await host.expectAccessible()
  await host.key(upload).click()

  // Whoever keeps the camera to themselves takes another way.
  await module.getByRole('button', { name: 'ถ่ายรูป' }).click()
  await page.getByRole('button', { name: 'don’t allow' }).click()
  await expect(module.getByRole('dialog').last()).toContainText('ไม่สามารถถ่ายรูปเอกสารได้')
  await module.getByRole('button', { name: 'อัปโหลดด้วยวิธีอื่น' }).click()
  await choose(page, () => module.getByRole('button', { name: 'เลือกไฟล์' }).click(), [
    ['1.pdf', pdf],
    ['2.pdf', pdf],
    ['3.PDF', pdf],
  ])
  await expect(module.getByText('1กก 1234')).toBeVisible()
  await host.key(submit).click()
  await host.key('loyalty.backToHomeButton').click()
  await expect(module.getByText('คุณอัปโหลดเอกสารครบแล้ว')).toBeVisible()
  await host.expectAccessible()
  await host.key('loyalty.all-upload').click()
  await expect(host.key('landing.appbar')).toBeVisible()
})
