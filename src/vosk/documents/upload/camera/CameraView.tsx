import { useRef } from 'preact/hooks'
import { Icon } from '../../../../ui/Icon'
import { icon } from '../../../../ui/pictures'
import { picture } from '../../../parts/pictures'
import css from './camera.module.css'
import { takePhoto } from './takePhoto'
import { useZoom } from './useZoom'
import { Viewfinder } from './Viewfinder'
import type { VoskTakePhotoHolder } from './VoskTakePhotoHolder'

/** For everything but an ID card: either camera, with its light, and closer. */
export function CameraView({ holder }: { holder: VoskTakePhotoHolder }) {
  const view = useRef<HTMLElement>(null)
  const video = useRef<HTMLVideoElement>(null)
  const { zoom, gestures } = useZoom()
  const ready = holder.ready.value
  const taken = holder.photo.value !== undefined
  const press = () => {
    const { current: film } = video
    const { current: seen } = view
    if (film && seen) void holder.take(() => takePhoto(film, seen, { zoom }))
  }
  return (
    <div class={css.screen}>
      <div class={css.top}>
        <button
          type="button"
          aria-label="ย้อนกลับ"
          onClick={() => holder.back()}
          data-known="back"
          data-key="takePhoto.backButton"
        >
          <Icon src={icon('arrow_left')} />
        </button>
        {holder.hasLight && !taken && (
          <button
            type="button"
            aria-label="แฟลช"
            aria-pressed={holder.light.value}
            onClick={() => holder.switchLight()}
            data-key="takePhoto.flashButton"
          >
            <Icon src={picture(holder.light.value ? 'ic_flash_on' : 'ic_flash_off')} />
          </button>
        )}
      </div>
      <div class={css.touch} {...(taken ? {} : gestures)}>
        <Viewfinder holder={holder} view={view} video={video} zoom={zoom} />
      </div>
      <div class={css.worded}>
        {taken ? (
          <>
            <button type="button" onClick={() => holder.retake()} data-key="takePhoto.retakeButton">
              ถ่ายใหม่
            </button>
            <span />
            <button type="button" onClick={() => holder.use()} data-key="takePhoto.usePhotoButton">
              ใช้รูปภาพ
            </button>
          </>
        ) : (
          <>
            <span />
            <div class={css.capture}>
              <span>รูปภาพ</span>
              <button
                type="button"
                class={css.shutter}
                aria-label="ถ่ายภาพ"
                disabled={!ready}
                onClick={press}
                data-key="takePhoto.captureButton"
              />
            </div>
            <button
              type="button"
              aria-label="สลับกล้อง"
              onClick={() => holder.turn()}
              data-key="takePhoto.switchCameraButton"
            >
              <Icon src={picture('ic_switch_camera')} size={32} />
            </button>
          </>
        )}
      </div>
    </div>
  )
}
