import { useStateHolder } from '../../../journey/PageHolder'
import { goHome } from '../../goHome'
import { MessagePage } from '../../parts/MessagePage'
import { VoskCoborrowerDeclinedHolder } from './VoskCoborrowerDeclinedHolder'

const key = (name: string) => `VOSKCoborrowerDeclinedPageKey.${name}`

export function VoskCoborrowerDeclinedPage(input: object) {
  const holder = useStateHolder(VoskCoborrowerDeclinedHolder, input)
  const { journey } = holder
  return (
    <MessagePage
      dataKey={key('appBar')}
      icon="ic_purple_x_circle_outline"
      text={holder.text.value}
      back={{ run: () => goHome(journey) }}
      buttons={[
        { label: 'สมัครเลย', key: key('btnRegister'), run: () => holder.apply() },
        {
          label: 'กลับหน้าหลัก WKR PELLIQA',
          key: key('btnLifeStyleLanding'),
          run: () => journey.leave(),
        },
      ]}
      keys={{ icon: key('icon'), text: key('html') }}
    />
  )
}
