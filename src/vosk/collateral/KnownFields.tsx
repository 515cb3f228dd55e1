import { FixedField } from '../../ui/form/FixedField'
import { TextField } from '../../ui/form/TextField'
import { typings } from '../../ui/form/typings'
import { type FieldWords, LabelList } from '../parts/LabelList'
import { deedTyping } from './DescribedFields'
import type { Home, HomeCard } from './Home'
import type { HomeQuestion } from './homeRules'

/** A home that the bank knows, with what is missing of it. */
export function KnownFields({ home, card }: { home: Home; card: HomeCard }) {
  const { fields } = home.form
  const fixed = (text: string | undefined, key: string) => (words: FieldWords) => (
    <FixedField
      label={words.label}
      text={text || words.hint || ''}
      labelKey={`CollateralInfo.${key}Title`}
      valueKey={`CollateralInfo.${key}Description`}
    />
  )
  return (
    <LabelList<HomeQuestion>
      labels={home.known.labelList}
      parts={{
        CONSTRUCTION_TYPE: fixed(card.collateralName, 'construction'),
        DEVELOPER: fixed(card.collateralDeveloper, 'developer'),
        PROJECT_NAME: fixed(card.collateralProjectName, 'projectName'),
        TITLE_DEED_NUMBER: (words) => (
          <TextField
            {...words}
            field={fields.deed}
            typing={deedTyping}
            labelKey="CollateralInfo.titleDeedNumberLabel"
            starKey="CollateralInfo.titleDeedNumberRequiredSymbol"
            dataKey="CollateralInfo.titleDeedNumberInput"
          />
        ),
        AREA_SIZE_SQ_WA: (words) => (
          <TextField
            {...words}
            field={fields.area}
            typing={{ ...typings.satang, most: 10 }}
            labelKey="CollateralInfo.areaSizeLabel"
            starKey="CollateralInfo.areaSizeRequiredSymbol"
            dataKey="CollateralInfo.areaSizeInput"
          />
        ),
        ESTIMATE_PRICE: (words) => (
          <TextField
            {...words}
            field={fields.price}
            typing={typings.satang}
            labelKey="CollateralInfo.estimatePriceLabel"
            starKey="CollateralInfo.estimatePriceRequiredSymbol"
            dataKey="CollateralInfo.estimatePriceInput"
          />
        ),
        LOCATION: fixed(card.collateralAddressFormatted, 'location'),
      }}
    />
  )
}
