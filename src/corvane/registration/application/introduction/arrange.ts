import type { DataOf } from '../../../../api/operation'
import { inOrder } from '../../inOrder'
import { findLabel, findSection } from '../../sections'
import type { getIntroductionDetailV2 } from './operations'

type Detail = DataOf<typeof getIntroductionDetailV2.data>
export type Arranged = ReturnType<typeof arrange>
export type Product = Arranged['products'][number]

/** Steps with pictures, and a remark below them. */
export interface Guide {
  steps: { description?: string; imagePath?: string }[]
  remark?: string
}

/** What the bank says about a group of products, in the order in which the page shows it. */
export function arrange(detail: Detail) {
  const { component, productGroupIntroduction, isQzLoanRegistered } = detail
  const [header, subHeader] = inOrder(productGroupIntroduction.headers, (one) => one.sortSequence)
  const [productHeader, productSubHeader] = detail.productIntroductionHeader.split('/n')
  const payLater = detail.groupPageStyle === 'BILL_PAY_LATER'
  const guideline = findSection(component, 'HOW_TO_GUIDELINE')
  const guidelineSheet = findLabel(guideline, 'GUIDELINE_BOTTOM_SHEET')
  /** The loan pays bills, and the customer has it already. */
  const paysBills = payLater && isQzLoanRegistered

  const products = inOrder(detail.productIntroductions, (one) => one.productSortSequence)
  const unfolded = (sequence: string) => {
    const first = sequence === products[0]?.productSortSequence
    const display = detail.introductionProductDisplay
    return display === 'EXPAND_ALL' || (first && display === 'EXPAND_FIRST')
  }

  const tab = (key: string, steps?: Guide['steps']) => {
    const { labelName = '', labelRemark } = findLabel(findSection(component, 'TAB'), key)
    return steps && { title: labelName, steps, remark: labelRemark }
  }
  const usage = tab('TAB_USAGE', detail.usageTab)
  const history = tab('TAB_HISTORY', detail.historyTab)

  return {
    title: findSection(component, 'HEADER').sectionName,
    banner: detail.imagePath,
    single: detail.groupPageStyle === 'CORVANE_SINGLE',
    payLater,
    paysBills,
    header: header?.description,
    subHeader: subHeader?.description,
    details: inOrder(productGroupIntroduction.details, (one) => one.sortSequence).map(
      ({ description }) => description,
    ),
    productHeader,
    productSubHeader,
    products: products.map(({ productDescriptions, ...product }) => ({
      ...product,
      unfolded: unfolded(product.productSortSequence),
      descriptions: productDescriptions.map(({ productDescription, subDescriptions }) => ({
        title: productDescription,
        lines: inOrder(subDescriptions, (one) => one.sortSequence).map((one) => one.subDescription),
      })),
    })),
    channel: {
      imagePath: detail.groupChannelImagePath,
      link: findLabel(
        findSection(component, 'CHANNEL'),
        paysBills ? 'EXIST_QZ_HYPERLINK' : 'NEW_QZ_HYPERLINK',
      ).labelName,
    },
    tabs: [usage, history && { ...history, remark: undefined }].filter((one) => one !== undefined),
    guideline: {
      link: findLabel(guideline, 'GUIDELINE_HYPERLINK').labelName ?? 'วิธีการสมัคร',
      title: guidelineSheet.labelName ?? 'สมัคร QZ ยังไง',
      steps: detail.guidelineBottomSheet?.map(({ description }) => description) ?? [],
      note:
        guidelineSheet.labelRemark ??
        'หมายเหตุ: กรุณาเลือกรับและทำสัญญาสินเชื่อภายในเวลา 23.59 น. ของวันที่ได้รับข้อเสนอสินเชื่อ',
    },
  }
}
