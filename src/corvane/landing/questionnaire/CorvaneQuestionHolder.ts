/*
 * Takes the customer through the questions one at a time: it holds the current question and the
 * answer in the making, sends the answer, and then fetches the next question or shows the coins.
 * Submitting and skipping both end in answer, which saves first and calls fetchAfter only when the
 * reply brought no coins. The run ends when the bank tells the coins or sends a question without
 * an id. The view follows the signals, and those for worth, length and readiness are derived from
 * the others.
 */
import { computed, signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneLandingPage, CorvaneQuestionnairePage } from '../../doors'
import type { QuestionnaireInput } from './CorvaneQuestionnaireHolder'
import { QuestionData, SaveUserResponse } from './operations'
import type { Question, Questions } from './questions'

/**
 * Counts as string length does, so a character made of two UTF-16 units, such as many emoji, uses
 * up two.
 */
const longest = 255

/** Leads through the questions of the day. */
export class CorvaneQuestionHolder extends PageHolder<
  CorvaneJourney,
  QuestionnaireInput & Questions
> {
  /**
   * May be undefined, in which case start fetches the first question.
   */
  readonly question = signal(this.input.first)
  /**
   * Counts the questions shown in this run, from 1; it is not the bank's questionId.
   */
  readonly number = signal(1)
  readonly last = computed(() => this.number.value === this.input.limit)
  /**
   * False as well while there is no question yet.
   */
  readonly choosing = computed(() => this.question.value?.questionCategory === 'MCQ')
  /** What the answer earns. */
  readonly worth = computed(() => {
    const { mcqSingleChoice, textType } = this.input.coins
    return this.choosing.value ? mcqSingleChoice : textType
  })
  /** The place of the option that the customer chose. */
  readonly choice = signal<number | undefined>(undefined)
  readonly text = signal('')
  /**
   * Measured before trimming: 254 letters and two spaces make 256, which is too long, though
   * submit would send 254.
   */
  readonly tooLong = computed(() => this.text.value.length > longest)
  readonly counter = computed(() => `${this.text.value.length}/${longest}`)
  /**
   * A choice is compared with undefined because the first option has place 0. A text needs
   * something besides white space.
   */
  readonly answerable = computed(() =>
    this.choosing.value
      ? this.choice.value !== undefined
      : this.text.value.trim() !== '' && !this.tooLong.value,
  )
  /** The coins that the customer takes home; nothing until the bank tells them. */
  readonly earned = signal<number | undefined>(undefined)
  /**
   * Set once the cost of skipping has been shown, whatever the customer answered.
   */
  private explained = false

  override start() {
    // The empty id means that no question has been answered yet, so show leaves number at 1.
    if (!this.question.value) return this.fetchAfter('')
  }

  /** The customer sends their answer. */
  submit() {
    // Without a choice the place is -1, which finds no option and leaves both texts empty. Place 1
    // of options A and B gives "B" and its description.
    const { optionId = '', description = '' } =
      this.question.value?.options?.[this.choice.value ?? -1] ?? {}
    return this.choosing.value
      ? this.answer(optionId, description)
      : this.answer('', this.text.value.trim())
  }

  /** Tells once what skipping costs. */
  async skip() {
    this.track('cvn_questionnaire_skip_pop_up', this.place)
    this.track('cvn_questionnaire_skip_pop_up_confirm', this.customer)
    if (!this.explained) {
      const answer = await this.askCustomer({
        title: 'คุณจะไม่ได้เหรียญนะ ถ้าข้ามข้อนี้',
        description: 'การข้ามคำถามจะทำให้คุณไม่ได้เหรียญของข้อนี้\nและกลับมาตอบคำถามนี้ไม่ได้อีก',
        primary: { label: 'ข้ามและไม่เก็บเหรียญ', key: 'button1' },
        secondary: { label: 'ตอบและเก็บเหรียญ', key: 'button2' },
      })
      // Set before the answer is looked at, so a customer who went back to answer isn't asked
      // again at a later skip.
      this.explained = true
      if (answer === 'secondary') {
        return this.track('cvn_questionnaire_skip_pop_up_decline', this.customer)
      }
    }
    // A skipped question is saved too, with both parts empty, so that the bank can move on from
    // it.
    return this.answer('', '')
  }

  /** Leaves, once the customer knows that the coins of this time are lost. */
  async quit() {
    this.track('cvn_questionnaire_quit_pop_up', this.place)
    const answer = await this.askCustomer({
      title: 'แน่ใจนะว่าจะทิ้งเหรียญ',
      description: 'ถ้าออกกลางคัน เหรียญที่เก็บได้ในครั้งนี้จะหายไป คุณยังกลับมาตอบแบบสอบถามได้ใหม่ภายในวันนี้นะ',
      primary: { label: leave, key: 'button1' },
      secondary: { label: 'ตอบแบบสอบถามต่อ', key: 'button2' },
    })
    // Staying changes nothing: the question and the answer begun so far are kept.
    if (answer === 'secondary') return this.track('cvn_questionnaire_quit_pop_up_back', this.place)
    this.track('cvn_questionnaire_quit_pop_up_continue', this.place)
    this.input.done()
  }

  private async answer(answerId: string, answerDescription: string) {
    // Kept aside now, as it is needed again after the save to ask for the following question.
    const { questionId = '' } = this.question.value ?? {}
    this.track('cvn_questionnaire_next', this.place)
    const answer = {
      questionId,
      answerId,
      answerDescription,
      isLastQuestion: false,
      productId: this.input.prodPackageId,
    }
    // The last argument is the check for a save whose reply was lost: it sends the same answer
    // again. Either it is accepted now, or the refusal shows that the first one arrived.
    const outcome = await this.send(SaveUserResponse, answer, async () => {
      // The bank refuses an answer that it has.
      const again = await this.journey.api.call(SaveUserResponse, answer)
      // True stands for a settled answer whose reply had no data; undefined leaves the outcome
      // open, and the customer is told of a failure.
      return again.ok || again.refused ? (again.data ?? true) : undefined
    })
    // Looked at before the outcome, because the coins count even when they come beside a refusal.
    const coins = outcome.data?.coinsEarned
    // Compared with undefined, so a total of 0 coins ends the questions too.
    if (coins !== undefined) {
      // Whole numbers get one decimal, so 15 is tracked as "15.0", while 2.5 stays "2.5".
      const coin_count = Number.isInteger(coins) ? coins.toFixed(1) : String(coins)
      this.track('cvn_questionnaire_coins_earned', { ...this.customer, coin_count })
      this.earned.value = coins
      return
    }
    // Neither question, number nor answer has been touched here, so the customer can try again
    // from where they were.
    if (outcome.is !== 'done') {
      this.trackFailure('Error in save-user-response')
      return this.fail(outcome, errorKey)
    }
    return this.fetchAfter(questionId)
  }

  /** Asks for the question after an answered one until it comes: the answer is the bank's already. */
  private async fetchAfter(questionId: string): Promise<void> {
    // Only the fetch is repeated on failure. Going back to answer from here would save the same
    // answer twice.
    const reply = await this.ask(QuestionData, { productId: this.input.prodPackageId, questionId })
    if (reply.ok && reply.data) return this.show(reply.data, questionId)
    this.trackFailure('Error in getting question')
    const { title, description } = this.journey.settings.failure
    const answer = await this.askCustomer({
      title,
      description,
      primary: { label: 'ตกลง', key: errorKey },
      secondary: { label: leave },
      // What lies below is answered already.
      stays: true,
    })
    // Each retry is a new call with the same id, without a limit; the customer ends it by choosing
    // to leave.
    return answer === 'primary' ? this.fetchAfter(questionId) : this.input.done()
  }

  /** A question without a number means that there is none left: the first page tells how the day stands. */
  private show(question: Question, answered: string) {
    // This comes first, so an empty question never reaches the signals that the view draws.
    if (!question.questionId) {
      const { prodPackageId, customerId } = this.input
      const input = { prodPackageId, customerId }
      return void this.journey.navigator.replace(CorvaneQuestionnairePage, input)
    }
    // Only a question that follows an answer raises the count: after "1" the number goes from 1 to
    // 2, but a first question fetched by start leaves it.
    if (answered) this.number.value++
    this.question.value = question
    // The choice is only a place, so if kept it would tick whatever option stands there in the new
    // question. The text is emptied for the same reason.
    this.choice.value = undefined
    this.text.value = ''
  }

  goHome() {
    const { prodPackageId } = this.input
    void this.journey.navigator.reset(CorvaneLandingPage, { prodPackageId })
  }

  private trackFailure(error_msg: string) {
    this.track('cvn_questionnaire_connection_error', { ...this.customer, error_msg })
  }

  private get customer() {
    return { customer_id: this.input.customerId }
  }

  /** Where the customer is. */
  private get place() {
    // Tracks the bank's questionId, not the running number, and an empty text while there is no
    // question.
    return { ...this.customer, question_number: this.question.value?.questionId ?? '' }
  }
}

/**
 * Declared below the class, which works because its methods read these constants only when called,
 * after the module has loaded.
 */
const leave = 'ออกจากแบบสอบถาม'
const errorKey = 'loyalty.questionnaireErrorPage.Key'
