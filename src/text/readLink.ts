/** The parts of a link that names a page. Browsers disagree about addresses of unknown schemes. */
export function readLink(link: string) {
  const [, host = '', path = '', parameters = ''] =
    /^\w+:\/\/([^/?#]*)([^?#]*)([^#]*)/.exec(link) ?? []
  // The host adds "?inApp=1", also to a link that has a query.
  const query = new URLSearchParams(parameters.replaceAll('?inApp=', '&inApp='))
  query.delete('inApp')
  return { host, path, query }
}
