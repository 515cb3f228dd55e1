/*
 * Sets up a QMT journey for tests, with a fixed request and session, on the general test journey
 * and with the usual status reading.
 */
import { usualStatus } from '../api/status'
import { Journey } from '../journey/Journey'
import { type Answers, testJourney } from '../journey/testJourney'
import { qmtLooks } from './QmtJourney'
import type { QmtRequest } from './request'

export const testRequest: QmtRequest = {
  productId: 'STATEMENT',
  requestId: 'R2',
  entryPoint: 'home',
  channelId: 'APP',
  chProdId: 'P1',
}

export const testSession = {
  deepLinkURL: '',
  apiAuth: '',
  Pelliqa_ENV: '',
  userId: '',
  apiBaseURL: '',
  assetsBaseURL: '',
  acceptLanguage: 'th',
  tilesVersion: '',
}

export function testQmt(answers: Answers = {}) {
  return testJourney('qmt', usualStatus, answers, (ground, bank) => {
    // Later entries win: what `bank` brings replaces looks of the same name, and the test session
    // replaces both.
    return new Journey(ground, { ...qmtLooks, ...bank, session: testSession })
  })
}
