import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import type { Frame, Page } from '@playwright/test'
import type { BareModule } from './bareModule'
import { expect, test } from './host'

declare global {
  interface Window extends BareModule {}
}

const source = (file: string) => `/@fs${fileURLToPath(new URL(file, import.meta.url))}`

async function openPhone(page: Page) {
  const scripts = ['"/connect.js"', `"${source('bareModule.ts')}" type="module"`]
  const body = scripts.map((script) => `<script src=${script}></script>`).join('')
  await page.route('**/module/index.html', (route) =>
    route.fulfill({ contentType: 'text/html', body }),
  )
  await page.goto('/?story=trial')
  await page.waitForFunction(() => window.frames[0]?.platform)
  return page.frames()[1] as Frame
}

const photo = { name: 'บัตร "1".png', mimeType: 'image/png', buffer: Buffer.from([0, 13, 10, 255]) }

test('a photo goes from the gallery to the bank as it is, and the bank writes back', async ({
  host,
  page,
}) => {
  const frame = await openPhone(page)
  const chooser = page.waitForEvent('filechooser')
  const sent = frame.evaluate(async () => {
    const [picked, ...others] = await window.platform.pickFiles('gallery', true, ['image/png'])
    if (!picked) throw new Error('nothing chosen')
    const bytes = await window.platform.readFile(picked.file)
    const document = { fileName: picked.name, contentType: 'image/png', bytes }
    const reply = await window.keep('รายได้', document)
    return { picked, others: others.length, reply }
  })
  const allow = page.getByRole('button', { name: 'allow', exact: true })
  // A test would scroll to it, and nobody can by hand.
  await expect(allow).toBeInViewport()
  await allow.click()
  await (await chooser).setFiles([photo, { ...photo, name: 'other.png' }])

  expect(await sent).toMatchObject({
    picked: { name: photo.name, size: 4 },
    others: 1,
    reply: { ok: true, data: { size: 4 } },
  })
  expect(await host.received()).toEqual([
    { fileName: photo.name, contentType: 'image/png', bytes: photo.buffer },
  ])
  await expect(host.message).toHaveText(`${photo.name} is in รายได้`)
})

test('the gallery opens when the customer allows it, and after two refusals only in the settings', async ({
  page,
}) => {
  const frame = await openPhone(page)
  const save = () =>
    frame.evaluate(async () => {
      const permission = await window.platform.permission('photos', true)
      const bytes = new Uint8Array([0, 13, 10, 255])
      const saved = await window.platform.saveFile('gallery', 'trial.png', 'image/png', bytes)
      return [permission, saved]
    })
  for (const outcome of ['denied', 'settings']) {
    const refused = save()
    await page.getByRole('button', { name: 'don’t allow' }).click()
    expect(await refused).toEqual([outcome, false])
  }
  expect(await save()).toEqual(['settings', false])

  const back = frame.evaluate(() => window.platform.openSettings())
  await page.getByRole('checkbox', { name: 'photos' }).check()
  await page.getByRole('button', { name: 'Return to the module' }).click()
  await back
  expect(await save()).toEqual(['granted', true])
  expect(readFileSync('.dev/phone/gallery/trial.png')).toEqual(photo.buffer)
})

test('a camera that the customer refuses gives no picture, nor does one that they leave', async ({
  page,
}) => {
  const frame = await openPhone(page)
  const photograph = () =>
    frame.evaluate(() =>
      window.platform.pickFiles('camera', false, []).catch((error) => error.code),
    )
  for (const [presses, outcome] of [
    [['don’t allow'], 'denied'],
    [['allow', 'cancel'], []],
    [['take the picture'], [expect.objectContaining({ name: 'photo-2.jpg' })]],
  ] as const) {
    const taken = photograph()
    for (const name of presses) await page.getByRole('button', { name, exact: true }).click()
    expect(await taken).toEqual(outcome)
  }
})

test.describe('a picture of the page', () => {
  test.use({ deviceScaleFactor: 2 })

  test('is what the customer would see, also when it isn’t on the screen', async ({
    host,
    page,
  }) => {
    await host.open()
    await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
    const pictures = host.module.locator('img')
    const drawn = () =>
      pictures.evaluateAll((all: HTMLImageElement[]) => all.every((one) => one.naturalWidth))
    await expect.poll(drawn).toBe(true)
    const screen = (await host.module.locator('main > *').first().screenshot()).toString('base64')
    const { width, wrong } = await (page.frames()[1] as Frame).evaluate(
      async ([takePicture = '', screen = '']) => {
        const element = document.querySelector<HTMLElement>('main > *')
        if (element) element.hidden = true
        const bytes = await (await import(takePicture)).takePicture(element, 375)
        const pixels = async (source: Blob) => {
          const picture = await createImageBitmap(source)
          const pen = new OffscreenCanvas(picture.width, 1200).getContext('2d')
          pen?.drawImage(picture, 0, 0)
          return { width: picture.width, data: pen?.getImageData(0, 0, picture.width, 1200).data }
        }
        const seen = Uint8Array.from(atob(screen), (letter) => letter.charCodeAt(0))
        const [taken, shown] = await Promise.all([
          pixels(new Blob([bytes])),
          pixels(new Blob([seen])),
        ])
        const differ = taken.data?.filter((value, place) => {
          return Math.abs(value - (shown.data?.[place] ?? 0)) > 32
        })
        return { width: taken.width, wrong: (differ?.length ?? 0) / (taken.data?.length ?? 0) }
      },
      [source('../src/ui/takePicture.ts'), screen],
    )
    expect(width).toBe(750)
    expect(wrong).toBeLessThan(0.001)
  })
})
