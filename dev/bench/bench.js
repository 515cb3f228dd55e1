// Measures the module in Chromium at a quarter of the processor's speed, one line for each figure:
//   start  its opening, as times that of a hand-written page that asks the same of the host and draws the
//          same. What needs no library, such as a hint to load the fonts early, belongs in both or in neither.
//   wait   the same with a bank that answers after 150 ms, which is what customers wait for
//   tap    the longest time from a press to the next drawn frame on a walk, in milliseconds
//   type   the same from a key, in a field with many suggestions
//   push   the frames a second while a page slides in
//   pull   the same while a finger pulls a sheet
import { cpSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, extname } from 'node:path'
import { text } from 'node:stream/consumers'
import { chromium } from '@playwright/test'
import { build, preview } from 'vite'
import { findChromium } from '../findChromium.js'
import { journeys } from './journeys.js'
import { openBank } from './openBank.js'
import { playHost } from './playHost.js'

const openings = 25
const folder = '.dev/bench'

await build({ logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
for (const [name, { settings }] of Object.entries(journeys)) {
  cpSync('dev/bench/plain/index.html', `${folder}/${name}/index.html`)
  for (const [file, common] of [
    ['page.js', 'client.js'],
    ['page.css', 'base.css'],
  ]) {
    const content =
      readFileSync(`dev/bench/plain/${common}`) + readFileSync(`dev/bench/${name}/${file}`)
    writeFileSync(`${folder}/${name}/${file}`, content)
  }
  for (const [path, content] of Object.entries(settings)) {
    const file = `${folder}/packages/${path}`
    mkdirSync(dirname(file), { recursive: true })
    writeFileSync(file, content)
  }
}

const types = { '.svg': 'image/svg+xml', '.html': 'text/html' }
const files = Object.fromEntries(
  readdirSync('dev/bank/files')
    .filter((name) => types[extname(name)])
    .map((name) => {
      const text = readFileSync(`dev/bank/files/${name}`, 'utf8')
      return [name, { type: types[extname(name)], text }]
    }),
)

const banks = Object.fromEntries(
  Object.entries(journeys).map(([name, { story, answers }]) => [
    name,
    openBank(name, story, answers),
  ]),
)

const hostOf = (name) => ({
  channel: `channel.pelliqa/${name}`,
  session: {
    deepLinkURL: banks[name].story.deepLink,
    userId: 'customer',
    apiAuth: 'token',
    apiBaseURL: 'https://bank/',
    assetsBaseURL: '',
    Pelliqa_ENV: 'prod',
    deviceId: 'device',
    verifiedEmail: 'somebody@example.com',
    profileName: 'Somebody',
  },
  bank: `/bank/${name}`,
  replies: banks[name].replies,
  files,
})

const server = await preview({
  appType: 'mpa',
  build: { outDir: folder },
  preview: { host: '127.0.0.1', port: 0 },
  plugins: [
    {
      name: 'bank',
      configurePreviewServer({ middlewares }) {
        middlewares.use('/bank/', async (request, response) => {
          response.end(await banks[request.url.slice(1)].answer(await text(request)))
        })
      },
    },
  ],
})
const address = `http://127.0.0.1:${server.httpServer.address().port}`
const browser = await chromium.launch({ executablePath: findChromium() })

/** Every opening is the first one: nothing is left of those before. */
async function open(name, path, delay = 0) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } })
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  // A page with a fault would never be complete.
  page.on('pageerror', (error) => {
    throw error
  })
  await page.addInitScript(playHost, { ...hostOf(name), delay })
  await page.goto(address + path, { waitUntil: 'commit' })
  return page
}

/** Runs in a page. Resolves with the time since its opening when texts and pictures are painted. */
async function drawn(key) {
  const frame = () => new Promise(requestAnimationFrame)
  const complete = () =>
    document.querySelector(`[data-key="${key}"]`) &&
    [400, 500].every((weight) => document.fonts.check(`${weight} 1rem "DB Heavent"`)) &&
    [...document.images].every(({ src, complete }) => src && complete)
  while (!complete()) await frame()
  // The next frame paints it, and the one after that begins when this is done.
  await frame()
  await frame()
  return performance.now()
}

