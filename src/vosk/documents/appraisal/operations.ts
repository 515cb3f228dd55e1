import { list, maybe, mutation, once, query, record, text } from '../../../api/operation'
import { configuration, label, texts } from '../../parts/schemas'

export const inquiryAppraisalSchedule = query(
  'inquiryAppraisalSchedule',
  { productType: text, applicationId: text },
  record({
    labelList: maybe(list(label)),
    /** Within how many days the appraisal may be. */
    dayPeriodPreautoSubmit: maybe(text),
    ...configuration.entries,
  }),
)

export const inquiryDateHolidaysList = query(
  'inquiryDateHolidaysList',
  {},
  maybe(
    record({ holidaysList: maybe(list(record(texts('holidayDate', 'holidayDesc', 'remark')))) }),
  ),
)

export const postAppraisalSchedule = once(
  mutation('postAppraisalSchedule', {
    leadsAppId: text,
    productType: text,
    appraisalDate: text,
    contactName: text,
    contactPhoneNumber: text,
  }),
  ({ leadsAppId }) => leadsAppId,
)

export const inquiryAppraisalScheduleSubmitted = query(
  'inquiryAppraisalScheduleSubmitted',
  { productType: text },
  record({ appraisalList: maybe(list(configuration)) }),
)
