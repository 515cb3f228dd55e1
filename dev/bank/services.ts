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

const service = <Operations extends Service['operations']>(one: Service<Operations>) =>
  one as unknown as Service

export const services: Service[] = [
  service({
    journey: 'qmt',
    path: '/qmtcm/api',
    status: usualStatus,
    operations: qmtOperations,
    usual: () => qmtUsual,
    stories: qmtStories,
  }),
  service({
    journey: 'tovex',
    path: '/tovex/corvane/api/',
    status: usualStatus,
    operations: corvaneOperations,
    usual: corvaneUsual,
    stories: corvaneStories,
  }),
  service({
    journey: 'vosk',
    path: '/vosk',
    status: voskStatus,
    operations: voskOperations,
    usual: voskUsual,
    stories: voskStories,
  }),
  service(trial),
]
