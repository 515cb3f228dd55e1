/*
 * Describes four requests to the bank as values that hold an operation name, the variables it
 * takes and, for three of them, the shape of the reply. The variables and replies are built from
 * the same small set of field kinds, so the declarations serve both as types and as checks. Two of
 * the replies share the list of illustrated steps declared at the top.
 */
import * as v from 'valibot'
import {
  always,
  flag,
  integer,
  list,
  maybe,
  query,
  record,
  text,
  textOrNull,
} from '../../../../api/operation'
import { sections } from '../../sections'

/**
 * Both fields are required here, and the sequence is text, whereas the product descriptions below
 * carry an integer. Compared as plain strings, "10" comes before "2".
 */
const texts = list(record({ sortSequence: text, description: text }))
/**
 * Looser than the list above: a step may lack its number, its words or its picture, so whoever
 * shows one has to cope with a gap in any of them.
 */
const steps = list(
  record({ sortSequence: maybe(text), description: maybe(text), imagePath: maybe(text) }),
)

export const getIntroductionDetailV2 = query(
  'getIntroductionDetailV2',
  { tilesVersion: text, productGroup: text },
  record({
    productGroup: text,
    isFeatureAvailable: flag,
    isUserInWhitelist: flag,
    imagePath: maybe(text),
    groupPageStyle: text,
    isQzLoanRegistered: flag,
    groupChannelImagePath: maybe(text),
    productGroupIntroduction: record({ headers: texts, details: texts }),
    productIntroductionHeader: text,
    productIntroductions: list(
      record({
        productType: text,
        productSortSequence: text,
        productName: text,
        productImagePath: text,
        maxCreditLimit: integer,
        productDescriptions: list(
          record({
            sortSequence: integer,
            productDescription: text,
            subDescriptions: list(record({ sortSequence: integer, subDescription: text })),
          }),
        ),
      }),
    ),
    privacyConsent: record({ content: text }),
    component: sections,
    usageTab: maybe(steps),
    historyTab: maybe(steps),
    guidelineBottomSheet: maybe(
      list(record({ sortSequence: maybe(text), description: maybe(text) })),
    ),
    introductionProductDisplay: text,
  }),
)

/**
 * An empty list of steps fails the check, so a reply that passes has at least one step, though
 * that step's fields may still be missing.
 */
export const getIntroductionHowTo = query(
  'getIntroductionHowTo',
  { productGroup: text },
  record({
    productGroup: text,
    component: sections,
    introductionHowToInfo: v.pipe(steps, v.nonEmpty()),
  }),
)

export const checkWhitelist = query('checkWhitelist', {
  productType: always(''),
  productGroup: text,
})

/**
 * Data can be absent on two levels: the whole record may be missing, and so may any of the four
 * ids inside it. A reader has to allow for both.
 */
export const getEligibilityV2 = query(
  'getEligibilityV2',
  {
    productGroup: text,
    serviceNumber: textOrNull,
    refId: textOrNull,
    ref1: textOrNull,
    ref2: textOrNull,
    ref3: textOrNull,
    serviceNumberType: textOrNull,
    tilesVersion: text,
  },
  maybe(
    record({
      custInfoDraftId: maybe(text),
      applicationDraftId: maybe(text),
      preApplicationId: maybe(text),
      applicationId: maybe(text),
    }),
  ),
)
