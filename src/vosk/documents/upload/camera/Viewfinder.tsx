import type { ComponentChildren, RefObject } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import { Photo } from '../../../../ui/Photo'
import css from './camera.module.css'
import { placeOfTap } from './takePhoto'
import type { VoskTakePhotoHolder } from './VoskTakePhotoHolder'

interface ViewfinderProps {
  holder: VoskTakePhotoHolder
  view: RefObject<HTMLElement | null>
  video: RefObject<HTMLVideoElement | null>
  zoom?: number
  /** Lies over the picture. */
  children?: ComponentChildren
}

/** What the camera sees, or the photo that was taken of it. */
export function Viewfinder({ holder, view, video, zoom = 1, children }: ViewfinderProps) {
  const camera = holder.camera.value
  const photo = holder.photo.value
  useLayoutEffect(() => {
    if (video.current) video.current.srcObject = camera ?? null
  }, [camera])
  const onPointerDown = (tap: MouseEvent) => {
    const { current: film } = video
    const { current: seen } = view
    if (film && seen && !photo) void holder.lookAt(placeOfTap(tap, film, seen, zoom))
  }
  return (
    <main
      class={css.view}
      ref={view}
      onPointerDown={onPointerDown}
      data-key="takePhoto.cameraPreview"
    >
      <video
        ref={video}
        style={{ scale: zoom }}
        hidden={!!photo}
        autoplay
        playsInline
        muted
        onPlaying={() => {
          holder.ready.value = true
        }}
      />
      {photo && <Photo bytes={photo.bytes} class={css.photo} dataKey="takePhoto.previewImage" />}
      {children}
    </main>
  )
}
