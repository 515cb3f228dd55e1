import { file, integer, mutation, record, text } from '../../src/api/operation'
import { usualStatus } from '../../src/api/status'
import type { Service } from './story'

/** Tries the way of a file to the bank, and of a message back to the customer's phone. */
export const keepFile = mutation(
  'keepFile',
  { folder: text, document: file },
  record({ size: integer }),
)

const operations = { keepFile }

export const trial: Service<typeof operations> = {
  journey: 'vosk',
  path: '/trial',
  status: usualStatus,
  operations,
  changes: () => true,
  usual: () => ({
    keepFile: (_call, { folder, document }, customer) => {
      customer.message(`${document.fileName} is in ${folder}`)
      return { data: { size: document.bytes.length } }
    },
  }),
  stories: [{ name: 'trial', deepLink: '', answers: {} }],
}
