import { CheckField } from '../../ui/form/CheckField'
import { TextField } from '../../ui/form/TextField'
import { useInSight } from '../../ui/useInSight'
import { BankText } from '../parts/BankText'
import { Heading } from '../parts/Heading'
import { LabelList } from '../parts/LabelList'
import css from './ConfirmationFields.module.css'
import type { ConfirmationQuestion } from './confirmationRules'
import type { SectionProps } from './VoskCollateralInfoPage'

/** The customer stands by what they told, and names who sent them. */
export function ConfirmationFields({ home }: SectionProps) {
  const { isRight, hasCodes, code1, code2 } = home.form.fields
  const labels = home.known.labelList
  const codes = useInSight(hasCodes.value)
  return (
    <>
      <Heading text={home.word('DATA_CONFIRMATION_SECTION')} dataKey="CollateralInfo.header" />
      <LabelList<'DATA_CONFIRMATION'>
        labels={labels}
        parts={{
          DATA_CONFIRMATION: ({ label }) => (
            <CheckField field={isRight} dataKey="CollateralInfo.confirmationCheckbox">
              <BankText html={label} dataKey="CollateralInfo.confirmationDescription" />
            </CheckField>
          ),
        }}
      />
      {hasCodes.shown && (
        <section ref={codes}>
          <Heading text={home.word('REFERENCE_SECTION')} dataKey="CollateralInfo.header" />
          <LabelList<Exclude<ConfirmationQuestion, 'DATA_CONFIRMATION'>>
            labels={labels}
            parts={{
              REFERENCE_CODE: ({ label }) => (
                <button
                  type="button"
                  class={css.unfold}
                  aria-expanded={hasCodes.value}
                  onClick={() => {
                    hasCodes.value = !hasCodes.value
                  }}
                  data-key="CollateralInfo.referenceSection"
                >
                  <span data-key="CollateralInfo.referenceSectionTitle">{label}</span>
                </button>
              ),
              REFERENCE_CODE_1: (words) => (
                <TextField
                  {...words}
                  field={code1}
                  labelKey="CollateralInfo.reference1Label"
                  dataKey="CollateralInfo.reference1Input"
                />
              ),
              REFERENCE_CODE_2: (words) => (
                <TextField
                  {...words}
                  field={code2}
                  labelKey="CollateralInfo.reference2Label"
                  dataKey="CollateralInfo.reference2Input"
                />
              ),
            }}
          />
        </section>
      )}
    </>
  )
}
