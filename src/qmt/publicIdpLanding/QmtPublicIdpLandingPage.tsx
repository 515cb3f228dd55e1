export function QmtPublicIdpLandingPage(_props: {
  requestId: string
  productId?: string
  channelId?: string
  chProdId?: string
  entryPointDeeplink?: string
}) {
  return <p>QmtPublicIdpLandingPage</p>
}
