import type { Arguments } from '../../../../platform/bridge'
import type { ConsentDocument } from '../../entry'

interface Kind {
  title: string
  /** The analytics event of its opening. */
  load?: string
  /** That of the customer's answer. */
  answer?(accepted: boolean, entryPoint?: string): [event: string, parameters?: Arguments] | []
}

const privacyNotice: Kind = { title: 'ประกาศนโยบายความเป็นส่วนตัว' }
const contract = 'สัญญาสินเชื่อ'

const kinds: Record<ConsentDocument['documentCode'], Kind> = {
  PRIVACY_NOTICE_FULL: privacyNotice,
  PRIVACY_NOTICE_SHORT: privacyNotice,
  TERM_N_CONDITIONS: {
    title: 'ข้อกำหนดและเงื่อนไข',
    load: 'cvn_regis_app_termandcon_load',
    answer: (accepted) => (accepted ? ['cvn_regis_app_termandcon_accept'] : []),
  },
  NCB_CONSENT: {
    title: 'ความยินยอมให้เปิดเผยข้อมูล',
    load: 'cvn_regis_app_ncb_consent_load',
    answer: (accepted, entry_point) => [
      'cvn_regis_app_ncb_consent_result',
      { entry_point, ncb_consent_request: accepted ? 'accept' : 'decline' },
    ],
  },
  MODEL_CONSENT: {
    title: 'ยินยอมให้ใช้ข้อมูลทำแบบจำลองเครดิต',
    load: 'cvn_regis_app_model_consent_load',
    answer: (accepted) => [
      'cvn_regis_app_model_consent_accept',
      { key: accepted ? 'accept' : 'decline' },
    ],
  },
  SALE_SHEET: { title: '' },
  LOAN_CONTRACT: { title: contract },
}

export function kindOf({ documentCode, title, flow }: ConsentDocument): Kind {
  const kind = kinds[documentCode]
  if (documentCode === 'SALE_SHEET') return { ...kind, title: title ?? '' }
  // Once there is an offer, the terms are those of a contract.
  if (documentCode === 'TERM_N_CONDITIONS' && flow) return { ...kind, title: contract }
  return kind
}
