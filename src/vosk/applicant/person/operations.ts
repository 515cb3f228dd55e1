import * as v from 'valibot'
import { list, maybe, mutation, query, record, text, textOrNull } from '../../../api/operation'
import { addressArgument, addressData } from '../../address/VoskAddress'
import { coded, day, label, texts } from '../../parts/schemas'

export const inquiryPersonalInformation = query(
  'inquiryPersonalInformation',
  { appId: text, productType: text, isReferral: text },
  record({
    // Without its code a question would be left out, and without a phone nobody can apply.
    labelList: maybe(list(record({ ...label.entries, labelCode: text }))),
    ...texts('name', 'birthdate', 'borrowerType'),
    mobile: record({ selectedMobile: text, secureMobile: list(text) }),
    email: maybe(text),
    mailingAddress: maybe(addressData),
    registrationAddress: maybe(addressData),
    education: coded,
    maritalStatus: coded,
    spouseInfo: maybe(
      record({
        ...texts('title', 'firstName', 'lastName'),
        homeAddress: maybe(addressData),
        homeAddressFlag: maybe(text),
        birthdate: day,
        nationality: coded,
        referenceNo: maybe(text),
      }),
    ),
  }),
)

export const inquiryEducations = query(
  'inquiryEducations',
  {},
  maybe(
    record({ educationList: maybe(list(record({ educationCode: text, educationDesc: text }))) }),
  ),
)

export const inquiryMaritalStatus = query(
  'inquiryMaritalStatus',
  {},
  maybe(
    record({ maritalStatusList: maybe(list(record({ maritalCode: text, maritalDesc: text }))) }),
  ),
)

export const postPersonalInformation = mutation('postPersonalInformation', {
  applicationId: text,
  mobileNo: text,
  mailingAddress: addressArgument,
  registrationAddress: addressArgument,
  educationCode: text,
  maritalStatusCode: text,
  spouseTitle: text,
  spouseFirstname: text,
  spouseLastname: text,
  spouseBirthdate: text,
  spouseNationality: text,
  spouseReferenceNo: text,
  spouseSameContact: text,
  spouseAddress: v.nullable(addressArgument),
  spouseInterAddressFlag: text,
  spouseInterAddress: textOrNull,
})
