import { documentTime } from '../../../platform/RemoteFiles'
import { BankText } from '../../parts/BankText'
import { pictureAddress } from '../../parts/pictures'
import { ReadButton } from '../../parts/ReadButton'
import { useAnswer } from '../../parts/useAnswer'
import { VoskPage } from '../../parts/VoskPage'
import { inquiryVOSKCollateralLifeInsuranceDetail } from './operations'
import { VoskInsuranceDocumentPage } from './VoskInsuranceDocumentPage'
import css from './VoskLifeInsurancePage.module.css'

/** Tells what the credit life insurance covers. */
export function VoskLifeInsurancePage({ done }: { done(): void }) {
  const { answer, journey } = useAnswer({
    operation: inquiryVOSKCollateralLifeInsuranceDetail,
    args: ({ productType }) => ({ productType }),
    timeout: documentTime,
    popupKeys: {
      title: 'error_dialog_title_text',
      description: 'error_dialog_content_text',
      button: 'error_dialog_action',
    },
    missed: () => done(),
  })
  const readDocument = () =>
    journey.navigator.push(VoskInsuranceDocumentPage, { file: answer?.contents?.file?.data })
  return (
    <VoskPage
      title="รายละเอียดความคุ้มครอง"
      headingKey="app_bar_title"
      back={{ key: 'app_bar_back_button', run: () => done() }}
    >
      {answer && (
        <div class={css.texts}>
          <img
            src={pictureAddress(answer.photo)}
            alt=""
            data-key="collateral-life-insurance-detail/header"
          />
          {answer.name && <h2 data-key="header_introduction">{answer.name}</h2>}
          <BankText html={answer.description} dataKey="life_insurance_html" />
          {answer.remark && (
            <ReadButton html={answer.remark} onClick={readDocument} dataKey="hyper_link" />
          )}
        </div>
      )}
    </VoskPage>
  )
}
