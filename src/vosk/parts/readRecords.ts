/** The records of a list that stands as JSON in a text, also as the first entry of an object. One that can't be read has none. */
export function readRecords(json: string | null | undefined): Record<string, unknown>[] {
  try {
    const value = JSON.parse(json ?? '')
    const list = Array.isArray(value) ? value : Object.values(Object(value))[0]
    return Array.isArray(list) ? list.filter((entry) => entry && typeof entry === 'object') : []
  } catch {
    return []
  }
}
