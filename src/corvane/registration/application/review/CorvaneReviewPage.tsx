/*
 * Lays out the review screen from its holder: products, customer, remarks, consents and the button
 * to go on. The holder loads the data and keeps the answers, and the page redraws from its
 * signals. The button stays disabled until the holder calls the review complete, and pressing it
 * hands over to the holder's saving.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { Page } from '../../../../ui/Page'
import { findSection } from '../../sections'
import { Consents } from './Consents'
import { CorvaneReviewHolder, type ReviewInput } from './CorvaneReviewHolder'
import css from './CorvaneReviewPage.module.css'
import { CustomerCard } from './CustomerCard'
import { PointsCard } from './PointsCard'

const key = 'loan_registration_review'

/** The whole application, before the customer lets the bank ask the credit bureau. */
export function CorvaneReviewPage(input: ReviewInput) {
  const holder = useStateHolder(CorvaneReviewHolder, input)
  const review = holder.review.value
  // Runs before the review has come as well, with an undefined component. The result is taken
  // apart at once, so `findSection` has to give back an object even then.
  const { sectionName, sectionRemark } = findSection(review?.component, 'LOAN_INFO')
  // An empty list stands in for missing products, and the card for them is then left out
  // altogether.
  const products = review?.productGroupDetails ?? []
  // The frame is drawn at once and just its content waits for the review, so the customer can go
  // back while it loads or after it fails.
  return (
    <Page
      title="สมัครขอสินเชื่อ QZ"
      back={{ key: `${key}.back_button`, run: () => holder.goBack() }}
      scrollKey={`${key}.scroll_view`}
      grey
    >
      {review && (
        <div class={css.page}>
          {sectionName && <h2 data-key={`${key}.headerName`}>{sectionName}</h2>}
          {sectionRemark && <p data-key={`${key}.headerDescription`}>{sectionRemark}</p>}
          {products.length > 0 && (
            <PointsCard
              lists={products.map(({ productName, productDescriptions }) => ({
                title: productName,
                points: productDescriptions,
              }))}
            />
          )}
          <CustomerCard holder={holder} review={review} />
          <PointsCard lists={[{ title: 'หมายเหตุ', points: review.attentionDetails }]} />
          <Consents holder={holder} review={review} />
          <Button
            label={review.buttonName ?? 'ส่งคำขอสมัครยืมเงิน QZ'}
            disabled={!holder.complete.value}
            onClick={() => holder.confirm()}
            dataKey={`${key}.confirm_review`}
          />
        </div>
      )}
    </Page>
  )
}
