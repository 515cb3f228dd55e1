/** A file that the bank takes. */
export interface DocumentFile {
  name: string
  bytes: Uint8Array<ArrayBuffer>
}

export function extensionOf(name: string) {
  return name.slice(name.lastIndexOf('.') + 1)
}
