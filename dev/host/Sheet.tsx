import type { ComponentChild } from 'preact'

/** A page of the phone over the module, which waits for the person. */
export interface Sheet {
  title: string
  view?: ComponentChild
  choices: readonly string[]
  choose(choice: string): void
}

/** Shows a sheet; resolves with what the person chose. */
export type Ask = <Choice extends string>(
  title: string,
  choices: readonly Choice[],
  view?: (choose: (choice: Choice) => void) => ComponentChild,
) => Promise<Choice>

export function SheetView({ title, view, choices, choose }: Sheet) {
  return (
    <div class="elsewhere">
      <p>{title}</p>
      {view}
      {choices.map((choice) => (
        <button type="button" onClick={() => choose(choice)}>
          {choice}
        </button>
      ))}
    </div>
  )
}
