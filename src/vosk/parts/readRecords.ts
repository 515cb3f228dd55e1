/** The records of a list that stands as JSON in a text, also as the first entry of an object. One that can't be read has none. */
export function readRecords(json: string | undefined): Record<string, unknown>[] {
  try {
    const value = JSON.parse(json ?? '')
    const list = Array.isArray(value) ? value : Object.values(Object(value))[0]
    return Array.isArray(list) ? list.filter((entry) => entry && typeof entry === 'object') : []
  } catch {
    return []
  }
}

/** A list of texts that stands as JSON in a text, one on a line; any other text as it came. */
export function readLines(json: string | undefined) {
  try {
    const value = JSON.parse(json ?? '')
    const lines = Array.isArray(value) && value.every((line) => typeof line === 'string')
    return lines ? value.join('\n') : (json ?? '')
  } catch {
    return json ?? ''
  }
}
