import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { thaiDate } from '../../../text/thaiDate'
import { DatePicker } from '../../../ui/form/DatePicker'
import { Form } from '../../../ui/form/Form'
import { VoskUploadDocumentPage } from '../../doors'
import { tellMiss } from '../../doubtSubmission'
import { dialogKeys } from '../../parts/dialogKeys'
import { required } from '../../parts/required'
import { wrongPhone } from '../../parts/wrongPhone'
import type { VoskJourney } from '../../VoskJourney'
import { inquiryUploadDocumentList } from '../upload/operations'
import { freeDays } from './freeDays'
import {
  inquiryAppraisalSchedule,
  inquiryDateHolidaysList,
  postAppraisalSchedule,
} from './operations'
import { VoskAppraisalScheduleSubmittedPage } from './VoskAppraisalScheduleSubmittedPage'

const popupKeys = dialogKeys('VOSKAppraisalSchedulePageKey.singleActionDialog')

export interface ScheduleInput {
  /** The application for which the appraiser comes; the present one when it isn't given. */
  leadsAppId?: string
  done(): void
}

/** Books the bank's visit to the home. */
export class VoskAppraisalScheduleHolder extends PageHolder<VoskJourney, ScheduleInput> {
  readonly schedule = signal<DataOf<typeof inquiryAppraisalSchedule.data> | undefined>(undefined)
  readonly form = this.journey.resume(
    'appraisal',
    new Form(
      { day: '', name: '', phone: '' },
      {
        day: { required },
        name: {
          required,
          rules: [(name) => !/^[a-zA-Zก-ูเ-์\- ]+$/.test(name) && 'กรุณาใส่ชื่อเป็นตัวอักษรเท่านั้น'],
        },
        phone: { required, rules: [wrongPhone] },
      },
      { strict: true },
    ),
  )

  override async start() {
    this.track('VOSK_10_2_Doc_Upload_Appraisal_Appoint')
    // The bank asks for the branches' number under the other one's name.
    const { productType, leadsAppId: applicationId } = this.journey.application
    const reply = await this.ask(inquiryAppraisalSchedule, { productType, applicationId })
    if (reply.ok) {
      this.schedule.value = reply.data
      return
    }
    await this.fail(reply, popupKeys)
    this.input.done()
  }

  /** How the bank calls one of the fields. */
  label(code: string) {
    const found = this.schedule.value?.labelList?.find(({ labelCode }) => labelCode === code)
    return { label: found?.label ?? '', hint: found?.labelPlaceholder }
  }

  /** The days that can be booked now. Where there are none, the customer has read why. */
  private async findDays() {
    const reply = await this.ask(inquiryDateHolidaysList, {})
    if (!reply.ok) return void (await this.fail(reply, popupKeys))
    const holidays = reply.data?.holidaysList?.map(({ holidayDate = '' }) => holidayDate) ?? []
    const days = freeDays(Date.now(), holidays, this.schedule.value?.dayPeriodPreautoSubmit)
    if (!days) {
      const title = 'ขณะนี้ยังไม่มีวันว่างให้นัดประเมินราคา'
      await this.tell({ title, description: 'กรุณาลองใหม่อีกครั้งในวันถัดไป' }, popupKeys)
    }
    return days
  }

  async chooseDay() {
    const days = await this.findDays()
    if (!days) return
    const { day } = this.form.fields
    const chosen = await this.heard(
      this.journey.navigator.sheet(DatePicker, {
        title: this.label('APPRAISAL_DATE').label,
        day: day.value || days.first,
        outside: 'กรุณาเลือกวันทำการที่นัดได้',
        ...days,
      }),
    )
    if (chosen) day.value = chosen
  }

  async book() {
    if (!this.form.check()) return
    this.track('VOSK_10_2_1_Doc_Up_Apprais_Appoint_Next')
    const { day, name, phone } = this.form.values
    const days = await this.findDays()
    if (!days) return
    // It may have been chosen days ago.
    if (days.closed(day)) {
      this.form.fields.day.value = ''
      const title = 'ไม่สามารถนัดในวันที่เลือกไว้ได้แล้ว'
      return this.tell({ title, description: 'กรุณาเลือกวันใหม่' }, popupKeys)
    }
    const { application, navigator } = this.journey
    const outcome = await this.send(
      postAppraisalSchedule,
      {
        leadsAppId: this.input.leadsAppId || application.leadsAppId,
        productType: application.productType,
        appraisalDate: day,
        contactName: name,
        contactPhoneNumber: phone,
      },
      () => this.isBooked(),
    )
    if (outcome.is !== 'done') return tellMiss(this.journey, outcome, popupKeys)
    this.form.settle()
    const dayBefore = new Date(Date.parse(day) - 86_400_000).toISOString().slice(0, 10)
    const dueDate = thaiDate(dayBefore, 'dd MMM yyyy') ?? ''
    void navigator.replace(VoskAppraisalScheduleSubmittedPage, { dueDate }, VoskUploadDocumentPage)
  }

  /** Whether the bank has an appointment; nothing when it can't be asked. */
  private async isBooked() {
    const { api, application } = this.journey
    const reply = await api.call(inquiryUploadDocumentList, {
      applicationId: application.applicationId,
      uploadFlag: '0',
      followupFlag: null,
    })
    return reply.ok ? reply.data.documentInfo?.isScheduleFlag === '1' : undefined
  }
}
