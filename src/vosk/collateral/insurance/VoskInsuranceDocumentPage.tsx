import { useStateHolder } from '../../../journey/PageHolder'
import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import { EnclosedPdf } from '../../parts/EnclosedPdf'
import { VoskPage } from '../../parts/VoskPage'
import {
  type InsuranceDocumentInput,
  VoskInsuranceDocumentHolder,
} from './VoskInsuranceDocumentHolder'

const title = 'รายละเอียดผลิตภัณฑ์'

/** Shows what an insurance covers, to read and to keep. */
export function VoskInsuranceDocumentPage(input: InsuranceDocumentInput) {
  const holder = useStateHolder(VoskInsuranceDocumentHolder, input)
  return (
    <VoskPage
      title={title}
      dataKey="app_bar"
      headingKey={holder.readable.value ? 'app_bar_title' : 'fullErrorPageTitle'}
      back={{ key: 'app_bar_back', run: () => input.done() }}
      actions={
        holder.readable.value && (
          <button
            type="button"
            aria-label="ดาวน์โหลด"
            onClick={() => holder.save()}
            data-key="app_bar_download"
          >
            <Icon src={icon('download')} />
          </button>
        )
      }
      grey
    >
      <EnclosedPdf
        label={title}
        pdf={holder.pdf}
        onFail={() => {
          holder.readable.value = false
        }}
        keys={{
          empty: 'full_error',
          picture: 'full_error_img',
          title: 'full_error_title',
          description: 'fullErrorDesc',
        }}
      />
    </VoskPage>
  )
}
