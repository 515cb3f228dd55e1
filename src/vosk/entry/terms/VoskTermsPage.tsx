/*
 * Shows the terms and, when an answer is due, the buttons to decline or accept them. The holder's
 * terms bring up the title, the document and the buttons together. Reaching the end of the
 * document sets readToEnd, which enables the buttons. Whoever only reads gets no footer, and a
 * cross to leave by.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { DocumentView } from '../../../ui/document/DocumentView'
import { markupOf } from '../../parts/markupOf'
import { VoskPage } from '../../parts/VoskPage'
import { type TermsInput, VoskTermsHolder } from './VoskTermsHolder'

const title = 'ข้อกำหนดและเงื่อนไข'

export function VoskTermsPage(input: TermsInput) {
  const holder = useStateHolder(VoskTermsHolder, input)
  const terms = holder.terms.value
  const { reading } = holder
  // Declining waits for the end of the text just as accepting does.
  const disabled = !holder.readToEnd.value
  return (
    <VoskPage
      title={terms && title}
      keys={{
        page: 'termAndCon',
        title: 'title',
        back: reading ? 'closeButton' : 'backButton',
      }}
      back={{
        // This goes through the holder and not straight to done, because leave also notes the
        // event when an answer is due.
        run: () => holder.leave(),
        cross: reading,
      }}
      scrollKey="termAndCon.htmlSingleScrollbar"
      purple={reading}
      grey={reading}
      footer={
        terms &&
        !reading && (
          <>
            <Button
              type="secondary"
              label="ไม่ยินยอม"
              disabled={disabled}
              onClick={() => holder.answer(false)}
              dataKey="termAndCon.declineButton"
            />
            <Button
              label="ยินยอม"
              disabled={disabled}
              onClick={() => holder.answer(true)}
              dataKey="termAndCon.acceptButton"
            />
          </>
        )
      }
    >
      {terms && (
        <DocumentView
          document={{ html: markupOf(terms.content ?? '') }}
          label={title}
          dataKey="termAndCon.htmlRenderContainer"
          onEnd={() => holder.reachEnd()}
          onLink={(link) => holder.journey.visit(link)}
          onFail={() => holder.giveUp()}
        />
      )}
    </VoskPage>
  )
}
