/*
 * Gathers what a terms screen needs from this journey as plain functions: loading the document,
 * submitting the answer, leading on, tracking and naming page keys. They keep no state; the
 * journey or its analytics is passed in with each call. `goOn` doesn't submit by itself, so
 * `submit` has to have succeeded before it is called.
 */
import type { DataOf } from '../../api/operation'
import type { Reply } from '../../api/readReply'
import type { Analytics } from '../../platform/analytics'
import { getTessavoTnC, submitTessavoTnC } from '../operations/selection'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { QmtSelectProductPage } from '../selectProduct/QmtSelectProductPage'
import { texts } from '../texts'

/** The terms of the national identity check, or those of the statement service. */
type DocumentCode = 'NDID_TC' | 'QMT_TC'

export interface TermsRequest extends QmtRequest {
  documentCode: DocumentCode
}

/**
 * Derived from the query's own data, so a change to what is read there shows up here at compile
 * time.
 */
export type Terms = DataOf<typeof getTessavoTnC.data>

/**
 * Shared by the tracked events below, which are thereby reported for one and the same screen.
 */
const screen = 'qmtcm_terms_conditon'

export const termsSettings = {
  load: ({ api, session }: QmtJourney, { documentCode }: TermsRequest): Promise<Reply<Terms>> =>
    api.call(
      getTessavoTnC,
      { documentType: documentCode },
      { 'accept-language': session.acceptLanguage || 'th' },
    ),
  submit: (
    { api }: QmtJourney,
    { requestId, documentCode }: TermsRequest,
    accepted: boolean,
    version: string,
  ) =>
    api.call(submitTessavoTnC, {
      requestId,
      documentType: documentCode,
      tcAcceptFlag: accepted,
      tcVersion: version,
    }),
  /** Leads on once the bank has taken the answer. */
  goOn(
    journey: QmtJourney,
    { documentCode: _answered, ...request }: TermsRequest,
    accepted: boolean,
  ) {
    // `request` no longer holds `documentCode`: the product page is given the fields of
    // `QmtRequest` without the one that belongs to the terms.
    if (accepted) void journey.navigator.push(QmtSelectProductPage, request)
    else journey.close()
  },
  track: {
    open: (analytics: Analytics, documentCode: DocumentCode) =>
      analytics.track(
        documentCode === 'QMT_TC' ? 'common_tessavo_tandc_load' : 'common_qmt_NDID_tc_page',
        screen,
      ),
    answer(analytics: Analytics, documentCode: DocumentCode, accepted: boolean) {
      // Answers to the statement service's terms aren't tracked; their opening is.
      if (documentCode === 'QMT_TC') return
      // Both answers share one event name and differ in this key alone, unlike the second answer,
      // which has a name for each outcome.
      const key = accepted ? 'accept' : 'decline'
      analytics.track('common_qmt_ndid_tnc_accept', screen, { key })
    },
    /** After declining, the customer was asked once more. */
    secondAnswer(analytics: Analytics, documentCode: DocumentCode, accepted: boolean) {
      if (documentCode === 'QMT_TC') return
      analytics.track(
        accepted ? 'common_qmt_ndid_tnc_popup_accept' : 'common_qmt_ndid_tnc_popup_decline',
        screen,
      )
    },
  },
  texts,
  // For example, `decline.popup.primary` becomes `qmt.termsAndCondition.decline.popup.primary`.
  key: (name: string) => `qmt.termsAndCondition.${name}`,
}
