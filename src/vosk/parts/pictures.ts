/** A picture of the home loan's own kit. */
export function picture(name: string) {
  return `packages/vosk/lib/assets/images/${name}.svg`
}

interface EncodedFile {
  mimeType?: string
  data?: string
}

/** A picture that came inside a reply, as an address that holds it; nothing when there is none. */
export function pictureAddress(file: EncodedFile | undefined) {
  const data = file?.data?.replace(/\s/g, '')
  return data ? `data:${file?.mimeType || 'image/png'};base64,${data}` : undefined
}
