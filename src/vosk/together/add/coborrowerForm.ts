import { Form } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { tooYoung } from '../../parts/birthday'
import { wrongName } from '../../parts/isName'
import { required } from '../../parts/required'
import { wrongCitizenId } from '../../parts/wrongCitizenId'
import { wrongPhone } from '../../parts/wrongPhone'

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
        rules: [tooYoung],
      },
      cid: { required, rules: [wrongCitizenId] },
      mobileNo: { required: 'กรุณาใส่หมายเลขโทรศัพท์ที่ถูกต้อง', rules: [wrongPhone] },
      relationship: { required },
    },
    { strict: true },
  )
}
