import type * as v from 'valibot'
import { list, maybe, record, text } from '../../api/operation'

const label = record({ key: maybe(text), labelName: maybe(text), labelRemark: maybe(text) })
export const section = record({
  section: maybe(text),
  sectionName: maybe(text),
  sectionRemark: maybe(text),
  sectionInfo: maybe(list(label)),
})

/** The texts of a page, as the bank sends them: by section, and in a section by key. */
export const sections = maybe(list(section))

type Section = v.InferOutput<typeof section>
type Label = v.InferOutput<typeof label>

/** An empty section when there is none of that name. */
export function findSection<Found extends Section>(
  all: Found[] | undefined,
  name: string,
): Partial<Found> {
  return all?.find((one) => one.section === name) ?? {}
}

/** An empty label when the section has none for the key. */
export function findLabel({ sectionInfo }: Partial<Section>, key: string): Partial<Label> {
  return sectionInfo?.find((one) => one.key === key) ?? {}
}
