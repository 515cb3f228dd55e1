/*
 * Declares two bank operations on co-borrowers: a query that reads them together with the labels
 * and texts to show, and a mutation that sends back one flag. The parts of the reply wrapped in
 * maybe can be absent, so a reader needs a fallback for them.
 */
import { integer, list, maybe, mutation, query, record, text } from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { texts } from '../../parts/schemas'

export const inquiryPreautoAdviceAddCoborrower = query(
  'inquiryPreautoAdviceAddCoborrower',
  { leadsAppId: text, productType: text },
  record({
    labelList,
    voskCommonConfiguration: maybe(
      list(record(texts('groupName', 'keyName', 'keyVersion', 'textArea', 'remark'))),
    ),
    coborrower: maybe(
      list(
        record({
          coborrowerId: maybe(text),
          sortSequence: maybe(integer),
          ...texts('title', 'firstName', 'lastName', 'dateOfBirth', 'cid', 'mobileNumber'),
          ...texts('relationship', 'acceptFlag'),
        }),
      ),
    ),
    maxCoborrower: maybe(integer),
    applicationId: maybe(text),
  }),
)

/**
 * Names no reply fields, unlike the query above. The flag travels as text, not as a boolean.
 */
export const postPreautoAdviceAddCoborrower = mutation('postPreautoAdviceAddCoborrower', {
  leadsAppId: text,
  productType: text,
  coborrowFlag: text,
})
