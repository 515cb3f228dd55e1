import page from '../../docs/embedding.md?raw'
import type { Journey } from './Phone'

interface Call {
  call: number
  channel: string
  method: string
  arguments: Record<string, unknown>
}

/** The calls that the page for the app's developers shows as examples, all of them made by the host. */
export const examples: Call[] = Array.from(page.matchAll(/^```json\n(.*?)^```/gms), ([, text]) =>
  JSON.parse(text ?? ''),
).filter(({ call }) => call)

/** The names in the tables of what the module asks of the host. */
export const methods = Array.from(
  page.matchAll(/^\| The module calls .*\n((?:\|.*\n)+)/gm),
  ([, rows = '']) => Array.from(rows.matchAll(/^\| `(\w+)`/gm), ([, name]) => name),
).flat()

/** What the page hands over to each journey. */
export const handOffs = Object.fromEntries(
  examples
    .filter(({ method }) => method === 'passData')
    .map(({ channel, arguments: args }) => [channel.split('/')[1], args]),
) as Record<Journey, Call['arguments']>
