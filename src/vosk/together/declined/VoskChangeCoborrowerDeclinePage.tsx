import { useStateHolder } from '../../../journey/PageHolder'
import { MessagePage } from '../../parts/MessagePage'
import { VoskChangeCoborrowerDeclineHolder } from './VoskChangeCoborrowerDeclineHolder'

const key = (name: string) => `VOSKChangeCoborrowerDeclinePageKey.${name}`

export function VoskChangeCoborrowerDeclinePage(input: { done(): void }) {
  const holder = useStateHolder(VoskChangeCoborrowerDeclineHolder, input)
  const decline = holder.decline.value
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="warning_icon"
      title=""
      text={decline?.text}
      back={{ run: () => input.done() }}
      buttons={
        decline
          ? [
              {
                label: 'ดำเนินการต่อ',
                key: key('nextButton'),
                run: () => holder.goOnAlone(decline),
              },
              decline.left.changedCoborrowerFlag === false && {
                label: 'เปลี่ยนผู้กู้ร่วม',
                key: key('changeCoborrowerButton'),
                run: () => holder.inviteAnother(),
              },
              {
                label: 'ยกเลิกคำขอสินเชื่อ',
                key: key('cancelButton'),
                run: () => holder.cancel(),
              },
            ]
          : []
      }
      keys={{ icon: key('icon'), text: key('html') }}
    />
  )
}
