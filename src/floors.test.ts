import { expect, test } from 'vitest'

/** From the ground up. A folder knows those on lower floors, and none beside it or above. */
const floors = [
  ['platform', 'text'],
  ['api', 'ui'],
  ['journey'],
  ['document', 'statement'],
  ['qmt', 'corvane', 'vosk'],
  ['shell'],
]
const floorOf = (folder: string) => floors.findIndex((folders) => folders.includes(folder))

test('no folder knows one beside it or above', () => {
  const files = import.meta.glob<string>('./*/**/*.{ts,tsx}', {
    query: '?raw',
    import: 'default',
    eager: true,
  })
  const wrong = Object.entries(files).flatMap(([file, code]) => {
    const folder = file.split('/')[1] ?? ''
    const known = code.matchAll(/(?:from |import |import\()'(?:\.\.\/)+(\w+)\//g)
    const borders = Array.from(known, ([, other = '']) => other).filter(
      (other) => floorOf(other) >= floorOf(folder) && other !== folder && floorOf(other) >= 0,
    )
    return borders.map((other) => `${file} knows ${other}`)
  })
  expect(wrong).toEqual([])
})
