import {
  always,
  flag,
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
} from '../../../api/operation'

/** The terms of the home loan, and whether they must be shown. */
export const inquiryVOSKContentPage = query(
  'inquiryVOSKContentPage',
  { checklatestVersion: flag, contentType: list(text), contentCode: always('VOSK_TC') },
  record({
    displayFlag: maybe(text),
    groupName: maybe(text),
    contentVersion: maybe(text),
    content: maybe(text),
    liveChatToggleFlag: maybe(text),
  }),
)

export const postVOSKAcceptContent = mutation('postVOSKAcceptContent', {
  isAccepted: flag,
  contentCode: always('VOSK_TC'),
  acceptVersion: integer,
})
