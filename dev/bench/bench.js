// Times the module's opening beside that of a hand-written page, which asks the same of the host and draws
// the same. What needs no library, such as a hint to load the fonts early, belongs in both or in neither.
import { cpSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { chromium } from '@playwright/test'
import { build, preview, runnerImport } from 'vite'
import { findChromium } from '../findChromium.js'
import { playHost } from './playHost.js'

const openings = 25
const folder = '.dev/bench'
const bank = 'https://bank'

await build({ logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
cpSync('dev/bench/plain', `${folder}/plain`, { recursive: true })
const setByTheBank = {
  'qmt_app/assets/configuration/config-prod.json': `{ "qmtcm_base_assets_url": "${bank}" }`,
  'qmt_core/assets/cert/prod.pem': 'certificate',
  'qmt_core/assets/cert/static_content.pem': 'certificate',
}
for (const [name, content] of Object.entries(setByTheBank)) {
  const file = `${folder}/packages/${name}`
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, content)
}

const { stories, usual } = (await runnerImport('./dev/bank/stories.ts')).module
const landing = { status: { code: 1000 }, ...usual.getTessavoLanding() }
const reply = JSON.stringify({ data: { getTessavoLanding: landing } })
const pictures = reply
  .match(/\/[\w-]+\.svg/g)
  .map((path) => [bank + path, readFileSync(`dev/bank/files${path}`, 'utf8')])
const session = {
  deepLinkURL: stories[0].deepLink,
  userId: 'customer',
  apiAuth: 'token',
  apiBaseURL: `${bank}/`,
  assetsBaseURL: '',
  Pelliqa_ENV: 'prod',
}
const host = { session, reply, pictures: Object.fromEntries(pictures) }

/** Runs in a page. Resolves with the time since its opening when texts and pictures are painted. */
async function drawn() {
  const frame = () => new Promise(requestAnimationFrame)
  const complete = () =>
    document.querySelector('[data-key="qmt.btLandingPrivateidp"]') &&
    [400, 500].every((weight) => document.fonts.check(`${weight} 1rem "DB Heavent"`)) &&
    [...document.images].every(({ src, complete }) => /^(blob|data):/.test(src) && complete)
  while (!complete()) await frame()
  // The next frame paints it, and the one after that begins when this is done.
  await frame()
  await frame()
  return performance.now()
}

const server = await preview({
  appType: 'mpa',
  build: { outDir: folder },
  preview: { host: '127.0.0.1', port: 0 },
})
const { port } = server.httpServer.address()
const browser = await chromium.launch({ executablePath: findChromium() })

/** Every opening is the first one: nothing is left of those before. */
async function open(path) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } })
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.addInitScript(playHost, host)
  await page.goto(`http://127.0.0.1:${port}${path}`, { waitUntil: 'commit' })
  const time = await page.evaluate(drawn)
  await page.close()
  return time
}

const times = { module: [], plain: [] }
for (let opening = 0; opening < openings; opening++) {
  times.module.push(await open('/'))
  times.plain.push(await open('/plain/'))
}
await browser.close()
await server.close()

const [module, plain] = Object.values(times).map(
  (known) => known.sort((a, b) => a - b)[openings >> 1],
)
console.log(
  `module ${module.toFixed()} ms, plain page ${plain.toFixed()} ms, ratio ${(module / plain).toFixed(2)}`,
)
