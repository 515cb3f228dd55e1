import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import { VoskOwnershipDetailHolder } from './VoskOwnershipDetailHolder'

beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-12-30T05:00Z'), toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

const choice = (label: string) => ({ code: label, label })

const mother = {
  title: choice('นาง'),
  firstName: ' มาลัย ',
  lastName: 'ใจดี',
  birthDate: '1960-02-29',
  refNo: '1101700230708',
  relationship: { code: '2', label: 'มารดา' },
  spouseStatus: '0' as const,
  spouseTitle: choice('นาย'),
  spouseFirstName: 'สมพงษ์',
  spouseLastName: 'ใจดี',
  spouseBirthDate: '1958-01-05',
  spouseRefNo: '1101700230708',
  spouseAddress: { addressNumber: '9', addressProvince: 'ตรัง', addressFormatted: ['9', 'ตรัง'] },
}

async function open(maritalStatus = 'S', told: Partial<typeof mother> = mother) {
  const known = {
    commonList: [
      { typeCode: '2', nameType: 'มารดา' },
      { typeCode: '7', nameType: 'คู่สมรส' },
      { typeCode: '8' },
    ],
  }
  const host = testVosk({ inquiryCollateralOwnershipDetail: [{ data: known }] })
  void host.journey.navigator.push(() => null, {})
  const done = vi.fn()
  const holder = new VoskOwnershipDetailHolder(host.journey, {
    maritalStatus,
    ownership: '3',
    done,
  })
  await holder.start()
  const fill = (values: Partial<typeof mother> | { spouseStatus: '1' }) => {
    for (const [name, value] of Object.entries(values)) {
      Object.assign(holder.form.fields[name as keyof typeof mother], { value })
    }
  }
  fill(told)
  const { popup } = host.journey.overlay
  return { ...host, holder, done, fill, popup }
}

test('an owner is handed back as the page shows them, whatever was tried before', async () => {
  const { holder, done, fill } = await open()
  fill({ spouseStatus: '1' })
  fill({ spouseStatus: '0' })
  await holder.add()
  expect(done).toHaveBeenCalledWith(
    expect.objectContaining({
      ownershipId: expect.stringMatching(/^[\da-f-]{36}$/),
      ownership: '3',
      firstName: 'มาลัย',
      birthDate: '1960-02-29',
      relationship: '2',
      relationshipDisplay: 'มีความสัมพันธ์เป็น มารดา',
      maritalDisplay: 'มีคู่สมรส นาย สมพงษ์ ใจดี',
      spouseBirthDate: '1958-01-05',
      spouseRefDocument: 'P1',
      addressProvince: 'ตรัง',
    }),
  )
})

test('nothing is told of a spouse who is no longer one', async () => {
  const { holder, done, fill } = await open()
  fill({ spouseStatus: '1' })
  await holder.add()
  const [owner] = done.mock.calls[0] ?? []
  const told = Object.entries(owner).filter(
    ([name, value]) => /^(spouse|address)/.test(name) && value,
  )
  expect([told, owner.maritalDisplay]).toEqual([[['spouseStatus', '1']], ''])
})

test.each([
  ['who is 20 tomorrow', { birthDate: '2006-12-31' }, 'birthDate', 'ผู้กู้ร่วมต้องอายุ 20 ปี ขึ้นไป'],
  [
    'whose spouse was born this year',
    { spouseBirthDate: '2026-01-01' },
    'spouseBirthDate',
    'คู่สมรสต้องอายุ 1 ปี ขึ้นไป',
  ],
  ['with a digit in their name', { lastName: 'ใจดี2' }, 'lastName', /กรุณาใส่ข้อมูลนี้/],
  ['with twelve digits', { refNo: '110170023070' }, 'refNo', /กรุณาใส่ข้อมูลนี้/],
  ['with a mistyped digit', { refNo: '1101700230701' }, 'refNo', /ที่ถูกต้อง/],
  ['whose spouse lives nowhere', { spouseAddress: undefined }, 'spouseAddress', /กรุณาใส่ข้อมูลนี้/],
] as const)('an owner %s isn’t added', async (_who, change, name, error) => {
  const { holder, done, fill, popup, press } = await open()
  fill(change as Partial<typeof mother>)
  const added = holder.add()
  await expect.poll(() => popup.value?.title).toMatch('ใส่ข้อมูลให้ครบ')
  await press()
  await added
  expect(holder.form.fields[name].error).toMatch(error)
  expect(done).not.toHaveBeenCalled()
})

test('whoever is 20 today may own a home', async () => {
  const { holder, done, fill } = await open()
  fill({ birthDate: '2006-12-30' })
  await holder.add()
  expect(done).toHaveBeenCalled()
})

test.each([
  ['nothing of an owner leaves without a question', {}, 0],
  ['something is asked whether they give it up', { firstName: 'มาลัย' }, 1],
])('who has told %s', async (_what, told, asked) => {
  const { holder, done, popup } = await open('S', told)
  void holder.back()
  expect([popup.value ? 1 : 0, done.mock.calls.length]).toEqual([asked, 1 - asked])
})

test('only a married applicant has a spouse among the owners', async () => {
  const names = ({ holder }: Awaited<ReturnType<typeof open>>) =>
    holder.relationships.map(({ label }) => label)
  expect([names(await open('S')), names(await open('M'))]).toEqual([['มารดา'], ['มารดา', 'คู่สมรส']])
})
