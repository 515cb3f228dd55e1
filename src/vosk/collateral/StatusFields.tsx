import { WheelField } from '../../ui/form/WheelField'
import { LabelList } from '../parts/LabelList'
import type { SectionProps } from './VoskCollateralInfoPage'
import { YesNoField, yesNo } from './YesNoField'

/** Whether the customer lives in the home that they own, and whom it secures already. */
export function StatusFields({ holder, home }: SectionProps) {
  const { livesThere, isMortgaged, isAtBank, bank } = home.form.fields
  return (
    <LabelList
      labels={home.known.labelList}
      parts={{
        RESIDENTIAL_STATUS: (words) => (
          <YesNoField
            {...words}
            home={home}
            field={livesThere}
            code="RESIDENTIAL_STATUS"
            answers={yesNo}
            name="residential"
          />
        ),
        COLLATERAL_STATUS: (words) => (
          <YesNoField
            {...words}
            home={home}
            field={isMortgaged}
            code="COLLATERAL_STATUS"
            answers={yesNo}
            name="collateralStatus"
          />
        ),
        OBLIGATION_BANK_FLAG: (words) => (
          <YesNoField
            {...words}
            home={home}
            field={isAtBank}
            code="OBLIGATION_STATUS"
            answers={yesNo}
            name="obligationBankFlag"
          />
        ),
        COLLATERAL_PAYABLE: (words) => (
          <WheelField
            {...words}
            field={bank}
            choices={holder.findBanks}
            labelKey="CollateralInfo.obligationBankStatusTitleLabel"
            dataKey="CollateralInfo.obligationBankStatusTitleDropdown"
          />
        ),
      }}
    />
  )
}
