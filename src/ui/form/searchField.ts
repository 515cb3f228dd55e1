import type { Navigator } from '../Navigator'
import type { Field } from './Form'
import type { Option } from './options'
import { SearchPage } from './SearchPage'

/** Lets the customer fill in a field from a long list. */
export async function searchField<Value>(
  navigator: Navigator,
  field: Field<Value | undefined>,
  title: string,
  options: Option<Value>[],
  keys = 'general_full_sceen_seach',
) {
  const chosen = await navigator.push(SearchPage<Value>, {
    title,
    hint: `ค้นหา${title}`,
    keys,
    options,
  })
  if (chosen !== undefined) field.value = chosen
}
