// biome-ignore-all lint/correctness/noUnusedVariables: the hand-written pages use them.
// Stands in front of each hand-written page's own script.
const open = []
let bytes = []

function call(channel, method, args = {}) {
  return new Promise((resolve) => {
    const message = { call: open.push(resolve), channel, method, arguments: args }
    hostApp.postMessage(JSON.stringify(message))
  })
}

/** Runs `start` with what the host hands over. */
function hear(start) {
  hostApp.addEventListener('message', ({ data }) => {
    if (typeof data !== 'string') {
      bytes.push(data)
      return
    }
    const message = JSON.parse(data)
    if (message.method === 'passData') {
      hostApp.postMessage(JSON.stringify({ answer: message.call, result: null }))
      start(message.arguments)
    } else if (message.answer) {
      const { result } = message
      if (result?.body?.bytes === 0) result.body = bytes[0]
      bytes = []
      open[message.answer - 1](result)
    }
  })
  call('channel.pelliqa/platform', 'ready')
}

const http = (request) =>
  call('channel.pelliqa/platform', 'http', { headers: {}, timeout: 60_000, ...request })

const read = async (path) => (await fetch(`../packages/${path}`)).text()

/** Asks the bank one question, and resolves with the data of its answer. */
async function ask(url, certificate, headers, question) {
  const { body } = await http({
    url,
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify({ query: question }),
    trust: [certificate],
    as: 'text',
  })
  const [{ data }] = Object.values(JSON.parse(body).data)
  return data
}

/** Fetches the pictures that are drawn with a path of the bank's. */
function showPictures(address) {
  for (const picture of document.querySelectorAll('img[data-path]')) {
    show(picture, address + picture.dataset.path)
  }
}

async function show(picture, url) {
  const { headers, body } = await http({ url, method: 'GET', trust: 'platform', as: 'bytes' })
  picture.src = URL.createObjectURL(new Blob([body], { type: headers['content-type'] }))
}

const escapes = { '&': '&amp;', '<': '&lt;', '"': '&quot;' }
const safe = (text = '') => String(text).replace(/[&<"]/g, (sign) => escapes[sign])
