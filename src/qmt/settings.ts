import { requestStatusSettings } from './requestStatus/requestStatusSettings'
import { selectAsSettings } from './selectAs/selectAsSettings'
import { termsSettings } from './terms/termsSettings'

/**
 * Some pages also serve another journey that asks for statements. Whatever that journey does in its own
 * way (operations, texts, events, page keys, ways out) stands here, and the pages take it from here.
 */
export const qmtSettings = {
  selectAs: selectAsSettings,
  terms: termsSettings,
  requestStatus: requestStatusSettings,
}

export type StatementSettings = typeof qmtSettings
