import { signal } from '@preact/signals'
import { PageHolder } from '../../../journey/PageHolder'
import type { CorvaneJourney } from '../../CorvaneJourney'
import { CorvaneDocumentUploadEntryPage, CorvaneLandingPage } from '../../doors'
import { CorvanePrivacyNoticePage } from '../privacy/CorvanePrivacyNoticePage'
import { CorvaneQuestionPage } from './CorvaneQuestionPage'
import { QuestionConfiguration, QuestionDailyQuota, QuestionData } from './operations'
import type { Questions } from './questions'

export interface QuestionnaireInput {
  prodPackageId: string
  customerId: string
  done(): void
}

export class CorvaneQuestionnaireHolder extends PageHolder<CorvaneJourney, QuestionnaireInput> {
  /** Whether there are questions left today; nothing until the bank has answered. */
  readonly open = signal<boolean | undefined>(undefined)
  private questions: Questions = { coins: {} }

  override async start() {
    const productId = this.input.prodPackageId
    const [quota, configuration, first] = await this.during(() =>
      this.journey.api.together((call) =>
        Promise.all([
          call(QuestionDailyQuota, { productId }),
          call(QuestionConfiguration, { productId }),
          call(QuestionData, { productId, questionId: '' }),
        ]),
      ),
    )
    if (!quota.ok) {
      const error_msg = 'Error in loading quota status'
      this.track('cvn_questionnaire_connection_error', { ...this.customer, error_msg })
      await this.fail(quota, 'loyalty.quotaStatusErrorPage.Key')
      return this.input.done()
    }
    const { dailyQuestionLimit, coinsMapping = {} } = configuration.data ?? {}
    this.questions = { limit: dailyQuestionLimit, coins: coinsMapping, first: first.data }
    this.open.value = !quota.data?.isQuotaCompleted && first.data?.questionId !== ''
    const event = this.open.value ? 'cvn_questionnaire_start' : 'cvn_questionnaire_task_complete'
    this.track(event, this.customer)
  }

  /** Shows the first question. */
  begin() {
    const { done: _close, ...input } = this.input
    void this.journey.navigator.replace(CorvaneQuestionPage, { ...input, ...this.questions })
  }

  readPrivacyNotice() {
    void this.journey.navigator.push(CorvanePrivacyNoticePage, {})
  }

  /** The customer wants to earn coins in another way. */
  uploadDocuments() {
    const { customerId, prodPackageId } = this.input
    void this.journey.navigator.push(CorvaneDocumentUploadEntryPage, {
      customerId,
      productId: prodPackageId,
      customerName: this.journey.session.profileName,
    })
  }

  goHome() {
    const { prodPackageId } = this.input
    void this.journey.navigator.reset(CorvaneLandingPage, { prodPackageId })
  }

  private get customer() {
    return { customer_id: this.input.customerId }
  }
}
