import { expect, test } from 'vitest'
import { followLink, openDeepLink } from './openDeepLink'
import { testQmt } from './testQmt'

const start = 'dizavavuzi://tessavo-common'
const landing = { name: 'QmtPrivateIdpLandingPage', requestId: '', source: '' }

test.each([
  [
    `${start}/request_status?id=R1&source=inbox`,
    { name: 'QmtRequestStatusPage', requestId: 'R1', source: 'inbox' },
  ],
  [`${start}/request_status?id=R1?inApp=1`, { name: 'QmtRequestStatusPage', requestId: 'R1' }],
  [
    `${start}/tessavo_publicidp_landing?Id=R1&id=R2`,
    { name: 'QmtPublicIdpLandingPage', requestId: 'R1' },
  ],
  [
    `${start}/tessavo_privateidp_landing?id=R1&channelId=C&chProdId=P`,
    { ...landing, requestId: 'R1', channelId: 'C', chProdId: 'P' },
  ],
  [`${start}/somewhere_else?id=a%2Fb`, { ...landing, requestId: 'a/b' }],
  ['', landing],
  ['not a link', landing],
])('%s opens its page', (link, page) => {
  const host = testQmt()
  openDeepLink(host.journey, link)
  expect(host.page()).toMatchObject(page)
})

test('the first event names where the customer came from', () => {
  const { journey, sent } = testQmt()
  openDeepLink(journey, `${start}/request_status?source=inbox`)
  journey.analytics.track('opened', 'first')
  expect(sent('firebaseEvent')[0]?.params).toMatchObject({ previous_screen_name: 'inbox' })
})

test.each([
  ['https://bank.example/help', 'https://bank.example/help'],
  ['dizavavuzi://accounts', 'dizavavuzi://accounts'],
  ['radezi://landing/landing', 'radezi://landing/landing'],
  ['wkrvosk://vosktc', 'wkrvosk://vosktc'],
  ['javascript:alert(1)', undefined],
  ['intent://other-app', undefined],
  [undefined, 'dizavavuzi://lifestylelanding'],
])('the link %s of a reply opens %s', async (link, opened) => {
  const { journey, sent } = testQmt()
  followLink(journey, link)
  await expect
    .poll(() => [...sent('openLink'), ...sent('close')])
    .toEqual([opened ? { url: opened } : {}])
})
