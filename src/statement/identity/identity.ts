/*
 * Describes the service's answer about the public ways to prove one's identity, the query that
 * fetches it, and what the host needs for NDID. The exported types are inferred from the records,
 * so a field changed in a record changes for IdentityHolder and the views too.
 */
import type * as v from 'valibot'
import { flag, list, maybe, query, record, text, textOrNull } from '../../api/operation'

/**
 * `sortSequence` is text; IdentityHolder compares it numerically, so '2' comes before '10', and a
 * missing one counts as '0'.
 */
const way = record({
  introductionType: text,
  introImage: maybe(text),
  introHeader: maybe(text),
  introDescription: maybe(
    list(
      record({
        sortSequence: maybe(text),
        description: maybe(text),
        subDescriptions: maybe(
          list(record({ sortSequence: maybe(text), subDescription: maybe(text) })),
        ),
      }),
    ),
  ),
})

/**
 * A way may be missing: IdentityPage then leaves out its card, and draws the word between the two
 * cards only when both are there.
 */
const ways = record({
  productId: text,
  requestId: maybe(text),
  isDowntime: flag,
  publicDowntimeStart: text,
  publicDowntimeEnd: text,
  publicidp: maybe(way),
  publicidpNdid: maybe(way),
  publicidpBranch: maybe(way),
})

export type IdentityWay = v.InferOutput<typeof way>
export type IdentityWays = v.InferOutput<typeof ways>

/** The public ways to prove who one is. */
export const getTessavoLandingPublicidp = query(
  'getTessavoLandingPublicidp',
  { productId: textOrNull, requestId: textOrNull },
  ways,
)

/** What the host needs to take the customer through NDID. */
export const ndidInfo = record({
  consentSubType: text,
  channel: text,
  product: text,
  userType: text,
  serviceIdList: list(text),
  termAndConToggle: flag,
  cidToggle: flag,
  verifyFlag: list(text),
  minIal: text,
  minAal: text,
  clearStackToggle: flag,
  callbackDeeplink: text,
  nationalIdScreenRule: text,
  cvnChannelDeeplink: text,
  appId: text,
  ekycMethod: text,
})
