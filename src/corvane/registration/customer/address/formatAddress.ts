import type { Address } from '../profile'
import type { Area } from './addressForm'

/** What a subdistrict and a district are called. */
const areaWords = (province?: string) =>
  province === 'กรุงเทพมหานคร' ? ['แขวง', 'เขต'] : ['ตำบล', 'อำเภอ']

/** A Thai word runs into Thai letters, and keeps a blank before others. */
function named(word: string, value?: string) {
  if (!value) return ''
  return ` ${word}${/^[\da-zA-Z\-#&().,/]/.test(value) ? ' ' : ''}${value}`
}

/** An address as it's written on a letter. */
export function formatAddress(address: Address = {}) {
  const { numberLocal = '', villageLocal = '', floorLocal, unitLocal, mooLocal } = address
  const { subdistrictLocal, districtLocal, provinceLocal = '', zipCode = '' } = address
  const house =
    floorLocal || unitLocal
      ? `${villageLocal}${named('ชั้น', floorLocal)}${named('ห้อง', unitLocal)}\n${numberLocal}`
      : numberLocal + named('หมู่บ้าน', villageLocal)
  const street =
    (mooLocal ? ` หมู่ ${mooLocal}` : '') +
    named('ตรอก', address.trokLocal) +
    named('ซอย', address.alleyLocal) +
    named('ถนน', address.roadLocal)
  const [subdistrictWord, districtWord] = areaWords(provinceLocal)
  const area =
    (subdistrictLocal && districtLocal ? '\n' : '') +
    (subdistrictLocal ? subdistrictWord + subdistrictLocal : '') +
    (districtLocal ? ` ${districtWord}${districtLocal}` : '') +
    (provinceLocal && zipCode ? '\n' : '') +
    `${provinceLocal} ${zipCode}`
  return (house + street + area).trim()
}

/** The area alone, in two lines. */
export function formatArea({ subdistrictLocal, districtLocal, provinceLocal, zipCode }: Area = {}) {
  const [subdistrictWord, districtWord] = areaWords(provinceLocal)
  const join = (parts: (string | undefined)[]) => parts.filter(Boolean).join(' ')
  const lines = [
    join([
      subdistrictLocal && `${subdistrictWord} ${subdistrictLocal}`,
      districtLocal && `${districtWord} ${districtLocal}`,
    ]),
    join([provinceLocal, zipCode]),
  ]
  return lines.filter(Boolean).join('\n')
}
