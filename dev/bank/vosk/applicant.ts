/*
 * Remembers an applicant's personal details for as long as one set of answers lives, and offers
 * two stories around that stage. What the app posts is turned into the shape that the inquiry
 * returns, because the two differ: the post sends codes and plain fields, the inquiry gives named
 * entries and nested objects. The next inquiry then returns the new record.
 */
import { formatAddress, type VoskAddress } from '../../../src/vosk/address/VoskAddress'
import type { Answers, Story } from '../story'
import { begun } from './entry'
import { usualData } from './fromFiles'
import { named } from './named'
import type * as operations from './operations'
import {
  inquiryCountries,
  inquiryEducations,
  inquiryMaritalStatus,
  inquiryPersonalInformation,
} from './operations'

type Operations = typeof operations

/**
 * An address that is null stays null; any other gains its formatted text, which the post does not
 * rely on the app to send.
 */
const written = (address: VoskAddress | null) =>
  address && { ...address, addressFormatted: formatAddress(address) }

/** Keeps what the applicant has told, and shows it when they come back. */
export function person(): Answers<Operations> {
  // Each call of person() starts from the file again, so customers do not see each other's
  // details.
  let known = usualData(inquiryPersonalInformation)
  return {
    inquiryPersonalInformation: () => ({ data: known }),
    postPersonalInformation: (_call, told) => {
      // The old record is spread first, so fields that the form does not send survive. An empty
      // spouse title leaves no spouse object at all. A birthdate of 1990-05-01 is kept as
      // 1990-05-01T00:00:00.
      known = {
        ...known,
        mobile: { ...known.mobile, selectedMobile: told.mobileNo },
        registrationAddress: written(told.registrationAddress),
        mailingAddress: written(told.mailingAddress),
        education: named(inquiryEducations, told.educationCode),
        maritalStatus: named(inquiryMaritalStatus, told.maritalStatusCode),
        spouseInfo: told.spouseTitle && {
          title: told.spouseTitle,
          firstName: told.spouseFirstname,
          lastName: told.spouseLastname,
          birthdate: `${told.spouseBirthdate}T00:00:00`,
          nationality: named(inquiryCountries, told.spouseNationality),
          referenceNo: told.spouseReferenceNo,
          homeAddressFlag: told.spouseSameContact,
          homeAddress: written(told.spouseAddress),
        },
      }
      return {}
    },
  }
}

export const applicantStories: Story<Operations>[] = [
  { name: 'home-loan-debug', deepLink: 'wkrvosk://debug/login', answers: {} },
  {
    name: 'home-loan-begun',
    deepLink: 'wkrvosk://vosktc',
    answers: begun,
    walk: ['VOSKLanding.featureTile_2', 'ProductSelection.productCard_1'],
  },
]