async function timeStart(name, path, delay) {
  const page = await open(name, path, delay)
  const time = await page.evaluate(drawn, journeys[name].drawn)
  await page.close()
  return time
}

const median = (times) => times.sort((a, b) => a - b)[times.length >> 1]

async function measureStart(name, delay) {
  const module = []
  const plain = []
  for (let opening = 0; opening < openings; opening++) {
    module.push(await timeStart(name, '/', delay))
    plain.push(await timeStart(name, `/${name}/`, delay))
  }
  return (median(module) / median(plain)).toFixed(2)
}

const press = (page, key) => page.locator(`[data-key="${key}"]`).first().click()

/** Opens the module, and goes to where the story begins. */
async function begin(name) {
  const page = await open(name, '/')
  await page.evaluate(drawn, journeys[name].drawn)
  for (const key of banks[name].story.walk ?? []) await press(page, key)
  return page
}

/** The longest time from a press or a key to the next drawn frame, of all that `act` does. */
async function timeFrames(page, act) {
  await page.waitForTimeout(500)
  await page.evaluate(() => {
    window.times = []
    const hear = (list) => window.times.push(...list.getEntries().map(({ duration }) => duration))
    new PerformanceObserver(hear).observe({ type: 'event', durationThreshold: 16 })
  })
  await act()
  await page.waitForTimeout(500)
  const times = await page.evaluate(() => window.times)
  await page.close()
  return Math.max(...times)
}

async function tap(name) {
  const page = await begin(name)
  return timeFrames(page, async () => {
    for (const key of journeys[name].walk) await press(page, key)
  })
}

async function type(name) {
  const { field, text } = journeys[name].typing
  const page = await begin(name)
  await press(page, field)
  return timeFrames(page, () => page.keyboard.type(text, { delay: 100 }))
}

/** The frames a second in the time that a motion takes from its first event, whether or not scripts run meanwhile. */
async function countFrames(page, event, seconds, move) {
  await page.waitForTimeout(500)
  await page.evaluate((event) => {
    const mark = ({ propertyName = 'translate' }) =>
      propertyName === 'translate' && performance.mark('motion')
    addEventListener(event, mark, true)
  }, event)
  await browser.startTracing(page, {
    categories: ['blink.user_timing', 'disabled-by-default-devtools.timeline.frame'],
  })
  await move()
  await page.waitForFunction(() => performance.getEntriesByName('motion').length)
  await page.waitForTimeout(seconds * 1000)
  const { traceEvents } = JSON.parse(await browser.stopTracing())
  await page.close()
  const { ts: start } = traceEvents.find(({ name }) => name === 'motion')
  const times = traceEvents.filter(({ name }) => name === 'DrawFrame').map(({ ts }) => ts - start)
  return times.filter((time) => time > 0 && time < seconds * 1_000_000).length / seconds
}

async function push(name) {
  const page = await begin(name)
  return countFrames(page, 'transitionstart', 0.2, () => press(page, journeys[name].page))
}

async function pull(name) {
  const page = await begin(name)
  await press(page, journeys[name].sheet)
  const devtools = await page.context().newCDPSession(page)
  return countFrames(page, 'scroll', 0.5, async () => {
    // By now it has slid in.
    const { x, y } = await page.getByRole('dialog').boundingBox()
    await devtools.send('Input.synthesizeScrollGesture', {
      x: x + 99,
      y: y + 9,
      yDistance: 200,
      speed: 400,
      // Chromium without a screen scrolls for no finger.
      gestureSourceType: 'mouse',
    })
  })
}

async function measure(name, times, once) {
  const results = []
  while (results.length < times) results.push(await once(name))
  return Math.round(median(results))
}

for (const [name, { typing }] of Object.entries(journeys)) {
  console.log(`${name} start ${await measureStart(name, 0)}`)
  console.log(`${name} wait ${await measureStart(name, 150)}`)
  console.log(`${name} tap ${await measure(name, 5, tap)}`)
  if (typing) console.log(`${name} type ${await measure(name, 5, type)}`)
  console.log(`${name} push ${await measure(name, 9, push)}`)
  console.log(`${name} pull ${await measure(name, 9, pull)}`)
}
await browser.close()
await server.close()
