/** Reads a text that the bank ships beside the bundle; nothing when it isn't there. */
export async function readAsset(path: string) {
  const answer = await fetch(path)
  return answer.ok ? answer.text() : undefined
}
