/**
 * Resolves with the work, and not before half a second is over. The second of two quick taps is no wish of its own:
 * it falls on the cover, which stays that long.
 */
export async function outlastTwoTaps<T>(work: Promise<T>) {
  const [result] = await Promise.all([work, new Promise((end) => setTimeout(end, 500))])
  return result
}
