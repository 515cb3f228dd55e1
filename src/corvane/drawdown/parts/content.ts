import { lenient, list, text } from '../../../api/operation'

/** The bank's own words for places of a page. */
export const content = list(lenient({ sectionCode: text, labelCode: text, label: text }))

interface Label {
  sectionCode?: string
  labelCode?: string
  label?: string
}

/** The label for a place, or an empty text. Where several fit, each page knows which one counts. */
export function findLabel(
  labels: (Label | undefined)[] = [],
  which: 'first' | 'last',
  section: string,
  code: string,
) {
  const fits = (one?: Label) => one?.sectionCode === section && one.labelCode === code
  const found = which === 'first' ? labels.find(fits) : labels.findLast(fits)
  return found?.label ?? ''
}
