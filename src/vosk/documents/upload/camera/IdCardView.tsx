import { useEffect, useRef, useState } from 'preact/hooks'
import { Icon } from '../../../../ui/Icon'
import { icon } from '../../../../ui/pictures'
import { picture } from '../../../parts/pictures'
import css from './camera.module.css'
import { takePhoto } from './takePhoto'
import { Viewfinder } from './Viewfinder'
import type { VoskTakePhotoHolder } from './VoskTakePhotoHolder'

/** The customer holds the phone on its side, and the card fills a frame. */
export function IdCardView({ holder }: { holder: VoskTakePhotoHolder }) {
  const view = useRef<HTMLElement>(null)
  const video = useRef<HTMLVideoElement>(null)
  const cover = useRef<HTMLDivElement>(null)
  const [hinting, setHinting] = useState(true)
  const ready = holder.ready.value
  const taken = holder.photo.value !== undefined
  useEffect(() => {
    if (!ready) return
    const clock = setTimeout(() => setHinting(false), 4000)
    return () => clearTimeout(clock)
  }, [ready])

  const press = () => {
    const { current: film } = video
    const { current: seen } = view
    if (taken) void holder.use()
    else if (film && seen) void holder.take(() => takePhoto(film, seen, { cover: cover.current }))
  }
  return (
    // The photo counts as new, so that no finger sends it unseen.
    <div class={css.screen} key={String(taken)}>
      <Viewfinder holder={holder} view={view} video={video}>
        <div class={css.card} data-key="takePhoto.idCardFrame">
          <div class={css.chip} />
          <div class={css.emblem} />
          <div class={css.portrait} />
          {!taken && <div class={css.cover} ref={cover} />}
          <p>
            {taken
              ? 'หากข้อมูลชัดเจนแล้ว แตะที่เครื่องหมายถูกเพื่อเลือกใช้ภาพนี้'
              : 'วางบัตรให้อยู่ในกรอบ แถบสีขาวปิดทับข้อมูลศาสนา และกดถ่ายภาพ'}
          </p>
        </div>
        {hinting && (
          <div class={css.hint}>
            <img src={picture('take_photo_cid_hint')} alt="" data-key="takePhoto.hintImage" />
            <h1 data-key="takePhoto.hintTitle">หมุนหน้าจอให้อยู่ในแนวนอน</h1>
            <p data-key="takePhoto.hintDescription">เตรียมบัตรประชาชน และแตะที่รูปกล้องเพื่อเริ่มถ่ายภาพ</p>
          </div>
        )}
      </Viewfinder>
      <div class={`${css.bar} ${css.sideways}`}>
        {taken ? (
          <button type="button" onClick={() => holder.retake()} data-key="takePhoto.retakeButton">
            ถ่ายใหม่
          </button>
        ) : (
          <span />
        )}
        <button
          type="button"
          class={taken ? css.accept : css.shutter}
          aria-label={taken ? 'ใช้รูปภาพ' : 'ถ่ายภาพ'}
          disabled={!taken && (hinting || !ready)}
          // A second tap at once was meant for the photo, and not for sending it.
          onClick={({ detail }) => detail < 2 && press()}
          data-key="takePhoto.captureButton"
        />
        <button
          type="button"
          aria-label="ปิด"
          onClick={() => holder.back()}
          data-key="takePhoto.closeButton"
        >
          <Icon src={icon('close')} />
        </button>
      </div>
    </div>
  )
}
