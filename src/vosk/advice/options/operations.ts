/*
 * Declares the requests for the advice list, the new submission and the co-borrower's
 * notification. The last two are wrapped in `once`, each with a function that picks an id from its
 * arguments.
 */
import { list, maybe, mutation, once, query, record, text } from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { texts } from '../../parts/schemas'

/** What the bank advises, so that it can lend. */
export const inquiryPreautoAdviceOptions = query(
  'inquiryPreautoAdviceOptions',
  { leadsAppId: text, productType: text },
  record({
    adviceInfo: maybe(
      list(
        record(
          texts('adviceCode', 'adviceMessage', 'adviceFlag', 'adviceMessageDetail', 'adviceAmount'),
        ),
      ),
    ),
    ...texts('coBorrowerFlag', 'addMoreIncomeFlag', 'decreaseLoanAmountFlag', 'liveChatToggleFlag'),
    labelList,
  }),
)

/**
 * Uses `leadsAppId` as its id, while the notification uses `applicationId`. Each is a field of the
 * request itself, so callers pass nothing extra.
 */
export const postPreautoAdviceLoanApplicationSubmission = once(
  mutation('postPreautoAdviceLoanApplicationSubmission', { leadsAppId: text }),
  ({ leadsAppId }) => leadsAppId,
)

/** Invites the co-borrower. "NTB" is somebody without an account at the bank. */
export const inquiryCoborrowerNotification = once(
  query(
    'inquiryCoborrowerNotification',
    { productType: text, applicationId: text },
    record(texts('applicationId', 'type')),
  ),
  ({ applicationId }) => applicationId,
)
