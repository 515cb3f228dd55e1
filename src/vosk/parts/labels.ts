import { type DataOf, list, maybe, record, text } from '../../api/operation'

/** What the bank calls the parts of a page, for the data of a reply: `{ labelList, … }`. */
export const labelList = maybe(
  list(
    record({
      labelCode: text,
      labelType: maybe(text),
      section: maybe(text),
      labelOrder: maybe(text),
      label: maybe(text),
      labelPlaceholder: maybe(text),
      moreInformation: maybe(text),
      remark: maybe(text),
    }),
  ),
)

export type Label = NonNullable<DataOf<typeof labelList>>[number]
