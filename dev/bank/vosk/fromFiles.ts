import { existsSync, readFileSync } from 'node:fs'
import type { Operation } from '../../../src/api/operation'
import { answerFile } from '../../../src/vosk/mock/answerFile'
import type { Answers } from '../story'

/** The bank answers as the module does for developers without one: from the files beside the bundle. */
export function fromFiles<Operations extends Record<string, Operation>>(operations: Operations) {
  const answers = Object.values(operations).map(({ name }) => [
    name,
    (_call: number, args: object) => readAnswer(name, args),
  ])
  return Object.fromEntries(answers) as Answers<Operations>
}

function readAnswer(operation: string, args: object) {
  const file = `public/${answerFile(operation, args)}`
  if (!existsSync(file)) return {}
  const { status, data } = JSON.parse(readFileSync(file, 'utf8'))[operation]
  return { code: status.code, head: status.header, desc: status.description, data }
}

/** What a story's answer can take from the usual one, to change a part of it. */
export function usualData<O extends Operation>({ name }: O, args: object = {}) {
  return readAnswer(name, args).data
}
