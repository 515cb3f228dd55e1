/*
 * Lays out the choice of banks that a `BanksHolder` has loaded: the bank's own statement, the
 * banks that can be ticked under a counter, those out of reach for now, the terms and the submit
 * button. It keeps no choice itself; cards, terms and button act on the holder, and its signals
 * bring the changes back. Wording and page keys come in as props, so journeys can share the
 * layout.
 */
import type { Journey } from '../journey/Journey'
import { fillTemplate } from '../text/fillTemplate'
import { Button } from '../ui/Button'
import { Page } from '../ui/Page'
import { useLowScreen } from '../ui/useLowScreen'
import { BankCard, type BankCardKeys } from './BankCard'
import type { BanksHolder } from './BanksHolder'
import css from './BanksPage.module.css'
import { BanksTerms } from './BanksTerms'
import { ChoiceBar } from './ChoiceBar'
import { OwnBankCard } from './OwnBankCard'

export interface BanksPageProps {
  /**
   * Asks for no more than any journey's holder has, so the page depends on none of them in
   * particular.
   */
  holder: BanksHolder<Journey, { requestId: string; done(): void }>
  words: {
    header: string
    /** That the bank's own statement is there already. */
    ownBank: string[]
    /** How many `{maxBank}` may be chosen. */
    maximum: string
    hint: string
    /** What stands before and behind the link to the terms. */
    terms: [string, string]
    submit: string
  }
  /** Stands in front of each page key. */
  prefix: string
  /** The page keys that aren't called alike in all journeys. */
  keys: {
    /**
     * For the `card` function beside it, the list is `availableAs` or `noAvailableAs` and the
     * place counts from 0, separately in each list.
     */
    scroll: string
    /** Those of a bank's card, by its list and place. */
    card(list: string, place: number): BankCardKeys
  }
}

/** Lets the customer choose the banks that are asked for their statements. */
export function BanksPage(props: BanksPageProps) {
  const { holder, words, prefix, keys } = props
  // Its maximum fills `{maxBank}` in the heading: with a maximum of 3, the heading names 3 and the
  // counter beside it starts at `0/3`.
  const { choice } = holder
  // Undefined until the load has succeeded; until then the page has its title and back button but
  // neither content nor footer, so nothing can be submitted early.
  const banks = holder.banks.value
  // On a low screen the terms move from the footer to the end of the scrolled content, leaving the
  // list more room. They are drawn in one of the two places, never in both, and the tick survives
  // the move because the holder keeps it.
  const low = useLowScreen()
  // Going back calls `done` without submitting. A section whose list is empty is left out with its
  // headings, so a customer may see just one of the two lists, or neither.
  return (
    <Page
      title="เลือกธนาคาร"
      titleKey={`${prefix}.selectAsPageAbbBar`}
      back={{ key: `${prefix}.tessavo.backButton`, run: () => holder.input.done() }}
      scrollKey={keys.scroll}
      grey
      footer={
        banks && (
          <>
            {!low && <BanksTerms {...props} />}
            <Button
              label={words.submit}
              disabled={!holder.complete.value}
              onClick={() => holder.submit()}
              dataKey={`${prefix}.btSelectAs`}
            />
          </>
        )
      }
    >
      {banks && (
        <div class={css.banks} data-key={`${prefix}.SelectAsPage`}>
          <h2 data-key={`${prefix}.selectAsPageHeaderTitle`}>{words.header}</h2>
          <OwnBankCard lines={words.ownBank} prefix={prefix} />
          {banks.available.length > 0 && (
            <>
              <ChoiceBar
                title={fillTemplate(words.maximum, { maxBank: choice.maximum.value })}
                titleKey={`${prefix}.selectAsPageTitleListDetail`}
                choice={choice}
                counterKey={`${prefix}.selectPageMaximumNumber`}
              />
              <p data-key={`${prefix}.selectAsPageSubTitleListDetail`}>{words.hint}</p>
              <div class={css.list} data-key={`${prefix}.tessavoAvailable.list`}>
                {banks.available.map((bank, place) => (
                  <BankCard
                    holder={holder}
                    bank={bank}
                    prefix={prefix}
                    keys={keys.card('availableAs', place)}
                  />
                ))}
              </div>
            </>
          )}
          {banks.notAvailable.length > 0 && (
            <>
              <h3 data-key={`${prefix}.selectPageTitleListNotAvailableDetail`}>
                ธนาคารที่เลือกไม่ได้ในขณะนี้
              </h3>
              <p data-key={`${prefix}.selectPageTitleListNotAvailableDetail`}>
                เนื่องจากอยู่นอกเวลาทำการ
              </p>
              <div class={css.list} data-key={`${prefix}.tessavoNotAvailable.list`}>
                {banks.notAvailable.map((bank, place) => (
                  <BankCard
                    holder={holder}
                    bank={bank}
                    prefix={prefix}
                    keys={keys.card('noAvailableAs', place)}
                    notAvailable
                  />
                ))}
              </div>
            </>
          )}
          {low && <BanksTerms {...props} />}
        </div>
      )}
    </Page>
  )
}
