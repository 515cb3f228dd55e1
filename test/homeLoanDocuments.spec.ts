import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { expect, test } from './host'

const list = 'VOSKUploadDocListPageKey'
const upload = 'VOSKUploadDocPageKey'
const pdf = readFileSync('dev/bank/files/terms.pdf')

async function choose(page: Page, press: () => Promise<void>, name: string, buffer: Buffer) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press()])
  await chooser.setFiles([{ name, mimeType: '', buffer }])
}

const small = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)
/** The same picture, larger than the bank takes. */
const large = Buffer.concat([small, Buffer.alloc(1024 * 1024)])

test('on a bad line a home buyer sends a picture, a locked PDF file, an ID card and their shop, books the appraisal, and hands all in', async ({
  host,
  page,
}) => {
  // Six documents, one after the other.
  test.slow()
  // The bank gets these, and its answers are lost.
  await page.route('**/phone/http', async (route) => {
    const lost = /contract.PDF|deleteUploadDocument|postAppraisalSchedule|postSubmitDocument/
    if (!lost.test(route.request().postDataBuffer()?.toString() ?? '')) return route.fallback()
    await route.fetch()
    await route.fulfill({ status: 504, body: 'timeout' })
  })
  await host.open({ story: 'home-loan-status', camera: 'granted', photos: 'granted' })
  await host.key('VOSKLoanStatusTracking.continueButton').click()
  await expect(host.key(`${list}.sectionTitle`)).toBeVisible()
  await host.expectAccessible()
  await host.key(`${list}.nextButton`).click()

  const next = () => host.key(`${upload}.nextButton`).last().click()
  const add = async (code: string, way: string) => {
    await host.key(`${upload}.documentListAddButton_${code}`).first().click()
    await host.key(`${upload}.${way}Button`).click()
  }
  await next()
  await expect(host.key(`${upload}.documentListErrorMessage_1101`)).toBeVisible()
  await host.expectAccessible()
  await choose(page, () => add('1101', 'chooseFromGallery'), 'deed.PNG', large)
  await expect(host.key(`${upload}.uploadedDocLabel_F1`)).toHaveText('deed.jpg')
  await choose(page, () => add('1101', 'chooseFileFromStorage'), 'contract.PDF', pdf)
  await expect(host.key(`${upload}.PDFDialog.radioButtonL`)).toHaveAccessibleName('มีรหัสผ่าน')
  await host.key(`${upload}.PDFDialog.radioButtonL`).check()
  await expect(host.key(`${upload}.PDFDialog.buttonOK`)).toBeDisabled()
  await host.key(`${upload}.PDFDialog.passwordInput`).fill('0812')
  await host.expectAccessible()
  await host.key(`${upload}.PDFDialog.buttonOK`).click()
  await expect(host.key(`${upload}.uploadedDocLabel_F2`)).toHaveText('contract.PDF')
  await host.key(`${upload}.uploadedDocDeleteButton_F1`).click()
  await host.key(`${upload}.deletePopupRightButton`).click()
  await expect(host.key(`${upload}.uploadedDoc_F1`)).toHaveCount(0)
  await next()

  const schedule = (name: string) => host.key(`VOSKAppraisalSchedulePageKey.${name}`)
  await schedule('appraisalDateInput').click()
  await host.key('OK').click()
  await schedule('contactNameInput').fill('มาลี ใจดี')
  await schedule('contactPhoneNumberInput').fill('0812345678')
  await schedule('nextButton').click()
  await host.key('VOSKAppraisalScheduleSubmittedPageKey.nextButton').click()

  await add('2101', 'takePhoto')
  await expect(host.key('takePhoto.hintTitle')).toBeVisible()
  await host.expectAccessible()
  await host.key('takePhoto.captureButton').click()
  await expect(host.key('takePhoto.previewImage')).toBeVisible()
  await host.key('takePhoto.retakeButton').click()
  await host.key('takePhoto.captureButton').click()
  await expect(host.key('takePhoto.previewImage')).toBeVisible()
  await host.key('takePhoto.captureButton').click()
  await expect(host.key(`${upload}.uploadedDoc_F3`)).toBeVisible()
  await add('2102', 'takePhoto')
  await host.key('takePhoto.captureButton').click()
  await host.key('takePhoto.retakeButton').click()
  await host.key('takePhoto.captureButton').click()
  await host.key('takePhoto.usePhotoButton').click()
  await expect(host.key(`${upload}.uploadedDoc_F4`)).toBeVisible()
  await next()

  await add('4107', 'takePhoto')
  await expect(host.key('voskBusinessDocumentKey.description_front')).toBeVisible()
  await host.expectAccessible()
  await host.key('voskBusinessDocumentKey.buttonNext').click()
  await page.getByRole('button', { name: 'allow', exact: true }).click()
  await host.key('takePhoto.captureButton').click()
  await host.key('takePhoto.usePhotoButton').click()
  await expect(host.key(`${upload}.uploadedDoc_F5`)).toBeVisible()
  await choose(page, () => add('3102', 'chooseFileFromStorage'), 'income.pdf', pdf)
  await host.key(`${upload}.PDFDialog.buttonOK`).click()
  await expect(host.key(`${upload}.uploadedDoc_F6`)).toBeVisible()
  await next()

  await expect(host.key('reviewAttachedDoc.documentsListType0').first()).toContainText(
    'ทะเบียนบ้าน (1)',
  )
  await host.expectAccessible()
  await host.key('reviewAttachedDoc.sendButtonTitle').click()
  await page.getByRole('button', { name: 'accept' }).click()
  await expect(host.key('VOSKDocumentsSubmittedPageKey.submitDocumentSuccess')).toContainText(
    'L-2001',
  )
  await host.expectAccessible()

  const files = await host.received()
  expect(files.map(({ contentType }) => contentType.split('/')[1])).toEqual([
    'jpg',
    'pdf',
    'jpg',
    'jpg',
    'jpg',
    'pdf',
  ])
  expect(files[0]?.bytes.length).toBeLessThanOrEqual(1024 * 1024)
  expect(files[1]?.bytes).toEqual(pdf)
  // On its religion line the stored ID card is white; the camera of a test sees green.
  const photo = files[2]?.bytes.toString('base64')
  const white = await page.evaluate(async (photo) => {
    const card = await createImageBitmap(await (await fetch(`data:;base64,${photo}`)).blob())
    const canvas = new OffscreenCanvas(card.width, card.height)
    const pen = canvas.getContext('2d')
    pen?.drawImage(card, 0, 0)
    const dots = pen?.getImageData(0, 0, card.width, card.height).data ?? []
    const rows = new Set<number>()
    for (let dot = 0; dot < dots.length; dot += 4) {
      if (Math.min(dots[dot] ?? 0, dots[dot + 2] ?? 0) > 240)
        rows.add(Math.floor(dot / 4 / card.width))
    }
    return [Math.min(...rows) / card.height, rows.size / card.height]
  }, photo)
  expect(white[0]).toBeCloseTo(0.5 + 0.55 * (0.3398 - 0.5), 1)
  expect(white[1]).toBeCloseTo(0.55 * 0.3621, 1)

  // Nothing that was submitted can be gone back to.
  await page.evaluate(() => window.phone.back())
  await expect(host.key('VOSKLoanStatusTracking.continueButton')).toBeVisible()
  await expect(host.key(`${list}.nextButton`)).toHaveCount(0)
})

