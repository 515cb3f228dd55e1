import { flag, list, maybe, mutation, query, record, text, textOrNull } from '../../api/operation'

const idpIntroduction = record({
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

/** The public ways to prove who one is. */
export const getTessavoLandingPublicidp = query(
  'getTessavoLandingPublicidp',
  { productId: textOrNull, requestId: textOrNull },
  record({
    productId: text,
    requestId: maybe(text),
    isDowntime: flag,
    publicDowntimeStart: text,
    publicDowntimeEnd: text,
    publicidp: maybe(idpIntroduction),
    publicidpNdid: maybe(idpIntroduction),
    publicidpBranch: maybe(idpIntroduction),
  }),
)

export const validateTessavoPublicidp = mutation(
  'validateTessavoPublicidp',
  {
    productId: textOrNull,
    requestId: textOrNull,
    entryFromChannelId: textOrNull,
    entryFromProductId: textOrNull,
  },
  record({
    requestId: text,
    commonNdidInfo: record({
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
    }),
  }),
)
