/** What the host hands over at a start. */
export interface Session {
  deepLinkURL: string
  userId: string
  apiAuth: string
  apiBaseURL: string
  environment: string
  assetsBaseURL: string
  userAgent: string
  accountMasking: boolean
  acceptLanguage: string
  tilesVersion: string
}
