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
const floorOf = (folder = '') => floors.findIndex((folders) => folders.includes(folder))

/** The journeys whose stages are loaded one by one, and the folders in them that all stages stand on. */
const staged: Record<string, string[]> = { corvane: ['parts'], vosk: ['parts', 'address'] }

const files = import.meta.glob<string>('./*/**/*.{ts,tsx}', {
  query: '?raw',
  import: 'default',
  eager: true,
})

/** The folders of each file and of what it imports, counted from here. */
const imports = Object.entries(files).flatMap(([file, code]) => {
  const found = code.matchAll(/(import type [^;']*?)?\b(from |import |import\()'(\.[^']+)'/g)
  return Array.from(found, ([, type, how, path = '']) => {
    const known = new URL(path, `file:${file.slice(1)}`).pathname
    const loads = !type && how !== 'import('
    return { file, known, loads, from: foldersOf(file.slice(1)), to: foldersOf(known) }
  })
})

function foldersOf(path: string) {
  return path.split('/').slice(1, -1)
}

const tell = ({ file, known }: (typeof imports)[number]) => `${file} knows ${known}`

test('no folder knows one beside it or above', () => {
  const wrong = imports.filter(({ from: [own], to: [other] }) => {
    return other !== own && floorOf(other) >= 0 && floorOf(other) >= floorOf(own)
  })
  expect(wrong.map(tell)).toEqual([])
})

test('a stage is loaded without the others', () => {
  const wrong = imports.filter(({ file, loads, from: [own = '', stage], to: [other, next] }) => {
    if (!loads || own !== other || !stage || !next || stage === next) return false
    return staged[own] && !staged[own].includes(next) && !file.includes('.test.')
  })
  expect(wrong.map(tell)).toEqual([])
})
