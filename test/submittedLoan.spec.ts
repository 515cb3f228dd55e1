import { expect, test } from './host'

test('a customer reads the loan that they have applied for', async ({ host }) => {
  await host.open({ story: 'home-loan-status' })
  await host.press(host.module.getByText('รายละเอียดสินเชื่อ'))
  await expect(host.key('leftText-DURATION')).toHaveText('ระยะเวลาผ่อนชำระ')
  await expect(host.key('rightText-DURATION')).toHaveText('30 ปี')
  await expect(host.key('loanInfoDetail.annualInterestTable')).toContainText(
    /2\.50%10,800\.00.*14,300\.00/,
  )
  await expect(host.key('rightTextKey-HOUSE_NO')).toHaveText('1 หลัง')
  await host.expectAccessible()
})
