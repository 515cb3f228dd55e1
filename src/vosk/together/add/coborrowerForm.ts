import { Form } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { bornYearsAgo } from '../../parts/birthday'
import { isCitizenId } from '../../parts/isCitizenId'
import { isName } from '../../parts/isName'
import { wrongPhone } from '../../parts/phone'
import { required } from '../../parts/required'

interface Answers {
  title?: Choice
  firstName: string
  lastName: string
  /** Such as "1990-02-03". */
  birthdate: string
  cid: string
  mobileNo: string
  relationship?: Choice
}

const name = {
  required,
  rules: [(text: string) => !isName(text) && 'ใส่ได้แค่ตัวอักษร วรรค และ -'],
}

export function coborrowerForm() {
  return new Form<Answers>(
    { firstName: '', lastName: '', birthdate: '', cid: '', mobileNo: '' },
    {
      title: { required },
      firstName: name,
      lastName: name,
      birthdate: {
        required,
        rules: [(day) => day > bornYearsAgo(20) && 'ผู้กู้ร่วมต้องอายุ 20 ปี ขึ้นไป'],
      },
      cid: {
        required,
        rules: [
          (id) => id.length !== 13 && 'ใส่ได้แค่ตัวเลข 13 หลัก',
          (id) => !isCitizenId(id) && 'กรุณาใส่เลขประจำตัวประชาชนที่ถูกต้อง',
        ],
      },
      mobileNo: { required: 'กรุณาใส่หมายเลขโทรศัพท์ที่ถูกต้อง', rules: [wrongPhone] },
      relationship: { required },
    },
    { strict: true },
  )
}
