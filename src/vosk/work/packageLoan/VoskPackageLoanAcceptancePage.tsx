import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { RadioField } from '../../../ui/form/RadioField'
import { Heading } from '../../parts/Heading'
import { VoskPage } from '../../parts/VoskPage'
import {
  type AcceptanceInput,
  VoskPackageLoanAcceptanceHolder,
} from './VoskPackageLoanAcceptanceHolder'

const key = (name: string) => `VOSKPackageLoanAcceptancePageKey.${name}`

const option = (value: 'Y' | 'N', label: string, place: number) => ({
  value,
  label,
  dataKey: key(`radioButton-${place}`),
  labelKey: key(`radioDescription-${place}`),
})

export function VoskPackageLoanAcceptancePage(input: AcceptanceInput) {
  const holder = useStateHolder(VoskPackageLoanAcceptanceHolder, input)
  return (
    <VoskPage
      title="งานและรายได้"
      keys={{ page: 'VOSKPackageLoanAcceptancePageKey', steps: 'breadcrumbSection' }}
      back={{ run: () => input.done() }}
      step={1}
      chat="package_loan_acceptance"
      footer={
        <Button
          label="ถัดไป"
          disabled={!holder.answer.value}
          onClick={() => holder.next()}
          dataKey={key('nextButton')}
        />
      }
    >
      <Heading text="สินเชื่อเพื่อที่อยู่อาศัยสวัสดิการพนักงานองค์กร" dataKey={key('sectionTitle')} />
      <Fields>
        <RadioField
          field={holder.answer}
          label="คุณมีสิทธิขอสินเชื่อเพื่อที่อยู่อาศัยสวัสดิการพนักงานองค์กรได้ โดยจะได้รับเงื่อนไขอัตราดอกเบี้ยพิเศษสำหรับพนักงาน"
          labelKey={key('loanOfferText')}
          list
          options={[
            option('Y', 'ต้องการขอสินเชื่อสวัสดิการ', 0),
            option('N', 'ไม่ต้องการขอสินเชื่อสวัสดิการ', 1),
          ]}
          dataKey={key('packageLoanOfferRadioButtonList')}
        />
      </Fields>
    </VoskPage>
  )
}
