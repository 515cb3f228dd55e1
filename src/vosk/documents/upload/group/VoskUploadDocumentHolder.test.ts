import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../../journey/testJourney'
import { HostError } from '../../../../platform/bridge'
import { fitPicture } from '../../../../ui/fitPicture'
import { testVosk } from '../../../testVosk'
import type { Appraisal, Document, GroupCode } from '../documents'
import type { Method } from '../intake/MethodSheet'
import { VoskUploadDocumentHolder } from './VoskUploadDocumentHolder'

vi.mock('../../../../ui/fitPicture', () => ({ fitPicture: vi.fn() }))

const megabyte = 1024 * 1024
const [jpg, png, pdf] = [
  [0xff, 0xd8],
  [0x89, 0x50, 0x4e, 0x47],
  [0x25, 0x50, 0x44, 0x46],
]
const document = {
  documentCode: '1101',
  documentName: 'Deed',
  mandatoryFlag: '1',
  type: 'M',
  refNo: '7',
  typeSequence: 2,
}

const Below = () => null

const wanted = {
  mfFlag: '1',
  documents: [{ groupCode: 'DOCUMENT_PERSONAL', documentsList: [document], uploads: [] }],
}

async function open(answers: Answers = {}, maxFileSize: string | null = '1') {
  const host = testVosk({
    inquiryUploadDocument: [{ data: { ...wanted, maxFileSize } }],
    ...answers,
  })
  const { journey } = host
  void journey.navigator.push(Below, {})
  const done = vi.fn()
  const holder = new VoskUploadDocumentHolder(journey, { groupCode: 'DOCUMENT_PERSONAL', done })
  await holder.start()
  return {
    ...host,
    holder,
    done,
    /** The customer chooses a file that begins so. */
    async choose(method: Method, name: string, begin: number[], size: number) {
      const bytes = new Uint8Array(size)
      bytes.set(begin)
      Object.assign(host.phone, { pickFiles: [{ file: 'f', name, size }], readFile: bytes })
      const adding = holder.add(document as Document)
      host.page().done(method)
      await adding
    },
    /** What the customer reads, and presses away. */
    async read() {
      const { popup } = journey.overlay
      await expect.poll(() => popup.value).toBeDefined()
      const words = popup.value?.description
      await host.press()
      return words
    },
    async typePassword(password?: string) {
      await expect.poll(() => host.page().name).toBe('PdfPasswordSheet')
      host.page().done(password)
    },
    files: () =>
      host.sent('http').flatMap(({ form }) => ((form as object[]) ?? []).slice(2)) as {
        fileName: string
        contentType: string
        bytes: Uint8Array
      }[],
  }
}

test.each([
  ['a picture of exactly the limit', 'a.JPG', jpg, '1', megabyte, 'a.JPG', 'image/jpg', megabyte],
  ['a larger one, made smaller', 'a.b.PNG', png, '1', megabyte + 1, 'a.b.jpg', 'image/jpg', 9],
  ['a JPEG file named PNG', 'a.png', jpg, '1', 9, 'a.jpg', 'image/jpg', 9],
  ['a PNG file named JPEG', 'a.b.JPEG', png, '1', 9, 'a.b.png', 'image/png', 9],
  [
    'a large one without a limit',
    'a.png',
    png,
    null,
    9 * megabyte,
    'a.png',
    'image/png',
    9 * megabyte,
  ],
])('%s is sent', async (_case, name, begin, limit, size, fileName, contentType, length) => {
  vi.mocked(fitPicture).mockResolvedValue(new Uint8Array(9))
  const { choose, files, documents, operations } = await open({}, limit)
  await choose('gallery', name, begin, size)
  expect(files().map((file) => [file.fileName, file.contentType, file.bytes.length])).toEqual([
    [fileName, contentType, length],
  ])
  expect(documents()[1]).toMatch(
    /documentCode: "1101", filePassword: "", .*groupCode: \["DOCUMENT_PERSONAL"\].*latitude: "", longitude: "", typeSequence: 2, type: "M", refNo: "7"/,
  )
  // The page shows what the bank has now.
  expect(operations().slice(1)).toEqual(['postUploadDocument', 'inquiryUploadDocument'])
})

