import { chosen, introduction, ndidInfo, publicWays, sources } from '../qmt/stories'
import type { Answers, Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations

const landing = 'radezi://landing/landing?source=home'
const notification = 'radezi://loyalty/tessavo_request_status?id=S2&source=inbox'

/** A request to three banks, of which the first `delivered` have sent their statements. */
const request = (requestStatus: string, delivered = 0, requestExpiredInSec = 3600) => ({
  data: {
    requestStatus,
    productId: '0014_QZ_DT_01',
    platformReferenceId: 'PF-2026-0001',
    refreshRateInSec: 1,
    refreshMaxLimit: 5,
    noOfRequestedAs: 3,
    noOfReceivedAs: delivered,
    requestDetail: chosen(delivered),
    reRequestAllowPeriod: '180D',
    nextAvailableDate: '2027-06-28',
    coinEarnedAmount: 0,
    requestStartTime: '2026-12-30T09:41:00',
    requestExpiredTime: '2026-12-30T10:41:00',
    requestExpiredInSec,
    requestExpiredMinuteConfig: 60,
    noticePeriod: 15,
    isPassedNoticePeriod: false,
  },
})

/** Lets time run out for the first `late` requests of a customer, and brings them the statements of the next. */
const requests = (late = 0): Answers<Operations> => {
  // Who comes by a link has sent one before.
  let sent = late ? 0 : 1
  let asked = 0
  return {
    submitTessavoRequest: () => {
      sent++
      asked = 0
      return {}
    },
    getTessavoRequestResult: () => {
      const delivered = asked++
      if (sent <= late) {
        if (delivered > 1) return request('STATEMENT_TIMEOUT')
        return request('IDP_AUTHEN_PASS', 0, delivered ? 0 : 3)
      }
      return request(
        delivered < 3 ? 'IDP_AUTHEN_PASS' : 'STATEMENT_SUCCESS',
        Math.min(delivered, 3),
      )
    },
  }
}

const introductionOf = (routingFlow: string): Answers<Operations> => ({
  getTessavoLanding: () => ({
    data: {
      ...introduction,
      productId: '0014_QZ_DT_01',
      routingFlow,
      introHeader: 'เพิ่มโอกาสรับวงเงิน\\nด้วยรายการเดินบัญชี\\nขอจากธนาคารอื่นได้ในแอปเดียว',
    },
  }),
})

export const usualStatements = (): Answers<Operations> => ({
  ...introductionOf('PRIVATE_IDP'),
  ...requests(),
  validateTessavoPrivateIdp: () => ({ data: { requestId: 'S2' } }),
  getTessavoLandingPublicidp: () => ({ data: publicWays }),
  validateTessavoPublicidp: () => ({
    data: { requestId: 'S2', commonNdidInfo: { ...ndidInfo, callbackDeeplink: notification } },
  }),
  getTessavoASList: () => ({
    data: { maxNoOfAS: 3, availableAs: sources.slice(0, 5), notAvailableAs: sources.slice(5) },
  }),
  updateTessavoRequest: () => ({ data: { requestId: 'S2' } }),
  requestNewTessavo: () => ({}),
})

const result = (status: string, delivered?: number): Answers<Operations> => ({
  getTessavoRequestResult: () => request(status, delivered),
})

const stories: Record<string, [link: string, answers: Story<Operations>['answers']]> = {
  statements: [landing, () => requests(1)],
  'statements-by-ndid': [landing, introductionOf('PUBLIC_IDP')],
  'statements-under-way': [notification, {}],
  'statements-of-two-banks': [notification, result('STATEMENT_SUCCESS', 2)],
  'statements-late': [notification, result('STATEMENT_TIMEOUT')],
}

export const statementStories: Story<Operations>[] = Object.entries(stories).map(
  ([name, [deepLink, answers]]) => ({ name, deepLink, answers }),
)
