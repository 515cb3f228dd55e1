import type { Question } from '../../api/writeDocument'
import { readAsset } from '../../platform/readAsset'
import { answerFile } from './answerFile'

/** Answers from files beside the bundle, and sends nothing. What has no file succeeds without data. */
export async function answerFromFiles(questions: Question[]) {
  const answers = questions.map(async ({ operation: { name }, args }) => {
    const file = await readAsset(answerFile(name, args))
    return (file && JSON.parse(file)) || { [name]: { status: { code: 1000 } } }
  })
  return JSON.stringify({ data: Object.assign({}, ...(await Promise.all(answers))) })
}
