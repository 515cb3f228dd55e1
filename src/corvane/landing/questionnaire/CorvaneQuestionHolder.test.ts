/*
 * Plays the questionnaire against scripted replies of the bank and looks at the holder's signals,
 * the requests sent and the events tracked. The tests cover the normal run to the coins, lost
 * replies, refusals, a next question that won't come, skipping and leaving. Each starts with
 * begin, and choose and write set an answer the way the page would before submitting it. Where a
 * popup is due, the call is left pending until press has answered it.
 */
import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneQuestionHolder } from './CorvaneQuestionHolder'
import type { Questions } from './questions'

/**
 * The options' places count from 0, so choosing 1 sends option "B".
 */
const choice = {
  questionId: '1',
  questionCategory: 'MCQ',
  question: 'One?',
  options: [
    { optionId: 'A', description: 'first' },
    { optionId: 'B', description: 'second' },
  ],
}
/**
 * Any category other than "MCQ" is answered with text.
 */
const open = { questionId: '2', questionCategory: 'TEXT', question: 'Two?', options: undefined }
/**
 * An empty questionId is how the bank says that no question is left.
 */
const none = { questionId: '' }

/**
 * The coins given here come after the spread and win over those in questions: 5 for a choice and
 * 10 for a text. With a limit of 2, the second question is the last.
 */
function begin(answers: Answers, questions: Questions = { coins: {}, first: choice }) {
  const host = testCorvane(answers)
  const { journey } = host
  const done = vi.fn()
  const holder = new CorvaneQuestionHolder(journey, {
    prodPackageId: 'P1',
    customerId: 'C1',
    limit: 2,
    ...questions,
    coins: { mcqSingleChoice: 5, textType: 10 },
    done,
  })
  return {
    ...host,
    holder,
    done,
    // Names only, in the order in which they were sent.
    events: () => host.sent('firebaseEvent').map(({ eventName }) => eventName),
  }
}

const choose = (holder: CorvaneQuestionHolder, place: number) => {
  holder.choice.value = place
  return holder.submit()
}

const write = (holder: CorvaneQuestionHolder, text: string) => {
  holder.text.value = text
  return holder.submit()
}

// The first save replies without coins, so the next question is fetched; the second brings coins,
// so nothing is fetched after it. That makes three requests in all.
test('the answers go to the bank one by one, until it tells the coins', async () => {
  const { holder, documents, sent } = begin({
    QuestionData: [{ data: open }],
    // The coins count even beside a refusal.
    SaveUserResponse: [{}, { code: 7, data: { coinsEarned: '15' } }],
  })
  // Nothing is chosen yet, so the question can't be answered, though its worth is known.
  expect([holder.answerable.value, holder.worth.value, holder.last.value]).toEqual([
    false,
    5,
    false,
  ])
  await choose(holder, 1)
  // The second question is a text: worth 10, and last because number has reached the limit.
  expect([holder.number.value, holder.worth.value, holder.last.value]).toEqual([2, 10, true])
  await write(holder, '  A house. ')
  expect(holder.earned.value).toBe(15)
  // The pattern cuts out each request's arguments. The written answer arrives without the spaces
  // around it.
  expect(documents().map((document) => /\(.*\)/.exec(document)?.[0])).toEqual([
    '(questionId: "1", answerId: "B", answerDescription: "second", isLastQuestion: false, productId: "P1")',
    '(productId: "P1", questionId: "1")',
    '(questionId: "2", answerId: "", answerDescription: "A house.", isLastQuestion: false, productId: "P1")',
  ])
  // The coins came as the text "15" and are tracked as "15.0", with one decimal.
  expect(sent('firebaseEvent')).toMatchObject([
    { eventName: 'cvn_questionnaire_next', params: { customer_id: 'C1', question_number: '1' } },
    { eventName: 'cvn_questionnaire_next', params: { question_number: '2' } },
    { eventName: 'cvn_questionnaire_coins_earned', params: { coin_count: '15.0' } },
  ])
})

// Blank texts drop out, and 255 characters is the longest that passes; 256 is one too many.
test('a text can be sent when there is one, and it isn’t too long', () => {
  const { holder } = begin({}, { coins: {}, first: open })
  const texts = ['', ' \n', 'a', 'a'.repeat(255), 'a'.repeat(256)]
  const answerable = texts.filter((text) => {
    holder.text.value = text
    return holder.answerable.value
  })
  expect(answerable.map(({ length }) => length)).toEqual([1, 255])
})

// The second reply has an empty questionId, so the questionnaire's first page takes over and
// earned stays undefined.
test('when no question is left, no coins are told that the bank hasn’t confirmed', async () => {
  const { holder, page } = begin({ QuestionData: [{ data: open }, { data: none }] })
  await choose(holder, 0)
  await write(holder, 'A house')
  expect(holder.earned.value).toBeUndefined()
  expect(page()).toMatchObject({ name: 'CorvaneQuestionnairePage', customerId: 'C1' })
})

