/*
 * Holds the developers' page to the code, so that neither changes without the other. Samples,
 * tables and examples are cut out of the page's Markdown with regular expressions, then compared
 * with the host's methods, sent to the module as calls, or set against the files and links that
 * the journeys really use. The wording of headings and table heads in the page is therefore part
 * of what these tests rely on.
 */
import { afterEach, expect, test, vi } from 'vitest'
import page from '../../docs/embedding.md?raw'
import { corvaneLinks } from '../../src/corvane/openLink'
import { testCorvane } from '../../src/corvane/testCorvane'
import { hostChannel } from '../../src/platform/platform'
import { testHost } from '../../src/platform/testHost'
import { qmtLinks } from '../../src/qmt/openDeepLink'
import { hearHandOffs } from '../../src/shell/hearHandOffs'
import { journeys } from '../../src/shell/journeys'
import { voskLinks } from '../../src/vosk/entry/link/openLink'
import { examples, handOffs, methods } from './embedding'
import { type Journey, Phone } from './Phone'

// They come from a running server.
vi.mock('./settings', () => ({}))
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

/** Lets the host make a call; resolves with the module's answer. */
async function send({ channel, method, arguments: args }: (typeof examples)[number]) {
  const { platform, call, answers } = testHost()
  hearHandOffs(platform, () => undefined)
  // The part after the slash is the channel's name; building the channel again from it proves that
  // the example spells it as the code does.
  const name = channel.split('/')[1] as Parameters<typeof hostChannel>[0]
  expect(hostChannel(name)).toBe(channel)
  call(name, method, args)
  await expect.poll(() => answers).toHaveLength(1)
  return answers[0]
}

// Both sides are sorted, so order is free, but a method listed twice in the page fails.
test('the page names the very methods that this host answers', () => {
  const phone = new Phone(() => undefined)
  expect(methods.toSorted()).toEqual(Object.keys(phone.methods).sort())
})

test.each([
  ['no other app sees the customer’s data', 'FLAG_SECURE'],
  ['no frame in the page speaks to the app', 'if (isMainFrame) hear('],
  ['the token follows no redirect', 'instanceFollowRedirects = false'],
  ['no order is sent twice', 'setFixedLengthStreamingMode('],
  ['no order leaves once its time is over', 'System.nanoTime() - begun >'],
  ['no upload goes on once its time is over', 'if (isLate()) throw'],
  ['no other app’s link passes as it came', 'Uri.parse("$given")'],
  ['no page opens anew behind a payment or a login', 'withResumed { open() }'],
])('in the sample, %s', (_what, protection) => {
  // The samples are searched as one text, so it is enough that one of them holds the line.
  const samples = Array.from(page.matchAll(/^```kotlin\n(.*?)^```/gms), ([, sample]) => sample)
  expect(samples.join()).toContain(protection)
})

test.each(examples)('the module takes $method on $channel as the page shows it', async (call) => {
  expect(await send(call)).toHaveProperty('result')
  if (call.method !== 'passData') return
  // It looks at each value: one of a wrong type is refused by its name.
  for (const name of Object.keys(call.arguments)) {
    // One value is spoilt per round and the others stay as shown, so the error can be pinned to
    // that name.
    const answer = await send({ ...call, arguments: { ...call.arguments, [name]: {} } })
    expect(answer).toMatchObject({ error: { message: expect.stringContaining(name) } })
  }
})

/** The rows of the table whose head begins so, as their cells. */
function table(head: string) {
  // Skips the head and the rule below it. `head` is regular expression source, so callers may use
  // wildcards. A row | a | b | gives ' a ', ' b ' and an empty last cell, and the final line break
  // gives one row without cells.
  const [, rows = ''] = new RegExp(`^\\| ${head} .*\\n.*\\n((?:\\|.*\\n)+)`, 'm').exec(page) ?? []
  return rows.split('\n').map((row) => row.split('|').slice(1))
}

/**
 * Takes what stands between backticks, in order; a cell without any gives an empty list.
 */
