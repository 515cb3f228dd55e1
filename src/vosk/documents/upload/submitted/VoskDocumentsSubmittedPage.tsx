import { useStateHolder } from '../../../../journey/PageHolder'
import { thaiDate } from '../../../../text/thaiDate'
import { goHome } from '../../../goHome'
import { MessagePage } from '../../../parts/MessagePage'
import { VoskPage } from '../../../parts/VoskPage'
import {
  type DocumentsSubmittedInput,
  VoskDocumentsSubmittedHolder,
} from './VoskDocumentsSubmittedHolder'

const key = 'VOSKDocumentsSubmittedPageKey'

export function VoskDocumentsSubmittedPage(input: DocumentsSubmittedInput) {
  const holder = useStateHolder(VoskDocumentsSubmittedHolder, input)
  const { journey } = holder
  const back = { run: () => input.done() }
  if (!holder.ready.value) return <VoskPage back={back} />
  const {
    submittedDatetime = '',
    leadsAppId,
    documentsSubmittedInfo,
  } = holder.submitted.value ?? {}
  const words = documentsSubmittedInfo?.find(({ keyName }) => keyName === 'submit_document_success')
  return (
    <MessagePage
      dataKey={`${key}.appBar`}
      icon="ic_green_check_filled"
      outcome="good"
      back={back}
      text={words?.textArea ?? '<h3>ส่งเอกสารเรียบร้อยแล้ว</h3>'}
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
