import { WheelField } from '../../ui/form/WheelField'
import { HtmlText } from '../../ui/HtmlText'
import { Heading } from '../parts/Heading'
import { LabelList } from '../parts/LabelList'
import { markupOf } from '../parts/markupOf'
import { ReadButton } from '../parts/ReadButton'
import { Remark } from '../parts/Remark'
import css from './InsuranceFields.module.css'
import type { InsuranceQuestion } from './insuranceRules'
import { findUses } from './lists'
import type { SectionProps } from './VoskCollateralInfoPage'
import { YesNoField, type YesNoFieldProps, yesNo } from './YesNoField'

/** Which insurances the customer wants with the loan. */
export function InsuranceFields({ holder, home }: SectionProps) {
  const { known, form } = home
  const { fire, use, life, coverage } = form.fields
  const fireTexts = known.collateralFireInsurance
  const [lifeText, moreOfLife, coverageText] = known.collateralLifeInsurance ?? []
  const section = home.words('INSURANCE_SECTION')
  return (
    <>
      <Heading text={section.label} dataKey="CollateralInfo.header" />
      <Remark text={section.note} />
      <LabelList<InsuranceQuestion>
        labels={known.labelList}
        parts={{
          FIRE_INSURANCE_RDO1: () => (
            <>
              <InsuranceField
                texts={[fireTexts?.fireInsuranceContent]}
                link={fireTexts?.remark}
                onLink={() => holder.readFireInsurance()}
                label="ประกันอัคคีภัย"
                home={home}
                field={fire}
                code="FIRE_INSURANCE"
                answers={yesNo}
                name="fireInsurance"
              />
              <WheelField
                {...home.words('FIRE_INSURANCE_USE_OF_COLLATERAL')}
                field={use}
                choices={() => holder.find(findUses)}
                labelKey="CollateralInfo.fireInsuranceUseCollateralLabel"
                starKey="CollateralInfo.fireInsuranceUseCollateralRequiredSymbol"
                dataKey="CollateralInfo.fireInsuranceUseCollateralDropdown"
              />
            </>
          ),
          LIFE_INSURANCE_RDO1: () => (
            <InsuranceField
              texts={[lifeText?.lifeInsuranceContent, moreOfLife?.lifeInsuranceContent]}
              onLink={() => holder.readLifeInsurance()}
              label="ประกันชีวิต"
              home={home}
              field={life}
              code="LIFE_INSURANCE"
              answers={yesNo}
              name="lifeInsurance"
            />
          ),
          LIFE_INSURANCE_COVERAGE_RDO1: () => (
            <InsuranceField
              texts={[coverageText?.lifeInsuranceContent]}
              label="ความคุ้มครอง"
              home={home}
              field={coverage}
              code="LIFE_INSURANCE_COVERAGE"
              answers={['0', '1']}
              name="lifeInsuranceCoverage"
            />
          ),
        }}
      />
    </>
  )
}

interface InsuranceFieldProps<Value> extends YesNoFieldProps<Value> {
  /** What the bank says of the insurance. The first one asks the question. */
  texts: (string | undefined)[]
  /** Leads to all about it, as do the links in the texts. */
  link?: string
  onLink?(): unknown
}

/** Two answers below the bank's own words; the label steps in where there are none. */
function InsuranceField<Value extends string>(props: InsuranceFieldProps<Value>) {
  const { texts, link, onLink, ...question } = props
  if (!question.field.shown) return null
  return (
    <div class={css.question} data-key={`CollateralInfo.${question.name}Label`}>
      {texts.map((html) => html && <HtmlText html={markupOf(html)} onLink={onLink} />)}
      {link && onLink && <ReadButton html={link} onClick={onLink} />}
      <YesNoField {...question} silent={Boolean(texts[0])} />
    </div>
  )
}
