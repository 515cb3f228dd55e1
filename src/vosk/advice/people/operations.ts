import { integer, list, maybe, mutation, query, record, text } from '../../../api/operation'
import { labelList } from '../../parts/labels'
import { coborrower } from '../../parts/people/operations'
import { texts } from '../../parts/schemas'

const { coborrowerId, sortSequence, title, firstName, lastName, dateOfBirth, cid } =
  coborrower.entries
const { mobileNumber, relationship, acceptFlag } = coborrower.entries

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
          coborrowerId,
          sortSequence,
          title,
          firstName,
          lastName,
          dateOfBirth,
          cid,
          mobileNumber,
          relationship,
          acceptFlag,
        }),
      ),
    ),
    maxCoborrower: maybe(integer),
    applicationId: maybe(text),
  }),
)

export const postPreautoAdviceAddCoborrower = mutation('postPreautoAdviceAddCoborrower', {
  leadsAppId: text,
  productType: text,
  coborrowFlag: text,
})
