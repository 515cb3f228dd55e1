import type { ArgumentsOf } from '../../../api/operation'
import type { Form } from '../../../ui/form/Form'
import { countDuration } from './duration'
import { type Answers, kindOf, type Occupation } from './occupationForm'
import type { postOccupationInformation } from './operations'

type Request = ArgumentsOf<(typeof postOccupationInformation)['arguments']['entries']>

/** What the page shows, as the bank keeps it. An income that the customer isn't asked for stays as it is known. */
export function occupationRequest(
  known: Occupation,
  { values, fields }: Form<Answers>,
): Omit<Request, 'applicationId' | 'isReferral'> {
  const employed = kindOf(values) === 'SA'
  const { job, company, businessType, income, extraIncome, share } = values
  const stay = countDuration(employed ? values.stay : undefined)
  const experience = countDuration(values.experience)
  const earned = (field: { shown: boolean }, told: string, before: string | undefined) =>
    field.shown ? told : (before ?? '')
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
    monthlyIncome: earned(fields.income, income, known.monthlyIncome),
    extraMonthlyIncome: employed
      ? earned(fields.extraIncome, extraIncome, known.extraMonthlyIncome)
      : '',
    shareholder: employed ? '' : earned(fields.share, share, known.shareholder),
    materialPercent: employed ? '' : (businessType?.materialPercent ?? ''),
  }
}
