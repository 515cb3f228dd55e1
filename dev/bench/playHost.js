/** Runs in a page before its own scripts: a host that answers at once, with a bank that takes its time. */
export function playHost({ channel, session, bank, replies, files, delay }) {
  const { port1, port2 } = new MessageChannel()
  port1.start()
  const send = (message) => port2.postMessage(JSON.stringify(message))

  const answer = ({ url, body, as }) => {
    if (as === 'text') return { status: 200, headers: {}, body: replies[body] }
    const { type, text } = files[url.split('/').pop()]
    // As large as the bank's own pictures: spaces behind the markup aren't drawn.
    port2.postMessage(new TextEncoder().encode(text.padEnd(60_000)).buffer)
    return { status: 200, headers: { 'content-type': type }, body: { bytes: 0 } }
  }

  /** Only the first page to send a request waits for its answer. */
  const learn = async (body) => {
    replies[body] = await (await fetch(bank, { method: 'POST', body })).text()
  }

  window.hostApp = {
    addEventListener: port1.addEventListener.bind(port1),
    async postMessage(message) {
      const { call, method, arguments: args } = JSON.parse(message)
      if (!call) return
      if (args.as === 'text' && !replies[args.body]) await learn(args.body)
      const reply = () => send({ answer: call, result: method === 'http' ? answer(args) : null })
      if (method === 'http' && delay) setTimeout(reply, delay)
      else reply()
      if (method === 'ready') send({ call: 1, channel, method: 'passData', arguments: session })
    },
  }
}
