import type { Navigator } from '../Navigator'
import { SearchPage, type SearchPageProps } from './SearchPage'

interface AreaSearch<Area> {
  /** The parts of an area, from the largest to the postcode. Each has a list of its own. */
  parts: readonly (keyof Area)[]
  /** How the page of a list looks. */
  page(part: keyof Area, area: Area): Omit<SearchPageProps<string, Area>, 'options' | 'done'>
  /** The names for a part within what was chosen before it; nothing when they can't be had. */
  find(part: keyof Area, area: Area): Promise<(string | undefined)[] | undefined>
}

/** Asks for what isn't chosen yet of an area, one list after the other. Each step back shows the list before. */
export async function searchArea<Area extends object>(
  navigator: Navigator,
  area: Area,
  search: AreaSearch<Area>,
): Promise<Area | undefined> {
  const part = search.parts.find((part) => !area[part])
  if (!part) return area
  const found = await search.find(part, area)
  if (!found) return
  const names = [...new Set(found)].flatMap((name) => name || [])
  // Nobody has to choose the only postcode.
  if (part === search.parts.at(-1) && names.length < 2) return { ...area, [part]: names[0] }
  return navigator.push(SearchPage<string, Area>, {
    ...search.page(part, area),
    options: names.map((name) => ({ value: name, label: name })),
    next: (name: string) => searchArea(navigator, { ...area, [part]: name }, search),
  })
}
