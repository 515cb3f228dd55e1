import { expect, test } from './host'

test('a customer chooses products and banks', async ({ host }) => {
  await host.open()
  await host.key('qmt.btLandingPrivateidp').click()

  const products = host.key('qmt.tessavo.select.product.maximum.product.select.right.text')
  await expect(products).toHaveText('1/3')
  await expect(host.module.getByLabel('สินเชื่อบ้าน')).toBeDisabled()
  await host.module.getByText('บัตรเครดิต').click()
  await host.module.getByText('บัตรกดเงินสด').click()
  await expect(products).toHaveText('3/3')
  await expect(host.module.getByLabel('สินเชื่อส่วนบุคคล')).toBeDisabled()
  await host.expectAccessible()
  await host.key('qmt.tessavo.select.product.submit').click()

  const banks = host.key('qmt.selectPageMaximumNumber')
  await expect(banks).toHaveText('0/3')
  await expect(host.module.getByText('20-50 บาท ต่อบัญชี')).toBeVisible()
  // A finger anywhere on the card reaches the box that lies under it.
  await host.module.getByText('ต้องสมัครโมบายแอปพลิเคชันของธนาคารก่อน').click({ force: true })
  await host.module.getByRole('checkbox', { name: 'ออรัม 10 บาท ต่อบัญชี' }).press('Space')
  await expect(banks).toHaveText('2/3')
  await host.module.getByText('ฟ้าใส').click()
  await expect(banks).toHaveText('2/3')
  await host.expectAccessible()

  await host.key('availableAs_1_moreDetail').click()
  await expect.poll(() => host.sent('openLink')).toEqual([{ url: 'https://bank.example/fees' }])
  await host.page.getByText('Return to the module').click()
  await expect(banks).toHaveText('2/3')

  const confirm = host.key('qmt.btSelectAs')
  await expect(confirm).toBeDisabled()
  await host.key('qmt.selectAsPageTermAndConText').click({ position: { x: 5, y: 5 } })
  await confirm.click()
  await expect(banks).toBeHidden()
  expect(await host.events()).toEqual([
    'common_tessavo_intro_pg',
    'common_tessavo_intro_click',
    'common_tessavo_select_pd_next_click',
    'common_tessavo_bank_selection_page',
    'common_tessavo_bank_selection_url',
    'common_tessavo_tandc_check',
    'common_tessavo_bank_selection_next',
  ])
})
