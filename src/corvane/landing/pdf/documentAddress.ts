/** Where the document of a link lies: anywhere on the web, or below the bank's own files. */
export function documentAddress(files: string, { url, fullUrl }: { url: string; fullUrl: string }) {
  const home = fullUrl ? 'https:' : files.replace(/\/*$/, '/')
  const given = fullUrl || url.replace(/^\/+/, '')
  const base = fullUrl ? undefined : home
  if (!URL.canParse(given, base)) return
  const { href } = new URL(given, base)
  return href.startsWith(fullUrl ? home : new URL(home).href) ? href : undefined
}
