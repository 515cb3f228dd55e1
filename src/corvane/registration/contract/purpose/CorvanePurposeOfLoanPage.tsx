/*
 * Shows up to two questions, a radio list for the purpose and a searched list for the business,
 * and a button in the footer that confirms them. Nothing but the frame appears until the holder
 * has published its questions. From then on the form decides which sections are shown and when the
 * button works.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { Fields } from '../../../../ui/form/Fields'
import { PageField } from '../../../../ui/form/PageField'
import { RadioField } from '../../../../ui/form/RadioField'
import { Page } from '../../../../ui/Page'
import { CorvanePurposeOfLoanHolder, type PurposeInput } from './CorvanePurposeOfLoanHolder'
import css from './CorvanePurposeOfLoanPage.module.css'

/**
 * Puts the page's prefix before a name: btnBack becomes purpose_of_loan.btnBack, and the second
 * radio button gets purpose_of_loan.btnRadio_1, as its place counts from 0.
 */
const key = (name: string) => `purpose_of_loan.${name}`
/**
 * Shared by both questions, so a change of wording reaches them together.
 */
const hint = '*เลือกตัวเลือกที่ใกล้เคียงกับคุณมากที่สุด'

export function CorvanePurposeOfLoanPage(input: PurposeInput) {
  const holder = useStateHolder(CorvanePurposeOfLoanHolder, input)
  // One reading serves the whole drawing, so the form, the choices and the confirmed answers
  // belong to the same load.
  const questions = holder.questions.value
  // Without questions the form is undefined, and the negated check in the footer then keeps the
  // button disabled.
  const { form } = questions ?? {}
  // These come from the page that opened this one and not from the load. Either being empty
  // removes the sentence, the part in bold included.
  const { detail, highlight } = input
  return (
    <Page
      title="วัตถุประสงค์การขอสินเชื่อ"
      titleKey={key('appbar')}
      back={{ key: key('btnBack'), run: () => input.done() }}
      footer={
        <Button
          label="ถัดไป"
          disabled={!form?.right}
          onClick={() => questions && holder.confirm(questions)}
          dataKey={key('confirm_button')}
        />
      }
    >
      {questions && form && (
        <div class={css.questions}>
          {detail && highlight && (
            <p data-key={key('txtHeader')}>
              {detail}
              <b>{highlight}</b>
            </p>
          )}
          {form.fields.purpose.shown && (
            <section>
              <h2 class={css.question} data-key={key('txtRadioSectionHeader')}>
                คุณวางแผนจะนำเงินจากสินเชื่อนี้ไปทำอะไร
              </h2>
              <Fields>
                <span data-key={key('txtRadioHeader')}>{hint}</span>
                <RadioField
                  field={form.fields.purpose}
                  label="วัตถุประสงค์การขอสินเชื่อ"
                  silent
                  options={questions.purposes.map(({ code, description }, place) => ({
                    value: code,
                    label: description,
                    boxKey: key(`btnRadio_${place}`),
                    dataKey: key('boxRadio'),
                    labelKey: key(`radio_${place}`),
                  }))}
                />
              </Fields>
            </section>
          )}
          {form.fields.business.shown && (
            <section>
              <h2 class={css.question} data-key={key('txtBusinessSectionHeader')}>
                คุณประกอบธุรกิจประเภทใด
              </h2>
              <Fields>
                <span data-key={key('txtBusinessSectionSubtitle')}>{hint}</span>
                <PageField
                  field={form.fields.business}
                  label="ประเภทธุรกิจ"
                  text={form.fields.business.value?.description}
                  onOpen={() => holder.chooseBusiness(questions)}
                  dataKey={key('inputCardKey')}
                />
              </Fields>
            </section>
          )}
        </div>
      )}
    </Page>
  )
}
