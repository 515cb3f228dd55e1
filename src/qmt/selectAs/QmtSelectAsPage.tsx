import type { QmtRequest } from '../request'

export function QmtSelectAsPage(_props: QmtRequest) {
  return <p>QmtSelectAsPage</p>
}
