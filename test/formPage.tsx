import '../src/shell/base.css'
import { render, type VNode } from 'preact'
import { Button } from '../src/ui/Button'
import { CheckField } from '../src/ui/form/CheckField'
import { DateField } from '../src/ui/form/DateField'
import { Fields } from '../src/ui/form/Fields'
import { PageField } from '../src/ui/form/PageField'
import { RadioField } from '../src/ui/form/RadioField'
import { SliderField } from '../src/ui/form/SliderField'
import { SuggestField } from '../src/ui/form/SuggestField'
import { SuggestHolder } from '../src/ui/form/SuggestHolder'
import { TextField } from '../src/ui/form/TextField'
import { testForm } from '../src/ui/form/testForm'
import { typings } from '../src/ui/form/typings'
import { WheelField } from '../src/ui/form/WheelField'
import { WheelsField } from '../src/ui/form/WheelsField'
import { Navigator } from '../src/ui/Navigator'
import { Page } from '../src/ui/Page'
import { Screens } from '../src/ui/Screens'
import { type Surroundings, SurroundingsContext } from '../src/ui/surroundings'

/** Runs in the phone in the place of the module: a long form in the order that a bank gives. */
const form = testForm()
const { fields } = form
const navigator = new Navigator(() => undefined)

const list = (...labels: string[]) => labels.map((label, place) => ({ code: `${place}`, label }))
const later = async (...labels: string[]) => {
  await new Promise((resolve) => setTimeout(resolve, 100))
  return list(...labels)
}
const count = (most: number, unit: string) =>
  Array.from({ length: most + 1 }, (_, number) => `${number} ${unit}`)

const profession = new SuggestHolder(fields.profession, {
  choices: () => later('ครู', 'ครูสอนดนตรี', 'วิศวกร'),
  listOnly: true,
})
const company = new SuggestHolder(fields.company, {
  choices: () => later('ธนาคาร', 'โรงเรียนฟ้าใส'),
})

interface Words {
  label: string
  hint?: string
  note?: string
  dataKey: string
}

/** What the bank calls a field, and how it's drawn. */
const drawn: Record<string, (words: Words) => VNode> = {
  TITLE: (words) => (
    <WheelField {...words} field={fields.title} choices={() => later('นาย', 'นาง', 'นางสาว')} />
  ),
  FIRST_NAME: (words) => <TextField {...words} field={fields.firstName} typing={typings.name} />,
  LAST_NAME: (words) => <TextField {...words} field={fields.lastName} typing={typings.name} />,
  BIRTHDAY: (words) => (
    <DateField
      {...words}
      field={fields.birthday}
      first="1926-01-01"
      last="2026-12-30"
      outside="ไม่ใช่วันเกิด"
      types
    />
  ),
  NATIONALITY: (words) => (
    <WheelField {...words} field={fields.nationality} choices={async () => undefined} />
  ),
  CITIZEN_ID: (words) => (
    <TextField {...words} field={fields.citizenId} typing={typings.citizenId} />
  ),
  MOBILE: (words) => <TextField {...words} field={fields.mobile} typing={typings.phone} />,
  EDUCATION: (words) => (
    <WheelField {...words} field={fields.education} choices={() => later('ประถม', 'มัธยม')} />
  ),
  MARRIAGE: (words) => (
    <WheelField {...words} field={fields.marriage} choices={[{ code: 'M', label: 'สมรส' }]} />
  ),
  SPOUSE: (words) => <TextField {...words} field={fields.spouse} />,
  SAME_ADDRESS: ({ label, ...words }) => (
    <CheckField {...words} field={fields.sameAddress}>
      {label}
    </CheckField>
  ),
  ADDRESS: (words) => (
    <PageField
      {...words}
      field={fields.address}
      text={fields.address.value}
      onOpen={() => {
        fields.address.value = '9/1 ถนนพหลโยธิน'
      }}
    />
  ),
  PROFESSION: (words) => <SuggestField {...words} holder={profession} most={29} />,
  COMPANY: (words) => <SuggestField {...words} holder={company} most={29} />,
  COMPANY_PHONE: (words) => (
    <TextField {...words} field={fields.companyPhone} typing={typings.phone} />
  ),
  YEARS: (words) => {
    const [years = 0, months = 0] = fields.years.value ?? []
    return (
      <WheelsField
        {...words}
        field={fields.years}
        wheels={[
          { label: 'ปี', options: count(10, 'ปี') },
          { label: 'เดือน', options: count(11, 'เดือน') },
        ]}
        // Ten years are as many as anybody counts.
        settle={([years = 0, months = 0]) => [years, years === 10 ? 0 : months]}
        text={fields.years.value && `${years} ปี ${months} เดือน`}
      />
    )
  },
  INCOME: (words) => <TextField {...words} field={fields.income} typing={typings.satang} />,
  EXTRA_INCOME: (words) => (
    <TextField {...words} field={fields.extraIncome} typing={typings.satang} />
  ),
  OWN_HOME: (words) => (
    <RadioField
      {...words}
      field={fields.ownHome}
      options={[
        { value: 'Y', label: 'มี' },
        { value: 'N', label: 'ไม่มี' },
      ]}
    />
  ),
  LOAN: (words) => (
    <SliderField {...words} field={fields.loan} min={1_000_000} max={1_650_000} step={100_000} />
  ),
  VISIT: (words) => (
    <DateField
      {...words}
      field={fields.visit}
      pattern="d MMM yyyy"
      first="2026-12-01"
      last="2026-12-31"
      closed={(day) => day === '2026-12-31'}
      outside="ปิดทำการ"
    />
  ),
  CONSENT: ({ label, ...words }) => (
    <CheckField {...words} field={fields.consent}>
      {label}
    </CheckField>
  ),
}

