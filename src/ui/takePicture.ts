/** A point of a phone's screen is several dots. */
const sharpness = 2

/**
 * An element as a PNG file, laid out at the given width, with the looks that it has on the page. A hidden
 * element is drawn too, so that a page can give away what it doesn't show.
 */
export async function takePicture(element: HTMLElement, width: number) {
  const copy = copyWithSurroundings(element)
  const [looks] = await Promise.all([readLooks(), embedPictures(copy)])
  const height = await measure(copy, width)

  // A browser draws a page into a picture only by way of an SVG, which can't reach any other file.
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg')
  svg.setAttribute('viewBox', `0 0 ${width} ${height}`)
  svg.setAttribute('width', String(width * sharpness))
  svg.setAttribute('height', String(height * sharpness))
  svg.style.fontSize = getComputedStyle(document.documentElement).fontSize
  const page = document.createElementNS(svg.namespaceURI, 'foreignObject')
  page.setAttribute('width', '100%')
  page.setAttribute('height', '100%')
  const style = document.createElement('style')
  style.textContent = looks
  page.append(style, copy)
  svg.append(page)
  const picture = new Image()
  picture.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(svg))}`
  await picture.decode()

  const canvas = new OffscreenCanvas(width * sharpness, height * sharpness)
  const pen = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D
  pen.fillStyle = 'white'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(picture, 0, 0)
  const file = await canvas.convertToBlob()
  return new Uint8Array(await file.arrayBuffer())
}

/** What lies around an element gives it its colours and letters; here it takes no room itself. */
function copyWithSurroundings(element: HTMLElement) {
  let copy = element.cloneNode(true) as HTMLElement
  copy.hidden = false
  let around = element.parentElement
  while (around && around !== document.documentElement) {
    const shell = around.cloneNode() as HTMLElement
    shell.style.display = 'contents'
    shell.append(copy)
    copy = shell
    around = around.parentElement
  }
  // A key stands for one element of the page.
  for (const keyed of copy.querySelectorAll('[data-key]')) keyed.removeAttribute('data-key')
  return copy
}

/** The styles as they were written. What the browser makes of them lacks each shorthand that a `var()` is in. */
async function readLooks() {
  const sheets = Array.from(document.styleSheets, async ({ href, ownerNode }) => {
    const text = href ? await (await fetch(href)).text() : (ownerNode?.textContent ?? '')
    return holdFiles(text, href ?? document.baseURI)
  })
  return (await Promise.all(sheets)).join('\n')
}

/** Puts the pictures that an element names into its copy itself. */
async function embedPictures(copy: HTMLElement) {
  const pictures = Array.from(
    copy.querySelectorAll<HTMLImageElement>('img[src]'),
    async (picture) => {
      picture.src = await readFile(picture.src)
      // One that is missing is missing on the page too.
      await picture.decode().catch(() => undefined)
    },
  )
  const styled = copy.querySelectorAll<HTMLElement>('[style*="url("]')
  const styles = Array.from(styled, async ({ style }) => {
    style.cssText = await holdFiles(style.cssText, document.baseURI)
  })
  await Promise.all([...pictures, ...styles])
}

/** Styles that hold the letters and pictures that they name. */
async function holdFiles(styles: string, base: string) {
  const address = /url\((["']?)(.+?)\1\)/g
  const files = await Promise.all(
    Array.from(styles.matchAll(address), ([, , name = '']) => readFile(new URL(name, base).href)),
  )
  return styles.replace(address, () => `url("${files.shift()}")`)
}

/** A file as an address that holds it; empty when there is none. */
async function readFile(address: string) {
  if (address.startsWith('data:')) return address
  const answer = await fetch(address).catch(() => undefined)
  if (!answer?.ok) return ''
  const file = await answer.blob()
  return new Promise<string>((resolve) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.readAsDataURL(file)
  })
}

async function measure(copy: HTMLElement, width: number) {
  const room = document.createElement('div')
  room.style.cssText = `position: fixed; visibility: hidden; width: ${width}px`
  room.append(copy)
  document.documentElement.append(room)
  try {
    // Only what is laid out asks for its letters.
    room.getBoundingClientRect()
    await document.fonts.ready
    return Math.ceil(room.getBoundingClientRect().height)
  } finally {
    room.remove()
  }
}
