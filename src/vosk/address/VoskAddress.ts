import * as v from 'valibot'
import { list, maybe, record, text } from '../../api/operation'
import { required } from '../parts/required'
import { texts } from '../parts/schemas'

const parts = [
  'floorNumber',
  'unitNumber',
  'addressNumber',
  'addressVillage',
  'addressMoo',
  'addressTrok',
  'addressSoi',
  'addressThanon',
  'addressDistrict',
  'addressSubdistrict',
  'addressProvince',
  'addressZipCode',
] as const

/** An address in Thailand, as a reply brings it. */
export const addressData = record({
  ...texts(...parts),
  /** The lines in which the customer reads it. */
  addressFormatted: maybe(list(text)),
})

export type VoskAddress = Partial<v.InferOutput<typeof addressData>>

/** An address as a request sends it: what isn't known is empty. */
export const addressArgument = record(v.entriesFromList(parts, v.nullish(text, '')))

/** An address names a house in one of the bank's places, and the customer can read it. */
export function missingPlace(address: VoskAddress = {}) {
  const { addressNumber, addressSubdistrict, addressDistrict, addressProvince } = address
  const house = [addressNumber, addressSubdistrict, addressDistrict, addressProvince]
  return !(house.every(Boolean) && address.addressZipCode && addressText(address)) && required
}

/** One of the three leads to the house. */
export const hasWay = ({ addressMoo, addressSoi, addressThanon }: VoskAddress) =>
  Boolean(addressMoo || addressSoi || addressThanon)

/** A letter needs the way, too. */
export const missingWay = (address: VoskAddress = {}) =>
  missingPlace(address) || (!hasWay(address) && required)

/** How the customer reads an address: its lines, one below the other. */
export function addressText(address: VoskAddress | undefined) {
  return address?.addressFormatted?.filter(Boolean).join('\n')
}

/** The lines of an address that was typed. */
export function formatAddress(address: VoskAddress) {
  const named = (word: string, value: string | undefined) => value && `${word} ${value}`
  const line = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ')
  return [
    line(
      address.addressNumber,
      named('ห้อง', address.unitNumber),
      named('ชั้น', address.floorNumber),
      address.addressVillage,
    ),
    line(
      named('หมู่', address.addressMoo),
      named('ซอย', address.addressSoi),
      named('ถนน', address.addressThanon),
    ),
    line(address.addressSubdistrict, address.addressDistrict),
    line(address.addressProvince, address.addressZipCode),
  ]
}
