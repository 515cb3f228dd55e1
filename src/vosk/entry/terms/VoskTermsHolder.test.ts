/*
 * Opens the terms holder with scripted answers and checks what goes to the bank and how the
 * customer moves on.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import { VoskTermsHolder } from './VoskTermsHolder'

/**
 * The version comes as the text "3" and must be sent back as the number 3.
 */
const due = { displayFlag: 'YES', contentVersion: '3', content: '<p>Terms</p>' }

/**
 * No due is passed, so start has to ask the bank for the terms.
 */
async function open(input: object = {}, answers: Answers[string] = [{}]) {
  const host = testVosk({
    inquiryVOSKContentPage: [{ data: due }],
    postVOSKAcceptContent: answers,
  })
  const [done, next] = [vi.fn(), vi.fn()]
  const holder = new VoskTermsHolder(host.journey, { done, next, ...input })
  await holder.start()
  return { ...host, holder, done, next }
}

// Each row holds the answer, how often next is called and how many close messages are sent.
test.each([
  [true, 1, 0],
  [false, 0, 1],
])('the answer %s goes to the bank with the version that was read', async (answer, on, closed) => {
  const { holder, documents, next, sent } = await open()
  await holder.answer(answer)
  expect(documents().at(-1)).toContain(
    `isAccepted: ${answer}, contentCode: "VOSK_TC", acceptVersion: 3`,
  )
  expect(next).toHaveBeenCalledTimes(on)
  expect(sent('close')).toHaveLength(closed)
})

test('an answer that the bank refuses may be given again', async () => {
  // The bank refuses the first answer and takes the second, so a single call of next shows that
  // the refusal didn't go on.
  const { holder, journey, next, press } = await open({}, [{ code: 5, head: 'No' }, {}])
  void holder.answer(true)
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('No')
  await press()
  await holder.answer(true)
  expect(next).toHaveBeenCalledTimes(1)
})

test('the landing asks for the terms as they are, and only to read them', async () => {
  const { documents, sent } = await open({ reading: true, next: undefined })
  expect(documents()[0]).toContain('checklatestVersion: false')
  expect(sent('firebaseEvent')).toEqual([])
})
