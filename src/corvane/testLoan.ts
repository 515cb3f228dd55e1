const account = {
  accountNumber: '1',
  accountStatus: 'ACTIVE',
  currency: 'THB',
  totalCreditLimit: 50_000,
  remainingCreditLimit: 40_000,
  isMigrated: false,
  isDisabledAccount: false,
}

/** What the bank answers to `getLanding` for a customer with a loan. */
export const loan = (prodPackageId: string, change = {}) => ({
  data: {
    sortedProducts: [{ productId: 'A' }, { productId: 'B' }],
    productSequence: prodPackageId === 'A' ? 0 : 1,
    productLogo: {},
    coachMark: {},
    customerId: 'C1',
    firstNameTh: 'มาลี',
    lastNameTh: 'ใจดี',
    firstNameEn: 'Malee',
    lastNameEn: 'Jaidee',
    welcomeLogo: '',
    newlyApproved: false,
    repaymentSelected: true,
    currentCreditLimit: 50_000,
    isCreditIncrease: false,
    drawdown: [{ enableDrawdown: true }],
    creditOfferFlag: false,
    creditLimit: {},
    creditAccounts: [{ ...account, prodPackageId }],
    payment: [],
    mission: [],
    toggle: {
      enableOffer: true,
      enableRepayment: true,
      enableTessavo: true,
      enableMission: true,
    },
    label: { missionTitle: '' },
    ...change,
  },
})
