import type { RemoteFiles } from '../platform/RemoteFiles'
import type { ReadableDocument } from '../ui/document/DocumentView'

/** What lies at an address of the web, be it a page or a PDF; nothing when there is none to read. */
export async function readPage(
  files: RemoteFiles,
  address = '',
): Promise<ReadableDocument | undefined> {
  const found = await files.find(address)
  if (!found?.length) return
  const text = new TextDecoder().decode(found)
  return text.startsWith('%PDF') ? { pdf: found } : { html: text, address }
}
