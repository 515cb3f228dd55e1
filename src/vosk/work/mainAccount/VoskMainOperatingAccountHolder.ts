import { Form } from '../../../ui/form/Form'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { AccountsHolder } from '../AccountsHolder'
import { findAccount } from '../accounts'
import { VoskRepaymentMethodPage } from '../repayment/VoskRepaymentMethodPage'
import { postAccount } from './operations'

interface MainAccount {
  /** Nothing until the applicant has chosen. */
  usesBank?: boolean
  accountNo?: string
}

/** Whether the applicant's income comes to an account of the bank, which then speaks for it. */
export class VoskMainOperatingAccountHolder extends AccountsHolder<{ done(): void }> {
  protected readonly popupKeys = dialogTextKeys('MainOperatingAccount.errorDialog')
  readonly choice = this.journey.resume(
    'mainAccount',
    new Form<MainAccount>({}, { usesBank: { untold: true }, accountNo: { untold: true } }),
  ).fields

  /** The account that the page shows as chosen. */
  get account() {
    const { usesBank, accountNo } = this.choice
    return usesBank.value ? findAccount(this.accounts.value, accountNo.value) : undefined
  }

  async next() {
    const { productType, applicationId } = this.journey.application
    const usesBank = this.choice.usesBank.value
    this.track('VOSK_4_3_occ_info_main_acct', { wkr_account: usesBank ? 'Yes' : 'No' })
    const accountNo = this.account?.accountNo ?? ''
    const reply = await this.ask(postAccount, { productType, applicationId, accountNo })
    if (!reply.ok) return this.fail(reply, this.popupKeys)
    if (accountNo) this.choice.accountNo.value = accountNo
    return this.journey.navigator.push(VoskRepaymentMethodPage, {})
  }
}
