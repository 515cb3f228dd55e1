import {
  always,
  type DataOf,
  list,
  maybe,
  type Operation,
  query,
  record,
  text,
} from '../../api/operation'
import type { Choice } from '../../ui/form/options'
import type { VoskJourney } from '../VoskJourney'
import { byOrder } from './byOrder'
import { texts } from './schemas'

/** A list that the bank keeps in its own order. */
export const commonList = maybe(
  record({
    commonList: maybe(list(record(texts('typeCode', 'nameType', 'sortOrder')))),
  }),
)

/** A list by the name of its group, such as BUSINESS_TYPE. Each entry may have a remark. */
export const inquiryListType = query(
  'inquiryListType',
  { groupName: text, typeCode: always('') },
  maybe(
    record({
      commonList: maybe(list(record(texts('typeCode', 'nameType', 'sortOrder', 'remark')))),
    }),
  ),
)

export const inquiryCountries = query(
  'inquiryCountries',
  {},
  record({ countryList: maybe(list(record(texts('countryCode', 'countryDesc')))) }),
)

export const choice = (code: string | undefined, label: string | undefined): Choice => ({
  code: code ?? '',
  label: label ?? '',
})

/** A choice whose name is all that the bank keeps. */
export const named = (name: string | undefined) => (name ? choice(name, name) : undefined)

/** What the bank knows already, as a choice. */
export const described = (known: { code?: string; description?: string } | undefined) =>
  known?.code ? choice(known.code, known.description) : undefined

/** The entries of a common list as a field offers them. */
export function choicesOf(data: DataOf<typeof commonList>) {
  return byOrder(data?.commonList, ({ sortOrder }) => sortOrder).map(({ typeCode, nameType }) =>
    choice(typeCode, nameType),
  )
}

/** Fetches a common list for a field. */
export const listOf =
  (operation: Operation<Record<never, never>, typeof commonList>) =>
  async ({ api }: VoskJourney) => {
    const reply = await api.call(operation, {})
    return reply.ok ? choicesOf(reply.data) : []
  }

/** Thailand first, and the others by their names. */
export async function findCountries({ api }: VoskJourney) {
  const reply = await api.call(inquiryCountries, {})
  const countries = (reply.ok && reply.data.countryList) || []
  const rank = ({ code }: Choice) => (code === 'TH' ? 0 : 1)
  return countries
    .map(({ countryCode, countryDesc }) => choice(countryCode, countryDesc))
    .sort((one, other) => rank(one) - rank(other) || one.label.localeCompare(other.label, 'th'))
}
