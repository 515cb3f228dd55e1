import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { CheckBox } from '../../../../ui/CheckBox'
import { TextField } from '../../../../ui/form/TextField'
import { typings } from '../../../../ui/form/typings'
import { Page } from '../../../../ui/Page'
import { CorvaneIncomeHolder, type IncomeInput } from './CorvaneIncomeHolder'
import css from './CorvaneIncomeSelectionPage.module.css'

const sources = [
  { source: 'salary', title: 'รายได้จากงานประจำ', key: 'Salary' },
  { source: 'business', title: 'รายได้จากธุรกิจ', key: 'Business' },
  {
    source: 'freelance',
    title: 'รายได้จากอาชีพอิสระ (เช่น ฟรีแลนซ์ รับจ้าง)',
    key: 'Freelance',
  },
] as const

export function CorvaneIncomeSelectionPage(input: IncomeInput) {
  const holder = useStateHolder(CorvaneIncomeHolder, input)
  const { fields, right } = holder.form
  return (
    <Page
      title="ที่มาของรายได้"
      titleKey="income_selection.txtAppBar"
      back={{ key: 'income_selection.btnClose', run: () => input.done() }}
      scrollKey="income_selection.scrollbar"
      grey
    >
      <div class={css.sources}>
        <p>เลือกอย่างน้อย 1 รายการ</p>
        {sources.map(({ source, title, key }) => (
          <div class={css.source} data-key={`income_selection.card${key}`}>
            <CheckBox
              ticked={fields.ticked.value.includes(source)}
              onToggle={() => holder.toggle(source)}
              class={css.title}
              dataKey={`income_selection.checkbox${key}`}
            >
              {title}
            </CheckBox>
            <TextField
              field={fields[source]}
              label="รายได้ต่อเดือน (โดยประมาณ)"
              typing={typings.amount}
              dataKey={`income_selection.textField${key}`}
            />
          </div>
        ))}
        <Button
          label="ถัดไป"
          disabled={!right}
          onClick={() => holder.confirm()}
          dataKey="income_selection.btnConfirm"
        />
      </div>
    </Page>
  )
}
