import { always, type DataOf, list, maybe, query, record, text } from '../../api/operation'
import type { Choice } from '../../ui/form/options'
import { byOrder } from './byOrder'

/** A list that the bank keeps in its own order. */
export const commonList = maybe(
  record({
    commonList: maybe(
      list(record({ typeCode: maybe(text), nameType: maybe(text), sortOrder: maybe(text) })),
    ),
  }),
)

/** A list by the name of its group, such as BUSINESS_TYPE. Each entry may have a remark. */
export const inquiryListType = query(
  'inquiryListType',
  { groupName: text, typeCode: always('') },
  maybe(
    record({
      commonList: maybe(
        list(
          record({
            typeCode: maybe(text),
            nameType: maybe(text),
            sortOrder: maybe(text),
            remark: maybe(text),
          }),
        ),
      ),
    }),
  ),
)

export const inquiryCountries = query(
  'inquiryCountries',
  {},
  maybe(
    record({
      countryList: maybe(list(record({ countryCode: maybe(text), countryDesc: maybe(text) }))),
    }),
  ),
)

export const choice = (code: string | undefined, label: string | undefined): Choice => ({
  code: code ?? '',
  label: label ?? '',
})

/** The entries of a common list as a field offers them. */
export function choicesOf(data: DataOf<typeof commonList>) {
  return byOrder(data?.commonList, ({ sortOrder }) => sortOrder).map(({ typeCode, nameType }) =>
    choice(typeCode, nameType),
  )
}

/** Thailand first, and the others by their names. */
export function countriesOf(data: DataOf<typeof inquiryCountries.data>) {
  const rank = ({ code }: Choice) => (code === 'TH' ? 0 : 1)
  return (data?.countryList ?? [])
    .map(({ countryCode, countryDesc }) => choice(countryCode, countryDesc))
    .sort((one, other) => rank(one) - rank(other) || one.label.localeCompare(other.label, 'th'))
}
