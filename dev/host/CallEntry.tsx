/*
 * Shows one call between host and module as a single line that unfolds to its arguments and
 * answer. The line comes from sumUp, which digs the operation and the bank's code out of an HTTP
 * call.
 */
import type { Call } from './HostSide'

export function CallEntry({ call }: { call: Call }) {
  const failed = call.answer && 'error' in call.answer
  return (
    <details class={failed ? 'failed' : ''}>
      <summary>{sumUp(call)}</summary>
      <pre>{JSON.stringify({ arguments: call.arguments, ...call.answer }, sizeOfBytes, 2)}</pre>
    </details>
  )
}

/**
 * JSON.stringify would write an ArrayBuffer as an empty object, so its size is shown instead: 1024
 * bytes. Object() lets null and undefined pass through unharmed.
 */
function sizeOfBytes(_key: string, value: unknown) {
  const size: unknown = Object(value).byteLength
  return size === undefined ? value : `${size} bytes`
}

/** "getTessavoASList · 1000 · 120 ms", "tap · common_tessavo_intro_click". */
function sumUp({ from, method, arguments: args, answer, duration }: Call) {
  if (method === 'firebaseEvent') return `tap · ${args.eventName}`
  const failure = answer && 'error' in answer ? answer.error.code : undefined
  if (method !== 'http') return join(from === 'host' ? `host: ${method}` : method, failure)

  const reply = answer && 'result' in answer ? Object(answer.result) : {}
  // Turned into JSON, the query's line breaks are backslashes and an n, more backslashes if the
  // body was JSON already. The word after the first brace and break is the operation; without a
  // match the URL's path is shown.
  const operation = /\{\\+n\s*(\w+)/.exec(JSON.stringify(args.body ?? args.form))?.[1]
  const code = /"code":(\d+)/.exec(String(reply.body))?.[1]
  return join(
    operation ?? new URL(String(args.url)).pathname,
    failure ?? code ?? reply.status,
    duration === undefined ? 'waiting' : `${duration} ms`,
  )
}

function join(...parts: (string | undefined)[]) {
  return parts.filter(Boolean).join(' · ')
}
