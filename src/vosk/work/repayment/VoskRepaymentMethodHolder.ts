import { Form } from '../../../ui/form/Form'
import { VoskCollateralInfoPage } from '../../doors'
import { AccountsHolder } from '../AccountsHolder'
import { type Account, findAccount } from '../accounts'
import type { PackageLoan } from '../packageLoan/operations'
import { postOperativeAccount } from './operations'

export type Method = 'PayrollStaff' | 'ATS' | 'DIRECT_DEBIT' | 'CASH'

/** The accounts stand by their real numbers. */
interface Repayment {
  /** The latest first: an employer's loan has other ways than one without. */
  methods: readonly (Method | undefined)[]
  repaying?: string
  receiving?: string
}

export interface RepaymentInput {
  /** The employer's offer, when the applicant has accepted it. */
  packageLoan?: PackageLoan
  done(): void
}

/** Where several ways are open, the page begins with the first of these. */
const usualWays: Method[] = ['ATS', 'PayrollStaff', 'DIRECT_DEBIT', 'CASH']

/** What the bank calls an employer's two ways where it gives their codes. */
const codeNames: Partial<Record<Method, string>> = {
  PayrollStaff: 'PayrollStaff',
  ATS: 'DirectDebit',
}

/** How the applicant repays the loan, from which account, and into which one it's paid. */
export class VoskRepaymentMethodHolder extends AccountsHolder<RepaymentInput> {
  protected readonly popupKeys = {
    title: 'error_dialog_titleText',
    description: 'error_dialog_content_text',
    button: 'error_dialog_action',
  }
  /** What the applicant has chosen so far. */
  readonly choice = this.journey.resume(
    'repayment',
    new Form<Repayment>(
      { methods: [] },
      { methods: { untold: true }, repaying: { untold: true }, receiving: { untold: true } },
    ),
  ).fields
  private readonly salary = salaryAccount(this.input.packageLoan)

  /** The ways that the page lists. Some may not be open to this applicant. */
  get ways(): { method: Method; open: boolean }[] {
    const byEmployer = this.input.packageLoan?.payrollStaff === 'Y'
    if (byEmployer || this.salary) {
      return [
        { method: 'PayrollStaff', open: byEmployer },
        { method: 'ATS', open: this.salary !== undefined },
      ]
    }
    return [
      { method: 'DIRECT_DEBIT', open: Boolean(this.accounts.value?.length) },
      { method: 'CASH', open: true },
    ]
  }

  get method() {
    return [...this.choice.methods.value, ...usualWays].find((way) =>
      this.ways.some(({ method, open }) => open && method === way),
    )
  }

  set method(method) {
    this.choice.methods.value = [method, ...this.choice.methods.value]
  }

  /** The accounts that may repay; nothing where the loan is repaid in another way. */
  get sources() {
    if (this.method === 'ATS') return this.salary && [this.salary]
    return this.method === 'DIRECT_DEBIT' ? this.accounts.value : undefined
  }

  get source() {
    return findAccount(this.sources, this.choice.repaying.value)
  }

  /** The accounts that may get the money; nothing where the applicant isn't asked. */
  get targets() {
    // The account that the salary comes to serves for both.
    if (this.method === 'ATS') return this.journey.isNewHome ? undefined : this.sources
    return this.journey.application.productType === 'VLEQ'
      ? this.accounts.value?.filter(({ receives }) => receives)
      : undefined
  }

  get target() {
    return findAccount(this.targets, this.choice.receiving.value)
  }

  /** Whether nothing is missing of what the page shows. */
  get complete() {
    return !(this.sources && !this.source) && !(this.targets && !this.target)
  }

  async next() {
    const { method, source, target, salary, choice, journey } = this
    const { productType, applicationId } = journey.application
    const name = method && codeNames[method]
    const offered = this.input.packageLoan?.packageLoan?.find(
      ({ paybackMethod }) => name && paybackMethod === name,
    )
    this.track('VOSK_4_4_occ_info_payment_method', { repayment_method: method ?? '' })
    const reply = await this.ask(postOperativeAccount, {
      productType,
      applicationId,
      repaymentMethod: method ?? '',
      repaymentAccountNo: source?.accountNo ?? '',
      repaymentAccountType: source?.accountTypeCode ?? '',
      repaymentAccountName: source?.accountName ?? '',
      receivingAccountNo: target?.accountNo ?? '',
      receivingAccountType: target?.accountTypeCode ?? '',
      receivingAccountName: target?.accountName ?? '',
      packageLoanCode: offered?.packageLoanCode ?? '',
    })
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    // What the page proposed is chosen now, however the accounts come next time. The salary account wasn't a choice.
    this.method = method
    if (source && source !== salary) choice.repaying.value = source.accountNo
    if (target && target !== salary) choice.receiving.value = target.accountNo
    return journey.navigator.push(VoskCollateralInfoPage, {})
  }
}

/** The account from which an employer's people may repay as soon as their salary is there. */
function salaryAccount(offer: PackageLoan | undefined): Account | undefined {
  if (offer?.ats !== 'Y' || !offer.atsAccount) return
  const { atsAccountNoDisplay: shown = '' } = offer
  const signs = shown.replace(/[\s-]/g, '')
  return {
    accountNo: offer.atsAccount,
    accountName: offer.atsAccountName ?? '',
    accountTypeCode: offer.atsAccountTypeCode ?? '',
    title: offer.atsAccountTypeDescription ?? '',
    digits: signs.length < 10 ? shown : signs.replace(/^.{6}(...)/, 'xxx-xxx$1-'),
    receives: true,
  }
}
