import { groupDigits } from '../../text/formatAmount'

/** How a text is typed. A field holds only what counts of it; the signs between are there for the eye. */
export interface Typing {
  keyboard?: 'email' | 'numeric' | 'decimal' | 'tel'
  /** What counts of the typed text. */
  read?(typed: string): string
  /** The value as the customer sees it. */
  show?(value: string): string
  /** The most characters that count. */
  most?: number
  /** Whether the text grows from its end, as on a till. */
  fromEnd?: boolean
  /** Whether a tap on a wrong value empties the field, to type it anew. */
  anew?: boolean
}

/** "30000" as "30000.00". */
export const withSatang = (amount: string) => amount && Number(amount).toFixed(2)

/** "๑๒" as "12". */
const common = (typed: string) =>
  typed.replace(/[๐-๙]/g, (digit) => String(digit.charCodeAt(0) - '๐'.charCodeAt(0)))

const digits = (typed: string) => common(typed).replace(/\D/g, '')
/** "+66 2 123 4567" as "021234567": phones keep numbers so. */
const phoneDigits = (typed: string) => digits(typed.replace(/^\s*\+66[\s(-]*0?/, '0'))
const without = (signs: RegExp) => (typed: string) => typed.replace(signs, '')

/** "021234567" as "02-123-4567", with so many digits before the first hyphen. */
const inGroups = (first: number, hyphen = '-') => {
  return (value: string) => {
    const [one, two] = [value.slice(0, first), value.slice(first, first + 3)]
    const rest = value.slice(first + 3)
    return one + (two && hyphen + two) + (rest && `-${rest}`)
  }
}

export const typings = {
  /** Words with one blank between them. */
  text: { read: (typed) => typed.replace(/\s+/g, ' ') },
  name: { read: without(/[+=/_!@#$%^&*():;,?'`~\\|<>{}\][]/g) },
  address: { read: without(/[+=_!@$%^&*():;?"`~\\|<>{}\][]/g) },
  email: { keyboard: 'email' },
  postalCode: { keyboard: 'numeric', read: digits, most: 6 },
  mobile: { keyboard: 'tel', read: phoneDigits, show: inGroups(3, '- '), most: 10 },
  workPhone: {
    keyboard: 'tel',
    read: phoneDigits,
    show: (value) => inGroups(value.length === 9 ? 2 : 3)(value),
    most: 9,
  },
  /** Of a house or a hand: nine digits or ten. */
  phone: {
    keyboard: 'tel',
    read: phoneDigits,
    show: (value) => inGroups(value.length < 10 ? 2 : 3)(value),
    most: 10,
    anew: true,
  },
  citizenId: { keyboard: 'numeric', read: digits, most: 13 },
  /** A day as its numbers: day, month and Buddhist year. */
  date: {
    keyboard: 'numeric',
    read: digits,
    show: (value) =>
      [value.slice(0, 2), value.slice(2, 4), value.slice(4)].filter(Boolean).join('/'),
    most: 8,
  },
  /** Baht, and satang where there are some; as many digits as a number holds exactly. */
  amount: {
    keyboard: 'decimal',
    read: (typed) => /^0*(\d+\.?\d{0,2})/.exec(common(typed).replace(/[^\d.]/g, ''))?.[1] ?? '',
    show: (value) => value.replace(/^\d+/, groupDigits),
    most: 15,
  },
  /** Baht and satang, such as "30000.00": each digit that is typed is a satang. Nothing is no amount. */
  satang: {
    keyboard: 'numeric',
    read: (typed) => {
      const satang = Number(digits(typed))
      return satang ? withSatang(String(satang / 100)) : ''
    },
    show: (value) => withSatang(value).replace(/^\d+/, groupDigits),
    // 99,999,999.99
    most: 11,
    fromEnd: true,
  },
} satisfies Record<string, Typing>
