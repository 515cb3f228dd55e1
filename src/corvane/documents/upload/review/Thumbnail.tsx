import { useEffect, useRef } from 'preact/hooks'
import { type DocumentFile, extensionOf } from '../../../../journey/files/DocumentFile'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import css from './Thumbnail.module.css'

/** A photograph in small; a picture of a document in the place of any other. */
export function Thumbnail({ file }: { file: DocumentFile }) {
  const ref = useRef<HTMLCanvasElement>(null)
  useEffect(() => {
    const canvas = ref.current
    if (!canvas) return
    createImageBitmap(new Blob([file.bytes]), { resizeWidth: 400, resizeQuality: 'medium' }).then(
      (photo) => {
        canvas.width = photo.width
        canvas.height = photo.height
        canvas.getContext('2d')?.drawImage(photo, 0, 0)
        photo.close()
      },
      // One that can't be drawn is sent all the same; its name stands below.
      () => undefined,
    )
  }, [file])
  if (extensionOf(file.name).toLowerCase() === 'pdf') {
    return <img src={loyaltyPicture('placeholder_pdf')} alt="" class={css.thumbnail} />
  }
  return <canvas ref={ref} class={css.thumbnail} />
}
