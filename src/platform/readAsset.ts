/** Reads a text that the bank ships beside the bundle; nothing when it isn't there. */
export async function readAsset(path: string) {
  // Some web views break the connection when a file is missing.
  const answer = await fetch(path).catch(() => undefined)
  return answer?.ok ? answer.text() : undefined
}
