export function QmtIdentityRequestPage(_props: {
  requestId: string
  entryPoint: string
  channelId: string
  chProdId: string
}) {
  return <p>QmtIdentityRequestPage</p>
}
