import { type DataOf, list, maybe, record, text } from '../../api/operation'
import { label } from './schemas'

/** What the bank calls the parts of a page, for the data of a reply: `{ labelList, … }`. */
export const labelList = maybe(list(record({ ...label.entries, labelCode: text })))

export type Label = NonNullable<DataOf<typeof labelList>>[number]
