import { requestLogin } from '../platform/requestLogin'
import type { Journey } from './Journey'

/**
 * Has the customer log in once more, and resolves with whether they did. The old token may be worth nothing then, so
 * the new one counts wherever they are by now.
 */
export async function logIn({ platform, host, log, api }: Journey) {
  const token = await requestLogin(platform, host, log)
  if (token) api.renewToken(token)
  return token !== undefined
}
