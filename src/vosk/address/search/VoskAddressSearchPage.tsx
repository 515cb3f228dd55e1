import { useStateHolder } from '../../../journey/PageHolder'
import { SearchPage } from '../../../ui/form/SearchPage'
import type { Area } from '../addressForm'
import { type AddressSearchInput, VoskAddressSearchHolder } from './VoskAddressSearchHolder'

/** Asks for an area, one list after the other. Each step back shows the list before. */
export function VoskAddressSearchPage(input: AddressSearchInput) {
  const holder = useStateHolder(VoskAddressSearchHolder, input)
  return (
    <SearchPage<string, Area>
      title={holder.title}
      hint={holder.list.hint}
      keys="VOSKAddressKey"
      barKey="search_bar"
      listKey="VOSKAddressKey.provinceListView"
      fromFirstSign
      options={holder.names.value.map((name, place) => ({
        value: name,
        label: name,
        dataKey: `list_${place}`,
      }))}
      next={(name) => holder.choose(name)}
      done={(area) => input.done(area)}
    />
  )
}
