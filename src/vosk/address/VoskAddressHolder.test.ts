import { expect, test, vi } from 'vitest'
import { testVosk } from '../testVosk'
import type { VoskAddress } from './VoskAddress'
import { VoskAddressHolder } from './VoskAddressHolder'

function open(address?: VoskAddress) {
  const done = vi.fn()
  const { journey } = testVosk()
  return { holder: new VoskAddressHolder(journey, { title: 'ที่อยู่', address, done }), done }
}

const home = {
  addressNumber: '99/1',
  floorNumber: '',
  addressSoi: '5',
  addressTrok: 'ข้าวสาร',
  addressDistrict: 'เมือง',
  addressSubdistrict: 'ช้างเผือก',
  addressProvince: 'เชียงใหม่',
  addressZipCode: '50300',
}

test('a confirmed address has its lines, and nothing that can’t be seen here', () => {
  const { holder, done } = open(home)
  holder.confirm()
  const [address] = done.mock.calls[0] ?? []
  expect(address.addressFormatted).toEqual(['99/1', 'ซอย 5', 'ช้างเผือก เมือง', 'เชียงใหม่ 50300'])
  expect(address).not.toHaveProperty('addressTrok')
})

test.each<[string, VoskAddress, string[]]>([
  ['without moo, soi and road', { addressSoi: '' }, ['addressMoo', 'addressSoi', 'addressThanon']],
  ['with a sign that isn’t allowed', { addressThanon: 'สุข!' }, ['addressThanon']],
  ['with a room on no floor', { unitNumber: '12' }, ['floorNumber', 'addressVillage']],
  ['without a postal code', { addressZipCode: '' }, ['area']],
])('an address %s says so from the start, and isn’t taken', (_what, change, wrong) => {
  const { holder, done } = open({ ...home, ...change })
  const { fields, right } = holder.form
  const faults = Object.entries(fields).filter(([, field]) => field.error)
  expect([faults.map(([name]) => name), right]).toEqual([wrong, false])
  holder.confirm()
  expect(done).not.toHaveBeenCalled()
})

test('whoever corrects the road keeps all else as the bank has it', () => {
  const long = {
    addressNumber: '199/123-125',
    addressVillage: 'อาคารชุดบ้านสวนริมน้ำเจ้าพระยา ทาวเวอร์ เอ',
  }
  const { holder, done } = open({ ...home, ...long, unitNumber: '12/345-346', floorNumber: '3' })
  holder.form.fields.addressThanon.value = 'สุขุมวิท'
  holder.confirm()
  const kept = { ...long, unitNumber: '12/345-346', addressThanon: 'สุขุมวิท' }
  expect(done.mock.calls[0]?.[0]).toMatchObject(kept)
})
