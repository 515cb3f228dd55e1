import type { Option } from '../../../../ui/form/ChoiceField'

/** Choices that are kept by their names. */
export function choices(names: readonly string[]): Option<string>[] {
  return names.map((name) => ({ value: name, label: name }))
}

export const needsChoice = { required: 'กรุณาเลือก' }
