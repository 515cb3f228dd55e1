export function QmtRequestStatusPage(_props: {
  requestId: string
  source: string
  channelId: string
}) {
  return <p>QmtRequestStatusPage</p>
}
