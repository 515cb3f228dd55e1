/** The name under which a PDF is saved: that of its address, made different each time. */
export function nameFile(address: string) {
  const served = decode(new URL(address).pathname.split('/').at(-1) ?? '').replace(/[/\\]/g, '_')
  const dot = served.lastIndexOf('.')
  const end = dot > 0 ? dot : served.length
  return `${served.slice(0, end)}-${Date.now()}.pdf`
}

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
