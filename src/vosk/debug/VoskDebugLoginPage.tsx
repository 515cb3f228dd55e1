import { useSignal } from '@preact/signals'
import { useContext, useState } from 'preact/hooks'
import { JourneyContext } from '../../journey/Journey'
import { Button } from '../../ui/Button'
import { TextField } from '../../ui/form/TextField'
import { typings } from '../../ui/form/typings'
import { Switch } from '../../ui/Switch'
import { VoskInternationalAddressPage } from '../address/international/VoskInternationalAddressPage'
import { VoskMainOperatingAccountPage } from '../doors'
import { Rows } from '../parts/Rows'
import { VoskPage } from '../parts/VoskPage'
import type { VoskJourney } from '../VoskJourney'
import css from './VoskDebugLoginPage.module.css'

/** For developers: switches to stored answers, and opens what no other page does. */
export function VoskDebugLoginPage({ done }: { done(): void }) {
  const { preferences, navigator, log } = useContext(JourneyContext) as VoskJourney
  const deviceId = useSignal('')
  const pin = useSignal('')
  const [mocks, setMocks] = useState(preferences.read('IS_ENABLE_MOCK') === 'true')
  return (
    <VoskPage back={{ run: done }}>
      <div class={css.page} lang="en">
        <h1>Input Required</h1>
        Please input Device ID and PIN
        <TextField field={deviceId} label="Device ID" typing={{ most: 32 }} dataKey="device_id" />
        <TextField
          field={pin}
          label="PIN"
          typing={{ ...typings.citizenId, most: 6 }}
          dataKey="pin"
        />
        <Button
          label="Confirm"
          // What was typed stays here.
          onClick={() => log.debug(`inputs exiting: ${deviceId.value !== ''}/${pin.value !== ''}`)}
          dataKey="confirm"
        />
        <Switch
          on={mocks}
          onSwitch={(on) => {
            // The journey that is open keeps its bank.
            preferences.write('IS_ENABLE_MOCK', String(on))
            setMocks(on)
          }}
          dataKey="mock"
        >
          Turn on switch to enable mock data
        </Switch>
      </div>
      <Rows
        rows={[
          {
            text: 'International address',
            key: 'international_address',
            open: () => navigator.push(VoskInternationalAddressPage, {}),
          },
          {
            text: 'Main operating account',
            key: 'main_operating_account',
            open: () => navigator.push(VoskMainOperatingAccountPage, {}),
          },
        ]}
      />
    </VoskPage>
  )
}
