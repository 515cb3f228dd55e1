/**
 * Draws a tilted sheet of paper with a number, the time and grey bars for text, and returns it as
 * a JPEG file; the counter lasts as long as the page.
 */
let taken = 0

/** A photograph of a document, as a camera would take it: no two are alike. */
export async function drawPhoto() {
  const number = ++taken
  const canvas = new OffscreenCanvas(1200, 1600)
  const pen = canvas.getContext('2d')
  if (!pen) throw 'failed'
  pen.fillStyle = '#6d5b4b'
  pen.fillRect(0, 0, 1200, 1600)
  pen.translate(600, 800)
  // Turns about the canvas centre, in radians: photo 1 by -0.02, photo 4 by 0.04, photo 5 by
  // -0.04.
  pen.rotate((number % 5) * 0.02 - 0.04)
  pen.fillStyle = '#fbfaf6'
  pen.fillRect(-480, -660, 960, 1320)
  pen.fillStyle = '#333'
  pen.font = '600 64px sans-serif'
  pen.fillText(`Document ${number}`, -400, -520)
  pen.font = '36px sans-serif'
  pen.fillText(new Date().toLocaleString('en'), -400, -450)
  pen.fillStyle = '#c9c6cd'
  for (let line = 0; line < 14; line++) {
    // Bar widths repeat as 800, 670, 540 and 410.
    pen.fillRect(-400, -360 + line * 66, 800 - (line % 4) * 130, 18)
  }
  const photo = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.85 })
  return new File([photo], `photo-${number}.jpg`, { type: photo.type })
}
