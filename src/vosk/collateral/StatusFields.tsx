import type { Field } from '../../ui/form/Form'
import { WheelField } from '../../ui/form/WheelField'
import { type FieldWords, LabelList } from '../parts/LabelList'
import type { YesNo } from './answers'
import { findBanks } from './lists'
import type { StatusQuestion } from './statusRules'
import type { SectionProps } from './VoskCollateralInfoPage'
import { YesNoField, yesNo } from './YesNoField'

/** Whether the customer lives in the home that they own, and whom it secures already. */
export function StatusFields({ holder, home }: SectionProps) {
  const { livesThere, isMortgaged, isAtBank, bank } = home.form.fields
  const question = (field: Field<YesNo>, code: string, name: string) => (words: FieldWords) => (
    <YesNoField {...words} home={home} field={field} code={code} answers={yesNo} name={name} />
  )
  return (
    <LabelList<StatusQuestion>
      labels={home.known.labelList}
      parts={{
        RESIDENTIAL_STATUS: question(livesThere, 'RESIDENTIAL_STATUS', 'residential'),
        COLLATERAL_STATUS: question(isMortgaged, 'COLLATERAL_STATUS', 'collateralStatus'),
        OBLIGATION_BANK_FLAG: question(isAtBank, 'OBLIGATION_STATUS', 'obligationBankFlag'),
        COLLATERAL_PAYABLE: (words) => (
          <WheelField
            {...words}
            field={bank}
            choices={() => holder.find(findBanks)}
            labelKey="CollateralInfo.obligationBankStatusTitleLabel"
            starKey="CollateralInfo.obligationBankStatusTitleRequiredSymbol"
            dataKey="CollateralInfo.obligationBankStatusTitleDropdown"
          />
        ),
      }}
    />
  )
}
