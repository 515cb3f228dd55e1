/*
 * Answers for loans with more than one borrower, and the stories that play them. people() holds
 * the co-borrowers, the incomes last posted and a flag in its closure: posts and deletions change
 * them, and the inquiries build their answers from them anew each time. declined() keeps a single
 * flag in the same way. Where a story's answers are a function, calling it again gives fresh
 * state. Wherever answers are spread together, the later one wins.
 */
import type { Answers, Story } from '../story'
import { accepted, hasBegun } from './entry'
import { usualData } from './fromFiles'
import { described, keepHome } from './home'
import { named } from './named'
import type * as operations from './operations'
import {
  inquiryChangeCoborrowerFromRejected,
  inquiryCreditLineIncrease,
  inquiryListType,
  inquiryLoanInformation,
  inquiryPersonalInformation,
  inquiryPreautoAdviceAddCoborrower,
} from './operations'
import { confirmByPassword } from './submit'

type Operations = typeof operations

/**
 * Only the number is certain, as the map below is keyed by it. The other fields depend on whether
 * the person came with the starting list or through postCoborrower.
 */
type Person = { coborrowerId: string } & Record<string, unknown>

/**
 * Keeps who borrows too, what all of them earn, and how the customer gets a higher limit by that. Who is added twice
 * under one number is there once.
 */
export function people(first: Person[] = []): Answers<Operations> {
  // Keeps the order of first insertion: setting a number again replaces the person but not their
  // place.
  const known = new Map(first.map((person) => [person.coborrowerId, person]))
  let incomes = {}
  let needMoreLineType = known.size ? 'C' : 'N'
  // Places are counted from 1 at each call, so when the first of three is deleted the other two
  // become 1 and 2, without a gap.
  const listed = () =>
    [...known.values()].map((person, place) => ({ ...person, sortSequence: place + 1 }))
  return {
    // The order matters: posted incomes win over the file's, and coborrower stands last so that
    // the kept people win over both.
    inquiryCreditLineIncrease: () => ({
      data: { ...usualData(inquiryCreditLineIncrease), ...incomes, coborrower: listed() },
    }),
    inquiryPreautoAdviceAddCoborrower: () => ({
      data: { ...usualData(inquiryPreautoAdviceAddCoborrower), coborrower: listed() },
    }),
    inquiryLoanInformation: () => ({
      data: { ...usualData(inquiryLoanInformation), needMoreLineType },
    }),
    postLoanInformation: (_call, { needMoreLine }) => {
      // A request without needMoreLine leaves the flag as it was.
      needMoreLineType = needMoreLine ?? needMoreLineType
      return { data: { coborrowerType: '' } }
    },
    postCreditLineIncrease: (_call, { applicationId, coborrower, ...own }) => {
      // Replaces the earlier incomes whole, so a field left out this time falls back to the
      // file's.
      incomes = own
      for (const { coborrowerId, ...told } of coborrower) {
        // A number that isn't in the map is skipped: this post can change people but not add them.
        // What is told now wins over what was kept.
        const person = known.get(coborrowerId ?? '')
        if (person) known.set(person.coborrowerId, { ...person, ...told })
      }
      return {}
    },
    postCoborrower: (_call, { coborrowerId, birthdate, mobileNo, relationship, ...person }) => {
      const group = { groupName: 'CO_BORROWER_RELATIONSHIP' }
      // The inquiries hand people out as they are kept here, so the fields get their names for
      // reading now, and the relationship its description. A second post under one number starts
      // over: acceptFlag is 'N' again, and incomes merged in earlier are gone.
      known.set(coborrowerId, {
        ...person,
        coborrowerId,
        dateOfBirth: birthdate,
        mobileNumber: mobileNo,
        relationship: named(inquiryListType, relationship, group).description,
        acceptFlag: 'N',
      })
      needMoreLineType = 'C'
      return {}
    },
    deleteCoborrower: (_call, { coborrowerId, deleteAllFlag }) => {
      if (deleteAllFlag) known.clear()
      else known.delete(coborrowerId)
      // Deleting one of two leaves the flag alone; it goes back only when nobody is left.
      if (!known.size) needMoreLineType = 'N'
      return {}
    },
  }
}

