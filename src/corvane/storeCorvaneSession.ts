import * as v from 'valibot'
import type { Arguments } from '../platform/bridge'
import type { Platform } from '../platform/platform'
import { readArguments } from '../platform/readArguments'

const text = v.string()

const handOff = v.object({
  userId: text,
  deviceId: text,
  apiAuth: text,
  apiBaseURL: text,
  verifiedEmail: text,
  profileName: text,
  profileImage: v.nullish(text, ''),
  casaAccounts: v.nullish(v.array(v.unknown()), []),
  emailVerification: v.nullish(text),
  accountMasking: v.nullish(v.boolean()),
  autoSaveSlip: v.nullish(v.boolean()),
  tilesVersion: v.nullish(text),
})

/**
 * Keeps the lending session for the pages that read it later. What tells of the customer goes to the
 * secure store, and no setting stays from an earlier customer.
 */
export async function storeCorvaneSession(platform: Platform, args: Arguments) {
  const given = readArguments(handOff, args)
  const secure = {
    api_userId: given.userId,
    api_deviceid: given.deviceId,
    apiAuth: given.apiAuth,
    casaAccounts: JSON.stringify(given.casaAccounts.map(String)),
    profileImage: given.profileImage && `${given.apiBaseURL}v1${given.profileImage}`,
    verifiedEmail: given.verifiedEmail,
    profileName: given.profileName,
  }
  // The journey also starts when the store refuses something.
  await Promise.allSettled(
    Object.entries(secure).map(([key, value]) => platform.secureWrite(key, value)),
  )

  const { emailVerification, accountMasking, autoSaveSlip, tilesVersion } = given
  setPreference('emailVerification', emailVerification)
  setPreference('accountMasking', accountMasking)
  setPreference('autoSaveSlip', autoSaveSlip)
  if (tilesVersion != null) setPreference('tilesVersion', tilesVersion)
}

function setPreference(key: string, value: string | boolean | null | undefined) {
  if (value == null) localStorage.removeItem(key)
  else localStorage.setItem(key, JSON.stringify(value))
}
