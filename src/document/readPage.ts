import type { RemoteFiles } from '../platform/RemoteFiles'
import type { ReadableDocument } from '../ui/document/DocumentView'

/** How a page says that it's written in the older Thai encoding. */
const oldThai = /<meta[^>]+charset=["']?(tis-620|windows-874|iso-8859-11)/i

/** What lies at an address of the web, be it a page or a PDF; nothing when there is none to read. */
export async function readPage(
  files: RemoteFiles,
  address = '',
): Promise<ReadableDocument | undefined> {
  const found = await files.find(address)
  if (!found?.length) return
  const utf8 = new TextDecoder().decode(found)
  const isOld = utf8.includes('\ufffd\ufffd') && oldThai.test(utf8)
  const text = isOld ? new TextDecoder('windows-874').decode(found) : utf8
  return text.startsWith('%PDF') ? { pdf: found } : { html: text, address }
}
