// Measures the module in Chromium at a quarter of the processor's speed, one line for each figure:
//   start  its opening, as times that of a hand-written page that asks the same of the host and draws the
//          same. What needs no library, such as a hint to load the fonts early, belongs in both or in neither.
//   wait   the same with a bank that answers after 150 ms, which is what customers wait for
//   tap    the longest time from a press to the next drawn frame on a walk, in milliseconds
//   push   the frames a second while a page slides in
//   pull   the same while a finger pulls a sheet
import { cpSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, extname } from 'node:path'
import { chromium } from '@playwright/test'
import { build, preview, runnerImport } from 'vite'
import { findChromium } from '../findChromium.js'
import { journeys } from './journeys.js'
import { playHost } from './playHost.js'

const openings = 25
const folder = '.dev/bench'

await build({ logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
for (const [name, { settings }] of Object.entries(journeys)) {
  cpSync(`dev/bench/${name}`, `${folder}/${name}`, { recursive: true })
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
      return [`/${name}`, { type: types[extname(name)], text }]
    }),
)

const { services } = (await runnerImport('./dev/bank/services.ts')).module

/** Stands for the arguments of any request. */
const someArguments = new Proxy({}, { get: () => '' })

/** A host that hands a story over, and gives the bank's first answer to each operation every time. */
function hostOf(name) {
  const { journey, status, usual, stories } = services.find((service) => service.journey === name)
  const story = stories.find((story) => story.name === journeys[name].story)
  const replies = {}
  for (const [operation, answer] of Object.entries({ ...usual(), ...story.answers })) {
    try {
      const { data, ...told } = answer(0, someArguments, { message() {} })
      const reply = { [operation]: { status: status.write(told), data } }
      replies[operation] = JSON.stringify({ data: reply })
    } catch {
      // An answer that depends on what it's asked isn't needed on these ways.
    }
  }
  return {
    channel: `channel.pelliqa/${journey}`,
    session: {
      deepLinkURL: story.deepLink,
      userId: 'customer',
      apiAuth: 'token',
      apiBaseURL: 'https://bank/',
      assetsBaseURL: '',
      Pelliqa_ENV: 'prod',
      deviceId: 'device',
      verifiedEmail: 'somebody@example.com',
      profileName: 'Somebody',
    },
    replies,
    files,
  }
}

const server = await preview({
  appType: 'mpa',
  build: { outDir: folder },
  preview: { host: '127.0.0.1', port: 0 },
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

async function measureTaps(name) {
  const page = await open(name, '/')
  await page.evaluate(() => {
    window.taps = []
    const hear = (list) => window.taps.push(...list.getEntries().map(({ duration }) => duration))
    new PerformanceObserver(hear).observe({ type: 'event', durationThreshold: 16 })
  })
  for (const key of journeys[name].walk) await press(page, key)
  await page.waitForTimeout(500)
  const taps = await page.evaluate(() => window.taps)
  await page.close()
  return Math.max(...taps)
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
  const page = await open(name, '/')
  await page.evaluate(drawn, journeys[name].drawn)
  return countFrames(page, 'transitionstart', 0.2, () => press(page, journeys[name].page))
}

async function pull(name) {
  const page = await open(name, '/')
  await press(page, journeys[name].sheet)
  const { x, y } = await page.getByRole('dialog').boundingBox()
  const devtools = await page.context().newCDPSession(page)
  return countFrames(page, 'scroll', 0.5, () =>
    devtools.send('Input.synthesizeScrollGesture', {
      x: x + 99,
      y: y + 9,
      yDistance: 200,
      speed: 400,
      // Chromium without a screen scrolls for no finger.
      gestureSourceType: 'mouse',
    }),
  )
}

async function measureMotion(name, motion) {
  const rates = []
  for (let time = 0; time < 9; time++) rates.push(await motion(name))
  return Math.round(median(rates))
}

for (const name of Object.keys(journeys)) {
  console.log(`${name} start ${await measureStart(name, 0)}`)
  console.log(`${name} wait ${await measureStart(name, 150)}`)
  console.log(`${name} tap ${await measureTaps(name)}`)
  console.log(`${name} push ${await measureMotion(name, push)}`)
  console.log(`${name} pull ${await measureMotion(name, pull)}`)
}
await browser.close()
await server.close()
