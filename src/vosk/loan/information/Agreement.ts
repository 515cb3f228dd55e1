import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import type { inquiryLoanInformation } from './operations'

export type LoanInformation = DataOf<typeof inquiryLoanInformation.data>

type Answer = 'Y' | 'N'

/**
 * What the customer agrees to before the loan can be applied for. Each question has an answer of its own, and is asked
 * each time: nobody agrees to what they haven't seen.
 */
export class Agreement {
  readonly eDocument = signal(true)
  readonly terms = signal(false)
  readonly questions

  constructor(private readonly information: LoanInformation) {
    const consents = information.csent?.consentInfo ?? []
    this.questions = [
      ...consents
        .filter(({ content }) => content?.title && content.body)
        .map(({ content, scopes }) => ({
          key: scopes?.[0]?.key ?? '',
          title: content?.title ?? '',
          text: `${content?.title}${content?.body}`,
        })),
      { key: 'revenue_20', title: 'ข้อมูลรายได้', text: this.text('revenue_20') },
    ]
      // Nobody is asked without words.
      .filter(({ text }) => text)
      .map((question) => ({ ...question, answer: signal<Answer | undefined>(undefined) }))
  }

  /** How the documents come is no consent: it stays as the customer has chosen it. */
  resume({ eDocument }: Agreement) {
    this.eDocument.value = eDocument.value
  }

  /** One of the bank's texts, by its name. */
  text(name: string) {
    const found = this.information.consent?.find(({ contentName }) => contentName === name)
    return found?.contentDetail ?? ''
  }

  get complete() {
    return this.terms.value && this.questions.every(({ answer }) => answer.value)
  }

  /** As the bank wants it. What wasn't asked isn't agreed to. */
  get request() {
    const answered = this.questions.map(({ key, answer }) => ({ key, value: answer.value ?? 'N' }))
    const revenue = answered.some(({ key }) => key === 'revenue_20')
    return {
      acceptedEDocFlag: this.eDocument.value,
      tcAccept: this.terms.value ? '1' : '0',
      consent: revenue ? answered : [...answered, { key: 'revenue_20', value: 'N' }],
    }
  }
}