test('the bank asks for more documents, and says why', async ({ host }) => {
  await host.open({ story: 'home-loan-more-documents' })
  await expect(host.key(`${list}.personalDocReason_2_2102`)).toHaveText('ขอหน้าที่มีชื่อผู้กู้')
  await host.expectAccessible()
  await host.key(`${list}.nextButton`).click()
  await expect(host.key(`${upload}.pageTitle`)).toHaveText('แนบเอกสารยืนยันตัวตน')
  await host.key(`${upload}.backButton`).click()
  await expect(host.key(`${list}.nextButton`)).toBeVisible()
})

test('where the home needs no papers, the customer’s own are still asked for', async ({ host }) => {
  await host.open({ story: 'home-loan-known-home' })
  await host.key(`${list}.nextButton`).click()
  await expect(host.key(`${upload}.pageTitle`)).toHaveText('แนบเอกสารยืนยันตัวตน')
  await host.key(`${upload}.nextButton`).click()
  await expect(host.key(`${upload}.documentListErrorMessage_2101`)).toBeVisible()
})

test('a file that is long on its way holds nobody, and is asked for again', async ({
  host,
  page,
}) => {
  await host.open({ story: 'home-loan-known-home', photos: 'granted' })
  await host.key(`${list}.nextButton`).click()
  // The bank gets the file, and its answer never comes.
  await page.route('**/phone/http', async (route) => {
    if (!route.request().postData()?.includes('postUploadDocument')) return route.fallback()
    await route.fetch()
  })
  await host.key(`${upload}.documentListAddButton_2102`).click()
  const gallery = host.key(`${upload}.chooseFromGalleryButton`)
  await choose(page, () => gallery.click(), 'house.png', small)
  await expect(host.key('loadingCircle')).toBeVisible()
  await expect.poll(() => host.received()).toHaveLength(1)
  await page.evaluate(() => window.phone.back())
  await expect(host.key('loadingCircle')).toBeHidden()
  await expect(host.key(`${upload}.uploadedDocLabel_F1`)).toHaveText('house.png')
})
