/*
 * Defines the query for a product's sheet and opens the viewer page on it. The viewer gets the
 * query and its arguments instead of a document, so nothing is asked for here.
 */
import { query, text } from '../../api/operation'
import type { Navigator } from '../../ui/Navigator'
import { enclosed } from './schemas'
import { VoskPdfViewerPage } from './VoskPdfViewerPage'

export const inquiryVOSKSalesheet = query('inquiryVOSKSalesheet', { productType: text }, enclosed)

/** Shows what the bank has printed about a product. */
export function openSalesheet(navigator: Navigator, title: string, productType: string) {
  return navigator.push(VoskPdfViewerPage, {
    title,
    operation: inquiryVOSKSalesheet,
    args: { productType },
    keys: 'SalesheetDetail',
  })
}
