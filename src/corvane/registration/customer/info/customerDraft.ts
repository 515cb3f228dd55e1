import type { DataOf } from '../../../../api/operation'
import type { Form } from '../../../../ui/form/Form'
import { type Address, address } from '../profile'
import { draftOf } from '../updateDraft'
import type { Answers } from './customerForm'
import type { Known } from './loadCustomer'
import type { getTitleList } from './operations'

export type Titles = DataOf<typeof getTitleList.data>['titleList']

/** What the form says, in the bank's words. What an occupation doesn't need is sent as empty text. */
export function customerDraft(
  { custInfoDraftId, profile, lists }: Known,
  form: Form<Answers>,
  titles: Titles,
) {
  const answers = form.answers
  const { occupation, subtype, businessType, characteristic, workAddress, contactAddress } = answers
  const chosen = answers.title
  const title = titles.findLast((one) => one.longPrefixTh === chosen?.longPrefixTh) ?? chosen
  const status =
    occupation?.employmentStatusFlag === 'N'
      ? lists.statuses.find(
          ({ employmentStatusCode }) => employmentStatusCode === occupation.employmentDefaultCode,
        )
      : answers.status
  const saved = profile.occupation
  const country = answers.country ?? {
    countryCode: saved.countrySourceOfIncome,
    countryDescTh: saved.countryDescriptionSourceOfIncome,
  }
  const located = (address: Address = {}) => ({
    ...address,
    countryCode: country.countryCode || address.countryCode,
  })
  return draftOf({
    custInfoDraftId,
    titleTh: title?.longPrefixTh,
    titleShortTh: title?.shortPrefixTh,
    titleEn: title?.longPrefixEn,
    titleShortEn: title?.shortPrefixEn,
    selectedMobileNumber: answers.mobileNumber?.replace(/[- ]/g, ''),
    workPhoneNumber: answers.workPhone ?? '',
    workAddress: workAddress ? located(workAddress) : noAddress,
    contactAddress: located(contactAddress),
    occupation: {
      occupationCode: occupation?.occupationCode,
      occupationCodeDescription: occupation?.occupationDescTh,
      occupationIsicCode: businessType?.businessCode ?? '',
      occupationIsicCodeDescription: businessType?.businessDescTh ?? '',
      occupationSubTypeReq: occupation?.occupationSubTypeReq,
      occupationSubtypeCode: subtype?.occupationSubtypeCode ?? '',
      occupationSubtypeCodeDescription: subtype?.occupationSubtypeDescTh ?? '',
      occupationSubtypeDetailReq: subtype ? (subtype.occupationSubtypeDetailReq ?? '') : 'N',
      occupationDescription: answers.detail ?? subtype?.occupationSubtypeDescTh ?? '',
      companyName: answers.companyName ?? '',
      countrySourceOfIncome: country.countryCode,
      countryDescriptionSourceOfIncome: country.countryDescTh,
      occupationRDTCode: occupation?.occupationRDTCode,
      occupationRDTDescription: occupation?.occupationRDTDescTh,
      employmentStatusFlag: occupation?.employmentStatusFlag,
      employmentCharacteristicFlag: occupation?.employmentCharacteristicFlag,
      employmentDefaultCode: occupation?.employmentDefaultCode,
      employmentStatusCode: status?.employmentStatusCode ?? '',
      employmentStatusDescription: status?.employmentStatusDescTh ?? '',
      employmentCharacteristicReq: status?.employmentCharacteristicReq ?? '',
      employmentCharacteristicCode: characteristic?.employmentCharacteristicCode ?? '',
      employmentCharacteristicDescription: characteristic?.employmentCharacteristicDescTh ?? '',
    },
    incomeInfo: {
      incomeFlag: answers.hasIncome ? 1 : 0,
      sourceOfIncome: answers.income ?? {},
    },
  })
}

/** Takes the place of a workplace that the customer hasn't any more. */
const noAddress = Object.fromEntries(Object.keys(address.entries).map((part) => [part, '']))
