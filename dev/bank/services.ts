import { usualStatus } from '../../src/api/status'
import { voskStatus } from '../../src/vosk/status'
import * as corvaneOperations from './corvane/operations'
import { stories as corvaneStories, usual as corvaneUsual } from './corvane/stories'
import * as qmtOperations from './qmt/operations'
import { stories as qmtStories, usual as qmtUsual } from './qmt/stories'
import type { Service } from './story'
import { trial } from './trial'
import * as voskOperations from './vosk/operations'
import { stories as voskStories, usual as voskUsual } from './vosk/stories'

/** What changes something at the statement service, for both journeys that ask for statements. */
const statementChanges = [
  'requestNewTessavo',
  'submitTessavoRequest',
  'validateTessavoPrivateIdp',
  'validateTessavoPublicidp',
]

const qmtChanges = [
  ...statementChanges,
  'cancelTessavoRequest',
  'submitASSelectedList',
  'submitProductSelectedList',
  'submitTessavoTnC',
  'tessavoSubmitResponse',
]

const corvaneChanges = [
  ...statementChanges,
  'SaveUserResponse',
  'TempUpload',
  'UploadDocument',
  'acceptCreditLimitOfferList',
  'changeDueDate',
  'sendMobileOtp',
  'updateApplicationInfoDraft',
  'updateCustomerMobileNumber',
  'updateCustomerProfileDraft',
  'updateTessavoRequest',
  'validateLandingDrawdown',
]

const service = <Operations extends Service['operations']>(one: Service<Operations>) =>
  one as unknown as Service

export const services: Service[] = [
  service({
    journey: 'qmt',
    path: '/qmtcm/api',
    status: usualStatus,
    operations: qmtOperations,
    changes: (operation) => qmtChanges.includes(operation),
    usual: () => qmtUsual,
    stories: qmtStories,
  }),
  service({
    journey: 'tovex',
    path: '/tovex/corvane/api/',
    status: usualStatus,
    operations: corvaneOperations,
    changes: (operation) => corvaneChanges.includes(operation),
    usual: corvaneUsual,
    stories: corvaneStories,
  }),
  service({
    journey: 'vosk',
    path: '/vosk',
    status: voskStatus,
    operations: voskOperations,
    changes: (operation) => !operation.startsWith('inquiry'),
    usual: voskUsual,
    stories: voskStories,
  }),
  service(trial),
]
