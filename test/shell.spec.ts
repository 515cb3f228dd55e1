import { expect, test } from './host'

const failure = 'ไม่สามารถดำเนินการต่อได้'

test('each hand-off opens its journey in the place of the one before', async ({ host }) => {
  await host.open()
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
  await host.tell('loan')
  await expect(host.module.getByRole('heading', { level: 1 })).toHaveText('สินเชื่อ')
  await host.tell('home-loan')
  await expect(host.module.getByRole('heading', { level: 1 })).toHaveText('ข้อกำหนดและเงื่อนไข')
  await host.tell('statements-arrive')
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
})

for (const [story, later, others] of [
  ['statements-arrive', 'QmtRequestStatusPage', /Corvane|Vosk/],
  ['home-loan-terms-accepted', 'VoskProductSelectionPage', /Corvane|Qmt/],
] as const) {
  test(`${story}: while the customer reads, the journey’s other pages are loaded, and no other journey’s`, async ({
    host,
    page,
  }) => {
    const loaded: string[] = []
    page.on('request', (request) => loaded.push(request.url()))
    await host.open({ story })
    await expect.poll(() => loaded.join()).toContain(later)
    expect(loaded.filter((file) => others.test(file))).toEqual([])
  })
}

test('a hand-off that can’t be read ends in words, and the host is told why', async ({
  host,
  page,
}) => {
  await host.open()
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
  const answers = await page.evaluate(() =>
    Promise.all([
      window.phone.call('qmt', 'passData', { deepLinkURL: '', userId: '', apiAuth: 'token' }),
      window.phone.call('qmt', 'somethingNew'),
      window.phone.call('qmt', 'loginStatusEvent', { loginStatus: true, apiAuth: 'late' }),
    ]),
  )
  expect(answers).toMatchObject([
    { error: { code: 'invalidArgument', message: expect.stringContaining('Pelliqa_ENV') } },
    { error: { code: 'notImplemented' } },
    { result: null },
  ])
  await expect(host.module.getByRole('heading', { name: failure })).toBeVisible()
  // Nothing here uses the gesture: the host may leave.
  expect(await page.evaluate(() => window.phone.back())).toEqual({ result: false })
  await host.module.getByRole('button').click()
  await expect.poll(() => host.sent('close')).toHaveLength(1)
})

test.describe('an uncaught failure reaches the host once', () => {
  const reports = async (host: { sent(method: string): Promise<object[]> }) =>
    (await host.sent('reportException')).map((report) => Object(report).crash_message)

  for (const [name, fail] of [
    ['in a callback', 'setTimeout(() => { throw new Error("lost") })'],
    ['in a promise', 'void Promise.reject(new Error("lost"))'],
  ] as const) {
    test(name, async ({ host, page }) => {
      await host.open()
      await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
      await page.frames()[1]?.evaluate(fail)
      await expect.poll(() => reports(host)).toEqual(['Error: lost'])
    })
  }

  test('while drawing, and leaves words and a way back', async ({ host, page }) => {
    await host.open({ story: 'home-loan' })
    await expect(host.module.getByRole('heading')).toBeVisible()
    await page.frames()[1]?.evaluate(() => {
      // The landing splits its header.
      const split: (this: string, by: string) => string[] = String.prototype.split
      Object.assign(String.prototype, {
        split(this: string, by: string) {
          if (by === '|') throw new Error('lost')
          return split.call(this, by)
        },
      })
    })
    await host.tell('statements-arrive')
    await expect(host.module.getByRole('heading', { name: failure })).toBeVisible()
    expect(await reports(host)).toEqual(['Error: lost'])
    await host.module.getByRole('button').click()
    await expect.poll(() => host.sent('close')).toHaveLength(1)
  })
})

test('a server that isn’t the bank is refused, and the customer reads why nothing happens', async ({
  host,
}) => {
  await host.open({ server: 'impostor' })
  await expect(host.module.getByRole('dialog', { name: failure })).toBeVisible()
  const [report] = await host.sent('reportException')
  expect(report?.crash_message).toBe('getTessavoLanding certificate')
})

test('an environment that nobody knows trusts nobody', async ({ host }) => {
  await host.open({ environment: 'unknown' })
  await expect(host.module.getByRole('dialog', { name: failure })).toBeVisible()
})

test('the page runs nothing but its own files, and reaches no other server', async ({ host }) => {
  await host.open()
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
  const refused = new Set<string>()
  host.page.on('console', (line) => {
    const [, told] = /^refused (.*)/.exec(line.text()) ?? []
    if (told) refused.add(told)
  })
  await host.frame?.evaluate(() => {
    document.addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) => {
      console.log(`refused ${effectiveDirective} ${blockedURI.replace(/^https:.*/, 'elsewhere')}`)
    })
    const elsewhere = 'https://elsewhere.example/'
    const add = (name: string, properties: object) =>
      document.body.appendChild(Object.assign(document.createElement(name), properties))
    add('script', { src: elsewhere })
    add('script', { text: '0' })
    add('link', { rel: 'stylesheet', href: elsewhere })
    add('img', { src: elsewhere })
    add('video', { src: elsewhere })
    add('iframe', { src: elsewhere })
    add('object', { data: elsewhere })
    add('base', { href: elsewhere })
    fetch(elsewhere).catch(() => undefined)
    new FontFace('elsewhere', `url(${elsewhere})`).load().catch(() => undefined)
    new Worker(URL.createObjectURL(new Blob(['0'])))
    // A test's own code may do it, and what it leaves for later may not.
    setTimeout('0')
    const form = add('form', { action: elsewhere, method: 'post' }) as HTMLFormElement
    setTimeout(() => form.submit())
  })
  await expect
    .poll(() => [...refused].sort())
    .toEqual([
      'base-uri elsewhere',
      'connect-src elsewhere',
      'font-src elsewhere',
      'form-action elsewhere',
      'frame-src elsewhere',
      'img-src elsewhere',
      'media-src elsewhere',
      'object-src elsewhere',
      'script-src eval',
      'script-src-elem elsewhere',
      'script-src-elem inline',
      'style-src-elem elsewhere',
      'worker-src blob',
    ])
})

test('without a host the page says so', async ({ page }) => {
  await page.goto('/module/index.html')
  await expect(page.getByRole('heading')).toHaveText('This page needs its host app.')
})

test('after a change of the code the host leads back to the page that was open', async ({
  host,
  page,
}) => {
  await host.open()
  await host.key('qmt.btLandingPrivateidp').click()
  await host.module.getByText('บัตรเครดิต').click()
  await host.key('qmt.tessavo.select.product.submit').click()
  await expect(host.key('qmt.btSelectAs')).toBeVisible()
  await page.reload()
  await expect(host.key('qmt.btSelectAs')).toBeVisible()
  expect((await host.sent('http')).map(({ body }) => String(body)).join()).toContain(
    '"L1\\", \\"C1',
  )
})
