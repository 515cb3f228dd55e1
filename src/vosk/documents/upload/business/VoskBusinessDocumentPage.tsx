import { useStateHolder } from '../../../../journey/PageHolder'
import { Button } from '../../../../ui/Button'
import { BankText } from '../../../parts/BankText'
import { pictureAddress } from '../../../parts/pictures'
import { VoskPage } from '../../../parts/VoskPage'
import { type BusinessInput, VoskBusinessDocumentHolder } from './VoskBusinessDocumentHolder'
import css from './VoskBusinessDocumentPage.module.css'

const key = 'voskBusinessDocumentKey'

export function VoskBusinessDocumentPage(input: BusinessInput) {
  const holder = useStateHolder(VoskBusinessDocumentHolder, input)
  const advice = holder.advice.value
  return (
    <VoskPage
      title="ภาพถ่ายกิจการ"
      keys={{ page: key }}
      back={{ run: () => input.done() }}
      chat="business_document"
      footer={
        holder.ready.value && (
          <Button label="ถัดไป" onClick={() => holder.next()} dataKey={`${key}.buttonNext`} />
        )
      }
    >
      {advice?.photoDescriptionList?.map(({ textArea }) => (
        <BankText html={textArea} class={css.text} dataKey={`${key}.photoDescription`} />
      ))}
      {advice?.businessPhotoAroundList?.map(({ name = '', description, remark, photoList }) => {
        const front = name === 'business_photo_front'
        const side = front ? 'front' : 'around'
        const start = `${key}.image_${side}-${name}${front ? '-' : ''}`
        return (
          <section class={css.group}>
            <BankText html={description} class={css.text} dataKey={`${key}.description_${side}`} />
            <BankText html={remark} class={css.text} dataKey={`${key}.remark_${side}`} />
            {photoList?.map((photo) => (
              <img
                class={css.photo}
                src={pictureAddress(photo)}
                alt=""
                data-key={start + (photo.filename ?? '')}
              />
            ))}
          </section>
        )
      })}
    </VoskPage>
  )
}
