/*
 * Draws the step that asks about the home securing the loan, and leaves loading, going back and
 * sending to its holder. Until the holder's home is there, the page has neither sections nor a
 * footer button. After that, two flags of the home pick one list from the layouts table, and its
 * sections are drawn in the order listed. The sections and the button all work on the same holder
 * and home.
 */
import type { ComponentChildren } from 'preact'
import { useStateHolder } from '../../journey/PageHolder'
import { Button } from '../../ui/Button'
import { VoskPage } from '../parts/VoskPage'
import { ConfirmationFields } from './ConfirmationFields'
import type { Home } from './Home'
import { HomeCards } from './HomeCards'
import { HomeFields } from './HomeFields'
import { HomeSummary, StatusSummary } from './HomeSummary'
import { InstallmentFields } from './InstallmentFields'
import { InsuranceFields } from './InsuranceFields'
import { StatusFields } from './StatusFields'
import { VoskCollateralInfoHolder } from './VoskCollateralInfoHolder'

export interface SectionProps {
  holder: VoskCollateralInfoHolder
  home: Home
}

type Section = (props: SectionProps) => ComponentChildren

/** What is asked about a home: of a new one or of one's own, and of who applies or who joins. */
const layouts: Record<'new' | 'own', Record<'applies' | 'joins', Section[]>> = {
  new: {
    applies: [HomeFields, InstallmentFields, InsuranceFields, ConfirmationFields],
    joins: [HomeSummary, InstallmentFields, InsuranceFields, ConfirmationFields],
  },
  own: {
    applies: [HomeCards, HomeFields, StatusFields, InsuranceFields, ConfirmationFields],
    joins: [HomeSummary, StatusSummary, InsuranceFields, ConfirmationFields],
  },
}

export function VoskCollateralInfoPage(input: { done(): void }) {
  const holder = useStateHolder(VoskCollateralInfoHolder, input)
  // Reading the signal while rendering subscribes the page to it, so the page draws again once the
  // holder has set the home.
  const home = holder.home.value
  // With isNew false and isTogether true, say, this is layouts.own.joins: two summaries, then
  // insurance and confirmation.
  const sections =
    home && layouts[home.isNew ? 'new' : 'own'][home.isTogether ? 'joins' : 'applies']
  return (
    <VoskPage
      title="หลักประกัน"
      keys={{ page: 'CollateralInfo', title: 'title' }}
      back={{ run: () => holder.back() }}
      step={2}
      chat="collateral_information"
      scrollKey="CollateralInfo.listView"
      footer={
        home && (
          <Button
            label="คำนวณสินเชื่อ"
            onClick={() => holder.next(home)}
            dataKey="CollateralInfo.nextButton"
          />
        )
      }
    >
      {home && sections?.map((Section) => <Section holder={holder} home={home} />)}
    </VoskPage>
  )
}
