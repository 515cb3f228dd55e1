/*
 * Declares the query for the sales sheet of one product type.
 */
import { query, text } from '../../../api/operation'
import { enclosed } from '../../parts/schemas'

export const inquiryVOSKSalesheet = query('inquiryVOSKSalesheet', { productType: text }, enclosed)
