import type { Form } from '../../ui/form/Form'
import type { VoskJourney } from '../VoskJourney'

/** The customer wants to go on. Where something is missing they read so, and are then led there. */
export async function isComplete<Values extends object>(journey: VoskJourney, form: Form<Values>) {
  if (!form.right) {
    await journey.tell({
      title: 'กรุณาใส่ข้อมูลให้ครบก่อนดำเนินการต่อ',
      description: 'คุณยังไม่ได้ใส่ข้อมูลที่จำเป็นบางรายการ กรุณาตรวจสอบและใส่ข้อมูลดังกล่าวให้ครบถ้วนก่อนดำเนินการต่อ',
    })
  }
  return form.check()
}
