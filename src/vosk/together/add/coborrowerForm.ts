import { Form } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { bornYearsAgo } from '../../parts/birthday'
import { wrongName } from '../../parts/isName'
import { wrongPhone } from '../../parts/phone'
import { required } from '../../parts/required'
import { wrongCitizenId } from '../../parts/wrongCitizenId'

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

const name = { required, rules: [wrongName] }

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
      cid: { required, rules: [wrongCitizenId] },
      mobileNo: { required: 'กรุณาใส่หมายเลขโทรศัพท์ที่ถูกต้อง', rules: [wrongPhone] },
      relationship: { required },
    },
    { strict: true },
  )
}
