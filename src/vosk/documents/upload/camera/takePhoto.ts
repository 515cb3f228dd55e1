interface Box {
  x: number
  y: number
  width: number
  height: number
}

/** The part of the camera's picture that fills a view, when its middle is shown so many times larger. */
function shownPart(
  picture: { width: number; height: number },
  view: { width: number; height: number },
  zoom: number,
): Box {
  const scale = Math.max(view.width / picture.width, view.height / picture.height) * zoom
  const [width, height] = [view.width / scale, view.height / scale]
  return { x: (picture.width - width) / 2, y: (picture.height - height) / 2, width, height }
}

/** Where in the camera's picture the customer taps, from 0 to 1 on each side. */
export function placeOfTap(
  { clientX, clientY }: Pick<MouseEvent, 'clientX' | 'clientY'>,
  video: Pick<HTMLVideoElement, 'videoWidth' | 'videoHeight'>,
  view: Pick<HTMLElement, 'getBoundingClientRect'>,
  zoom: number,
) {
  const seen = view.getBoundingClientRect()
  const picture = { width: video.videoWidth, height: video.videoHeight }
  const part = shownPart(picture, seen, zoom)
  return {
    x: (part.x + ((clientX - seen.x) / seen.width) * part.width) / picture.width,
    y: (part.y + ((clientY - seen.y) / seen.height) * part.height) / picture.height,
  }
}

/** What the customer sees of the camera, as a JPEG file. What lies under `cover` isn't in it. */
export async function takePhoto(
  video: HTMLVideoElement,
  view: HTMLElement,
  { zoom = 1, cover }: { zoom?: number; cover?: HTMLElement | null },
) {
  const seen = view.getBoundingClientRect()
  const picture = { width: video.videoWidth, height: video.videoHeight }
  const { x, y, width, height } = shownPart(picture, seen, zoom)
  const canvas = new OffscreenCanvas(Math.round(width), Math.round(height))
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('There is nothing to draw on.')
  pen.drawImage(video, x, y, width, height, 0, 0, canvas.width, canvas.height)
  if (cover !== undefined) {
    const place = cover?.getBoundingClientRect()
    if (!place?.width || !place.height) throw new Error('The cover has no place.')
    const scale = canvas.width / seen.width
    pen.fillStyle = 'white'
    pen.fillRect(
      (place.x - seen.x) * scale,
      (place.y - seen.y) * scale,
      place.width * scale,
      place.height * scale,
    )
  }
  const file = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.92 })
  return new Uint8Array(await file.arrayBuffer())
}
