import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { RadioField } from '../../../ui/form/RadioField'
import { Heading } from '../../parts/Heading'
import { Remark } from '../../parts/Remark'
import { VoskPage } from '../../parts/VoskPage'
import { AccountPicker } from '../AccountPicker'
import {
  type Method,
  type RepaymentInput,
  VoskRepaymentMethodHolder,
} from './VoskRepaymentMethodHolder'
import css from './VoskRepaymentMethodPage.module.css'

const names: Record<Method, string> = {
  PayrollStaff: 'หักจากเงินเดือนโดยตรงผ่านนายจ้าง',
  ATS: 'หักอัตโนมัติจากบัญชีที่รับเงินเดือน',
  DIRECT_DEBIT: 'หักบัญชีอัตโนมัติ',
  CASH: 'เงินสด',
}

/** The page keys begin with these. Those of the last two are crossed, and testers know them so. */
const keys: Record<Method, [radio: string, label: string]> = {
  PayrollStaff: ['package_loan_repayment_rb-0', 'package_loan_repayment_desc-0'],
  ATS: ['package_loan_repayment_rb-1', 'package_loan_repayment_desc-1'],
  DIRECT_DEBIT: ['cash_rb', 'cash_desc'],
  CASH: ['direct_debit_rb', 'direct_debit_desc'],
}

export function VoskRepaymentMethodPage(input: RepaymentInput) {
  const holder = useStateHolder(VoskRepaymentMethodHolder, input)
  const { accounts, ways, sources, targets, choice } = holder
  const loaded = accounts.value !== undefined
  const field = {
    get value() {
      return holder.method
    },
    set value(method) {
      holder.method = method
    },
  }
  return (
    <VoskPage
      title="งานและรายได้"
      headingKey="title"
      back={{ key: 'back_button', run: () => input.done() }}
      step={1}
      chat="operative_account"
      footer={
        loaded && (
          <Button
            label="ถัดไป"
            disabled={!holder.complete}
            onClick={() => holder.next()}
            dataKey="next_btn_operative_acc"
          />
        )
      }
    >
      {loaded && targets && (
        <>
          <Remark text="เงินจะโอนเข้าบัญชีเมื่อทำการจดจำนองเรียบร้อยแล้ว" />
          <Heading text="เลือกบัญชีสำหรับรับเงินสินเชื่อ" />
          <div class={css.accounts}>
            {targets.length ? (
              <AccountPicker
                label="บัญชีสำหรับรับเงินสินเชื่อ"
                accounts={targets}
                chosen={holder.target}
                onChoose={({ accountNo }) => {
                  choice.receiving.value = accountNo
                }}
                keys={{
                  list: 'Receiving_acc_list',
                  title: 'Receiving_acc_description',
                  digits: 'Receiving_acc_no_display',
                }}
              />
            ) : (
              <p>คุณยังไม่มีบัญชีที่รับเงินสินเชื่อได้</p>
            )}
          </div>
        </>
      )}
      {loaded && (
        <>
          <Heading text="เลือกวิธีผ่อนชำระ" />
          <Fields>
            <RadioField
              field={field}
              label="วิธีผ่อนชำระ"
              silent
              list
              options={ways.map(({ method, open }) => ({
                value: method,
                label: names[method],
                disabled: !open,
                dataKey: keys[method][0],
                labelKey: keys[method][1],
              }))}
            />
          </Fields>
          {sources && (
            <div class={css.accounts}>
              <AccountPicker
                label="บัญชีสำหรับผ่อนชำระ"
                accounts={sources}
                chosen={holder.source}
                onChoose={({ accountNo }) => {
                  choice.repaying.value = accountNo
                }}
                keys={{
                  list: 'repayment_acc_list',
                  title: 'repayment_acc_description',
                  digits: 'repayment_acc_no_display',
                }}
              />
            </div>
          )}
        </>
      )}
    </VoskPage>
  )
}
