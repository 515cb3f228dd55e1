import { entryOf } from '../text/entryOf'

interface Product {
  /** The customer earns and spends coins with it, and rises through levels. */
  coins: boolean
  /** Its interest follows a reference rate, which the customer reads beside it. */
  reference?: boolean
  /** What can be drawn on one day has a limit of its own. */
  dailyLimit?: boolean
  /** Nobody knows it: it can be looked at, but no money is drawn with it. */
  unknown?: boolean
}

/** What lending's products do in their own way. */
const products: Record<string, Product> = {
  '0014_QZ_DT_01': { coins: true },
  '0014_TJ_RV_01': { coins: false, reference: true, dailyLimit: true },
  '0014_NN_NN_01': { coins: false },
}

/** The product of a customer who comes without one. */
export const defaultProduct = '0014_QZ_DT_01'

export function productOf(prodPackageId: string): Product {
  return entryOf(products, prodPackageId) ?? { coins: false, unknown: true }
}
