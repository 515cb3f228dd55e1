import { VoskLoanInformationPage } from '../../doors'
import { MessagePage } from '../../parts/MessagePage'
import { useAnswer } from '../../parts/useAnswer'
import { useSubmission } from '../../parts/useSubmission'
import { received } from '../../received'
import { inquiryNoneWkrCoborrower } from '../operations'

const key = (name: string) => `VOSKNoneWkrCoborrowerPageKey.${name}`
const unfinished = {
  ...received,
  description: 'กรุณาเลือกวงเงินสินเชื่อต่อ\nเพื่อดำเนินการสมัครสินเชื่อ',
}

/** The application is in, though who borrows too is no customer of the bank yet. */
export function VoskNoneWkrCoborrowerPage({ done }: { done(): void }) {
  const submission = useSubmission({ later: true, leadsOn: true })
  const { answer, journey } = useAnswer({
    operation: inquiryNoneWkrCoborrower,
    args: () => ({}),
    popupKeys: {
      title: key('titleDialog'),
      description: key('contentDialog'),
      button: key('actionDialog'),
    },
    missed: ({ navigator }) => navigator.replace(VoskLoanInformationPage, {}),
    excuse: unfinished,
  })
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="ic_green_check_filled"
      outcome="good"
      text={submission.time.value ? answer?.textArea : ''}
      values={{ applicationDate: submission.write('dd MMM yyyy - HH:mm') }}
      back={{ run: () => done() }}
      buttons={[
        {
          label: 'ดำเนินการต่อ',
          key: key('button'),
          run: () => journey.navigator.push(VoskLoanInformationPage, {}),
        },
      ]}
      keys={{ icon: key('icon'), text: key('html') }}
    />
  )
}
