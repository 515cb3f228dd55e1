import { expect, test } from './host'

test('a customer looks for a branch, then proves who they are by NDID', async ({ host }) => {
  await host.open({ story: 'public-identity' })
  const findUs = host.key('qmt.tessavo.btFindUs')
  await expect(findUs).toBeVisible()
  await host.expectAccessible()
  await findUs.click()
  await expect
    .poll(() => host.sent('pelliqaFindUsEvent'))
    .toEqual([{ channel: 'QMTCM', requestId: 'R1', productId: 'STATEMENT' }])
  await host.page.getByRole('button', { name: 'Return to the module' }).click()

  await host.key('qmt.tessavo.ndidTile').press('Enter')
  await expect(host.key('qmt.publicidpNdidBottomSheet')).toContainText('เลือกธนาคารที่เคยยืนยันตัวตน')
  await host.expectAccessible()
  await host.key('qmt.tessavo.btVerify').click()
  await expect
    .poll(() => host.sent('pelliqaNavigateToNdidInstructionNationalIdEvent'))
    .toMatchObject([{ product: 'TESSAVO', transactionId: 'R2' }])
  expect(await host.events()).toEqual([
    'common_tessavo_uplift_intro_load',
    'common_tessavo_branch_uplift_click',
    'common_tessavo_uplift_intro_click',
  ])
})

test('a link opens the page, and in the downtime it tells when NDID is back', async ({ host }) => {
  await host.open({
    story: 'public-identity-downtime',
    deepLink: 'dizavavuzi://tessavo-common/tessavo_publicidp_landing?Id=R7',
  })
  await host.key('qmt.tessavo.ndidTile').click()
  const [request] = await host.sent('http')
  expect(request?.body).toContain('R7')
  await expect(host.key('qmt.publicidpNdidBottomSheet')).toContainText('หลัง 06:00 น.')
  await expect(host.key('qmt.tessavo.btVerify')).toBeDisabled()
  await host.expectAccessible()

  const back = host.page.getByRole('button', { name: 'Back', exact: true })
  await back.click()
  await expect(host.key('qmt.publicidpNdidBottomSheet')).toBeHidden()
  await back.click()
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'dizavavuzi://lifestylelanding' }])
})
