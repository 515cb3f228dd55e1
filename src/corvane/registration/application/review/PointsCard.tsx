/*
 * Renders titled bullet lists within a single card, with the points' text treated as HTML.
 */
import type { DataOf } from '../../../../api/operation'
import { HtmlText } from '../../../../ui/HtmlText'
import type { getApplicationReview } from './operations'
import css from './PointsCard.module.css'

/**
 * Taken from the remarks' type, but the products' descriptions are passed as well, so both have to
 * keep the same shape.
 */
type Points = DataOf<typeof getApplicationReview.data>['attentionDetails']

/** Titled lists of what the bank wants the customer to know. */
export function PointsCard({ lists }: { lists: { title?: string; points: Points }[] }) {
  // Points appear in the order they came; the sequence serves just the page key. A title without
  // points still gets its heading, above an empty list.
  return (
    <section class={css.card}>
      {lists.map(({ title, points }) => (
        <>
          <h2 data-key="loan_registration_review.txtProductName">{title}</h2>
          <ul>
            {points?.map(({ description = '', sortSequence = '' }) => (
              <li>
                <HtmlText
                  html={description}
                  dataKey={`loan_registration_review.txtProductDetail-${sortSequence}`}
                />
              </li>
            ))}
          </ul>
        </>
      ))}
    </section>
  )
}
