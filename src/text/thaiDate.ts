const formats: Partial<Record<'short' | 'long', Intl.DateTimeFormat>> = {}

/** Made when it's needed: the first one takes a phone a while. */
function formatWith(month: 'short' | 'long') {
  formats[month] ??= new Intl.DateTimeFormat('th-TH-u-ca-buddhist', {
    timeZone: 'Asia/Bangkok',
    weekday: 'long',
    day: '2-digit',
    month,
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  })
  return formats[month]
}

/**
 * A date as Thai customers read it: "2026-12-30" by the pattern "d MMM yy" is "30 ธ.ค. 69". A time without a
 * zone is Bangkok's. What is no date gives nothing.
 */
export function thaiDate(text: string, pattern: string) {
  const [, day, time = 'T00:00', zone = '+07:00'] =
    /^(\d{4}-\d\d-\d\d)([T ][\d:.]+)?(Z|[+-]\d\d:?\d\d)?$/i.exec(text.trim()) ?? []
  const date = new Date(`${day}${time}${zone}`)
  if (Number.isNaN(date.getTime())) return
  const parts = formatWith(pattern.includes('MMMM') ? 'long' : 'short').formatToParts(date)
  const part = (name: string) => parts.find(({ type }) => type === name)?.value ?? ''
  const values: Record<string, string> = {
    EEEE: part('weekday'),
    d: String(Number(part('day'))),
    dd: part('day'),
    MMM: part('month'),
    MMMM: part('month'),
    yy: part('year').slice(-2),
    yyyy: part('year'),
    HH: part('hour'),
    mm: part('minute'),
  }
  return pattern.replace(/E+|d+|M+|y+|H+|m+/g, (sign) => values[sign] ?? sign)
}
