import { expect, test, vi } from 'vitest'
import type { Answers } from '../../../journey/testJourney'
import { testVosk } from '../../testVosk'
import type { Area } from '../addressForm'
import { VoskAddressSearchHolder } from './VoskAddressSearchHolder'

function open(answers: Answers, area: Area = {}) {
  const host = testVosk(answers)
  const done = vi.fn()
  return { ...host, holder: new VoskAddressSearchHolder(host.journey, { area, done }), done }
}

const places = (...address: object[]) => ({ inquiryAddress: [{ data: { address } }] })
const inChiangMai = { addressProvince: 'เชียงใหม่', addressDistrict: 'เมือง' }
const inChangPhueak = { ...inChiangMai, addressSubdistrict: 'ช้างเผือก' }

test('the provinces begin with the capital, and each leads to its districts', async () => {
  const province = [
    { provinceCode: 'ชม', provinceName: 'เชียงใหม่' },
    { provinceCode: 'กท', provinceName: 'กรุงเทพมหานคร' },
  ]
  const { holder, page } = open({ inquiryProvince: [{ data: { province } }] })
  await holder.start()
  expect(holder.names.value).toEqual(['กรุงเทพมหานคร', 'เชียงใหม่'])
  void holder.choose('เชียงใหม่')
  expect(page()).toMatchObject({
    name: 'VoskAddressSearchPage',
    area: { addressProvince: 'เชียงใหม่' },
  })
})

test('a place that the bank names twice is there once', async () => {
  const answers = places({ subdistrict: 'ช้างเผือก' }, {}, { subdistrict: 'ช้างเผือก' })
  const { holder, documents } = open(answers, inChiangMai)
  await holder.start()
  expect([holder.title, holder.names.value]).toEqual(['แขวง/ตำบลใน เมือง', ['ช้างเผือก']])
  expect(documents()[0]).toContain(
    'district: "เมือง", postalCode: "", province: "เชียงใหม่", subDistrict: ""',
  )
})

test('the only postal code is taken by itself, and of several the customer’s', async () => {
  const area = { ...inChangPhueak, addressZipCode: '50300' }
  const only = open(places({ postalCode: '50300' }, { postalCode: '50300' }), inChangPhueak)
  await only.holder.start()
  expect(only.done).toHaveBeenCalledWith(area)

  const several = open(places({ postalCode: '50200' }, { postalCode: '50300' }), inChangPhueak)
  await several.holder.start()
  expect(several.done).not.toHaveBeenCalled()
  expect(await several.holder.choose('50300')).toEqual(area)
})

test.each([undefined, {}, { address: [] }])('nothing is found: %o', async (data) => {
  const { holder, journey, done } = open({ inquiryAddress: [{ data }] }, inChangPhueak)
  await holder.start()
  expect(holder.names.value).toEqual([])
  expect(journey.overlay.popup.value).toBeUndefined()
  expect(done).not.toHaveBeenCalled()
})

test('a list that can’t be had leads back to the one before it', async () => {
  const { holder, press, done } = open({ inquiryAddress: [{ code: 1999 }] }, inChiangMai)
  const started = holder.start()
  await press()
  await started
  expect(done).toHaveBeenCalledWith()
})
