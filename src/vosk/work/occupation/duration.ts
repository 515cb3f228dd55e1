const upTo = (most: number, unit: string) =>
  Array.from({ length: most + 1 }, (_, number) => `${number} ${unit}`)

/** For how many years and months somebody has worked. A dash stands for nothing. */
export const durationWheels = [
  { label: 'ปี', options: ['-', ...upTo(10, 'ปี'), '>10 ปี'] },
  { label: 'เดือน', options: ['-', ...upTo(11, 'เดือน')] },
]

/** The places on the two wheels. */
export type Duration = readonly number[]

/** The place of more than ten years. */
const overTen = 12

/** Some time, and months only beside years that are counted. */
export function settleDuration([years = 0, months = 0]: Duration): Duration {
  if (years === overTen) return [years, 0]
  return years > 1 ? [years, Math.max(1, months)] : [1, Math.max(2, months)]
}

/** As the bank counts: more than ten years are eleven. */
export function countDuration(duration: Duration | undefined) {
  if (!duration) return { years: '', months: '' }
  const [years = 1, months = 1] = duration
  return { years: String(years - 1), months: String(Math.max(0, months - 1)) }
}

export function durationText(duration: Duration | undefined) {
  return durationWheels
    .flatMap(({ options }, wheel) => {
      const place = duration?.[wheel] ?? 0
      return place > 1 ? options[place] : []
    })
    .join(' ')
}
