const options = {
  timeZone: 'Asia/Bangkok',
  day: '2-digit',
  month: 'short',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
} as const

/** "2026-12-30T09:41" as "30 ธ.ค. 2569 - 09:41". A time without a zone is Bangkok's; what is no time gives nothing. */
export function thaiDateTime(text: string) {
  const named = /(Z|[+-]\d\d:?\d\d)$/i.test(text)
  const time = new Date(named ? text : `${text}+07:00`)
  if (Number.isNaN(time.getTime())) return ''
  const format = new Intl.DateTimeFormat('th-TH-u-ca-buddhist', options)
  const parts = Object.fromEntries(
    format.formatToParts(time).map(({ type, value }) => [type, value]),
  )
  const { day, month, year, hour, minute } = parts
  return `${day} ${month} ${year} - ${hour}:${minute}`
}
