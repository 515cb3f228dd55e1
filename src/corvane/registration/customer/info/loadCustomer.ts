import type { DataOf } from '../../../../api/operation'
import type { CorvaneJourney } from '../../../CorvaneJourney'
import { fetchList } from '../fetchList'
import {
  getBusinessTypeList,
  getCountryList,
  getCustomerInfo,
  getEmploymentCharacteristicList,
  getEmploymentStatusList,
  getOccupationList,
  getOccupationSubTypeList,
} from './operations'

/** What the bank knows of a customer, and what they may choose from. */
export type Known = NonNullable<Awaited<ReturnType<typeof loadCustomer>>>
export type Lists = Known['lists']

/** Nothing unless it's all there. */
export async function loadCustomer(journey: CorvaneJourney, custInfoDraftId: string) {
  const [together, businessTypes, occupations, countries] = await Promise.all([
    journey.api.together((call) =>
      Promise.all([
        call(getEmploymentCharacteristicList, {}),
        call(getCustomerInfo, { custInfoDraftId }),
        call(getEmploymentStatusList, {}),
        call(getOccupationSubTypeList, {}),
      ]),
    ),
    fetchList(journey, 'business-type', getBusinessTypeList),
    fetchList(journey, 'occupation', getOccupationList),
    fetchList(journey, 'country', getCountryList),
  ])
  const [characteristics, profile, statuses, subtypes] = together
  if (!characteristics.ok || !profile.ok || !statuses.ok || !subtypes.ok) return
  // The countries count whatever the bank says of them.
  if (!businessTypes.ok || !occupations.ok || !countries.data) return
  return {
    custInfoDraftId,
    profile: profile.data,
    lists: {
      characteristics: characteristics.data.employmentCharacteristicList,
      statuses: statuses.data.employmentStatusList,
      subtypes: subtypes.data.occupationSubtypeList ?? [],
      businessTypes: businessTypes.data.businessTypeList,
      occupations: joinOccupations(occupations.data),
      countries: countries.data.countryList,
    },
  }
}

/** An occupation appears once for each thing that the bank makes of it. */
function joinOccupations({
  occupationList,
  occupationRDTList = [],
}: DataOf<typeof getOccupationList.data>) {
  return occupationList.flatMap(({ occupationCode, occupationSubTypeReq }) =>
    occupationRDTList
      .filter((entry) => entry.occupationCode === occupationCode)
      .map((entry) => ({ ...entry, occupationSubTypeReq })),
  )
}
