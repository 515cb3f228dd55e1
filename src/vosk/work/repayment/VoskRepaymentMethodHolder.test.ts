import { expect, test, vi } from 'vitest'
import { testVosk } from '../../testVosk'
import type { Application } from '../../VoskJourney'
import { type RepaymentInput, VoskRepaymentMethodHolder } from './VoskRepaymentMethodHolder'

const account = (accountNo: string, sortSequence: string, accountEligibility?: string[]) => ({
  accountNo,
  sortSequence,
  accountEligibility,
  accountNoDisplay: 'xxx-xxx333-4',
  accountName: `ชื่อ ${accountNo}`,
  accountTypeCode: 'SAV',
})
const accounts = [
  account('222', '2', ['LENDING_TARGET']),
  account('111', '1'),
  account('333', '3', ['LENDING_TARGET']),
]

const salary = { ats: 'Y', atsAccount: '999' }
const codes = {
  packageLoan: [
    { paybackMethod: 'PayrollStaff', packageLoanCode: 'P1' },
    { paybackMethod: 'DirectDebit', packageLoanCode: 'P2' },
  ],
}
const offer = (more: object) => ({ ...codes, ...more }) as RepaymentInput['packageLoan']

async function open(
  input: Omit<RepaymentInput, 'done'>,
  productType = 'VLEQ',
  owned: object[] = accounts,
) {
  const application: Partial<Application> = { applicationId: 'A1', productType }
  const host = testVosk({ inquiryAccounts: [{ data: { accounts: owned } }] }, application)
  void host.journey.navigator.push(() => null, {})
  const holder = new VoskRepaymentMethodHolder(host.journey, { ...input, done: vi.fn() })
  await holder.start()
  return { ...host, holder }
}

test('the account that was picked is the one that is sent, also when another one looks the same', async () => {
  const { holder, documents, page } = await open({})
  expect(holder.sources?.map(({ accountNo }) => accountNo)).toEqual(['111', '222', '333'])
  expect(holder.targets?.map(({ accountNo }) => accountNo)).toEqual(['222', '333'])
  holder.choice.repaying.value = '222'
  holder.choice.receiving.value = '333'
  void holder.next()
  await expect.poll(() => page().name).toBe('VoskCollateralInfoPage')
  expect(documents().at(-1)).toContain(
    'productType: "VLEQ", applicationId: "A1", repaymentMethod: "DIRECT_DEBIT", ' +
      'repaymentAccountNo: "222", repaymentAccountType: "SAV", repaymentAccountName: "ชื่อ 222", ' +
      'receivingAccountNo: "333", receivingAccountType: "SAV", receivingAccountName: "ชื่อ 333", ' +
      'packageLoanCode: ""',
  )
})

/** The salary comes to an account of which the applicant may also choose. */
const accepted = offer({ ...salary, atsAccount: '111' })

/** One visit of the page: for which product, what changes there, whether it's sent, and the employer's loan. */
type Visit = [
  product: string,
  change: object,
  next?: 'next' | 'refused',
  packageLoan?: typeof accepted,
]

test.each<[string, Visit[], string[]]>([
  ['who has chosen', [['VLEQ', { repaying: '222', receiving: '333' }, 'next']], ['222', '333']],
  ['who was refused', [['VLEQ', { repaying: '222', receiving: '333' }, 'refused']], ['222', '333']],
  ['who turned back first', [['VLEQ', { receiving: '333' }]], ['111', '333']],
  ['who pays in cash', [['VLEQ', { methods: ['CASH'], receiving: '333' }, 'next']], ['', '333']],
  [
    'who has changed one of them since',
    [
      ['VLEQ', { repaying: '222', receiving: '333' }, 'next'],
      ['VLEQ', { repaying: '333' }, 'next'],
    ],
    ['333', '333'],
  ],
  [
    'who looked at another product meanwhile',
    [
      ['VLEQ', { repaying: '222' }, 'next'],
      ['NEW_HOME', { repaying: '333' }, 'next'],
    ],
    ['222', '222'],
  ],
  [
    'who accepted an employer’s loan, declines it',
    [
      ['VLEQ', { repaying: '222', receiving: '333' }, 'next'],
      ['VLEQ', {}, 'next', accepted],
    ],
    ['222', '333'],
  ],
  [
    'who chose cash before they accepted one, declines it',
    [
      ['VLEQ', { methods: ['CASH'] }, 'next'],
      ['VLEQ', {}, 'next', accepted],
    ],
    ['', '222'],
  ],
  ['who chose for another product', [['NEW_HOME', { repaying: '333' }, 'next']], ['111', '222']],
])('%s and comes again sends the accounts that are shown', async (_who, visits, accountNos) => {
  const { journey, documents, press } = testVosk({
    inquiryAccounts: [{ data: { accounts } }],
    postOperativeAccount: visits.map(([, , next]) => (next === 'refused' ? { code: 1999 } : {})),
  })
  const visit = async ([productType, change, next, packageLoan]: Visit) => {
    journey.begin({ applicationId: 'A1', productType })
    const holder = new VoskRepaymentMethodHolder(journey, { packageLoan, done: vi.fn() })
    await holder.start()
    for (const [name, value] of Object.entries(change)) Object(holder.choice)[name].value = value
    const before = documents().length
    if (next) void holder.next()
    if (next === 'refused') await press()
    if (next) await expect.poll(() => documents().length).toBe(before + 1)
    return holder
  }
  for (const one of visits) await visit(one)
  const { source, target } = await visit(['VLEQ', {}, 'next'])
  expect([source?.accountNo ?? '', target?.accountNo]).toEqual(accountNos)
  const [repaying, receiving] = accountNos
  expect(documents().at(-1)).toMatch(
    new RegExp(`repaymentAccountNo: "${repaying}".* receivingAccountNo: "${receiving}"`),
  )
})

