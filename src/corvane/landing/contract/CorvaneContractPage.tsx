import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { HtmlText } from '../../../ui/HtmlText'
import { Page } from '../../../ui/Page'
import { ConsentCard } from '../../parts/ConsentCard'
import { ProductLogo } from '../../parts/ProductLogo'
import { type ContractInput, CorvaneContractHolder } from './CorvaneContractHolder'
import css from './CorvaneContractPage.module.css'

export function CorvaneContractPage(input: ContractInput) {
  const holder = useStateHolder(CorvaneContractHolder, input)
  const contract = holder.contract.value
  const { header, contractDetails, contractConsent, button } = contract?.contractTemplate ?? {}
  const { interestRateDetails = [], interestRateRemarks = [] } = contractDetails ?? {}
  const accepted = holder.accepted.value
  return (
    <Page
      title={header ?? 'ทำสัญญาสินเชื่อ'}
      titleKey="contract.appBar"
      back={{ key: 'contract.backButton', run: input.done }}
      scrollKey="contract.scrollview"
      grey
    >
      {contract && (
        <div class={css.contract}>
          <h2>{contractDetails?.header}</h2>
          <HtmlText
            html={contractDetails?.headerInform ?? ''}
            dataKey="conctract.txtContractDescription"
          />
          <section class={css.card}>
            <div class={css.logo}>
              <ProductLogo
                path={contractDetails?.productImagePath ?? ''}
                name="QZ"
                dataKey="conctract.detail.productLogo"
              />
            </div>
            <dl>
              {interestRateDetails.map(({ label, value }) => (
                <>
                  <dt>{label}</dt>
                  <dd>{value}</dd>
                </>
              ))}
            </dl>
            {interestRateRemarks.map(({ remark }) => (
              <p>{remark}</p>
            ))}
          </section>
          <ConsentCard
            title={contractConsent?.title}
            html={contractConsent?.description}
            ticked={accepted}
            onToggle={() => {
              holder.accepted.value = !accepted
            }}
            onRead={() => holder.readTerms()}
            keys={{
              title: 'conctract.consent.txtTitle',
              box: 'conctract.consent.checkbox',
              text: 'conctract.consent.txtDetail',
            }}
          />
          <Button
            label={button ?? 'ยืนยันทำสัญญาสินเชื่อ'}
            disabled={!accepted}
            onClick={() => holder.submit()}
            dataKey="contract.submitButton"
          />
        </div>
      )}
    </Page>
  )
}
