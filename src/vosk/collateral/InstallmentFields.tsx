import { FixedField } from '../../ui/form/FixedField'
import { WheelField } from '../../ui/form/WheelField'
import { Heading } from '../parts/Heading'
import { LabelList } from '../parts/LabelList'
import type { InstallmentQuestion } from './installmentRules'
import { findNumbersOfHouses } from './lists'
import type { SectionProps } from './VoskCollateralInfoPage'
import { YesNoField, yesNo } from './YesNoField'

/** Whether a home buyer pays for other houses, and wants more money than this one costs. */
export function InstallmentFields({ holder, home }: SectionProps) {
  const { pays, houses, wantsMore } = home.form.fields
  const { multiPurposeLoan } = home.info
  return (
    <>
      <Heading text={home.word('HOUSE_INSTALLMENT_SECTION')} dataKey="CollateralInfo.header" />
      <LabelList<InstallmentQuestion>
        labels={home.known.labelList}
        parts={{
          HOME_INSTALLMENT: (words) => (
            <YesNoField
              {...words}
              home={home}
              field={pays}
              code="HOME_INSTALLMENT"
              answers={yesNo}
              name="houseInstallment"
            />
          ),
          NUMBER_OF_HOUSE_INSTALLMENT: (words) => (
            <WheelField
              {...words}
              field={houses}
              choices={() => holder.find(findNumbersOfHouses)}
              labelKey="CollateralInfo.houseInstallmentTitleLabel"
              starKey="CollateralInfo.houseInstallmentTitleRequiredSymbol"
              dataKey="CollateralInfo.houseInstallmentTitleDropdown"
            />
          ),
          MULTI_PURPOSE_LOAN: (words) =>
            home.isTogether ? (
              // Who describes the home decides.
              pays.value === 'N' &&
              multiPurposeLoan && (
                <FixedField
                  label={words.label}
                  text={multiPurposeLoan === 'Y' ? 'ต้องการ' : 'ไม่ต้องการ'}
                />
              )
            ) : (
              <YesNoField
                {...words}
                home={home}
                field={wantsMore}
                code="MULTI_PURPOSE_LOAN"
                answers={yesNo}
                name="multiPurpose"
              />
            ),
        }}
      />
    </>
  )
}
