import { type DocumentFile, extensionOf } from '../../../../journey/files/DocumentFile'
import { Photo } from '../../../../ui/Photo'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import css from './Thumbnail.module.css'

/** A photograph in small; a picture of a document in the place of any other. */
export function Thumbnail({ file }: { file: DocumentFile }) {
  if (extensionOf(file.name).toLowerCase() === 'pdf') {
    return <img src={loyaltyPicture('placeholder_pdf')} alt="" class={css.thumbnail} />
  }
  return <Photo bytes={file.bytes} class={css.thumbnail} />
}