// QuestionData fails twice, offline and then refused, before the question comes, so two popups
// have to be answered.
test('an answer that was saved isn’t sent again when the next question fails to come', async () => {
  const { holder, operations, press, done, journey, call } = begin({
    QuestionData: ['offline', { code: 7 }, { data: open }],
  })
  // Gives the navigator pages to go back through, so that the back call below has something to act
  // on.
  for (const _page of [1, 2]) void journey.navigator.push(() => null, {})
  const answered = choose(holder, 0)
  // The gesture must come while the popup is open, so the test waits for it first.
  await expect.poll(() => journey.overlay.popup.value).toBeDefined()
  // The gesture would lead back to the question that is answered.
  call('platform', 'back')
  await press()
  await press()
  await answered
  expect(holder.question.value?.questionId).toBe('2')
  // One save and three fetches: trying again repeats only the question.
  expect(operations()).toEqual(['SaveUserResponse', 'QuestionData', 'QuestionData', 'QuestionData'])
  expect(done).not.toHaveBeenCalled()
})

// Without a first question, start has to fetch one; the secondary button of the failure popup
// leaves.
test('who stays offline can leave', async () => {
  const { holder, press, done } = begin({ QuestionData: ['offline'] }, { coins: {} })
  const started = holder.start()
  await press('secondary')
  await started
  expect(done).toHaveBeenCalled()
})

// The first reply is lost in every row, and the second decides. A refusal without coins still
// means that the answer is held, so the next question comes as number 2. Coins end the run on the
// spot, so number stays 1.
test.each<[string, Answers[string], { coins?: number; next: number }]>([
  ['has it, and refuses it the second time', ['timeout', { code: 7 }], { next: 2 }],
  [
    'has it, and tells the coins',
    ['timeout', { code: 7, data: { coinsEarned: 5 } }],
    { coins: 5, next: 1 },
  ],
  ['gets it the second time', ['timeout', {}], { next: 2 }],
])('an answer whose reply is lost: the bank %s', async (_case, replies, { coins, next }) => {
  const { holder, operations, journey } = begin({
    SaveUserResponse: replies,
    QuestionData: [{ data: open }],
  })
  await choose(holder, 1)
  expect([holder.earned.value, holder.number.value]).toEqual([coins, next])
  // Cut to two because the rows without coins go on to fetch a question.
  expect(operations().slice(0, 2)).toEqual(['SaveUserResponse', 'SaveUserResponse'])
  expect(journey.overlay.popup.value).toBeUndefined()
})

// When no reply settles the answer, the number and the choice stay, so the customer can send it
// again. The failure is tracked after the attempt.
test('an answer that wasn’t saved stays where it is', async () => {
  const { holder, press, events } = begin({ SaveUserResponse: ['timeout'] })
  const answered = choose(holder, 1)
  await press()
  await answered
  expect([holder.number.value, holder.choice.value]).toEqual([1, 1])
  expect(events()).toEqual(['cvn_questionnaire_next', 'cvn_questionnaire_connection_error'])
})

// The secondary button goes back to answering, so nothing is sent. The explanation counts as given
// all the same: the second skip shows no popup and sends an empty answer.
test('what skipping costs is told once', async () => {
  const { holder, press, documents, journey, events } = begin({ QuestionData: [{ data: open }] })
  const skipped = holder.skip()
  await press('secondary')
  await skipped
  expect(documents()).toEqual([])
  await holder.skip()
  expect(journey.overlay.popup.value).toBeUndefined()
  expect(documents()[0]).toContain('(questionId: "1", answerId: "", answerDescription: "", ')
  expect(events()).toEqual([
    'cvn_questionnaire_skip_pop_up',
    'cvn_questionnaire_skip_pop_up_confirm',
    'cvn_questionnaire_skip_pop_up_decline',
    'cvn_questionnaire_skip_pop_up',
    'cvn_questionnaire_skip_pop_up_confirm',
    'cvn_questionnaire_next',
  ])
})

// The last column counts the calls of done: staying leaves the page open, and continuing closes it
// once.
test.each([
  ['secondary', 'back', 0],
  ['primary', 'continue', 1],
] as const)('the %s button of the way out is told as "%s"', async (button, event, closed) => {
  const { holder, press, done, events } = begin({})
  const left = holder.quit()
  await press(button)
  await left
  expect(done).toHaveBeenCalledTimes(closed)
  expect(events().at(-1)).toBe(`cvn_questionnaire_quit_pop_up_${event}`)
})
