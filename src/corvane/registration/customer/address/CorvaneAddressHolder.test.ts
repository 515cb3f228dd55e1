import { expect, test, vi } from 'vitest'
import { testCorvane } from '../../../testCorvane'
import { type AddressInput, CorvaneAddressHolder } from './CorvaneAddressHolder'

function open(saved = {}, input = {}) {
  const host = testCorvane({ updateCustomerProfileDraft: [saved] })
  const done = vi.fn()
  const kind = 'contactAddress' as const
  const given: AddressInput = { custInfoDraftId: 'D1', kind, done, ...input }
  const holder = new CorvaneAddressHolder(host.journey, given)
  return { ...host, holder, done }
}

const home = {
  numberLocal: ' 9/1',
  mooLocal: '4',
  subdistrictLocal: 'สุเทพ',
  districtLocal: 'เมือง',
  provinceLocal: 'เชียงใหม่',
  zipCode: '50200',
}

test('a complete address goes to the bank and back to the page that asked', async () => {
  const { holder, documents, done } = open({}, { kind: 'workAddress', address: home })
  await holder.save()
  const [document] = documents()
  expect(document).toContain('workAddress: { numberLocal: "9/1", villageLocal: "", floorLocal: ""')
  expect(document).toContain('contactAddress: {  }, occupation: {  }, incomeInfo: { sourceOfIncome')
  expect(done).toHaveBeenCalledWith(
    expect.objectContaining({ ...home, numberLocal: '9/1', countryCode: 'TH' }),
  )
})

test('an address that is wrong isn’t sent, and one that the bank refuses stays', async () => {
  const { holder, journey, documents, done } = open({ code: 1001, head: 'No' }, { address: home })
  const { fields } = holder.form
  fields.mooLocal.value = ''
  await holder.save()
  expect([documents(), fields.mooLocal.refusals]).toEqual([[], 1])
  fields.mooLocal.value = '5'
  void holder.save()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('กรุณาลองอีกครั้ง')
  expect(done).not.toHaveBeenCalled()
})
