import { useStateHolder } from '../../../../journey/PageHolder'
import { useBack } from '../../../../ui/Screens'
import { CameraView } from './CameraView'
import { IdCardView } from './IdCardView'
import { type TakePhotoInput, VoskTakePhotoHolder } from './VoskTakePhotoHolder'

/** The module's own camera. */
export function VoskTakePhotoPage(input: TakePhotoInput) {
  const holder = useStateHolder(VoskTakePhotoHolder, input)
  useBack(() => holder.back())
  return holder.isIdCard ? <IdCardView holder={holder} /> : <CameraView holder={holder} />
}
