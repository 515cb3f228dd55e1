import type { ArgumentsOf } from '../../../api/operation'
import { countDuration } from './duration'
import { type Answers, kindOf } from './occupationForm'
import type { postOccupationInformation } from './operations'

type Request = ArgumentsOf<(typeof postOccupationInformation)['arguments']['entries']>

/** What the page shows, as the bank keeps it. What it doesn't ask goes back as it's known. */
export function occupationRequest(values: Answers): Omit<Request, 'applicationId' | 'isReferral'> {
  const employed = kindOf(values) === 'SA'
  const { job, company, businessType } = values
  const stay = countDuration(employed ? values.stay : undefined)
  const experience = countDuration(values.experience)
  return {
    occupation: {
      groupCode: kindOf(values),
      code: job?.code ?? '',
      isicCode: job?.isicCode ?? '',
      customerGroupCode: job?.customerGroupCode ?? '',
    },
    positionCode: values.position?.code ?? '',
    employmentStatusCode: values.status?.code ?? '',
    employmentCharCode: values.character?.code ?? '',
    sourceOfIncomeCountryCode: values.country?.code ?? '',
    companyName: company?.label ?? '',
    companyCode: company?.code ?? '',
    companyPhone: values.phone,
    businessTypeCode: employed ? '' : (businessType?.code ?? ''),
    workAddress: values.address ?? {},
    yearsOfBusinessExpCurrent: stay.years,
    monthsOfBusinessExpCurrent: stay.months,
    yearsOfBusinessExp: experience.years,
    monthsOfBusinessExp: experience.months,
    monthlyIncome: values.income,
    extraMonthlyIncome: employed ? values.extraIncome : '',
    shareholder: employed ? '' : values.share,
    materialPercent: employed ? '' : (businessType?.materialPercent ?? ''),
  }
}
