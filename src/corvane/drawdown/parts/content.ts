import { lenient, list, text } from '../../../api/operation'

/** The bank's own words for places of a page. */
export const content = list(lenient({ sectionCode: text, labelCode: text, label: text }))

interface Label {
  sectionCode?: string
  labelCode?: string
  label?: string
}

/** What the bank says at a place. Where several fit, each page knows which one counts. */
export function findWords<L extends Label | undefined>(
  labels: L[] = [],
  which: 'first' | 'last',
  section: string,
  code: string,
) {
  const fits = (one: L) => one?.sectionCode === section && one.labelCode === code
  return which === 'first' ? labels.find(fits) : labels.findLast(fits)
}

/** The label for a place, or an empty text. */
export function findLabel(...where: Parameters<typeof findWords>) {
  return findWords(...where)?.label ?? ''
}
