import { expect, test } from 'vitest'
import type { Address } from '../profile'
import { addressForm } from './addressForm'
import { formatAddress, formatArea } from './formatAddress'

const area = {
  subdistrictLocal: 'จันทรเกษม',
  districtLocal: 'จตุจักร',
  provinceLocal: 'กรุงเทพมหานคร',
  zipCode: '10900',
}
const home = { ...area, numberLocal: '9/1', roadLocal: 'พหลโยธิน' }

const symbols = 'สัญลักษณ์ที่ใช้ได้คือ - # & () . , /'
const someWay = 'กรุณาใส่หมู่ ตรอก ซอย หรือถนน อย่างใดอย่างหนึ่ง'

test.each<[keyof Address, string, string | undefined]>([
  ['numberLocal', '', 'กรุณาใส่บ้านเลขที่'],
  ['numberLocal', '  ', 'กรุณาใส่บ้านเลขที่'],
  ['numberLocal', 'a', 'ต้องเป็นตัวเลขเท่านั้น'],
  ['numberLocal', '-', undefined],
  ['numberLocal', '๕', undefined],
  ['numberLocal', '๙๙/๑', undefined],
  ['numberLocal', '9*1', symbols],
  ['numberLocal', 'No 5', 'ต้องไม่มีคำว่า เลข บ้าน number และ no'],
  ['numberLocal', '(5)', 'ต้องไม่มีคำว่า เลข บ้าน number และ no'],
  ['numberLocal', '1'.repeat(21), 'ต้องยาวไม่เกิน 20 ตัวอักษร'],
  ['mooLocal', '-', 'ต้องเป็นตัวเลขเท่านั้น'],
  ['mooLocal', 'ม.4', 'ต้องไม่มีคำว่า หมู่ ม. moo mu และ m.'],
  ['mooLocal', '12', undefined],
  ['mooLocal', '๔', undefined],
  ['unitLocal', '#', 'ต้องไม่เป็นสัญลักษณ์'],
  ['unitLocal', 'Room1', 'ต้องไม่มีคำว่า ห้อง unit และ room'],
  ['floorLocal', '123456', 'ต้องยาวไม่เกิน 5 ตัวอักษร'],
  ['floorLocal', 'FL 2', 'ต้องไม่มีคำว่า ชั้น floor และ fl'],
  ['villageLocal', 'อาคาร 2', 'ต้องไม่ขึ้นต้นด้วย หมู่บ้าน อาคาร มบ. อ. village building และ bldg'],
  ['trokLocal', 'ตรอกจันทน์', 'ต้องไม่ขึ้นต้นด้วย ตรอก และ trok'],
  ['alleyLocal', 'ซ.5', 'ต้องไม่ขึ้นต้นด้วย ซอย ซ. soi และ s.'],
  ['roadLocal', 'Rd. 5', 'ต้องไม่ขึ้นต้นด้วย ถนน ถ. road rd. และ street'],
  ['roadLocal', 'Rama IV rd.', undefined],
  ['roadLocal', 'a!b', symbols],
  ['roadLocal', ' ', someWay],
])('%s "%s": %s', (part, value, text) => {
  const { fields } = addressForm({ ...home, [part]: value })
  expect(fields[part as 'roadLocal'].wrong).toBe(text)
})

test('a flat needs its building, and a house one of four ways to it', () => {
  const { fields } = addressForm({ ...home, unitLocal: '12', roadLocal: '' })
  expect(fields.villageLocal.wrong).toBe('กรุณาใส่ชื่ออาคาร')
  expect(fields.trokLocal.wrong).toBe(someWay)
  fields.alleyLocal.value = '5'
  expect([fields.trokLocal.wrong, fields.mooLocal.wrong]).toEqual([undefined, undefined])
})

test.each([
  [home, true],
  [{ ...home, zipCode: '' }, false],
  [{ ...home, numberLocal: undefined }, false],
  [undefined, false],
])('an address is complete or not', (address, complete) => {
  expect(addressForm(address).right).toBe(complete)
})

test.each<[Address | undefined, string]>([
  [home, '9/1 ถนนพหลโยธิน\nแขวงจันทรเกษม เขตจตุจักร\nกรุงเทพมหานคร 10900'],
  [
    {
      numberLocal: '5',
      villageLocal: 'สุขใจ',
      floorLocal: '3',
      unitLocal: 'ก2',
      mooLocal: 'ก',
      alleyLocal: '7',
      subdistrictLocal: 'สุเทพ',
      districtLocal: 'เมือง',
      provinceLocal: 'เชียงใหม่',
    },
    'สุขใจ ชั้น 3 ห้องก2\n5 หมู่ ก ซอย 7\nตำบลสุเทพ อำเภอเมืองเชียงใหม่',
  ],
  [{ numberLocal: '5', villageLocal: 'Green' }, '5 หมู่บ้าน Green'],
  [{ countryCode: 'TH' }, ''],
  [undefined, ''],
])('an address as it’s written: %#', (address, text) => {
  expect(formatAddress(address)).toBe(text)
})

test('an area takes two lines', () => {
  expect(formatArea(area)).toBe('แขวง จันทรเกษม เขต จตุจักร\nกรุงเทพมหานคร 10900')
  expect(formatArea({})).toBe('')
})
