import { useStateHolder } from '../../../journey/PageHolder'
import { AccountCards, mostCards } from '../../../ui/AccountCards'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { picture } from '../../pictures'
import { AmountCard } from './AmountCard'
import { CoinsSection } from './CoinsSection'
import { CorvaneDrawdownInputHolder } from './CorvaneDrawdownInputHolder'
import css from './CorvaneDrawdownInputPage.module.css'
import { TenorSection } from './TenorSection'

/** Asks how much money a customer draws, on which terms, and into which account. */
export function CorvaneDrawdownInputPage(input: { prodPackageId: string; done(): void }) {
  const holder = useStateHolder(CorvaneDrawdownInputHolder, input)
  const info = holder.info.value
  const accounts = holder.accounts.value
  return (
    <Page
      title={holder.words.value?.label || 'เบิกใช้วงเงิน'}
      titleKey="AppBarKey"
      back={{ key: 'loan_drawdown.button', run: () => input.done() }}
      purple
    >
      {info && (
        <>
          <AmountCard holder={holder} info={info} />
          <div class={css.terms}>
            {holder.product.coins ? (
              <>
                <CoinsSection holder={holder} />
                <div class={css.coinUse} data-key="loan_drawdown.coinUseAgeInfo">
                  <h2>ใช้เหรียญ ลดดอกเบี้ย</h2>
                  <button
                    type="button"
                    onClick={() => holder.explainCoins()}
                    data-key="loan_drawdown.bottomSheet"
                  >
                    ดูเงื่อนไข
                  </button>
                </div>
              </>
            ) : (
              <TenorSection holder={holder} info={info} />
            )}
            <h2 class={css.heading} data-key="loan_drawdown.selectAccountHeader">
              เลือกบัญชีรับเงิน
            </h2>
            {accounts.length ? (
              <AccountCards
                label="เลือกบัญชีรับเงิน"
                accounts={accounts}
                chosen={holder.account.value}
                masked={holder.journey.session.accountMasking}
                onChoose={(account) => holder.chooseAccount(account)}
                others={
                  accounts.length >= mostCards
                    ? { icon: picture('ic_book'), open: () => holder.chooseOtherAccount() }
                    : undefined
                }
                dataKey="loan_drawdown.casaAccounts"
              />
            ) : (
              <p class={css.none}>คุณยังไม่มีบัญชีที่รับเงินได้</p>
            )}
            <div class={css.next}>
              <Button
                label="ถัดไป"
                disabled={!holder.mayGoOn.value}
                onClick={() => holder.next()}
                dataKey="loan_drawdown.btnNext"
              />
            </div>
          </div>
        </>
      )}
    </Page>
  )
}
