import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  number,
  query,
  record,
  text,
} from '../../../api/operation'

/** Everything that the landing shows of one product. */
export const getLanding = mutation(
  'getLanding',
  { tilesVersion: text, prodPackageId: text },
  record({
    sortedProducts: list(record({ productId: maybe(text) })),
    productSequence: maybe(integer),
    countProduct: maybe(integer),
    productLogo: record({ imagePath: maybe(text) }),
    coachMark: record({ imagePath1: maybe(text), imagePath2: maybe(text) }),
    productName: maybe(text),
    customerId: text,
    firstNameTh: text,
    middleNameTh: maybe(text),
    lastNameTh: text,
    firstNameEn: maybe(text),
    middleNameEn: maybe(text),
    lastNameEn: maybe(text),
    welcomeLogo: text,
    newlyApproved: flag,
    repaymentSelected: flag,
    currentCreditLimit: number,
    isCreditIncrease: flag,
    drawdown: list(
      record({
        enableDrawdown: flag,
        parameter: maybe(text),
        header: maybe(text),
        description: maybe(text),
        popupButton: maybe(text),
        popupHeader: maybe(text),
        popupDescription: maybe(text),
      }),
    ),
    level: maybe(integer),
    creditOfferFlag: flag,
    creditLimit: record({ offerExpiryDate: maybe(text), offerRemainingDay: maybe(integer) }),
    creditAccounts: list(
      record({
        accountNumber: text,
        accountStatus: text,
        prodPackageId: maybe(text),
        currency: text,
        totalCreditLimit: number,
        usedCreditLimit: maybe(number),
        remainingCreditLimit: number,
        isMigrated: flag,
        isDisabledAccount: flag,
      }),
    ),
    payment: list(
      record({
        hasOutstandingBill: flag,
        totalDueAmount: number,
        isDisabledBillCta: flag,
        dueDate: maybe(text),
        isOverdue: flag,
        overdueAmount: maybe(number),
        overdueDay: maybe(text),
      }),
    ),
    coin: maybe(list(record({ availableBalance: maybe(number) }))),
    mission: list(
      record({
        parameter: text,
        missionName: text,
        missionDescription: text,
        imagePath: text,
        sortSequence: text,
        isEligibleForAction: flag,
        disableDescription: maybe(text),
      }),
    ),
    toggle: record({
      enableOffer: flag,
      enableRepayment: flag,
      enableTessavo: flag,
      enableMission: flag,
    }),
    label: record({ missionTitle: text }),
  }),
)

export const getProductInfo = query(
  'getProductInfo',
  { prodPackageId: text },
  record({ productGroup: text }),
)

/** Whether the customer may draw money now, and whether they have to accept the contract first. */
export const validateLandingDrawdown = mutation(
  'validateLandingDrawdown',
  { prodPackageId: text, tilesVersion: text },
  maybe(record({ isTncRequired: flag })),
)
