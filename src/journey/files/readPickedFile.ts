import type { PickedFile, Platform } from '../../platform/platform'
import { type DocumentFile, extensionOf } from './DocumentFile'

/** What a file of each kind begins with. */
const beginnings = {
  jpg: [0xff, 0xd8],
  jpeg: [0xff, 0xd8],
  png: [0x89, 0x50, 0x4e, 0x47],
  pdf: [0x25, 0x50, 0x44, 0x46],
}
/** Some programs write something in front of a PDF. Where it may begin, in bytes. */
const latestPdf = 1024

/** Reads a file that the customer picked; nothing when it is of no such kind, or larger than `mostBytes`. */
export async function readPickedFile(
  platform: Platform,
  { file, name, size }: PickedFile,
  kinds: readonly (keyof typeof beginnings)[],
  mostBytes: number,
): Promise<DocumentFile | undefined> {
  const extension = extensionOf(name)
  const named = kinds.find((kind) => kind === extension.toLowerCase())
  if (!named || size > mostBytes) return
  const bytes = await platform.readFile(file)
  if (bytes.length > mostBytes) return
  const isOf = (kind: keyof typeof beginnings) =>
    bytes
      .subarray(0, kind === 'pdf' ? latestPdf : 1)
      .some((_byte, start) => beginnings[kind].every((byte, at) => bytes[start + at] === byte))
  if (isOf(named)) return { name, bytes }
  // A picture is a picture under the name of another kind, too. The bank goes by the ending.
  const kind = named !== 'pdf' && kinds.find((kind) => kind !== 'pdf' && isOf(kind))
  return kind ? { name: name.slice(0, -extension.length) + kind, bytes } : undefined
}
