/*
 * Sets apart the pages that show a draw-down's figures: one table gives each its look, its Thai
 * wording and the keys of its texts. A page names its entry, as in `view="review"`, and passes
 * figures of one common type beside it, so a difference in wording belongs here and not in the
 * markup. The entries keep no state; `rates` and `yearlyRate` only turn numbers into text.
 * `satisfies` checks every entry against View while the names of the entries stay exact.
 */
import { formatAmount } from '../../../text/formatAmount'
import { currentRate, equivalentRate, type Figures } from './Figures'

/**
 * A view leaves out what it has no key for: the free part of the input page has a note and nothing
 * else.
 */
export interface PartKeys {
  part?: string
  label?: string
  amount?: string
  note?: string
  monthly?: string
}

export interface View {
  look: 'usual' | 'heading' | 'title' | 'plainTitle'
  title(name: string): string
  titleKey?: string
  amountKey: string
  /** Only some views tell the whole interest. */
  interestKey?: string
  /**
   * One entry for each line of text; an empty list means that the view tells no rates here.
   */
  rates(figures: Figures): { text: string; key?: string }[]
  yearlyRate(rate: number): string
  /**
   * The part that coins keep free of interest; `charged` is the part that bears it.
   */
  free: PartKeys
  charged: PartKeys
}

const drawnFrom = (name: string) => `เบิกจาก ${name}`
/**
 * The rate goes in as it stands, so 7 reads "7" and not "7.00".
 */
const yearly = (rate: number) => `*เทียบเท่าร้อยละ ${rate} ต่อปี`
/**
 * With a reference rate this is one text with a line break in it: first the whole yearly rate,
 * then what the reference rate is now. Without one it's a single line.
 */
const rateNow = ({ yearlyRate, reference }: Figures) =>
  reference
    ? `*${equivalentRate(yearlyRate, reference)}\n${currentRate(reference)}`
    : yearly(yearlyRate)

/** What differs between the pages that show the figures. */
export const views = {
  input: {
    look: 'usual',
    title: () => 'ยอดเบิกใช้',
    amountKey: 'loan_drawdown.inputPageTotalAmount',
    rates: () => [],
    yearlyRate: yearly,
    free: { note: 'loan_drawdown.inputPageCoinsUsed' },
    charged: {
      label: 'loan_drawdown.inputPageInterestCharged',
      amount: 'loan_drawdown.inputPageRemainingAmount',
    },
  },
  review: {
    look: 'heading',
    title: drawnFrom,
    amountKey: 'review_draw_down_details.text.principalBorrowed',
    interestKey: 'review_draw_down_details.text.interestNano',
    rates: (figures) => [
      {
        text: rateNow(figures),
        key: 'review_draw_down_details.text.drawDownDetailsSpendCoinsNano',
      },
    ],
    yearlyRate: yearly,
    free: {
      label: 'review_draw_down_details.interestCharged',
      amount: 'review_draw_down_details.text.interestFreeLoan',
      note: 'review_draw_down_details.text.drawDownDetailsSpendCoins',
      monthly: 'review_draw_down_details.coinsUsedMonthly',
    },
    charged: {
      label: 'review_draw_down_details.interestCharged',
      amount: 'review_draw_down_details.text.interestAmountLoan',
      note: 'review_draw_down_details.text.drawDownDetailsSpendCoins',
      monthly: 'review_draw_down_details.coinsUsedMonthly',
    },
  },
  slip: {
    look: 'title',
    title: drawnFrom,
    amountKey: 'draw_down_confirmation.text.principalBorrowed',
    interestKey: 'draw_down_confirmation.interestOnPrincipalAmt',
    rates: (figures) => [{ text: rateNow(figures) }],
    yearlyRate: (rate) => `*เทียบเท่าดอกเบี้ยร้อยละ ${rate} ต่อปี`,
    free: {
      note: 'draw_down_confirmation.text.drawdown.details.spend.coins',
      monthly: 'draw_down_confirmation.coins.available',
    },
    charged: {
      label: 'draw_down_confirmation.interestCharged',
      amount: 'draw_down_confirmation.interestChargedAmount',
      monthly: 'draw_down_confirmation.text.monthlyPayment',
    },
  },
  details: {
    look: 'plainTitle',
    title: (name) => name,
    titleKey: 'draw_down_details.text.drawDownAmtHeading',
    amountKey: 'draw_down_details.text.principalBorrowed',
    // A charged part silences these lines, so that check comes first. Without a reference rate a
    // single line in brackets is left; with one there are four lines and no brackets. The
    // reference rate told here is that of the day of the draw-down, while `rateNow` tells the
    // current one.
    rates({ monthlyRate, yearlyRate, reference, charged }) {
      if (charged) return []
      const monthly = `ดอกเบี้ยร้อยละ ${formatAmount(monthlyRate)} ต่อเดือน`
      const key = 'draw_down_details.text.monthlyInterestRate'
      if (!reference) return [{ text: `(${monthly})`, key }]
      const { name, rate, remark } = reference
      return [
        { text: monthly, key },
        { text: equivalentRate(yearlyRate, reference), key: 'draw_down_details.spreadRate' },
        {
          text: `${name} ณ วันที่เบิกใช้วงเงินเท่ากับร้อยละ ${rate} ต่อปี*`,
          key: 'draw_down_details.originalBaseRate',
        },
        { text: remark, key: 'draw_down_details.remark' },
      ]
    },
    // View wants a text from every entry, so a view that adds no yearly rate gives an empty one.
    yearlyRate: () => '',
    free: {
      part: 'draw_down_details.amountDetailsWithCoin',
      label: 'draw_down_details.text.interestTitle',
      amount: 'draw_down_details.text.interestFreeLoan',
      note: 'draw_down_details.text.drawDownDetailsSpendCoins',
      monthly: 'draw_down_details.drawDownDetailsMonthlyInstallment',
    },
    charged: {
      part: 'draw_down_details.amountDetailsWithoutCoin',
      label: 'draw_down_details.text.interestTitle',
      amount: 'draw_down_details.text.interestAmountLoan',
      monthly: 'draw_down_details.drawDownDetailsMonthlyInstallment',
    },
  },
} satisfies Record<string, View>
