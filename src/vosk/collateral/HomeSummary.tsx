import { thaiDate } from '../../text/thaiDate'
import { typings } from '../../ui/form/typings'
import { addressText } from '../address/VoskAddress'
import { amountText } from '../parts/amountText'
import { byOrder } from '../parts/byOrder'
import { Heading } from '../parts/Heading'
import { Row } from '../parts/Row'
import { flat } from './appraisal'
import type { Home } from './Home'
import { isListed } from './homeRules'
import type { SectionProps } from './VoskCollateralInfoPage'

/** The home as the one who applies has described it. */
export function HomeSummary({ home }: SectionProps) {
  return <Known home={home} values={knownOfHome(home)} />
}

/** How that one uses the home, and whom it secures already. */
export function StatusSummary({ home }: SectionProps) {
  return <Known home={home} values={knownOfStatus(home)} />
}

interface KnownProps {
  home: Home
  /** By the codes of their labels. */
  values: Record<string, string | false | undefined>
}

function Known({ home, values }: KnownProps) {
  return (
    <>
      <Heading text={home.word('COLLATERAL_SECTION')} dataKey="CollateralInfo.header" />
      {byOrder(home.known.labelList, ({ labelOrder }) => labelOrder).map(
        ({ labelCode, label }) =>
          Object.hasOwn(values, labelCode) && (
            <Row
              label={(labelCode === 'AREA_SIZE_SQ_WA' && areaWord(home)) || label}
              value={values[labelCode] || undefined}
            />
          ),
      )}
    </>
  )
}

const areaWord = (home: Home) => home.info.constructionCode === flat && home.word('AREA_SIZE_SQ_M')

function knownOfHome({ info, known, isNew, form }: Home) {
  const isListedHouse = isNew && isListed(form.values)
  const owners = known.collateralOwnershipList?.map(({ fullName }) => fullName)
  return {
    CONSTRUCTION_TYPE: info.constructionType,
    DEVELOPER: info.developer,
    PROJECT_NAME: info.projectName,
    PARCEL_LAND_NUMBER: isListedHouse && info.parcelLandNumber,
    HOUSE_PLAN: isListedHouse && info.housePlan,
    TITLE_DEED_NUMBER: !isListedHouse && info.titleDeedNumber,
    AREA_SIZE_SQ_WA: amountText(info.areaSize),
    ESTIMATE_PRICE: amountText(info.estimatePrice),
    LOCATION: addressText(form.values.address),
    COLLATERAL_OWNERSHIP: owners?.filter(Boolean).join('\n'),
    ...(isNew && {
      APPRAISAL_PRICE: amountText(info.appraisalPrice),
      DOWN_PAYMENT: amountText(info.downPayment),
      SALES_NAME: info.saleName,
      SALES_MOBILE_NUMBER: typings.phone.show(info.saleMobileNumber?.replace(/\D/g, '') ?? ''),
      LAND_SALE_CONTRACT_SIGNING_DATE: thaiDate(
        info.landSaleContractSigningDate ?? '',
        'dd MMM yyyy',
      ),
    }),
  }
}

function knownOfStatus({ info }: Home) {
  const { residentialStatus, collateralStatus, obligationBankFlag } = info
  const isMortgaged = collateralStatus === 'Y'
  const told = (answer: string | undefined, yes: string, no: string) =>
    answer && (answer === 'Y' ? yes : no)
  return {
    RESIDENTIAL_STATUS: told(residentialStatus, 'ใช่', 'ไม่'),
    COLLATERAL_STATUS: told(collateralStatus, 'ใช่', 'ไม่'),
    OBLIGATION_BANK_FLAG: isMortgaged && told(obligationBankFlag, 'ธนาคาร', 'เจ้าหนี้อื่น'),
    COLLATERAL_PAYABLE: isMortgaged && obligationBankFlag === 'Y' && info.collateralObligationBank,
  }
}
