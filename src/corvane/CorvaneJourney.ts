import * as v from 'valibot'
import css from './theme.module.css'

const text = v.string()

/** What the host hands over to lending. */
export const corvaneSession = v.object({
  deepLinkURL: text,
  apiAuth: text,
  Pelliqa_ENV: text,
  userId: text,
  apiBaseURL: text,
  assetsBaseURL: text,
  deviceId: text,
  verifiedEmail: text,
  profileName: text,
  profileImage: v.nullish(text, ''),
  casaAccounts: v.nullish(v.array(v.pipe(v.unknown(), v.transform(String))), []),
  emailVerification: v.nullish(text, ''),
  accountMasking: v.nullish(v.boolean(), true),
  autoSaveSlip: v.nullish(v.boolean(), false),
  tilesVersion: v.nullish(text, ''),
})

export type CorvaneSession = v.InferOutput<typeof corvaneSession>

/** What the journey is, whoever opens it. */
export const corvaneLooks = {
  theme: css.theme ?? '',
  failure: {
    title: 'กรุณาลองอีกครั้ง',
    description: 'เนื่องจากเมื่อสักครู่ระบบพบปัญหาขัดข้อง',
  },
}
