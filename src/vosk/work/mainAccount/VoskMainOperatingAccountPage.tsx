import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { RadioField } from '../../../ui/form/RadioField'
import { Heading } from '../../parts/Heading'
import { VoskPage } from '../../parts/VoskPage'
import { AccountPicker } from '../AccountPicker'
import { VoskMainOperatingAccountHolder } from './VoskMainOperatingAccountHolder'

export function VoskMainOperatingAccountPage(input: { done(): void }) {
  const holder = useStateHolder(VoskMainOperatingAccountHolder, input)
  const accounts = holder.accounts.value
  const { usesBank, accountNo } = holder.choice
  return (
    <VoskPage
      title="งานและรายได้"
      back={{ run: () => input.done() }}
      step={1}
      chat="main_operating_account"
      footer={
        accounts && (
          <Button
            label="ถัดไป"
            disabled={usesBank.value === undefined}
            onClick={() => holder.next()}
            dataKey="MainOperatingAccount.nextButton"
          />
        )
      }
    >
      {accounts && (
        <>
          <Heading text="เอกสารรับรองรายได้" dataKey="MainOperatingAccount.sectionTitle" />
          <Fields>
            <RadioField
              field={usesBank}
              label="คุณสามารถเลือกแสดงรายได้ผ่านบัญชี WKR หากคุณใช้บัญชี WKR เป็นบัญชีหลักในการทำธุรกิจหรือรับเงินเดือน"
              labelKey="MainOperatingAccount.incomeAccountText"
              list
              options={[
                { value: false, label: 'ไม่ได้ใช้ WKR เป็นบัญชีหลัก' },
                { value: true, label: 'ใช้ WKR เป็นบัญชีหลัก' },
              ]}
              dataKey="MainOperatingAccount.incomeAccountRadioButton"
            />
          </Fields>
          {usesBank.value && (
            <AccountPicker
              label="บัญชีหลัก"
              accounts={accounts}
              chosen={holder.account}
              onChoose={(account) => {
                accountNo.value = account.accountNo
              }}
              keys={{
                list: 'MainOperatingAccount.accountList',
                title: 'MainOperatingAccount.accountNo',
                digits: 'MainOperatingAccount.amount',
              }}
            />
          )}
        </>
      )}
    </VoskPage>
  )
}