test('a PDF file goes with its password, and not at all when the customer thinks better of it', async () => {
  const { choose, typePassword, files, documents } = await open({}, null)
  void typePassword(undefined)
  await choose('storage', 'a.pdf', pdf, 9)
  expect(files()).toEqual([])
  void typePassword('a"b')
  await choose('storage', 'scan.1.PDF', pdf, 10 * megabyte)
  expect(files()).toMatchObject([{ fileName: 'scan.1.PDF', contentType: 'application/pdf' }])
  expect(documents()[1]).toContain('filePassword: "a\\"b"')
})

test('a PDF file whose password the bank refuses is there to be sent with another one', async () => {
  const { choose, typePassword, press, page, files, documents } = await open({
    postUploadDocument: [{ code: 1999 }, {}],
  })
  void typePassword('0812')
    .then(() => press())
    .then(() => expect.poll(page).toMatchObject({ name: 'PdfPasswordSheet', password: '0812' }))
    .then(() => typePassword('0813'))
  await choose('storage', 'a.pdf', pdf, 9)
  expect(files()).toHaveLength(2)
  expect(documents()[2]).toContain('filePassword: "0813"')
})

test.each<[string, Method, string, number[], number, string]>([
  ['a PDF file above the limit', 'storage', 'a.pdf', pdf, megabyte + 1, 'ขนาดใหญ่เกินไป'],
  ['a picture that calls itself a PDF file', 'storage', 'a.pdf', jpg, 9, 'ไฟล์ PDF'],
  ['a moving picture', 'gallery', 'a.gif', jpg, 9, 'JPG หรือ PNG'],
  ['a picture that nobody can read', 'gallery', 'a.jpg', jpg, megabyte + 1, 'ขนาดใหญ่เกินไป'],
])('%s is refused with words', async (_case, method, name, begin, size, words) => {
  vi.mocked(fitPicture).mockRejectedValue(new Error())
  const { choose, read, operations } = await open()
  const reading = read()
  await choose(method, name, begin, size)
  expect(await reading).toContain(words)
  expect(operations()).toEqual(['inquiryUploadDocument'])
})

test('a file that the phone can’t hand out is told', async () => {
  const { choose, read, journey, operations } = await open()
  vi.spyOn(journey.platform, 'readFile').mockRejectedValue(new HostError('notFound'))
  const reading = read()
  await choose('gallery', 'a.jpg', jpg, 9)
  expect(await reading).toContain('ไม่สามารถทำรายการได้')
  expect(operations()).toEqual(['inquiryUploadDocument'])
})

test.each([
  ['for good', 'settings', 0],
  ['again', 'denied', 1],
])('whoever refuses the gallery %s is led to the settings', async (_case, permission, before) => {
  const { choose, press, journey, phone, sent } = await open()
  vi.spyOn(journey.platform, 'pickFiles').mockRejectedValue(new HostError('denied'))
  phone.permission = permission
  for (let refusal = 0; refusal < before; refusal++) await choose('gallery', '', jpg, 9)
  expect(sent('openSettings')).toEqual([])
  void press()
  await choose('gallery', '', jpg, 9)
  expect(sent('openSettings')).toHaveLength(1)
})

/** What the bank has of the document: files by these names. */
const having = (...names: string[]) => {
  const uploadList = names.map((fileName) => ({ documentId: fileName, fileName }))
  const uploads = [{ documentCode: '1101', refNo: '7', uploadList }]
  return { data: { documents: wanted.documents.map((group) => ({ ...group, uploads })) } }
}

