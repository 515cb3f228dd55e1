import { readFileSync } from 'node:fs'
import { expect, test } from './host'

test('the document of a link is read and kept on the phone', async ({ host, page }) => {
  await host.open({ story: 'pdf' })
  const reading = host.module.getByRole('region', { name: 'สรุปข้อมูลผลิตภัณฑ์' })
  await expect(reading.locator('canvas').first()).toBeVisible()
  await host.expectAccessible()

  /** Answers the phone once the page is covered: nobody reads as quickly as a test does. */
  const answer = async (name: string) => {
    await expect(host.key('loadingOverlay')).toBeVisible()
    await page.getByRole('button', { name }).click()
  }

  const download = host.module.getByRole('button', { name: 'ดาวน์โหลด' })
  for (const _refusal of [1, 2]) {
    await download.click()
    await answer('don’t allow')
  }
  await host.key('pdf_viewer.btnPopupSecondary').click()
  await page.getByRole('checkbox', { name: 'photos' }).check()
  await page.getByRole('button', { name: 'Return to the module' }).click()
  await download.click()
  await expect(host.key('landing.toast.success_toast')).toBeVisible()
  const [saved] = await host.sent('saveFile')
  const file = readFileSync(`.dev/phone/downloads/${saved?.name}`)
  expect(file.equals(readFileSync('dev/bank/files/terms.pdf'))).toBe(true)

  await host.module.getByRole('button', { name: 'ย้อนกลับ' }).click()
  await expect.poll(() => host.sent('close')).toHaveLength(1)
})

for (const [name, link] of [
  ['isn’t there', 'radezi://landing/pdfviewer?url=/missing.pdf'],
  ['has no address', 'radezi://landing/pdfviewer'],
] as const) {
  test(`a document that ${name} leads back`, async ({ host }) => {
    await host.open({ story: 'pdf', deepLink: link })
    await host.key('pdf_viewer.btnPopupPrimary').click()
    await expect.poll(() => host.sent('close')).toHaveLength(1)
  })
}

test('a document is kept only when its link allows it', async ({ host }) => {
  await host.open({ story: 'pdf', deepLink: 'radezi://landing/pdfviewer?url=/terms.pdf' })
  await expect(
    host.module.getByRole('region', { name: 'เอกสาร' }).locator('canvas').first(),
  ).toBeVisible()
  await expect(host.module.getByRole('button', { name: 'ดาวน์โหลด' })).toBeHidden()
})

test('however long its title is, a document stays in sight', async ({ host }) => {
  const title = 'สรุปข้อมูลผลิตภัณฑ์ '.repeat(40)
  await host.open({
    story: 'pdf',
    deepLink: `radezi://landing/pdfviewer?url=/terms.pdf&title=${title}`,
  })
  await host.module.locator('canvas').first().waitFor()
  const bar = await host.module.getByRole('banner').boundingBox()
  expect(bar?.height).toBeLessThan(100)
})
