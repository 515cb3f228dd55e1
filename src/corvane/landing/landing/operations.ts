import { flag, maybe, mutation, query, record, text } from '../../../api/operation'

export const getProductInfo = query(
  'getProductInfo',
  { prodPackageId: text },
  record({ productGroup: text }),
)

/** Whether the customer may draw money now, and whether they have to accept the contract first. */
export const validateLandingDrawdown = {
  ...mutation(
    'validateLandingDrawdown',
    { prodPackageId: text, tilesVersion: text },
    maybe(record({ isTncRequired: flag })),
  ),
  keeps: false,
}
