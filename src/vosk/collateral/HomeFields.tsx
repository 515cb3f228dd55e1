import { Fields } from '../../ui/form/Fields'
import { PageField } from '../../ui/form/PageField'
import { Heading } from '../parts/Heading'
import { DescribedFields } from './DescribedFields'
import { KnownFields } from './KnownFields'
import type { SectionProps } from './VoskCollateralInfoPage'

/** What the home is like, and whose. */
export function HomeFields({ holder, home }: SectionProps) {
  const { values, fields } = home.form
  const { card, ownership } = values
  return (
    <>
      <Heading text={home.word('COLLATERAL_SECTION')} dataKey="CollateralInfo.header" />
      {card ? (
        <KnownFields home={home} card={card} />
      ) : (
        <DescribedFields holder={holder} home={home} />
      )}
      <Fields>
        <PageField
          {...home.words('COLLATERAL_OWNERSHIP')}
          field={fields.ownership}
          text={ownership?.label}
          onOpen={() => holder.chooseOwnership(home)}
          labelKey="CollateralInfo.collateralOwnerShipLabel"
          starKey="CollateralInfo.collateralOwnerShipRequiredSymbol"
          dataKey="CollateralInfo.collateralOwnerShipDropdown"
        />
      </Fields>
    </>
  )
}