/** What the bank says to whoever has answered an invitation. */
const answered = {
  ACCEPTED: '<h3>คุณเป็นผู้กู้ร่วมแล้ว</h3><p>กรุณาให้ข้อมูลของคุณภายในวันที่ &lt;dueDate&gt;</p>',
  DECLINED: '<h3>คุณปฏิเสธการเป็นผู้กู้ร่วม</h3><p>สนใจมีบ้านเป็นของตัวเอง สมัครสินเชื่อได้เลย</p>',
}

/** Somebody who is invited to borrow too. */
const guest = (): Answers<Operations> => ({
  ...confirmByPassword('C'),
  ...keepHome(described),
  // The same 'C' that confirmByPassword is given above, so both answers agree on the type of
  // borrower.
  inquiryPersonalInformation: () => {
    const known = usualData(inquiryPersonalInformation)
    return { data: { ...known, name: 'นายสมชาย ใจดี', borrowerType: 'C' } }
  },
  postCoBorrowerAcceptance: (_call, { acceptanceStatus }) => ({
    data: acceptanceStatus === 'Y' ? { dueDate: '2027-01-15' } : {},
  }),
  inquiryCommonConfiguration: (_call, { keyName }) => ({
    data: [{ textArea: answered[keyName as keyof typeof answered] }],
  }),
})

/** Who was invited has declined. Somebody else may come instead, once. */
function declined(): Answers<Operations> {
  // Goes to true with the first postCoborrower and is never set back.
  let changedCoborrowerFlag = false
  return {
    ...accepted,
    inquiryChangeCoborrowerFromRejected: () => ({
      data: { ...usualData(inquiryChangeCoborrowerFromRejected), changedCoborrowerFlag },
    }),
    postCoborrower: () => {
      changedCoborrowerFlag = true
      return {}
    },
  }
}

export const togetherStories: Story<Operations>[] = [
  {
    name: 'home-loan-invited',
    deepLink: 'wkrvosk://coborrower/acceptance?leadsappId=L-3001',
    answers: guest,
  },
  {
    // The same one, another day.
    name: 'home-loan-invited-before',
    deepLink: 'wkrvosk://coborrower/acceptance?leadsappId=L-3001',
    answers: () => ({
      ...guest(),
      ...hasBegun(8, { applicationId: 'APP-3001', leadsAppId: 'L-3001' }),
      // Stands last so that no answer spread before it can take its place.
      inquiryCoBorrowerAcceptance: () => ({ code: 1041 }),
    }),
  },
  {
    // The customer has done their part, and comes back while the other one hasn't.
    name: 'home-loan-waits',
    deepLink: 'wkrvosk://vosktc',
    answers: hasBegun(9),
  },
  {
    // The other one has no account at the bank.
    name: 'home-loan-with-newcomer',
    deepLink: 'wkrvosk://vosktc',
    answers: hasBegun(10),
  },
  {
    name: 'home-loan-declined',
    deepLink: 'wkrvosk://coborrower/rejected?leadsappId=L-3002',
    answers: declined,
  },
  {
    // The first answer to a new co-borrower is lost on its way.
    name: 'home-loan-together',
    deepLink: 'wkrvosk://lending/product/NEW_HOME',
    answers: () => {
      const kept = people()
      return {
        ...accepted,
        ...kept,
        // The person is kept before the answer is chosen: call 0 gives NaN as its code although
        // the co-borrower is in the map already. Sending the same person again, as call 1,
        // replaces the entry under that number and gives {}, so the list still has one person and
        // not two.
        postCoborrower: (call, person, customer) => {
          kept.postCoborrower?.(call, person, customer)
          return call ? {} : { code: Number.NaN }
        },
      }
    },
    walk: ['productIntro.applyButton'],
  },
]
