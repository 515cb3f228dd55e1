import { requestAnswer } from '../platform/requestAnswer'
import type { Journey } from './Journey'

/**
 * Has the customer log in once more, and resolves with whether they did. The old token may be worth nothing then, so
 * the new one counts whenever it comes. Who has waited long enough may use the page again, and goes on all the same
 * when it comes late, unless they have turned to something else.
 */
export async function logIn({ platform, host, log, api, overlay, navigator }: Journey) {
  const { answered, overdue } = requestAnswer(platform, host, {
    method: 'pelliqaLoginEvent',
    answer: 'loginStatusEvent',
    read({ loginStatus, apiAuth }) {
      if (loginStatus !== true || typeof apiAuth !== 'string' || !apiAuth) return false
      api.token = apiAuth
      return true
    },
    patience: { atFirst: 2 * 60_000, afterReturn: 5000 },
  })
  const passed = answered.catch((error) => {
    log.error('Could not navigate to Pelliqa PIN login screen.', String(error))
    return false
  })
  const inTime = await overlay.patiently(Promise.race([passed, overdue]))
  if (inTime !== undefined) return inTime
  const { turns } = overlay
  const screens = navigator.screens.value
  const late = await passed
  const elsewhere = overlay.turns !== turns || navigator.screens.value !== screens
  return elsewhere ? new Promise<never>(() => undefined) : late
}
