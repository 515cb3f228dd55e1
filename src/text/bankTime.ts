/**
 * The moment that a text of the bank means, in milliseconds; NaN when it means none. A time without a zone is
 * Bangkok's, and a day without a time is its midnight.
 */
export function bankTime(text: string) {
  const hyphenated = text.trim().replace(/^(\d{4})(\d\d)(\d\d)/, '$1-$2-$3')
  const [, day, time = 'T00:00', zone = '+07:00'] =
    /^(\d{4}-\d\d-\d\d)([T ][\d:.]+)?(Z|[+-]\d\d:?\d\d)?$/i.exec(hyphenated) ?? []
  return Date.parse(`${day}${time}${zone}`)
}
