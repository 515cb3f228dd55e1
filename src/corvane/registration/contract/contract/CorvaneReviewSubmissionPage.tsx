/*
 * Lays out the loan that the customer is about to sign for: the product with its amount and terms,
 * the repayment, the purposes, and the contract with its tick box. The
 * CorvaneReviewSubmissionHolder loads the review and keeps the tick; until the review arrives only
 * the empty frame with its back button is drawn. Ticking the box or answering the contract page
 * changes the holder's accepted signal, which in turn enables the button that submits. Both
 * reading and submitting get the review that is on display.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { HtmlText } from '../../../../ui/HtmlText'
import { keepWords } from '../../../../ui/keepWords'
import { Page } from '../../../../ui/Page'
import { ConsentCard } from '../../../parts/ConsentCard'
import { ProductLogo } from '../../../parts/ProductLogo'
import { findLabel, findSection } from '../../sections'
import { OfferTerms } from '../OfferTerms'
import {
  CorvaneReviewSubmissionHolder,
  contractIn,
  type ReviewSubmissionInput,
} from './CorvaneReviewSubmissionHolder'
import css from './CorvaneReviewSubmissionPage.module.css'

/**
 * Puts the page's prefix before a name. It is also handed to OfferTerms, whose
 * 'offer_amount_label' thus becomes 'review_submission.offer_amount_label'. The list of purposes
 * renames its own key to name so as not to hide this function.
 */
const key = (name: string) => `review_submission.${name}`

export function CorvaneReviewSubmissionPage(input: ReviewSubmissionInput) {
  const holder = useStateHolder(CorvaneReviewSubmissionHolder, input)
  const review = holder.review.value
  // The lookups here run on every render, also before there is a review. Their fields are read
  // below without a check, so a lookup that finds nothing still has to give an object.
  const loan = findSection(review?.component, 'LOAN_INFO')
  const contract = contractIn(review ?? {})
  const repayment = findLabel(loan, 'REPAYMENT_METHOD')
  // The name and the logo come from the first entry of offers, while the amount and the interest
  // come from the holder's offer, which is picked out of offerLists. The two lists are separate in
  // the reply.
  const [product] = review?.offers ?? []
  const offer = holder.offer.value
  // Already narrowed down by the holder to what is asked for with these loans. When it is empty,
  // the whole card is left out.
  const purposes = holder.purposes.value
  return (
    <Page
      title={review?.headerName ?? ''}
      titleKey={key('text_app_bar')}
      back={{ key: key('btn_back'), run: () => holder.leave() }}
      grey
    >
      {review && (
        <div class={css.contract}>
          <header>
            <h2 data-key={key('text_header')}>{loan.sectionName}</h2>
            <HtmlText
              html={`${loan.sectionRemark ?? ''} <b>${loan.sectionSubRemark ?? ''}</b>`}
              dataKey={key('text_sub_header')}
            />
          </header>
          <section class={css.card}>
            <ProductLogo
              path={product?.productImagePath ?? ''}
              name={product?.productName ?? ''}
              dataKey={key('icon_product_logo')}
              nameKey={key('default_logo_text')}
            />
            {offer && (
              <OfferTerms
                label={offer.productDetails.creditLimitLabel}
                amount={offer.offerAmount}
                interest={offer.interestRateMonth}
                lines={holder.lines.value}
                dataKey={key}
              />
            )}
            {(repayment.labelName || repayment.labelRemark) && (
              <dl>
                <dt data-key={key('repayment_label')}>{repayment.labelName}</dt>
                <dd data-key={key('repayment_detail')}>{repayment.labelRemark}</dd>
              </dl>
            )}
          </section>
          {purposes.length > 0 && (
            <dl class={css.card} data-key={key('section_purpose')}>
              {purposes.map(({ key: name, label, text }) => (
                <div>
                  <dt data-key={key(`${name}_label`)}>{label}</dt>
                  <dd data-key={key(`${name}_desc`)}>{keepWords(text)}</dd>
                </div>
              ))}
            </dl>
          )}
          <ConsentCard
            title={contract.labelName}
            html={contract.labelRemark}
            ticked={holder.accepted.value}
            onToggle={() => holder.toggle()}
            onRead={() => holder.readContract(review)}
            keys={{
              box: key('section_loan_contract-checkbox'),
              text: key('section_loan_contract-txtLoanContractButton'),
            }}
          />
          <Button
            label={review.buttonName ?? 'ยืนยันทำสัญญาสินเชื่อ'}
            disabled={!holder.accepted.value}
            onClick={() => holder.submit(review)}
            dataKey={key('btn_submit')}
          />
        </div>
      )}
    </Page>
  )
}
