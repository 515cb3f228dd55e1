/*
 * Declares what the customer picks from and how the picks are sent back: banks, products and the
 * terms to accept. Each of the three has a query that fetches the choice and a mutation that
 * submits it under a requestId. The limits on how much may be chosen come with the lists, and the
 * submitting operations here don't check them.
 */
import {
  always,
  flag,
  integer,
  list,
  maybe,
  mutation,
  number,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'

/**
 * The names are required, but fees, logo and downtime may be absent. An absent fee isn't a fee of
 * 0. Fees are declared as number where counts are integer.
 */
const bank = record({
  nodeId: text,
  availableServiceId: text,
  companyCode: text,
  asAbbrevName: text,
  asAbbrevNameTh: text,
  asAbbrevNameEn: text,
  asName: text,
  asNameTh: text,
  asNameEn: text,
  asLogoPath: maybe(text),
  minFee: maybe(number),
  maxFee: maybe(number),
  urlInfo: maybe(text),
  downtimeFrom: maybe(text),
  downtimeTo: maybe(text),
})

/**
 * Spreads the fields of bank, so one added there reaches both lists of getTessavoASList; the
 * remark belongs to available banks alone.
 */
const availableBank = record({
  ...bank.entries,
  additionalRemarkIconPath: maybe(text),
  additionalRemarkText: maybe(text),
})

/** The banks that can supply statements. */
export const getTessavoASList = query(
  'getTessavoASList',
  {
    productId: textOrNull,
    wkrBankToggle: always('N'),
    industryValue: always('001'),
    serviceType: always('SERVICE_ID_6_MONTHS'),
  },
  record({
    availableAs: maybe(list(availableBank)),
    notAvailableAs: maybe(list(bank)),
    maxNoOfAS: integer,
  }),
)

/**
 * A bank isn't sent back as it came: the list calls its service availableServiceId, the submission
 * serviceId, and status is added. noOfRequestedAs travels beside the list, and nothing here ties
 * it to the list's length. The reply as a whole may be absent even on success.
 */
export const submitASSelectedList = mutation(
  'submitASSelectedList',
  {
    tessavoRequest: record({
      requestId: text,
      noOfRequestedAs: integer,
      requestDetail: list(
        record({
          nodeId: text,
          serviceId: text,
          companyCode: text,
          asAbbrevNameTh: text,
          asAbbrevNameEn: text,
          asNameTh: text,
          asNameEn: text,
          asLogoPath: textOrNull,
          status: text,
        }),
      ),
      qmtTncAcceptFlag: flag,
    }),
  },
  maybe(record({ requestId: text })),
)

/** The bank's products for which a customer may want the statements. */
export const getProductList = query(
  'getProductList',
  { productId: textOrNull },
  maybe(
    record({
      productListInfo: maybe(
        list(
          record({
            group: maybe(text),
            group_seq: integer,
            product: maybe(
              list(
                record({
                  id: text,
                  nameth: text,
                  nameen: text,
                  prod_seq: integer,
                  selected: flag,
                  disabled: flag,
                }),
              ),
            ),
          }),
        ),
      ),
      maxNoOfProductSelected: text,
    }),
  ),
)

/**
 * Takes the product ids as texts. The limit in getProductList is text too, so turn it into a
 * number before comparing: as texts, '10' is less than '9'.
 */
export const submitProductSelectedList = mutation('submitProductSelectedList', {
  requestId: text,
  productSelectedList: list(text),
})

/**
 * content, pdfPath and path may each be absent, so a reader can't count on any one of them.
 */
export const getTessavoTnC = query(
  'getTessavoTnC',
  { documentType: text },
  record({
    documentType: text,
    contentSource: text,
    content: maybe(text),
    pdfPath: maybe(text),
    path: maybe(text),
    version: maybe(text),
    isConsentRequired: flag,
  }),
)

/**
 * tcVersion must be text, although the version that getTessavoTnC replies with may be absent; the
 * caller has to settle that case before submitting.
 */
export const submitTessavoTnC = mutation('submitTessavoTnC', {
  requestId: text,
  documentType: text,
  tcAcceptFlag: flag,
  tcVersion: text,
})
