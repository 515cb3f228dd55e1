import { vi } from 'vitest'
import type { CorvaneJourney } from '../../CorvaneJourney'

/** The bank's lists by the names of their files; without a list there is no such file. */
export function testLists({ files }: CorvaneJourney, lists: Record<string, object | undefined>) {
  return vi.spyOn(files, 'read').mockImplementation(async (address) => {
    const [, name = ''] = /\/INTERNAL\/list\/(.*)\.json$/.exec(address) ?? []
    const body = new TextEncoder().encode(JSON.stringify({ data: lists[name] }))
    return { status: lists[name] ? 200 : 404, headers: {}, body }
  })
}

export const listed = (data: object, code = 1000) => ({ status: { code }, data })
