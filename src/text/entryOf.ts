/** What a table has for a text from outside: nothing for "constructor", which every object answers to. */
export function entryOf<Entry>(table: Partial<Record<string, Entry>>, name: string) {
  return Object.hasOwn(table, name) ? table[name] : undefined
}
