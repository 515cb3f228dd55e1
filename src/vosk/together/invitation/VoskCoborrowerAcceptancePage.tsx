import { useStateHolder } from '../../../journey/PageHolder'
import { formatAmount } from '../../../text/formatAmount'
import { Button } from '../../../ui/Button'
import { plainText } from '../../../ui/HtmlText'
import { BankText } from '../../parts/BankText'
import { Heading } from '../../parts/Heading'
import { markupOf } from '../../parts/markupOf'
import { nameOf } from '../../parts/people/operations'
import { ReadButton } from '../../parts/ReadButton'
import { Row } from '../../parts/Row'
import { VoskPage } from '../../parts/VoskPage'
import css from '../together.module.css'
import {
  type InvitationInput,
  VoskCoborrowerAcceptanceHolder,
} from './VoskCoborrowerAcceptanceHolder'

const key = (name: string) => `VOSKCoborrowerAcceptancePageKey.${name}`

export function VoskCoborrowerAcceptancePage(input: InvitationInput) {
  const holder = useStateHolder(VoskCoborrowerAcceptanceHolder, input)
  const invitation = holder.invitation.value
  const words = (name: string) =>
    invitation?.voskCommonConfiguration?.find(({ keyName }) => keyName === name)
  const label = (code: string) =>
    invitation?.labelList?.find(({ labelCode }) => labelCode === code)?.label
  const row = (code: string, name: string, value: string | undefined, ending = 'Label') => (
    <Row
      label={label(code)}
      value={value}
      keys={{ label: key(`${name}${ending}`), value: key(`${name}Value`) }}
    />
  )
  /** The bank writes it with markup, and it's a name. */
  const loanType = plainText(markupOf(invitation?.loanTypeName ?? ''))
  const price = invitation?.collateralPrice
  const header = words('HEADER')
  return (
    <VoskPage
      title="คำขอเพิ่มผู้กู้ร่วม"
      keys={{ page: 'VOSKCoborrowerAcceptancePageKey' }}
      back={{ run: () => input.done() }}
      chat="coborrower_acceptance"
      grey
      footer={
        invitation && (
          <>
            <Button
              type="secondary"
              label="ปฏิเสธ"
              onClick={() => holder.answer('N')}
              dataKey={key('btnDenie')}
            />
            <Button
              label="ตกลงเป็นผู้กู้ร่วม"
              onClick={() => holder.answer('Y')}
              dataKey={key('btnAccept')}
            />
          </>
        )
      }
    >
      {invitation && (
        <>
          <div class={css.introduction}>
            <BankText html={header?.textArea} dataKey={key('htmlHeader')} />
            {header?.remark && (
              <ReadButton
                html={header.remark}
                onClick={() => holder.readAboutLoan(loanType)}
                dataKey={key('hyperlink')}
              />
            )}
          </div>
          <Heading text="รายละเอียดสินเชื่อ" dataKey={key('sectionName')} />
          <div class={css.facts}>
            {row('MAIN_BORROWER', 'mainBorrower', invitation.mainBorrowerFullName)}
            {row('RELATIONSHIP', 'relationship', invitation.relationshipName)}
            {row('LOAN_TYPE', 'productType', loanType, 'Lbl')}
            {row(
              'COLLATERAL_PRICE',
              'loanAmount',
              price === undefined ? '' : formatAmount(price),
              'Lbl',
            )}
            {invitation.collateralOwnershipList?.map((owner, place) => (
              <Row
                label={place ? '' : label('OWNERSHIP')}
                value={nameOf(owner)}
                keys={{ label: key(`ownerLbl_${place}`), value: key(`ownerValue_${place}`) }}
              />
            ))}
          </div>
          <BankText html={words('FOOTER')?.textArea} class={css.text} dataKey={key('htmlFooter')} />
        </>
      )}
    </VoskPage>
  )
}