test.each<[string, Answers[string][number], string | undefined]>([
  ['has it', having('a.jpg'), undefined],
  ['hasn’t got it', having(), 'ไม่สามารถดำเนินการต่อได้'],
  ['has only another one, which was late', having('b.jpg'), 'ยังไม่ทราบผลการส่งข้อมูล'],
  ['doesn’t say', 'offline', 'ยังไม่ทราบผลการส่งข้อมูล'],
])('after a lost answer to a file the bank %s', async (_case, list, words) => {
  const { choose, holder, journey, press, files } = await open({
    postUploadDocument: ['timeout'],
    inquiryUploadDocument: [having(), list],
  })
  const { popup } = journey.overlay
  const sending = choose('gallery', 'a.jpg', jpg, 9)
  if (words) {
    await expect.poll(() => popup.value?.title).toBe(words)
    await press()
  }
  await sending
  expect(popup.value).toBeUndefined()
  if (!words) expect(holder.wanted.value).toMatchObject(having('a.jpg').data)
  expect(files()).toHaveLength(1)
})

test('after a doubt the customer sees what the bank has, before they send anything again', async () => {
  const { holder, choose, press, page } = await open({
    postUploadDocument: ['timeout'],
    inquiryUploadDocument: [having(), 'offline', 'offline', having()],
  })
  void press()
  await choose('gallery', 'a.jpg', jpg, 9)
  await holder.add(document as Document)
  expect(page().name).toBe('Below')
  void holder.add(document as Document)
  expect(page().name).toBe('MethodSheet')
})

test('who waits no longer for an upload gets the page back, and the file when it has arrived', async () => {
  const { holder, choose, journey } = await open({
    inquiryUploadDocument: [having(), having('a.jpg')],
  })
  vi.spyOn(journey.platform, 'http').mockReturnValueOnce(new Promise(() => undefined))
  const sending = choose('gallery', 'a.jpg', jpg, 9)
  await expect.poll(() => journey.platform.http).toHaveBeenCalled()
  expect(journey.overlay.covers).toBe(true)
  journey.overlay.stop()
  await expect.poll(() => journey.overlay.covers).toBe(false)
  await sending
  expect(holder.wanted.value).toMatchObject(having('a.jpg').data)
})

test.each([
  ['the same password', '1234', undefined],
  ['another one', '1235', 'ยังไม่ทราบผลการส่งข้อมูล'],
])(
  'a file that is still on its way, and is sent again with %s, goes out once',
  async (_case, password, doubt) => {
    const { holder, choose, typePassword, journey, files } = await open({
      inquiryUploadDocument: [having()],
    })
    const { http } = journey.platform
    let arrive = () => {}
    const way = new Promise<void>((resolve) => {
      arrive = resolve
    })
    vi.spyOn(journey.platform, 'http').mockImplementation(async (request, kind) => {
      const answer = await http.call(journey.platform, request, kind)
      if (request.form) await way
      return answer as never
    })
    void typePassword('1234')
    const first = choose('storage', 'a.pdf', pdf, 9)
    await expect.poll(files).toHaveLength(1)
    journey.overlay.stop()
    await first
    // The page looks again first.
    await holder.add(document as Document)
    void typePassword(password)
    void choose('storage', 'a.pdf', pdf, 9)
    await expect.poll(() => journey.overlay.busy).toBe(true)
    arrive()
    await expect.poll(() => journey.overlay.busy).toBe(false)
    expect([files().length, journey.overlay.popup.value?.title]).toEqual([1, doubt])
  },
)

test.each([
  ['sent', 'postUploadDocument', 'อัปโหลดไฟล์แล้ว'],
  ['deleted', 'deleteUploadDocument', 'ลบไฟล์แล้ว'],
])(
  'that a file is %s is never told as a failure, though the list can’t be had',
  async (_case, operation, words) => {
    const { holder, choose, journey, press, operations } = await open({
      inquiryUploadDocument: [having('b.jpg'), 'offline'],
    })
    if (operation === 'postUploadDocument') void choose('gallery', 'a.jpg', jpg, 9)
    else {
      void holder.remove('b.jpg')
      await press()
    }
    await expect.poll(() => journey.overlay.popup.value?.title).toBe(words)
    expect(operations()[1]).toBe(operation)
  },
)

