import type { Option } from '../../../../ui/form/options'

/** Choices that are kept by their names. Their page keys are numbered. */
export function choices(names: readonly string[], keys?: string): Option<string>[] {
  return names.map((name, place) => ({
    value: name,
    label: name,
    dataKey: keys && `${keys}${place + 1}`,
  }))
}

export const needsChoice = { required: 'กรุณาเลือก' }