/** As the bank sends them: not in the order in which the form was written, and with one that nobody knows. */
const labels: [code: string, label: string, hint?: string, note?: string][] = [
  ['OWN_HOME', 'คุณมีบ้านเป็นของตัวเองหรือไม่'],
  ['FIRST_NAME', 'ชื่อ'],
  ['LAST_NAME', 'นามสกุล', 'ตามบัตรประชาชน'],
  ['TITLE', 'คำนำหน้า', 'เลือกคำนำหน้า'],
  ['BIRTHDAY', 'วันเกิด', 'วว/ดด/ปปปป'],
  ['FAX', 'โทรสาร'],
  ['NATIONALITY', 'สัญชาติ'],
  ['CITIZEN_ID', 'เลขประจำตัวประชาชน'],
  ['MOBILE', 'เบอร์มือถือ', undefined, 'ธนาคารจะส่งรหัสไปที่เบอร์นี้'],
  ['EDUCATION', 'การศึกษา'],
  ['MARRIAGE', 'สถานภาพ', 'เลือกสถานภาพ'],
  ['SPOUSE', 'ชื่อคู่สมรส'],
  ['SAME_ADDRESS', 'ที่อยู่เดียวกับผู้กู้'],
  ['ADDRESS', 'ที่อยู่ตามทะเบียนบ้านที่ธนาคารใช้ส่งเอกสารสัญญาและใบแจ้งหนี้ทุกเดือน', 'เลือกที่อยู่'],
  ['PROFESSION', 'อาชีพ', 'พิมพ์เพื่อค้นหา'],
  ['COMPANY', 'บริษัท'],
  ['COMPANY_PHONE', 'เบอร์ที่ทำงาน'],
  ['YEARS', 'อายุงาน', 'เลือกอายุงาน'],
  ['INCOME', 'รายได้ต่อเดือน', '0.00'],
  ['EXTRA_INCOME', 'รายได้อื่น', '0.00'],
  ['LOAN', 'วงเงินที่ต้องการ'],
  ['VISIT', 'วันนัดประเมิน'],
  ['CONSENT', 'ยืนยันว่าข้อมูลถูกต้อง'],
]

function FormPage() {
  return (
    <Page title="ข้อมูลผู้กู้" footer={<Button label="ถัดไป" onClick={() => form.check()} />}>
      <Fields>
        {labels.map(([code, label, hint, note]) =>
          drawn[code]?.({ label, hint, note, dataKey: code }),
        )}
      </Fields>
    </Page>
  )
}

void navigator.push(FormPage, {})
document.body.style.setProperty('--form', 'plain')
render(
  <SurroundingsContext.Provider value={{ navigator } as Surroundings}>
    <Screens navigator={navigator} />
  </SurroundingsContext.Provider>,
  document.body,
)

Object.assign(window, { answers: () => form.answers, fields })
