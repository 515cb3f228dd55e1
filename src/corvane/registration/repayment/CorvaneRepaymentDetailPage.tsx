import { useStateHolder } from '../../../journey/PageHolder'
import { AccountCards, mostCards } from '../../../ui/AccountCards'
import { Button } from '../../../ui/Button'
import { RadioField } from '../../../ui/form/RadioField'
import { Icon } from '../../../ui/Icon'
import { keepWords } from '../../../ui/keepWords'
import { Page } from '../../../ui/Page'
import { picture } from '../../pictures'
import { CorvaneRepaymentDetailHolder, type RepaymentInput } from './CorvaneRepaymentDetailHolder'
import css from './CorvaneRepaymentDetailPage.module.css'

const icon = (name: string) => `packages/corvane_loan_registration/lib/assets/icons/${name}.svg`
const key = 'loan_registration_repayment_detail_'
const partKey = 'loan_registration__repayment_detail_'

const methods: Record<string, string> = {
  DIRECT_DEBIT: 'หักบัญชีเงินฝากอัตโนมัติ',
  CASH: 'จ่ายเองผ่านแอป',
}

export function CorvaneRepaymentDetailPage(input: RepaymentInput) {
  const holder = useStateHolder(CorvaneRepaymentDetailHolder, input)
  const detail = holder.detail.value
  return (
    <Page purple scrollKey={`${partKey}.scrollView`}>
      <div class={css.page}>
        <h1 data-key="repayment_detail.headerLabel">{'มาเลือกวัน\nและวิธีผ่อนจ่ายกัน'}</h1>
        <div class={css.form}>
          {detail && (
            <>
              <h2>
                <Icon src={icon('calendar_icon')} size={20} />
                เลือกวันครบกำหนดจ่าย
              </h2>
              <RadioField
                field={holder.day}
                label="เลือกวันครบกำหนดจ่าย"
                silent
                options={holder.days.value.map((day, place) => ({
                  value: day,
                  label: `ทุกวันที่ ${day} ของเดือน`,
                  boxKey: `${key}radioRepayment${place}`,
                  dataKey: `${key}.radioConsentRepayment_key${place}`,
                  labelKey: `${partKey}epayment${place}`,
                }))}
              />
              <Methods holder={holder} />
              {holder.isDebited.value && <Accounts holder={holder} />}
            </>
          )}
          {!holder.waiting.value && (
            <div class={css.buttons}>
              <Button
                label="ยืนยัน"
                disabled={!holder.choice.value}
                onClick={() => holder.confirm()}
                dataKey="repayment_detail.btnConfirm"
              />
              <Button
                label="ไว้ภายหลัง"
                type="secondary"
                onClick={() => holder.leave()}
                dataKey="repayment_detail.btnLater"
              />
            </div>
          )}
        </div>
      </div>
    </Page>
  )
}

interface SectionProps {
  holder: CorvaneRepaymentDetailHolder
}

function Methods({ holder }: SectionProps) {
  const codes = holder.methods.value
  const title = 'ช่องทางในการผ่อนจ่าย'
  const [only = ''] = codes
  return (
    <>
      <h2>
        <Icon src={icon('credit_card_icon')} size={20} />
        {title}
      </h2>
      {codes.length > 1 ? (
        <RadioField
          field={holder.method}
          label={title}
          silent
          options={codes.map((code, place) => ({
            value: code,
            label: methods[code] ?? '',
            boxKey: `${key}radioInstallment${place}`,
            dataKey: `${key}installment_key${place}`,
            labelKey: `${partKey}installment${place}`,
          }))}
        />
      ) : (
        <p class={css.only}>{methods[only]}</p>
      )}
    </>
  )
}

function Accounts({ holder }: SectionProps) {
  const title = 'เลือกบัญชีสำหรับหักอัตโนมัติ'
  const accounts = holder.accounts.value
  return (
    <>
      <h2>{title}</h2>
      {accounts.length ? (
        <div class={css.accounts}>
          <AccountCards
            label={title}
            accounts={accounts}
            chosen={holder.account.value}
            masked={holder.journey.session.accountMasking}
            onChoose={(account) => {
              holder.account.value = account
            }}
            others={
              accounts.length > mostCards
                ? {
                    icon: picture('ic_book'),
                    bySwipe: true,
                    open: () => holder.chooseOtherAccount(),
                  }
                : undefined
            }
            dataKey={`${partKey}.carouselDebitCard`}
            dotsKey="carousel_indicator.indicator"
          />
        </div>
      ) : (
        <div class={css.none}>
          <button
            type="button"
            class={css.open}
            onClick={() => holder.openAccount()}
            data-key={`${partKey}.openNewAccount`}
          >
            <Icon src={icon('union')} />
            เปิดบัญชีใหม่
          </button>
          <p>
            หรือ{' '}
            <button
              type="button"
              class={css.add}
              onClick={() => holder.addAccount()}
              data-key={`${partKey}.addExistingAccount`}
            >
              เพิ่มบัญชีเงินฝากที่มีอยู่
            </button>
          </p>
          <p data-key={`${partKey}.addExistingAccountRemark`}>
            {keepWords('ใช้ได้เฉพาะบัญชีเงินฝากออมทรัพย์ (ออนไลน์) เท่านั้น')}
          </p>
        </div>
      )}
    </>
  )
}
