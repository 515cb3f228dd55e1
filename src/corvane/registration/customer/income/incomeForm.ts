import { formatAmount } from '../../../../text/formatAmount'
import { Form } from '../../../../ui/form/Form'
import type { IncomeSources } from '../profile'

export type Source = keyof IncomeSources

interface Answers extends Record<Source, string> {
  ticked: readonly Source[]
}

/** What a source has to bring in a month, in baht. */
export interface Bounds {
  minIncome?: number
  maxIncome?: number
}

/** Satang are only written where there are some. */
const digits = (amount: number) => (Number.isInteger(amount) ? 0 : 2)
const write = (amount?: number) => (amount ? amount.toFixed(digits(amount)) : '')

/** Each source of income that is ticked, with what it brings. */
export function incomeForm(
  sources: IncomeSources,
  { minIncome = 0, maxIncome = 10_000_000 }: Bounds,
) {
  const amount = (source: Source) => ({
    shown: ({ ticked }: Answers) => ticked.includes(source),
    required: 'กรุณาใส่รายได้ต่อเดือน',
    rules: [
      (value: string) =>
        Number(value) <= minIncome &&
        `รายได้ต่อเดือนต้องมากกว่า ${formatAmount(minIncome, digits(minIncome))} บาท`,
      (value: string) =>
        Number(value) > maxIncome &&
        `รายได้ต่อเดือนต้องไม่เกิน ${formatAmount(maxIncome, digits(maxIncome))} บาท`,
    ],
    tidy: (value: string) => (Number(value) ? write(Number(value)) : value),
  })
  const all: Source[] = ['salary', 'business', 'freelance']
  const form = new Form<Answers>(
    {
      ticked: all.filter((source) => sources[source]),
      salary: write(sources.salary),
      business: write(sources.business),
      freelance: write(sources.freelance),
    },
    {
      ticked: { rules: [(ticked) => !ticked.length && 'เลือกอย่างน้อย 1 รายการ'] },
      salary: amount('salary'),
      business: amount('business'),
      freelance: amount('freelance'),
    },
  )
  // An amount from before may not be allowed any more.
  for (const source of all) form.fields[source].leave()
  return form
}