test('a file that was deleted, and still stands there, isn’t deleted again', async () => {
  const { holder, press, operations } = await open({
    inquiryUploadDocument: [having('b.jpg'), 'offline', having()],
  })
  const removal = holder.remove('b.jpg')
  for (const _popup of ['question', 'excuse']) await press()
  await removal
  await holder.remove('b.jpg')
  expect(operations().filter((name) => name === 'deleteUploadDocument')).toHaveLength(1)
  expect(holder.wanted.value).toMatchObject(having().data)
})

test('who thinks better of deleting a file keeps it', async () => {
  const { holder, press, operations } = await open({ inquiryUploadDocument: [having('b.jpg')] })
  const removal = holder.remove('b.jpg')
  await press('secondary')
  await removal
  expect(operations()).not.toContain('deleteUploadDocument')
})

test.each<[string, Answers[string][number], string | undefined]>([
  ['no longer has it', having(), undefined],
  ['still has it', having('b.jpg'), 'ไม่สามารถดำเนินการต่อได้'],
])('after a lost answer to a deletion the bank %s', async (_case, list, words) => {
  const { holder, journey, press } = await open({
    deleteUploadDocument: ['timeout'],
    inquiryUploadDocument: [having('b.jpg'), list],
  })
  const removal = holder.remove('b.jpg')
  await press()
  if (words) {
    await expect.poll(() => journey.overlay.popup.value?.title).toBe(words)
    await press()
  }
  await removal
  expect(holder.wanted.value).toMatchObject(Object(list).data)
})

test('the customer goes on only when nothing is missing', async () => {
  const { holder, page, journey } = await open()
  journey.add({ borrowerType: 'M', isReferral: '0' })
  await holder.next()
  expect([page().name, holder.refusals.value]).toEqual(['Below', 1])
  const [group] = holder.groups
  if (!group) throw new Error('no group')
  expect(holder.missingOf(group)).toMatchObject([{ documentCode: '1101' }])
  const upload = { documentCode: '1101', refNo: '7', uploadList: [{ documentId: 'F' }] }
  holder.wanted.value = {
    ...holder.wanted.value,
    documents: [{ ...group, uploads: [upload] }],
  } as never
  void holder.next()
  await expect.poll(() => page().name).toBe('VoskReviewAttachedDocumentPage')
})

const [home, person, income] = [
  'DOCUMENT_APPRAISAL',
  'DOCUMENT_PERSONAL',
  'DOCUMENT_INCOME',
] as const

test('when the bank needs nothing of any group, nobody is led past all of them', async () => {
  const { journey, press, page } = testVosk({
    inquiryUploadDocument: [{ data: { documents: [] } }],
  })
  const done = vi.fn()
  void press()
  await new VoskUploadDocumentHolder(journey, { groupCode: home, done }).start()
  expect([page().name, done.mock.calls.length]).toEqual([undefined, 1])
})

test.each<[GroupCode, object | undefined, Appraisal, string, GroupCode | undefined]>([
  [home, { documents: [] }, { mfFlag: '0' }, 'VoskAppraisalSchedulePage', undefined],
  [home, undefined, { mfFlag: '0', isScheduleFlag: '1' }, 'VoskUploadDocumentPage', person],
  [person, { documents: [{ documentsList: [] }] }, {}, 'VoskUploadDocumentPage', income],
  [income, undefined, {}, 'VoskReviewAttachedDocumentPage', undefined],
])(
  'where the bank needs nothing of %s (%j), with %o comes the %s for %s',
  async (groupCode, data, appraisal, name, next) => {
    const { journey, page } = testVosk({ inquiryUploadDocument: [{ data }, { data: wanted }] })
    journey.add({ borrowerType: 'M', isReferral: '1' })
    const { navigator } = journey
    for (const _page of [1, 2]) void navigator.push(Below, {})
    const input = { groupCode, appraisal, done: vi.fn() }
    await new VoskUploadDocumentHolder(journey, input).start()
    expect(page()).toMatchObject({ name, ...(next && { groupCode: next }) })
    // The way back leads past it.
    expect(navigator.screens.value).toHaveLength(2)
  },
)
