/*
 * Tells the chat who the customer is, and holds the stories in which that matters. One maker
 * builds the answers for a given identity; the usual answers take its first customer, and a story
 * puts a second one in their place. Another story switches the chat off in the loan status.
 */
import type { Answers, Story } from '../story'
import { accepted } from './entry'
import { usualData } from './fromFiles'
import * as operations from './operations'

type Operations = typeof operations

/**
 * The identity is fixed, but the access token is made anew at each inquiry.
 */
const knownAs = (identifyId: string, firstName: string): Answers<Operations> => ({
  inquiryInitialInformation: () => ({
    data: {
      identifyId,
      firstName,
      lastName: 'ใจดี',
      mobile: '0812345678',
      email: 'somebody@example.com',
      accessToken: crypto.randomUUID(),
    },
  }),
  postLiveChatEventLog: () => ({}),
})

/** Who the customer is to the chat, wherever a story says nothing else. */
export const chatAnswers = knownAs('C0001', 'สมชาย')

export const chatStories: Story<Operations>[] = [
  {
    name: 'home-loan-somebody-else',
    deepLink: 'wkrvosk://vosktc',
    answers: { ...accepted, ...knownAs('C0002', 'สมหญิง') },
  },
  {
    name: 'home-loan-status-without-chat',
    deepLink: 'wkrvosk://vosktc',
    answers: {
      ...accepted,
      // Only the toggle differs from the file, so the status itself looks as usual.
      inquiryLoanStatusTracking: () => {
        const data = usualData(operations.inquiryLoanStatusTracking)
        return { data: { ...data, liveChatToggleFlag: 'N' } }
      },
    },
  },
]
