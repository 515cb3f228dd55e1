/*
 * Pushes VoskPdfViewerPage for one product. It's handed the query and its arguments, not a result,
 * and the caller gets back whatever `push` returns.
 */
import type { Navigator } from '../../ui/Navigator'
import { dialogTextKeys } from './dialogKeys'
import { inquiryVOSKSalesheet } from './operations'
import { VoskPdfViewerPage } from './VoskPdfViewerPage'

/** Shows what the bank has printed about a product. */
export function openSalesheet(navigator: Navigator, title: string, productType: string) {
  return navigator.push(VoskPdfViewerPage, {
    title,
    operation: inquiryVOSKSalesheet,
    args: { productType },
    keys: 'SalesheetDetail',
    popupKeys: dialogTextKeys('SalesheetDetail.errorDialog'),
  })
}
