import { useEffect, useRef } from 'preact/hooks'

interface PhotoProps {
  bytes: Uint8Array<ArrayBuffer>
  class?: string
  dataKey?: string
}

/** A picture file of the customer's, drawn no larger than it's seen. One that can't be drawn leaves its place empty. */
export function Photo({ bytes, dataKey, ...looks }: PhotoProps) {
  const ref = useRef<HTMLCanvasElement>(null)
  useEffect(() => {
    const canvas = ref.current
    if (!canvas) return
    const resizeWidth = canvas.clientWidth * devicePixelRatio || 400
    createImageBitmap(new Blob([bytes]), { resizeWidth, resizeQuality: 'medium' }).then(
      (photo) => {
        canvas.width = photo.width
        canvas.height = photo.height
        canvas.getContext('2d')?.drawImage(photo, 0, 0)
        photo.close()
      },
      () => undefined,
    )
  }, [bytes])
  return <canvas ref={ref} {...looks} data-key={dataKey} />
}
