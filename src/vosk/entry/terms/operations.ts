import { always, flag, integer, list, mutation, query, record, text } from '../../../api/operation'
import { texts } from '../../parts/schemas'

/** The terms of the home loan, and whether they must be shown. */
export const inquiryVOSKContentPage = query(
  'inquiryVOSKContentPage',
  { checklatestVersion: flag, contentType: list(text), contentCode: always('VOSK_TC') },
  record(texts('displayFlag', 'groupName', 'contentVersion', 'content', 'liveChatToggleFlag')),
)

export const postVOSKAcceptContent = mutation('postVOSKAcceptContent', {
  isAccepted: flag,
  contentCode: always('VOSK_TC'),
  acceptVersion: integer,
})
