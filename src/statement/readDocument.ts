/*
 * Turns terms into something DocumentView can show, choosing by `contentSource` between text they
 * hold and a file to fetch.
 */
import type { Journey } from '../journey/Journey'
import type { ReadableDocument } from '../ui/document/DocumentView'
import type { Terms } from './terms'

/** The document that terms hold, or name by its address; nothing when there is none to read. */
export async function readDocument(
  { files, settings: { addresses } }: Journey,
  { contentSource, content, path, pdfPath }: Terms,
): Promise<ReadableDocument | undefined> {
  // A missing address, one that isn't https, a failed read and a status other than 200 all end as
  // undefined, so callers need no catch.
  const read = async (address = '') => {
    if (!address.startsWith('https://')) return
    const file = await files.read(address).catch(() => undefined)
    return file?.status === 200 ? file.body : undefined
  }
  const readPage = async (address?: string) => {
    // Decoding undefined gives an empty string, so a failed read and an empty page both count as
    // no document.
    const html = new TextDecoder().decode(await read(address))
    return html ? { html, address } : undefined
  }
  switch (contentSource) {
    case 'HTML_TEXT':
    case 'HTML_CACHE':
      return content ? { html: content } : undefined
    case 'EXTERNAL':
      return readPage(path)
    case 'STATIC_CONTENT':
      return readPage(path && addresses.files + path)
    case 'PDF': {
      const pdf = await read(pdfPath && addresses.files + pdfPath)
      return pdf && { pdf }
    }
  }
}
