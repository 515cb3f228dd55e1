import { expect, test } from './host'

test('x', async ({ host }) => {
  await host.open()
  await expect(host.key('qmt.btLandingPrivateidp')).toBeVisible()
  await host.expectAccessible()
  await host.module.getByText('ขอรายการเดินบัญชีได้อย่างไร').click()
  await expect(host.key('qmt.btStartRequestNow')).toBeVisible()
  await host.expectAccessible()
  await host.page.screenshot({ path: '/tmp/a.png' })
  await host.module.getByRole('button', { name: 'ปิด' }).click({ position: { x: 20, y: 20 } })
  await expect(host.key('qmt.btStartRequestNow')).toBeHidden()
})