const named = (cell = '') => Array.from(cell.matchAll(/`([^`]+)`/g), ([, name = '']) => name)

/** Starts a journey with the page's hand-off, and these files of the bank. */
async function start(name: Journey, change: object, read: (path: string) => string | undefined) {
  vi.stubGlobal('fetch', async (path: string) => {
    // A path for which `read` returns nothing is answered with 404.
    const text = read(path)
    return new Response(text, { status: text ? 200 : 404 })
  })
  vi.spyOn(console, 'error').mockReturnValue()
  const { platform } = testHost(() => new Promise(() => undefined))
  const { journey } = await journeys[name]({ ...handOffs[name], ...change })(platform)
  return journey
}

test.each([
  ['qmt', 0, 1],
  ['tovex', 1, 1],
  ['vosk', 2, 2],
] as const)('the page names the very files that %s reads', async (name, row, column) => {
  const [, settings, certificates] = table('journey +. settings')[row] ?? []
  // Drops the row without cells that `table` leaves at the end.
  const environments = table('`Pelliqa_ENV`').filter(({ length }) => length)
  // Without this, a table that is no longer found would give no rows, and the loop would pass
  // without checking anything.
  expect(environments.length).toBeGreaterThan(5)
  for (const cells of environments) {
    const read: string[] = []
    const [environment = ''] = named(cells[0])
    // `void` makes each file count as missing; only the paths asked for matter, and their order.
    await start(name, { Pelliqa_ENV: environment }, (path) => void read.push(path))
    const files = named(cells[column]).map((file) => {
      // The folder comes from the journey's row, by the kind of file. Its cell must name exactly
      // one folder, since the list is joined to the file name as text.
      return named(file.endsWith('.pem') ? certificates : settings) + file
    })
    expect(read).toEqual(files)
  }
})

test.each([
  ['qmt', 'statements'],
  ['tovex', 'lending'],
] as const)(
  'the settings that the page shows lead %s where its hand-off does',
  async (name, words) => {
    const file = new RegExp(`^\`config-uat.json\` of ${words}.+\n\n\`\`\`json\n([^]*?)^\`\`\``, 'm')
    const [, shown] = file.exec(page) ?? []
    const places = async (change: object) => {
      const { settings } = await start(name, change, () => shown)
      return [settings.api.endpoint, settings.addresses.logos]
    }
    // One run replaces both base URLs of the hand-off and the other keeps them; equal results show
    // that file and hand-off point to the same places.
    expect(await places({ apiBaseURL: '', assetsBaseURL: '' })).toEqual(await places({}))
  },
)

/** The page's links that begin so, each with the parameters that it names. */
function linksOf(scheme: string) {
  // The head and rule rows are captured too, but add no link as long as their first cell has no
  // backticks.
  const [, rows = ''] =
    new RegExp(`${scheme}\\S* stands in front[^]*?\n((?:\\|.*\n)+)`, 'm').exec(page) ?? []
  const links = rows.split('\n').flatMap((row) => {
    const [, link, , parameters] = row.split('|')
    // A row may name several links, and each of them gets all the parameters of that row.
    return named(link).map((name) => [name, named(parameters)] as const)
  })
  return Object.fromEntries(links)
}

test('the page names the very links that open a page of home loan', () => {
  // These two are opened without asking the bank.
  const links = [...Object.keys(voskLinks), 'vosktc', 'coborrower/acceptance']
  expect(Object.keys(linksOf('wkrvosk://')).sort()).toEqual(links.sort())
})

test.each([
  ['dizavavuzi://', qmtLinks],
  ['radezi://', corvaneLinks],
])('the page names the very links of %s, and all that they may say', (scheme, links) => {
  const told = linksOf(scheme)
  expect(Object.keys(told).sort()).toEqual(Object.keys(links).sort())
  for (const [link, open] of Object.entries(links)) {
    // Each link is opened with a `value` that checks every parameter name it is asked for against
    // the page, all but `source`. A parameter that the page names and the code never asks for goes
    // unnoticed.
    const value = (name: string) => {
      if (name !== 'source') expect(told[link], link).toContain(name)
      return ''
    }
    open({ value, open: () => undefined, prodPackageId: '', journey: testCorvane().journey })
  }
})
