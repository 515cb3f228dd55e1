import type { PickedFile, Platform } from '../../../../platform/platform'
import { type DocumentFile, extensionOf } from '../document'

const mostBytes = 9 * 1024 * 1024

/** What a file of each kind begins with. */
const beginnings: Partial<Record<string, number[]>> = {
  jpg: [0xff, 0xd8],
  jpeg: [0xff, 0xd8],
  pdf: [0x25, 0x50, 0x44, 0x46],
}

/** Reads a file that the customer picked; nothing when the bank wouldn't take it. */
export async function readDocument(
  platform: Platform,
  { file, name, size }: PickedFile,
): Promise<DocumentFile | undefined> {
  const beginning = beginnings[extensionOf(name).toLowerCase()]
  if (!beginning || size > mostBytes) return
  const bytes = await platform.readFile(file)
  const fits = bytes.length <= mostBytes && beginning.every((byte, place) => bytes[place] === byte)
  return fits ? { name, bytes } : undefined
}
