import { Button } from '../../../ui/Button'
import { CheckBox } from '../../../ui/CheckBox'
import { RadioField } from '../../../ui/form/RadioField'
import { BankText } from '../../parts/BankText'
import { byOrder } from '../../parts/byOrder'
import { Heading } from '../../parts/Heading'
import type { Label } from '../../parts/labels'
import type { Agreement } from './Agreement'
import css from './AgreementFields.module.css'

interface AgreementFieldsProps {
  agreement: Agreement
  labels: readonly Label[] | undefined
  onReadTerms(): void
  onReadDocument(): void
}

const key = (name: string) => `LoanInfoPageKey.${name}`

/** What the customer agrees to, or not. */
export function AgreementFields({ agreement, labels, ...props }: AgreementFieldsProps) {
  const { eDocument, terms, questions } = agreement
  const heading = (section: string, name: string) => (
    <Heading
      text={
        labels?.find((one) => one.section === section && one.labelCode === `${section}_SECTION`)
          ?.label
      }
      dataKey={key(`${name}SectionTitle`)}
    />
  )
  const remarks = labels?.filter(({ section, labelCode }) => {
    return section === 'CONSENTS' && labelCode === 'CONSENTS_SECTION'
  })
  return (
    <>
      {heading('E_DOCUMENT', 'eDocument')}
      <div class={css.agreed}>
        <CheckBox
          ticked={eDocument.value}
          onToggle={() => {
            eDocument.value = !eDocument.value
          }}
          dataKey={key('eDocumentCheckbox')}
        >
          <BankText html={agreement.text('e_document')} />
        </CheckBox>
        <Button
          type="text"
          label="อ่านเอกสาร"
          onClick={props.onReadDocument}
          dataKey={key('eDocumentDescription')}
        />
      </div>
      {heading('TERM_AND_CON', 'termAndCon')}
      <div class={css.agreed}>
        <CheckBox
          ticked={terms.value}
          onToggle={() => {
            terms.value = !terms.value
          }}
          dataKey={key('termAndConCheckbox')}
        >
          <BankText html={agreement.text('short_loan_tc')} />
        </CheckBox>
        <Button
          type="text"
          label="อ่านข้อกำหนดและเงื่อนไข"
          onClick={props.onReadTerms}
          dataKey={key('termAndConDescription')}
        />
      </div>
      {questions.length > 0 && (
        <>
          {heading('CONSENTS', 'consent')}
          <div class={css.questions}>
            {byOrder(remarks, ({ labelOrder }) => labelOrder).map(
              ({ moreInformation, labelOrder }) => (
                <p data-key={key(`consentRemark_${labelOrder}`)}>{moreInformation}</p>
              ),
            )}
            {questions.map(({ title, text, answer }) => (
              <div class={css.question}>
                <BankText html={text} />
                <RadioField
                  field={answer}
                  label={title}
                  silent
                  options={[
                    { value: 'Y', label: 'ยินยอม' },
                    { value: 'N', label: 'ไม่ยินยอม' },
                  ]}
                />
              </div>
            ))}
          </div>
        </>
      )}
    </>
  )
}
