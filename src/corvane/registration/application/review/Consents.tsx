/*
 * Renders the consents of the review: documents by e-mail, the terms and, when the bank wants it
 * displayed, the model consent. Nothing is kept here. Ticks and answers are read from the holder's
 * signals and go back to them, directly or through the holder's methods, so its `complete` and its
 * next save see every change at once. Titles and remarks come from the review's sections.
 */
import { CheckBox } from '../../../../ui/CheckBox'
import { Radio } from '../../../../ui/Radio'
import { ConsentCard } from '../../../parts/ConsentCard'
import { inOrder } from '../../inOrder'
import { findSection } from '../../sections'
import { CardHeading } from './CardHeading'
import css from './Consents.module.css'
import type { CorvaneReviewHolder, Review } from './CorvaneReviewHolder'

const key = (name: string) => `loan_registration_review.${name}`

/** What the customer has to agree to before they go on. */
export function Consents({ holder, review }: { holder: CorvaneReviewHolder; review: Review }) {
  // The two ticks behave differently. Toggling the terms just flips a signal, while toggling
  // e-mail goes through the holder, because taking that tick away opens a question.
  return (
    <>
      <EmailConsent holder={holder} review={review} />
      <ConsentCard
        title={findSection(review.component, 'TERM_AND_CON_INFO').sectionName}
        html={review.tncDetails?.[0]?.description}
        ticked={holder.acceptsTerms.value}
        onToggle={() => {
          // This changes the signal alone; the bank hears of it when the holder saves, on going on
          // or back.
          holder.acceptsTerms.value = !holder.acceptsTerms.value
        }}
        onRead={() => holder.readTerms()}
        keys={{
          title: key('txtTermAndConditionTitle'),
          box: key('checkboxTermAndCondition'),
          text: key('txtBtnTermAndCondition'),
        }}
      />
      {holder.modelConsent.value?.isDisplayed && <ModelConsent holder={holder} review={review} />}
    </>
  )
}

/**
 * The details are put in order first, with a missing sequence counted as empty text. The number in
 * the page key is the position after sorting, so it follows what the customer sees and not the
 * bank's own order.
 */
function EmailConsent({ holder, review }: { holder: CorvaneReviewHolder; review: Review }) {
  const section = findSection(review.component, 'E_NCB_TERM_AND_CON_INFO')
  return (
    <section class={css.card}>
      <CardHeading
        title={section.sectionName}
        titleKey={key('txtNbcTitle')}
        action="อ่าน"
        onAction={() => holder.readAboutEmail()}
        actionKey={key('txtBtReadNcb')}
      />
      <CheckBox
        ticked={holder.takesEmail.value}
        onToggle={() => holder.toggleEmail()}
        dataKey={key('checkboxNcb')}
      >
        <div>
          {inOrder(review.eNcbDetails, (one) => one.sortSequence ?? '').map(
            ({ description }, place) => (
              <p data-key={key(`txtNbcDetail_${place}`)}>{description}</p>
            ),
          )}
        </div>
      </CheckBox>
    </section>
  )
}

/**
 * Stands on the page only while the model consent is to be displayed; the caller checks that.
 */
function ModelConsent({ holder, review }: { holder: CorvaneReviewHolder; review: Review }) {
  const section = findSection(review.component, 'MODEL_CONSENT')
  // Builds one of the two radios. The comparison is strict so that an unanswered consent chooses
  // neither: undefined equals neither true nor false. A looser test would show "declined" before
  // the customer has said anything.
  const answer = (accepted: boolean, label: string, dataKey: string, labelKey: string) => (
    <Radio
      name="modelConsent"
      chosen={holder.acceptsModel.value === accepted}
      onChoose={() => {
        // Declining stores false, which is an answer too and lets the customer go on just as
        // accepting does.
        holder.acceptsModel.value = accepted
      }}
      class={css.answer}
      dataKey={key(dataKey)}
    >
      <span data-key={key(labelKey)}>{label}</span>
    </Radio>
  )
  return (
    <section class={css.card}>
      <h2 data-key={key('txtConsentFirstTitle')}>{section.sectionName}</h2>
      <p data-key={key('txtConsentFirstSubTitle')}>{section.sectionRemark}</p>
      <CardHeading
        title={section.sectionInfo?.[0]?.labelName}
        titleKey={key('txtConsentSecondTitle')}
        action="อ่าน"
        onAction={() => holder.readModelConsent()}
        actionKey={key('txtBtReadConsent')}
      />
      <fieldset aria-label={section.sectionName}>
        {answer(true, 'ยินยอม', 'btnRadioAccept', 'radioAccept')}
        {answer(false, 'ไม่ยินยอม', 'btnRadioDecline', 'radioDecilne')}
      </fieldset>
    </section>
  )
}
