import { vi } from 'vitest'
import type { Navigator } from '../Navigator'
import type { SearchPageProps } from './SearchPage'

/** Chooses from one search page after the other, as they come. */
export async function searchFor({ screens }: Navigator, ...names: string[]) {
  for (const name of names) {
    const { next, done } = await vi.waitUntil(() => {
      const page: Partial<SearchPageProps<string, object>> = Object(
        screens.value.at(-1)?.view.props,
      )
      return page.options?.filter(({ value }) => value === name).length === 1 && page
    })
    void next?.(name).then((area) => area && done?.(area))
  }
}
