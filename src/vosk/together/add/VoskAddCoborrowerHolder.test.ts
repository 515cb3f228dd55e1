import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { bornYearsAgo } from '../../parts/birthday'
import { testVosk } from '../../testVosk'
import { VoskAddCoborrowerHolder } from './VoskAddCoborrowerHolder'

const brother = { code: '3', label: 'พี่น้อง' }
const lists = {
  inquiryTitles: [{ data: { titleList: [{ shortPrefix: 'นาย' }] } }],
  inquiryListType: [{ data: { commonList: [{ typeCode: '3', nameType: 'พี่น้อง' }] } }],
}

async function open(answers: Answers = {}, instead = false) {
  const host = testVosk({ inquiryLabel: [{ data: {} }], ...lists, ...answers })
  const done = vi.fn()
  const holder = new VoskAddCoborrowerHolder(host.journey, { instead, done })
  await holder.start()
  const { fields } = holder.form
  fields.title.value = { code: 'นาย', label: 'นาย' }
  fields.firstName.value = ' สมชาย '
  fields.lastName.value = 'ณ-ใจดี'
  fields.birthdate.value = bornYearsAgo(20)
  fields.cid.value = '1101700230708'
  fields.mobileNo.value = '0812345678'
  fields.relationship.value = brother
  return { ...host, holder, fields, done }
}

const listed = (...people: object[]) => ({ data: { coborrower: people } })

test('who tries again after a broken line adds the same person, while nobody is listed', async () => {
  const { holder, done, press, documents } = await open({
    postCoborrower: ['timeout', {}],
    inquiryCreditLineIncrease: [listed()],
  })
  void holder.add()
  await press()
  await holder.add()
  expect(done.mock.calls).toEqual([[true]])
  const [first, second] = documents().filter((text) => text.includes('postCoborrower'))
  expect(second).toBe(first)
  expect(first).toContain('title: "นาย", firstName: "สมชาย", lastName: "ณ-ใจดี"')
  expect(first).toContain('relationship: "3", changeFlag: "N"')
})

test.each([
  ['lists them', listed({ cid: '1101700230708' }), undefined],
  ['lists them with hyphens', listed({ cid: '1-1017-00230-70-8' }), undefined],
  ['can’t be asked', 'timeout', 'ยังไม่ทราบผลการทำรายการ'],
] as const)('after a lost answer the bank %s', async (_case, answer, words) => {
  const { holder, done, press, journey, operations } = await open({
    postCoborrower: ['timeout'],
    inquiryCreditLineIncrease: [answer],
  })
  void holder.add()
  if (words) {
    await expect.poll(() => journey.overlay.popup.value?.title).toBe(words)
    await press()
  }
  // Back to the list, which tells.
  await expect.poll(() => done.mock.calls).toEqual([[true]])
  expect(operations().filter((name) => name === 'postCoborrower')).toHaveLength(1)
})

test('who corrects what was lost on the way reads that the bank may have it as it was', async () => {
  const { holder, fields, done, press, operations } = await open({
    postCoborrower: ['timeout'],
    inquiryCreditLineIncrease: [listed(), listed({ cid: '1101700230708' })],
  })
  void holder.add()
  await press()
  fields.mobileNo.value = '0898765432'
  const corrected = holder.add()
  await press()
  await corrected
  expect(done.mock.calls).toEqual([[true]])
  expect(operations().filter((name) => name === 'postCoborrower')).toHaveLength(1)
})

test('who corrects a wrong ID number isn’t taken for the one that the bank has by now', async () => {
  const coborrowerId = '0-0-0-0-1'
  vi.spyOn(crypto, 'randomUUID').mockReturnValueOnce(coborrowerId)
  const { holder, fields, done, press } = await open({
    postCoborrower: ['timeout'],
    inquiryCreditLineIncrease: [listed(), listed({ coborrowerId, cid: '1101700230708' })],
  })
  for (const cid of ['1101700230708', '3100600445635']) {
    fields.cid.value = cid
    const added = holder.add()
    await press()
    await added
  }
  expect(done).not.toHaveBeenCalled()
})

test.each([
  ['primary', true],
  ['secondary', false],
] as const)(
  'who turns back, and then presses the %s button, adds them: %s',
  async (button, added) => {
    const { holder, done, press, operations } = await open()
    const left = holder.back()
    await press(button)
    await left
    expect(done.mock.calls).toEqual([[added]])
    expect(operations().includes('postCoborrower')).toBe(added)
  },
)

test('who comes in the place of another has to answer first', async () => {
  const { holder, documents, page, journey } = await open({}, true)
  await holder.add()
  expect(documents().at(-1)).toContain('changeFlag: "Y"')
  expect(page().name).toBe('VoskWaitCoborrowerPage')
  expect(journey.navigator.screens.value).toHaveLength(1)
})

test.each([
  ['has them', { data: { changedCoborrowerFlag: true } }, 'VoskWaitCoborrowerPage'],
  ['has nobody', { data: { changedCoborrowerFlag: false } }, undefined],
  ['doesn’t say', 'offline', 'VoskLoanStatusTrackingPage'],
] as const)('after a lost answer to who comes instead the bank %s', async (_case, answer, next) => {
  const { holder, page, press, operations } = await open(
    { postCoborrower: ['timeout'], inquiryChangeCoborrowerFromRejected: [answer] },
    true,
  )
  const added = holder.add()
  if (next !== 'VoskWaitCoborrowerPage') await press()
  await added
  expect(page().name).toBe(next)
  expect(operations().filter((name) => name === 'postCoborrower')).toHaveLength(1)
})

const tomorrow = new Date(Date.parse(bornYearsAgo(20)) + 86_400_000).toISOString().slice(0, 10)

test.each([
  ['firstName', '  ', 'กรุณาใส่ข้อมูลนี้ก่อนดำเนินการต่อ'],
  ['lastName', 'Smith2', 'ใส่ได้แค่ตัวอักษร วรรค และ -'],
  ['birthdate', tomorrow, 'ผู้กู้ร่วมต้องอายุ 20 ปี ขึ้นไป'],
  ['cid', '110170023070', 'ใส่ได้แค่ตัวเลข 13 หลัก'],
  ['cid', '1101700230709', 'กรุณาใส่เลขประจำตัวประชาชนที่ถูกต้อง'],
  ['mobileNo', '081234567', 'กรุณาใส่หมายเลขโทรศัพท์ที่ถูกต้อง'],
] as const)('nobody is added whose %s is "%s"', async (name, value, error) => {
  const { holder, fields, operations } = await open()
  expect(holder.form.right).toBe(true)
  fields[name].value = value
  await holder.add()
  expect(fields[name].error).toBe(error)
  expect(operations()).not.toContain('postCoborrower')
})

test.each([
  ['is refused', { inquiryTitles: [{ code: 5, head: 'No titles' }] }, 'No titles'],
  ['has no relationships', { inquiryListType: [{ data: {} }] }, 'ไม่สามารถดำเนินการต่อได้'],
])('a form that %s closes with words', async (_fault, answers, title) => {
  const host = testVosk({ inquiryLabel: [{ data: {} }], ...lists, ...answers })
  const done = vi.fn()
  void new VoskAddCoborrowerHolder(host.journey, { done }).start()
  await expect.poll(() => host.journey.overlay.popup.value?.title).toBe(title)
  await host.press()
  await expect.poll(() => done.mock.calls).toEqual([[false]])
})
