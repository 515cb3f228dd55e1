import type { QmtRequest } from '../request'

export function QmtTermsAndConditionsPage(
  _props: QmtRequest & { documentCode: 'NDID_TC' | 'QMT_TC'; done(accepted?: boolean): void },
) {
  return <p>QmtTermsAndConditionsPage</p>
}
