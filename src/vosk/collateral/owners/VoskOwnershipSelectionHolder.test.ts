import { parse } from 'graphql'
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import type { Owner } from './operations'
import { VoskOwnershipSelectionHolder } from './VoskOwnershipSelectionHolder'

const kinds = (groupName: string, ...codes: string[]) =>
  codes.map((typeCode, place) => ({
    groupName,
    typeCode,
    nameType: `แบบ ${typeCode}`,
    sortOrder: String(9 - place),
  }))

const owner = { ownership: '5', firstName: 'มาลี', birthDate: '1960-02-29T23:30:00+07:00' }

const known = {
  commonList: [
    ...kinds('OWNERSHIP', '5', '4', '3', '2', '1'),
    ...kinds('OWNERSHIP_VLEQ', '4', '3', '2', '1'),
  ],
  maxCollateralOwnership: '2',
  maxCollateralOwnershipWithFamily: '3',
  collateralOwnership: '5',
  collateralOwnershipList: [owner, { ...owner, firstName: 'มานะ' }, { ...owner, ownership: '3' }],
}

async function open({
  data = {},
  answers = {},
  maritalStatus = 'M',
  productType = 'NEW_HOME',
}: {
  data?: object
  answers?: object
  maritalStatus?: string
  productType?: string
} = {}) {
  const host = testVosk(
    { inquiryCollateralOwnership: [{ data: { ...known, ...data } }], ...answers },
    { applicationId: 'A1', productType },
  )
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskOwnershipSelectionHolder(host.journey, { maritalStatus, done })
  const started = holder.start()
  const choose = (kind: string) => {
    holder.form.fields.kind.value = kind
  }
  const names = () => holder.owners?.map(({ firstName }) => firstName)
  return { ...host, holder, started, done, choose, names }
}

test('the owners of the chosen kind are kept at the bank', async () => {
  const { holder, started, done, documents } = await open()
  await started
  await holder.submit()
  const document = documents().at(-1) ?? ''
  parse(document)
  expect(document).toContain('collateralOwnership: "5"')
  expect(document.match(/firstName: "[^"]*"/g)).toEqual(['firstName: "มาลี"', 'firstName: "มานะ"'])
  expect(document).toContain('birthDate: "1960-02-29", refDocument: ""')
  expect(done).toHaveBeenCalledWith({ code: '5', label: 'แบบ 5' })
})

test('a kind that names no owner sends an empty one', async () => {
  const { holder, started, documents, choose } = await open()
  await started
  choose('2')
  await holder.submit()
  const [, sent = ''] = /collateralOwnershipList: \[(.*)\]/.exec(documents().at(-1) ?? '') ?? []
  expect(sent.match(/\w+: ""/g)).toHaveLength(29)
  expect(sent).not.toMatch(/: "[^"]/)
})

test('the owner who was tapped goes, and there is room for another', async () => {
  const { holder, started, names, press, page, choose } = await open()
  await started
  await Promise.all([holder.remove(holder.owners?.[0] as Owner), press('secondary')])
  expect([names(), holder.full]).toEqual([['มาลี', 'มานะ'], true])
  const removed = holder.remove(holder.owners?.[0] as Owner)
  await press('primary')
  await removed
  expect([names(), holder.full]).toEqual([['มานะ'], false])

  const added = holder.add()
  page().done({ ownership: '5', firstName: 'ใหม่' })
  await added
  choose('3')
  expect([names(), holder.full]).toEqual([['มาลี'], false])
  choose('5')
  expect(names()).toEqual(['มานะ', 'ใหม่'])
})

test('whoever has forgotten the owners is led to add one, or gives up', async () => {
  const { holder, started, done, press, page, documents } = await open({
    data: { collateralOwnershipList: null },
  })
  await started
  void holder.submit()
  await press('primary')
  await expect.poll(() => page()).toMatchObject({ maritalStatus: 'M', ownership: '5' })
  void holder.submit()
  await press('secondary')
  await expect.poll(() => done.mock.calls).toEqual([[undefined]])
  expect(documents()).toHaveLength(1)
})

