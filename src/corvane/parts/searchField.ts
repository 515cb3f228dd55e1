import type { Option } from '../../ui/form/ChoiceField'
import type { Field } from '../../ui/form/Form'
import { SearchPage } from '../../ui/form/SearchPage'
import type { CorvaneJourney } from '../CorvaneJourney'

/** Lets the customer fill in a field from a long list. */
export async function searchField<Value>(
  { navigator }: CorvaneJourney,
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
