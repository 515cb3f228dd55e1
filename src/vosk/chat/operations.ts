import { maybe, mutation, query, record, text } from '../../api/operation'

/** Who the customer is to the chat, and the token that the host signs them in with. */
export const inquiryInitialInformation = query(
  'inquiryInitialInformation',
  {},
  maybe(
    record({
      identifyId: maybe(text),
      firstName: maybe(text),
      lastName: maybe(text),
      mobile: maybe(text),
      email: maybe(text),
      accessToken: maybe(text),
    }),
  ),
)

export const postLiveChatEventLog = {
  ...mutation('postLiveChatEventLog', {
    requestId: text,
    screen: text,
    eventCode: text,
    subEventCode: text,
    statusCode: text,
    statusDescription: text,
    productSelected: text,
    issueSelected: text,
    actionFlag: text,
    agentName: text,
    startDate: text,
    endDate: text,
    transactionType: text,
  }),
  keeps: false,
}
