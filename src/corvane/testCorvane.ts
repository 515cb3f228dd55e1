import { usualStatus } from '../api/status'
import { type Answers, testJourney } from '../journey/testJourney'
import { CorvaneJourney, type CorvaneSession } from './CorvaneJourney'

const testSession: CorvaneSession = {
  deepLinkURL: '',
  apiAuth: 'token',
  Pelliqa_ENV: 'uat',
  userId: 'U1',
  apiBaseURL: '',
  assetsBaseURL: '',
  deviceId: 'D1',
  verifiedEmail: 'malee@example.com',
  profileName: 'Malee',
  profileImage: '',
  casaAccounts: [],
  emailVerification: '',
  accountMasking: true,
  autoSaveSlip: false,
  tilesVersion: '68',
}

export function testCorvane(answers: Answers = {}, session: Partial<CorvaneSession> = {}) {
  return testJourney('tovex', usualStatus, answers, (ground, bank) => {
    return new CorvaneJourney(ground, { ...bank, session: { ...testSession, ...session } })
  })
}
