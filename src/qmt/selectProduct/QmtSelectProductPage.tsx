import type { QmtRequest } from '../request'

export function QmtSelectProductPage(_props: QmtRequest) {
  return <p>QmtSelectProductPage</p>
}
