import { type DataOf, list, maybe } from '../../api/operation'
import { label } from './schemas'

/** What the bank calls the parts of a page, for the data of a reply: `{ labelList, … }`. */
export const labelList = maybe(list(label))

export type Label = NonNullable<DataOf<typeof labelList>>[number]

/** One code may stand in several sections. */
export const labelIn = (labels: readonly Label[] | undefined, section: string, code: string) =>
  labels?.find((label) => label.section === section && label.labelCode === code)

/** When a question is on the page. Without the bank's words for it, it never is. */
export function asked<Answers>(
  labels: readonly Label[] | undefined,
  code: string,
  when: (answers: Answers) => unknown = () => true,
) {
  const known = labels?.some(({ labelCode }) => labelCode === code)
  return (answers: Answers) => Boolean(known && when(answers))
}
