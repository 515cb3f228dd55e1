import type { ArgumentsOf } from '../../../api/operation'
import { countDuration } from './duration'
import { type Answers, kindOf } from './occupationForm'
import type { postOccupationInformation } from './operations'

type Request = ArgumentsOf<(typeof postOccupationInformation)['arguments']['entries']>

/** What the applicant has told, as the bank keeps it. */
export function occupationRequest(
  answers: Partial<Answers>,
): Omit<Request, 'applicationId' | 'isReferral'> {
  const employed = kindOf(answers) === 'SA'
  const { job, company, businessType } = answers
  const stay = countDuration(employed ? answers.stay : undefined)
  const experience = countDuration(answers.experience)
  return {
    occupation: {
      groupCode: kindOf(answers),
      code: job?.code ?? '',
      isicCode: job?.isicCode ?? '',
      customerGroupCode: job?.customerGroupCode ?? '',
    },
    positionCode: answers.position?.code ?? '',
    employmentStatusCode: answers.status?.code ?? '',
    employmentCharCode: answers.character?.code ?? '',
    sourceOfIncomeCountryCode: answers.country?.code ?? '',
    companyName: company?.label ?? '',
    companyCode: company?.code ?? '',
    companyPhone: answers.phone ?? '',
    businessTypeCode: employed ? '' : (businessType?.code ?? ''),
    workAddress: answers.address ?? {},
    yearsOfBusinessExpCurrent: stay.years,
    monthsOfBusinessExpCurrent: stay.months,
    yearsOfBusinessExp: experience.years,
    monthsOfBusinessExp: experience.months,
    monthlyIncome: answers.income ?? '',
    extraMonthlyIncome: (employed && answers.extraIncome) || '',
    shareholder: (!employed && answers.share) || '',
    materialPercent: employed ? '' : (businessType?.materialPercent ?? ''),
  }
}
