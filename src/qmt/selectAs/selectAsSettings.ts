/*
 * Gathers what the bank selection does in this journey's own way, so that a page can work from
 * these settings without naming operations, events or keys. The functions keep no state: the
 * caller hands in the journey or its analytics each time. A caller loads the banks, submits a
 * choice, and calls goOn after a successful reply, since goOn itself checks nothing.
 */
import type { ArgumentsOf, DataOf } from '../../api/operation'
import type { Reply } from '../../api/readReply'
import type { Analytics } from '../../platform/analytics'
import { QmtIdentityRequestPage } from '../identityRequest/QmtIdentityRequestPage'
import { getTessavoASList, submitASSelectedList } from '../operations/selection'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { texts } from '../texts'

/**
 * Derived from the operation, so a changed field there shows up here at compile time.
 */
type KnownBank = NonNullable<DataOf<typeof getTessavoASList.data>['notAvailableAs']>[number]

/** A bank that can supply statements. */
export interface Bank extends KnownBank {
  additionalRemarkIconPath?: string
  additionalRemarkText?: string
}

interface BankList {
  availableAs?: Bank[]
  notAvailableAs?: Bank[]
  maxNoOfAS: number
}

type Submission = ArgumentsOf<typeof submitASSelectedList.arguments.entries>

const screen = 'qmtcm_tessavo_select_as'
/**
 * Serves both the first opening and the return from the terms, so one stay can tell this event
 * several times.
 */
const trackPage = (analytics: Analytics) =>
  analytics.track('common_tessavo_bank_selection_page', screen, {
    entry_point: 'Product_Selection_page',
  })

export const selectAsSettings = {
  load: ({ api }: QmtJourney, productId: string): Promise<Reply<BankList>> =>
    api.call(getTessavoASList, { productId }),
  submit: ({ api }: QmtJourney, submission: Submission) =>
    api.call(submitASSelectedList, submission),
  /** Leads on once the bank has taken the choice. */
  goOn({ navigator }: QmtJourney, { requestId, entryPoint, channelId, chProdId }: QmtRequest) {
    // Passes on four named fields, so anything else the request holds stays behind.
    void navigator.push(QmtIdentityRequestPage, { requestId, entryPoint, channelId, chProdId })
  },
  track: {
    open: trackPage,
    backFromTerms: trackPage,
    accept: (analytics: Analytics) => analytics.track('common_tessavo_tandc_check', screen),
    details: (analytics: Analytics, bank: Bank) =>
      analytics.track('common_tessavo_bank_selection_url', screen, {
        bank_name: bank.asAbbrevNameEn,
      }),
    // The names keep the order of the given banks: C before A becomes "English C, English A".
    submit: (analytics: Analytics, banks: Bank[]) =>
      analytics.track('common_tessavo_bank_selection_next', screen, {
        bank_name: banks.map(({ asAbbrevNameEn }) => asAbbrevNameEn).join(', '),
      }),
  },
  texts,
  key: (name: string) => `qmt.${name}`,
  // Bank "A" with the part "checkbox" gives "A_checkbox", without the prefix that key adds.
  bankKey: (bank: string, part: 'checkbox' | 'moreDetail') => `${bank}_${part}`,
}
