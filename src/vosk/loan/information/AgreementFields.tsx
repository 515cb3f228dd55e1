/*
 * Shows the documents, the terms and the consent questions, and writes the customer's answers
 * straight into the signals of the Agreement it is given. It keeps no state of its own, so the
 * page around it can tell from the same object whether all is answered. Texts can be read on a
 * page of their own, and only the one for the terms brings back an answer.
 */
import type { Signal } from '@preact/signals'
import { CheckField } from '../../../ui/form/CheckField'
import { RadioField } from '../../../ui/form/RadioField'
import { plainText } from '../../../ui/HtmlText'
import { VoskConsentPage } from '../../doors'
import { BankText } from '../../parts/BankText'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { Heading } from '../../parts/Heading'
import { type Label, labelIn } from '../../parts/labels'
import { markupOf } from '../../parts/markupOf'
import { ReadButton } from '../../parts/ReadButton'
import { VoskPdfViewerPage } from '../../parts/VoskPdfViewerPage'
import type { VoskJourney } from '../../VoskJourney'
import type { Agreement } from './Agreement'
import css from './AgreementFields.module.css'
import { inquiryLoanEdocument } from './operations'

interface AgreementFieldsProps {
  /**
   * Changed in place: ticks and answers go into its signals, and no callback reports them.
   */
  agreement: Agreement
  labels: readonly Label[] | undefined
  journey: VoskJourney
}

const key = (name: string) => `LoanInfoPageKey.${name}`

/** What the customer agrees to, or not. */
export function AgreementFields({ agreement, labels, journey }: AgreementFieldsProps) {
  // These are the signals themselves and not their values, so the fields below can write to them.
  const { eDocument, terms, questions } = agreement
  const { navigator, application } = journey
  const readDocument = () =>
    navigator.push(VoskPdfViewerPage, {
      title: 'รายละเอียดและเงื่อนไข',
      operation: inquiryLoanEdocument,
      args: { productType: application.productType },
      keys: 'loanEDocument',
      ends: { title: 'title', empty: 'emptyContent' },
      popupKeys: dialogTextKeys('loanEDocument.errorDialog'),
    })
  // The consent page answers true or false, and the tick follows, so declining there also takes
  // away an earlier tick. Coming back without an answer gives undefined and leaves the tick as it
  // was.
  const readTerms = async () => {
    const text = agreement.text('full_loan_tc')
    const accepted = await navigator.push(VoskConsentPage, { text })
    if (accepted !== undefined) terms.value = accepted
  }
  // The label code repeats the section: 'E_DOCUMENT' is looked up as 'E_DOCUMENT_SECTION'. The
  // second name only serves the data key, as in LoanInfoPageKey.eDocumentSectionTitle.
  const heading = (section: string, name: string) => (
    <Heading
      text={labelIn(labels, section, `${section}_SECTION`)?.label}
      dataKey={key(`${name}SectionTitle`)}
    />
  )
  // Several labels may share this code, each with a remark of its own, so they are filtered here
  // and shown in the order of labelOrder, above the questions.
  const remarks = labels?.filter(({ section, labelCode }) => {
    return section === 'CONSENTS' && labelCode === 'CONSENTS_SECTION'
  })
  // The heading and remarks for consents appear only if there is a question. An answer starts
  // undefined, and 'N' completes the agreement as well as 'Y' does: the customer has to answer,
  // not to consent.
  return (
    <>
      {heading('E_DOCUMENT', 'eDocument')}
      <Agreed
        to={eDocument}
        text={agreement.text('e_document')}
        link="อ่านเอกสาร"
        onRead={readDocument}
        name="eDocument"
      />
      {heading('TERM_AND_CON', 'termAndCon')}
      <Agreed
        to={terms}
        text={agreement.text('short_loan_tc')}
        link="อ่านข้อกำหนดและเงื่อนไข"
        onRead={readTerms}
        name="termAndCon"
      />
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
                  label={plainText(markupOf(title))}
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

interface AgreedProps {
  /**
   * Belongs to the caller; the checkbox writes to it directly.
   */
  to: Signal<boolean>
  text: string
  /** What our own link says. */
  link: string
  onRead(): unknown
  /**
   * The stem of the data keys: eDocument gives eDocumentCheckbox and eDocumentDescription.
   */
  name: string
}

/** One text to agree to. All of it can be read first, by the text's own link if it has one. */
function Agreed({ to, text, link, onRead, name }: AgreedProps) {
  // The character after the "a" must be a space or ">", so "<a href" counts as a link and "<abbr>"
  // doesn't. Without a link in the text, our own button opens the same reading page.
  const hasLink = /<a[\s>]/i.test(markupOf(text))
  return (
    <div class={css.agreed}>
      <CheckField field={to} dataKey={key(`${name}Checkbox`)}>
        <BankText html={text} onLink={onRead} dataKey={key(`${name}Description`)} />
      </CheckField>
      {!hasLink && <ReadButton html={link} onClick={onRead} />}
    </div>
  )
}
