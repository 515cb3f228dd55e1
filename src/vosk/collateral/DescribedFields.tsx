import { today } from '../../text/today'
import { DateField } from '../../ui/form/DateField'
import { PageField } from '../../ui/form/PageField'
import { SuggestField } from '../../ui/form/SuggestField'
import { TextField } from '../../ui/form/TextField'
import { typings } from '../../ui/form/typings'
import { WheelField } from '../../ui/form/WheelField'
import { addressText } from '../address/VoskAddress'
import { LabelList } from '../parts/LabelList'
import { flat } from './appraisal'
import type { DescribedQuestion, HomeQuestion } from './homeRules'
import { findConstructions } from './lists'
import type { SectionProps } from './VoskCollateralInfoPage'

export const deedTyping = { ...typings.text, most: 30 }

/** A home in the customer's own words. */
export function DescribedFields({ holder, home }: SectionProps) {
  const { fields } = home.form
  const { construction, plot, plan, address } = fields
  const keys = (name: string, control = 'Input') => ({
    labelKey: `CollateralInfo.${name}Label`,
    starKey: `CollateralInfo.${name}RequiredSymbol`,
    dataKey: `CollateralInfo.${name}${control}`,
  })
  return (
    <LabelList<HomeQuestion | DescribedQuestion>
      labels={home.known.labelList}
      parts={{
        CONSTRUCTION_TYPE: (words) => (
          <WheelField
            {...words}
            field={construction}
            choices={() => holder.find(findConstructions)}
            onChoose={() => home.chooseConstruction()}
            {...keys('constructionType', 'Dropdown')}
          />
        ),
        DEVELOPER: (words) => (
          <SuggestField
            {...words}
            holder={home.developer}
            most={30}
            keys="CollateralInfo.developer"
          />
        ),
        PROJECT_NAME: (words) => (
          <SuggestField
            {...words}
            holder={home.project}
            most={30}
            keys="CollateralInfo.projectName"
          />
        ),
        PARCEL_LAND_NUMBER: (words) => (
          <WheelField
            {...words}
            field={plot}
            choices={() => holder.find(() => home.findPlots())}
            onChoose={() => home.choosePlot()}
            {...keys('parcelNumber', 'Dropdown')}
          />
        ),
        HOUSE_PLAN: (words) => (
          <WheelField
            {...words}
            field={plan}
            choices={() => holder.find(() => home.findPlans())}
            onChoose={() => home.takeArea()}
            {...keys('housePlan', 'Dropdown')}
          />
        ),
        TITLE_DEED_NUMBER: (words) => (
          <TextField
            {...words}
            field={fields.deed}
            typing={deedTyping}
            {...keys('titleDeedNumber')}
          />
        ),
        AREA_SIZE_SQ_WA: (words) => (
          <TextField
            {...words}
            {...(construction.value?.code === flat && home.words('AREA_SIZE_SQ_M'))}
            field={fields.area}
            typing={{ ...typings.satang, most: 8 }}
            {...keys('areaSize')}
          />
        ),
        ESTIMATE_PRICE: (words) => (
          <TextField
            {...words}
            field={fields.price}
            typing={typings.satang}
            {...keys('estimatePrice')}
          />
        ),
        DOWN_PAYMENT: (words) => (
          <TextField
            {...words}
            field={fields.downPayment}
            typing={typings.satang}
            {...keys('downPayment')}
          />
        ),
        LOCATION: (words) => (
          <PageField
            {...words}
            field={address}
            text={addressText(address.value)}
            onOpen={() => holder.enterAddress(home)}
            {...keys('location', 'TextBox')}
            starKey="CollateralInfo.locationRequired"
          />
        ),
        SALES_NAME: (words) => (
          <TextField
            {...words}
            field={fields.saleName}
            typing={{ ...typings.text, most: 30 }}
            {...keys('saleName')}
          />
        ),
        SALES_MOBILE_NUMBER: (words) => (
          <TextField
            {...words}
            field={fields.salePhone}
            typing={typings.phone}
            {...keys('saleMobileNumber')}
          />
        ),
        LAND_SALE_CONTRACT_SIGNING_DATE: (words) => (
          <DateField
            {...words}
            field={fields.signingDay}
            first={`${Number(today().slice(0, 4)) - 100}-01-01`}
            outside="กรุณาเลือกวันที่ไม่เกินวันนี้"
            {...keys('signingDate')}
          />
        ),
      }}
    />
  )
}