const both = offer({ ...salary, payrollStaff: 'Y' })
const fromSalary = offer({ ...salary, payrollStaff: 'N' })
const byPayroll = offer({ payrollStaff: 'Y', ats: 'N' })
const neither = offer({ payrollStaff: 'N', ats: 'N' })
const unknown = offer({ ats: 'Y' })

test.each([
  // The product, the way that the page begins with, who repays, who receives, the package, the offer.
  ['NEW_HOME', 'DIRECT_DEBIT', '111', '', '', undefined],
  ['NEW_HOME', 'ATS', '999', '', 'P2', both],
  ['REFINANCE', 'ATS', '999', '999', 'P2', both],
  ['VLEQ', 'ATS', '999', '999', 'P2', fromSalary],
  ['VLEQ', 'PayrollStaff', '', '222', 'P1', byPayroll],
  ['VLEQ', 'DIRECT_DEBIT', '111', '222', '', neither],
  ['VLEQ', 'DIRECT_DEBIT', '111', '222', '', unknown],
])(
  '%s: %s from %s into %s, with package %s',
  async (product, method, from, to, code, packageLoan) => {
    const { holder, documents } = await open({ packageLoan }, product)
    expect(holder.complete).toBe(true)
    void holder.next()
    await expect.poll(() => documents().length).toBe(2)
    const document = documents().at(-1)
    expect(document).toContain(`repaymentMethod: "${method}", repaymentAccountNo: "${from}"`)
    expect(document).toContain(`receivingAccountNo: "${to}"`)
    expect(document).toContain(`packageLoanCode: "${code}"`)
  },
)

test('a choice that is no longer offered gives way', async () => {
  const { holder } = await open({})
  holder.method = 'ATS'
  holder.choice.repaying.value = '999'
  expect([holder.method, holder.source?.accountNo]).toEqual(['DIRECT_DEBIT', '111'])
})

test('who has no account pays in cash, and needs one only for money that they get', async () => {
  const { holder } = await open({}, 'NEW_HOME', [])
  expect([holder.method, holder.complete]).toEqual(['CASH', true])
  expect((await open({}, 'VLEQ', [])).holder.complete).toBe(false)
})

test('an only account that the bank doesn’t describe shows its number, and gets the money', async () => {
  const accountEligibility = ['LENDING_TARGET']
  const { holder } = await open({}, 'VLEQ', [{ accountNo: '1234567890', accountEligibility }])
  expect([holder.target?.digits, holder.complete]).toEqual(['xxx-xxx789-0', true])
})

test('accounts that the bank doesn’t tell are a failure, and not a customer without any', async () => {
  const { journey, press } = testVosk({ inquiryAccounts: [{}] })
  const done = vi.fn()
  const holder = new VoskRepaymentMethodHolder(journey, { done })
  const started = holder.start()
  await press()
  await started
  expect(done).toHaveBeenCalledOnce()
})

test.each([
  ['123-4-56789-0', 'xxx-xxx789-0'],
  ['123456789012', 'xxx-xxx789-012'],
  ['123456789012345', 'xxx-xxx789-012345'],
  ['123-x-x6789-0', 'xxx-xxx789-0'],
  ['xx-6789', 'xx-6789'],
])('of the salary account %s stands %s', async (atsAccountNoDisplay, shown) => {
  const { holder } = await open({ packageLoan: offer({ ...salary, atsAccountNoDisplay }) })
  expect(holder.source?.digits).toBe(shown)
})
