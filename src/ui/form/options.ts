/** What a customer may choose, and how they read it. */
export interface Option<Value> {
  value: Value
  label: string
  dataKey?: string
}

/** A choice as the bank knows it, by its code. It keeps its name also while the list isn't there. */
export interface Choice {
  /** Empty for a name that was typed and isn't in the list. */
  code: string
  label: string
}

/** A list that is there, or that is fetched when the customer wants it. Without an answer it's empty. */
export type Choices = readonly Choice[] | (() => Promise<readonly Choice[] | undefined>)

/** Fetches a list when it's first wanted, and keeps it. One that couldn't be had is fetched again. */
export function fetchOnce<One extends Choice>(fetch: () => Promise<readonly One[]>) {
  let list: Promise<readonly One[]> | undefined
  return async () => {
    list ??= fetch()
    const choices = await list
    if (!choices.length) list = undefined
    return choices
  }
}

export async function readChoices(choices: Choices) {
  return (typeof choices === 'function' ? await choices() : choices) ?? []
}
