/** Enough to read a document that fills the picture. */
const quality = 0.85
const smallest = 480
/** A usual photograph has as many. A larger one fills a small phone's memory. */
const mostPixels = 12_500_000

/** A picture as a JPEG file of at most so many bytes, upright and on white. Rejects when it can't be read. */
export async function fitPicture(bytes: Uint8Array<ArrayBuffer>, mostBytes: number) {
  const photo = await createImageBitmap(new Blob([bytes]))
  try {
    const first = Math.min(1, Math.sqrt(mostPixels / (photo.width * photo.height)))
    for (let scale = first; photo.width * scale > smallest || scale === first; scale *= 0.75) {
      const canvas = new OffscreenCanvas(
        Math.round(photo.width * scale),
        Math.round(photo.height * scale),
      )
      const pen = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D
      pen.fillStyle = 'white'
      pen.fillRect(0, 0, canvas.width, canvas.height)
      pen.drawImage(photo, 0, 0, canvas.width, canvas.height)
      const file = await canvas.convertToBlob({ type: 'image/jpeg', quality })
      if (file.size <= mostBytes) return new Uint8Array(await file.arrayBuffer())
    }
  } finally {
    photo.close()
  }
  throw new Error('The picture stays too large.')
}
