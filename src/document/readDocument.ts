import type { Journey } from '../journey/Journey'
import type { ReadableDocument } from '../ui/document/DocumentView'
import { readPage } from './readPage'
import type { Terms } from './terms'

/** The document that terms hold, or name by its address; nothing when there is none to read. */
export async function readDocument(
  { files, log, settings: { addresses } }: Journey,
  { contentSource, content, path, pdfPath }: Terms,
): Promise<ReadableDocument | undefined> {
  switch (contentSource) {
    case 'HTML_TEXT':
    case 'HTML_CACHE':
      return content ? { html: content } : undefined
    case 'EXTERNAL':
      return readPage(files, path)
    case 'STATIC_CONTENT':
      return readPage(files, path && addresses.files + path)
    case 'PDF': {
      const pdf = pdfPath && (await files.find(addresses.files + pdfPath))
      return pdf ? { pdf } : undefined
    }
    default:
      log.reportUnknown('contentSource')
  }
}
