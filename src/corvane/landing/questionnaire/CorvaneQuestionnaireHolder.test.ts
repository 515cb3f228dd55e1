import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testCorvane } from '../../testCorvane'
import { CorvaneQuestionnaireHolder } from './CorvaneQuestionnaireHolder'

function open(answers: Answers) {
  const host = testCorvane(answers)
  const done = vi.fn()
  const input = { prodPackageId: 'P1', customerId: 'C1', done }
  return { ...host, done, holder: new CorvaneQuestionnaireHolder(host.journey, input) }
}

const first = { questionId: '1', question: 'One?' }

test.each<[string, Answers, boolean]>([
  ['questions are left', { QuestionData: [{ data: first }] }, true],
  ['the first question didn’t come', { QuestionData: [{ code: 7 }] }, true],
  ['the day is done', { QuestionDailyQuota: [{ data: { isQuotaCompleted: true } }] }, false],
  ['there is no question', { QuestionData: [{ data: { questionId: '' } }] }, false],
])('%s', async (_name, answers, left) => {
  const { holder, sent } = open(answers)
  await holder.start()
  expect(holder.open.value).toBe(left)
  const eventName = left ? 'cvn_questionnaire_start' : 'cvn_questionnaire_task_complete'
  expect(sent('firebaseEvent')).toMatchObject([{ eventName, params: { customer_id: 'C1' } }])
  expect(sent('http')).toHaveLength(1)
})

test('the first question takes the place of the introduction', async () => {
  const { holder, page } = open({
    QuestionConfiguration: [{ data: { dailyQuestionLimit: 3, coinsMapping: { textType: '2' } } }],
    QuestionData: [{ data: first }],
  })
  await holder.start()
  holder.begin()
  expect(page()).toMatchObject({
    name: 'CorvaneQuestionPage',
    prodPackageId: 'P1',
    limit: 3,
    coins: { textType: 2 },
    first,
  })
})

test('a failure is told and closes the page', async () => {
  const { holder, press, done, sent } = open({ QuestionDailyQuota: [{ code: 1001 }] })
  const started = holder.start()
  await press()
  await started
  expect(done).toHaveBeenCalled()
  expect(sent('firebaseEvent')).toMatchObject([
    { eventName: 'cvn_questionnaire_connection_error', params: { customer_id: 'C1' } },
  ])
})
