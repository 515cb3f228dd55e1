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

export const noSession: Session = {
  deepLinkURL: '',
  userId: '',
  apiAuth: '',
  apiBaseURL: '',
  environment: '',
  assetsBaseURL: '',
  userAgent: '',
  accountMasking: false,
  acceptLanguage: 'th',
  tilesVersion: '',
}
