import type { ComponentChildren } from 'preact'
import { WheelField } from '../../ui/form/WheelField'
import { HtmlText } from '../../ui/HtmlText'
import { Heading } from '../parts/Heading'
import { LabelList } from '../parts/LabelList'
import { ReadButton } from '../parts/ReadButton'
import { Remark } from '../parts/Remark'
import { turnBack } from '../parts/turnBack'
import css from './InsuranceFields.module.css'
import type { SectionProps } from './VoskCollateralInfoPage'
import { YesNoField, yesNo } from './YesNoField'

/** Which insurances the customer wants with the loan. */
export function InsuranceFields({ holder, home }: SectionProps) {
  const { known, form } = home
  const { fire, use, life, coverage } = form.fields
  const fireTexts = known.collateralFireInsurance
  const [lifeText, moreOfLife, coverageText] = known.collateralLifeInsurance ?? []
  const section = known.labelList?.find(({ labelCode }) => labelCode === 'INSURANCE_SECTION')
  return (
    <>
      <Heading text={section?.label} dataKey="CollateralInfo.header" />
      <Remark text={section?.moreInformation} />
      <LabelList
        labels={known.labelList}
        parts={{
          FIRE_INSURANCE_RDO1: () =>
            fire.shown && (
              <>
                <Question
                  texts={[fireTexts?.fireInsuranceContent]}
                  link={fireTexts?.remark}
                  onLink={() => holder.readFireInsurance(home)}
                  dataKey="CollateralInfo.fireInsuranceLabel"
                >
                  <YesNoField
                    label="ประกันอัคคีภัย"
                    silent={Boolean(fireTexts?.fireInsuranceContent)}
                    home={home}
                    field={fire}
                    code="FIRE_INSURANCE"
                    answers={yesNo}
                    name="fireInsurance"
                  />
                </Question>
                <WheelField
                  {...home.words('FIRE_INSURANCE_USE_OF_COLLATERAL')}
                  field={use}
                  choices={holder.findUses}
                  labelKey="CollateralInfo.fireInsuranceUseCollateralLabel"
                  dataKey="CollateralInfo.fireInsuranceUseCollateralDropdown"
                />
              </>
            ),
          LIFE_INSURANCE_RDO1: () =>
            life.shown && (
              <Question
                texts={[lifeText?.lifeInsuranceContent, moreOfLife?.lifeInsuranceContent]}
                onLink={() => holder.readLifeInsurance()}
                dataKey="CollateralInfo.lifeInsuranceLabel"
              >
                <YesNoField
                  label="ประกันชีวิต"
                  silent={Boolean(lifeText?.lifeInsuranceContent)}
                  home={home}
                  field={life}
                  code="LIFE_INSURANCE"
                  answers={yesNo}
                  name="lifeInsurance"
                />
              </Question>
            ),
          LIFE_INSURANCE_COVERAGE_RDO1: () =>
            coverage.shown && (
              <Question
                texts={[coverageText?.lifeInsuranceContent]}
                dataKey="CollateralInfo.lifeInsuranceCoverageLabel"
              >
                <YesNoField
                  label="ความคุ้มครอง"
                  silent={Boolean(coverageText?.lifeInsuranceContent)}
                  home={home}
                  field={coverage}
                  code="LIFE_INSURANCE_COVERAGE"
                  answers={['0', '1']}
                  name="lifeInsuranceCoverage"
                />
              </Question>
            ),
        }}
      />
    </>
  )
}

interface QuestionProps {
  texts: (string | undefined)[]
  /** Leads to all about it, as do the links in the texts. */
  link?: string
  onLink?(): unknown
  dataKey: string
  children: ComponentChildren
}

/** What the bank says of an insurance, above the answers. */
function Question({ texts, link, onLink, dataKey, children }: QuestionProps) {
  return (
    <div class={css.question} data-key={dataKey}>
      {texts.map((html) => html && <HtmlText html={turnBack(html)} onLink={onLink} />)}
      {link && onLink && <ReadButton html={link} onClick={onLink} />}
      {children}
    </div>
  )
}
