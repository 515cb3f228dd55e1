import { useStateHolder } from '../../../../journey/PageHolder'
import { thaiDate } from '../../../../text/thaiDate'
import { goHome } from '../../../goHome'
import { MessagePage } from '../../../parts/MessagePage'
import { VoskPage } from '../../../parts/VoskPage'
import { VoskDocumentsSubmittedHolder } from './VoskDocumentsSubmittedHolder'

const key = 'VOSKDocumentsSubmittedPageKey'

export function VoskDocumentsSubmittedPage(input: { done(): void }) {
  const holder = useStateHolder(VoskDocumentsSubmittedHolder, input)
  const { journey } = holder
  const submitted = holder.submitted.value
  if (!submitted) return <VoskPage back={{ run: () => input.done() }} />
  const { submittedDatetime = '', leadsAppId, documentsSubmittedInfo } = submitted
  const words = documentsSubmittedInfo?.find(({ keyName }) => keyName === 'submit_document_success')
  return (
    <MessagePage
      icon="check_icon_filled"
      text={words?.textArea}
      values={{
        submitResultDatetime:
          thaiDate(submittedDatetime, 'dd MMM yyyy - HH:mm') ?? submittedDatetime,
        leadsAppId: leadsAppId ?? journey.application.leadsAppId,
      }}
      keys={{ icon: `${key}.checkIcon`, text: `${key}.submitDocumentSuccess` }}
      buttons={[
        {
          label: 'ตรวจสอบสถานะการสมัคร',
          key: `${key}.loanStatusTrackingButton`,
          run: () => holder.follow(),
        },
        { label: 'กลับหน้าหลัก', key: `${key}.backToHomeButton`, run: () => goHome(journey) },
      ]}
    />
  )
}
