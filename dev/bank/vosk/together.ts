import type { Answers, Story } from '../story'
import { usualData } from './fromFiles'
import { named } from './named'
import type * as operations from './operations'
import {
  inquiryCoBorrowerAcceptance,
  inquiryCreditLineIncrease,
  inquiryListType,
} from './operations'

type Operations = typeof operations

const accepted = { inquiryVOSKContentPage: () => ({ data: { displayFlag: 'NO' } }) }

/** Keeps who borrows too. Who is added twice under one number is there once. */
export function people(): Answers<Operations> {
  const known = new Map<string, object>()
  return {
    inquiryCreditLineIncrease: () => {
      const coborrower = [...known.values()].map((person, place) => {
        return { ...person, sortSequence: place + 1 }
      })
      return { data: { ...usualData(inquiryCreditLineIncrease), coborrower } }
    },
    postCoborrower: (_call, { coborrowerId, birthdate, mobileNo, relationship, ...person }) => {
      const group = { groupName: 'CO_BORROWER_RELATIONSHIP' }
      known.set(coborrowerId, {
        ...person,
        coborrowerId,
        dateOfBirth: birthdate,
        mobileNumber: mobileNo,
        relationship: named(inquiryListType, relationship, group).description,
        acceptFlag: 'N',
      })
      return {}
    },
    deleteCoborrower: (_call, { coborrowerId, deleteAllFlag }) => {
      if (deleteAllFlag) known.clear()
      else known.delete(coborrowerId)
      return {}
    },
  }
}

/** What the bank says to whoever has answered an invitation. */
const answered = {
  ACCEPTED: '<h3>คุณเป็นผู้กู้ร่วมแล้ว</h3><p>กรุณาให้ข้อมูลของคุณภายในวันที่ &lt;dueDate&gt;</p>',
  DECLINED: '<h3>คุณปฏิเสธการเป็นผู้กู้ร่วม</h3><p>สนใจมีบ้านเป็นของตัวเอง สมัครสินเชื่อได้เลย</p>',
}

/** Somebody is invited, and the bank keeps their answer. */
function invitation(): Answers<Operations> {
  let accepts = false
  return {
    inquiryCoBorrowerAcceptance: () =>
      accepts ? { code: 1041 } : { data: usualData(inquiryCoBorrowerAcceptance) },
    postCoBorrowerAcceptance: (_call, { acceptanceStatus }) => {
      accepts = acceptanceStatus === 'Y'
      return { data: accepts ? { dueDate: '2027-01-15' } : {} }
    },
    inquiryCommonConfiguration: (_call, { keyName }) => ({
      data: [{ textArea: answered[keyName as keyof typeof answered] }],
    }),
  }
}

export const togetherStories: Story<Operations>[] = [
  {
    name: 'home-loan-invited',
    deepLink: 'wkrvosk://coborrower/acceptance?leadsappId=L-3001',
    answers: invitation,
  },
  {
    name: 'home-loan-declined',
    deepLink: 'wkrvosk://coborrower/rejected?leadsappId=L-3002',
    answers: accepted,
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
        postCoborrower: (call, person, customer) => {
          kept.postCoborrower?.(call, person, customer)
          return call ? {} : { code: Number.NaN }
        },
      }
    },
    walk: ['productIntro.applyButton'],
  },
]
