import { byOrder } from '../../parts/byOrder'
import { choice, inquiryListType, listOf } from '../../parts/lists'
import type { VoskJourney } from '../../VoskJourney'
import type { BusinessType, Job } from './occupationForm'
import {
  inquiryCompany,
  inquiryEmploymentCharacteristics,
  inquiryEmploymentStatus,
  inquiryJobPositions,
  inquiryOccupations,
} from './operations'

/** The most common ones first. */
export async function findJobs({ api }: VoskJourney, occupationGroup: 'SA' | 'SE'): Promise<Job[]> {
  const reply = await api.call(inquiryOccupations, { occupationGroup })
  const jobs = (reply.ok && reply.data?.jobs) || []
  const isCommon = ({ recommendFlag }: (typeof jobs)[number]) => recommendFlag === '1'
  return [
    ...byOrder(jobs.filter(isCommon), ({ recommendOrder }) => recommendOrder),
    ...byOrder(
      jobs.filter((job) => !isCommon(job)),
      ({ sortSequence }) => sortSequence,
    ),
  ].map(({ occupationCode, occupationDescription, isicCode, customerGroupCode }) => ({
    ...choice(occupationCode, occupationDescription),
    isicCode,
    customerGroupCode,
  }))
}

/** The largest first. */
export async function findCompanies({ api }: VoskJourney) {
  const reply = await api.call(inquiryCompany, {})
  const companies = (reply.ok && reply.data?.companyList) || []
  const rank = ({ topCompanyFlag }: (typeof companies)[number]) => (topCompanyFlag === 'Y' ? 0 : 1)
  const code = ({ companyCode }: (typeof companies)[number]) => companyCode.toLowerCase()
  return companies
    .toSorted((one, other) => rank(one) - rank(other) || (code(one) < code(other) ? -1 : 1))
    .map(({ companyCode, companyName }) => choice(companyCode, companyName))
}

export async function findPositions({ api }: VoskJourney) {
  const reply = await api.call(inquiryJobPositions, {})
  return ((reply.ok && reply.data?.jobPositionsList) || []).map(
    ({ jobPositionCode, jobPositionDesc }) => choice(jobPositionCode, jobPositionDesc),
  )
}

export const findStatuses = listOf(inquiryEmploymentStatus)

export const findCharacters = listOf(inquiryEmploymentCharacteristics)

export async function findBusinessTypes({ api }: VoskJourney): Promise<BusinessType[]> {
  const reply = await api.call(inquiryListType, { groupName: 'BUSINESS_TYPE' })
  const types = reply.ok ? reply.data?.commonList : undefined
  return byOrder(types, ({ sortOrder }) => sortOrder).map(({ typeCode, nameType, remark }) => ({
    ...choice(typeCode, nameType),
    materialPercent: remark,
  }))
}
