/*
 * Lays out the form for a payslip or an employer's certificate, with words that follow the chosen
 * kind. Inputs write into the fields of the holder, which knows the rules and builds the document.
 * The day is the exception: its field opens the holder's picker, and the page shows the result as
 * a Thai date.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { thaiDate } from '../../../../text/thaiDate'
import { ChoiceField } from '../../../../ui/form/ChoiceField'
import { PageField } from '../../../../ui/form/PageField'
import { RadioField } from '../../../../ui/form/RadioField'
import { TextField } from '../../../../ui/form/TextField'
import { typings } from '../../../../ui/form/typings'
import { keepWords } from '../../../../ui/keepWords'
import { choices } from '../form/choices'
import type { FormInput } from '../form/DocumentFormHolder'
import { DocumentFormPage } from '../form/DocumentFormPage'
import { CorvaneSalaryDocumentHolder, salaryDocuments } from './CorvaneSalaryDocumentHolder'
import css from './CorvaneSalaryDocumentPage.module.css'

/** Describes a payslip or an employer's certificate. */
export function CorvaneSalaryDocumentPage(input: FormInput) {
  const holder = useStateHolder(CorvaneSalaryDocumentHolder, input)
  // Worked out from the present value of kind at each render, so choosing the certificate swaps
  // the note on what is needed and the labels of amount and day. Only words depend on it; what is
  // already entered in the other fields isn't touched.
  const { words } = holder
  // The option values of kind have to be keys of salaryDocuments, because the holder looks its
  // words up by them and sends the value as documentType.
  const { kind, frequency, amount, issued } = holder.form.fields
  // Both texts of needed break off before the length of time, which the bold 6 months complete. A
  // new text has to end in the same way.
  return (
    <DocumentFormPage
      holder={holder}
      title="สลิป/หนังสือรับรองเงินเดือน"
      needed={
        <>
          {keepWords(words.needed)}
          <b>6 เดือน</b>
        </>
      }
      neededKey="loyalty.uploadSalaryButton"
    >
      <RadioField
        field={kind}
        label="คุณต้องการอัปโหลดอะไร"
        options={[
          { value: 'payslip', label: salaryDocuments.payslip.name, dataKey: 'loyalty.payslip' },
          {
            value: 'salaryCertificate',
            label: salaryDocuments.salaryCertificate.name,
            dataKey: 'loyalty.salaryCertificate',
          },
        ]}
      />
      <ChoiceField
        field={frequency}
        label="คุณได้รับค่าจ้างบ่อยแค่ไหน"
        options={choices(['รายเดือน', 'รายครึ่งเดือน', 'รายสัปดาห์'], 'ti')}
        boxKey="loyalty.tfTitle"
        dataKey="loyalty.btTitle"
      />
      <TextField
        field={amount}
        label={words.amount}
        typing={typings.amount}
        hint="0.00"
        dataKey="salary.text.box.field"
      />
      <p class={css.note}>{keepWords('จำนวนเงินที่ใส่และจำนวนเงินในเอกสารที่อัปโหลดต้องตรงกันนะ')}</p>
      <PageField
        field={issued}
        label={words.issued}
        text={thaiDate(issued.value, 'dd MMM yyyy')}
        onOpen={() => holder.chooseDay()}
        dataKey="loyalty.dateField"
      />
    </DocumentFormPage>
  )
}