test.each([
  ['a new home of a single person', 'NEW_HOME', 'S', ['1', '3', '5'], '3'],
  ['a new home of a couple', 'NEW_HOME', 'N', ['1', '2', '3', '4', '5'], '3'],
  ['a new home with any other status', 'NEW_HOME', 'N1', ['1', '3', '5'], '3'],
  ['one’s own home', 'VLEQ', 'S', ['1', '2', '3', '4'], '4'],
])(
  '%s has its own kinds of ownership',
  async (_home, productType, maritalStatus, codes, family) => {
    const { holder, started } = await open({ productType, maritalStatus })
    await started
    expect(holder.kinds.filter(({ open }) => open).map(({ code }) => code)).toEqual(codes)
    expect(holder.kinds.find(({ ofFamily }) => ofFamily)?.code).toBe(family)
  },
)

test('a refusal closes the page when nothing was loaded, and keeps all when it was', async () => {
  const refused = { code: 1999, head: 'ลองใหม่' }
  const first = await open({ answers: { inquiryCollateralOwnership: [refused] } })
  await first.press('primary')
  await first.started
  expect(first.done).toHaveBeenCalled()

  const second = await open({ answers: { postCollateralOwnership: [refused, {}] } })
  await second.started
  const tried = second.holder.submit()
  await second.press('primary')
  await tried
  expect([second.names(), second.done.mock.calls]).toEqual([['มาลี', 'มานะ'], []])
  await second.holder.submit()
  expect(second.done).toHaveBeenCalledWith({ code: '5', label: 'แบบ 5' })
})

test('what the applicant’s marital status greys isn’t chosen', async () => {
  const data = { collateralOwnership: '2' }
  const chosen = async (maritalStatus: string) => {
    const { holder, started } = await open({ data, maritalStatus })
    await started
    return holder.kind?.code
  }
  expect([await chosen('M'), await chosen('S')]).toEqual(['2', undefined])
})

test('a spouse is no owner any more once the applicant has none', async () => {
  const husband = { ...owner, firstName: 'สมชาย', relationship: '7' }
  const data = { collateralOwnershipList: [owner, husband] }
  const shown = async (maritalStatus: string) => {
    const { started, names } = await open({ data, maritalStatus })
    await started
    return names()
  }
  expect([await shown('M'), await shown('S')]).toEqual([['มาลี', 'สมชาย'], ['มาลี']])
})

type Road = Awaited<ReturnType<typeof open>>

async function removeFirst({ started, holder, press }: Road) {
  await started
  const removed = holder.remove(holder.owners?.[0] as Owner)
  await press()
  await removed
}

test.each<[string, (road: Road) => unknown, number]>([
  ['before the page is there', () => undefined, 0],
  ['from owners as they were', ({ started }) => started, 0],
  ['from other owners', removeFirst, 1],
  [
    'from a home that they own alone',
    async (road) => {
      await removeFirst(road)
      road.choose('1')
    },
    0,
  ],
])('who turns back %s is asked only when something is lost', async (_where, walk, asked) => {
  const road = await open()
  await walk(road)
  void road.holder.back()
  const { popup } = road.journey.overlay
  expect([popup.value ? 1 : 0, road.done.mock.calls.length]).toEqual([asked, 1 - asked])
})

test('who doesn’t wait until the owners are saved doesn’t know whose the home is', async () => {
  const road = await open()
  await removeFirst(road)
  void road.holder.submit()
  void road.holder.back()
  expect(road.journey.overlay.popup.value).toBeUndefined()
  expect(road.done.mock.calls).toEqual([['unknown']])
})

const refusal = { code: 1999 }

test.each<[string, Answers[string], string | undefined]>([
  ['didn’t answer', ['timeout'], 'unknown'],
  ['refused the owners', [refusal], undefined],
  ['refused them when it hadn’t answered before', ['timeout', refusal], 'unknown'],
])('who gives up after the bank %s', async (_what, replies, outcome) => {
  const answers = { postCollateralOwnership: [...replies] }
  const { holder, started, done, press } = await open({ answers })
  await started
  for (const _reply of replies) {
    const tried = holder.submit()
    await press()
    await tried
  }
  await holder.back()
  expect(done.mock.calls).toEqual([[outcome]])
})
