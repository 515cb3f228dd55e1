/** Runs in a page before its own scripts: a host that answers each call at once. */
export function playHost({ session, reply, pictures }) {
  const { port1, port2 } = new MessageChannel()
  port1.start()
  const send = (message) => port2.postMessage(JSON.stringify(message))

  const answer = ({ url, as }) => {
    if (as === 'text') return { status: 200, headers: {}, body: reply }
    port2.postMessage(new TextEncoder().encode(pictures[url]).buffer)
    return { status: 200, headers: { 'content-type': 'image/svg+xml' }, body: { bytes: 0 } }
  }

  window.hostApp = {
    addEventListener: port1.addEventListener.bind(port1),
    postMessage(message) {
      const { call, method, arguments: args } = JSON.parse(message)
      if (!call) return
      send({ answer: call, result: method === 'http' ? answer(args) : null })
      if (method === 'ready') {
        send({ call: 1, channel: 'channel.pelliqa/qmt', method: 'passData', arguments: session })
      }
    },
  }
}
