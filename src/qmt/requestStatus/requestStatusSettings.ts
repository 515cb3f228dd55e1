/*
 * Gathers what sets the QMT status page apart into one object: the calls to the bank, the
 * tracking, the ways out, the popup texts and a view for each stage. The functions take the api or
 * journey as a parameter, so the object holds no state and can be shared. The stages are waiting,
 * checking, delivered and undelivered.
 */
import type { Api } from '../../api/api'
import { followLink } from '../openDeepLink'
import { getTessavoRequestResult, requestNewTessavo } from '../operations/request'
import type { QmtJourney } from '../QmtJourney'
import { texts } from '../texts'
import { QmtOtherBankHelpSheet } from './QmtOtherBankHelpSheet'
import { QmtRequestStatusFailView } from './QmtRequestStatusFailView'
import { QmtRequestStatusLoadingView } from './QmtRequestStatusLoadingView'
import type { RequestResult } from './QmtRequestStatusStateHolder'
import { QmtRequestStatusSuccessView } from './QmtRequestStatusSuccessView'
import { QmtRequestStatusWaitingView } from './QmtRequestStatusWaitingView'
import { trackResult } from './trackResult'

/**
 * Waiting and checking share a title but not a scroll key, while waiting and undelivered share a
 * scroll key but not a title.
 */
export const requestStatusSettings = {
  askForResult: (api: Api, requestId: string) => api.call(getTessavoRequestResult, { requestId }),
  // Asks with the id of the existing request, as `askForResult` does.
  askForNewRequest: (api: Api, requestId: string) => api.call(requestNewTessavo, { requestId }),
  trackResult,
  // The link is optional; without one the choice of where to go is left to `journey.leave`.
  leave: (journey: QmtJourney, link?: string) => journey.leave(link),
  // Takes the whole result because the link to start over comes with the answer.
  startOver: (journey: QmtJourney, result: RequestResult) =>
    followLink(journey, result.introductionDeeplink),
  HelpSheet: QmtOtherBankHelpSheet,
  backKey: 'qmt.tessavoRequestStatus.backButton',
  popupKey: 'qmt.request.status.popup.primary.button',
  identityFailed: {
    title: texts.tessavoRequestStatusIDPAuthenFailedPopupTitle,
    description: texts.tessavoRequestStatusIDPAuthenFailedPopupDescription,
  },
  unproved: {
    title: texts.genericMaxRetryErrorTitle,
    description: texts.genericMaxRetryErrorDescription,
  },
  views: {
    waiting: {
      title: texts.tessavoRequestStatusWaitingScreenTitle,
      scrollKey: 'qmt.request.status.scrollbar',
      View: QmtRequestStatusWaitingView,
    },
    checking: {
      title: texts.tessavoRequestStatusWaitingScreenTitle,
      scrollKey: 'qmt.tessavo.select.product.scrollbar',
      View: QmtRequestStatusLoadingView,
    },
    delivered: {
      title: texts.tessavoRequestStatusSuccessScreenTitle,
      scrollKey: 'qmt.request.status.success.status.scrollbar',
      View: QmtRequestStatusSuccessView,
    },
    undelivered: {
      title: texts.tessavoRequestStatusFailedScreenTitle,
      scrollKey: 'qmt.request.status.scrollbar',
      View: QmtRequestStatusFailView,
    },
  },
}
