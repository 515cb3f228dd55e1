import { type ArgumentsOf, integer, maybe, mutation, record, text } from '../../../api/operation'
import { address, incomeSources, occupation } from './profile'

const optional = maybe(text)

/**
 * Keeps what the customer has told so far. What isn't given stays as the bank has it, and so does a part without
 * anything in it; an empty text is kept as one.
 */
export const updateCustomerProfileDraft = mutation(
  'updateCustomerProfileDraft',
  {
    customerProfileDraft: record({
      custInfoDraftId: text,
      titleTh: optional,
      titleShortTh: optional,
      titleEn: optional,
      titleShortEn: optional,
      selectedMobileNumber: optional,
      workPhoneNumber: optional,
      workAddress: address,
      contactAddress: address,
      occupation,
      incomeInfo: record({ incomeFlag: maybe(integer), sourceOfIncome: incomeSources }),
    }),
  },
  maybe(record({ custInfoDraftId: text })),
)

type Draft = ArgumentsOf<
  typeof updateCustomerProfileDraft.arguments.entries
>['customerProfileDraft']

/** A draft with nothing but what is given. */
export function draftOf(given: Partial<Draft> & { custInfoDraftId: string }) {
  const nothing = {
    workAddress: {},
    contactAddress: {},
    occupation: {},
    incomeInfo: { sourceOfIncome: {} },
  }
  return { customerProfileDraft: { ...nothing, ...given } }
}
