import { type Answers, testJourney } from '../journey/testJourney'
import { voskStatus } from './status'
import { type Application, VoskJourney, type VoskSession } from './VoskJourney'

const testSession: VoskSession = {
  deepLinkURL: '',
  apiAuth: 'token',
  Pelliqa_ENV: 'uat',
  userAgent: 'test',
  accountMasking: true,
  tilesVersion: '68',
}

const testApplication = { applicationId: 'A1', leadsAppId: 'L1', productType: 'NEW_HOME' }

/** The home loan for the tests of its pages' holders, with an application that has begun. */
export function testVosk(
  answers: Answers = {},
  application: Partial<Application> = testApplication,
  session: Partial<VoskSession> = {},
) {
  // Where doubt leads to.
  const known = { inquiryLoanStatusTracking: [{ data: {} }], ...answers }
  return testJourney('vosk', voskStatus, known, (ground, bank) => {
    const given = { ...bank, session: { ...testSession, ...session } }
    const journey = new VoskJourney(ground, given, 'staging')
    journey.begin(application)
    return journey
  })
}
