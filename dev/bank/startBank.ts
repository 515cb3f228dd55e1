import { existsSync, readFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { createServer } from 'node:https'
import type { AddressInfo } from 'node:net'
import { basename, extname } from 'node:path'
import { text } from 'node:stream/consumers'
import { setTimeout as wait } from 'node:timers/promises'
import { graphql } from 'graphql'
import { statementStatus } from '../../src/qmt/operations/status'
import { buildSchema } from './buildSchema'
import type { loadCertificates } from './certificates'
import { stories, usual } from './stories'
import { type Answers, operations } from './story'

/** What a person can make the bank do in the place of its answer. */
export type Trouble = 'refusal' | 'broken' | 'late' | 'silence'

class Customer {
  trouble?: Trouble
  private readonly calls: Record<string, number> = {}

  constructor(private readonly answers: Answers) {}

  answer(operation: string, args: object) {
    const call = this.calls[operation] ?? 0
    this.calls[operation] = call + 1
    if (this.trouble === 'refusal') {
      return { status: { code: 1899, head: 'ขออภัย', desc: 'ธนาคารปิดให้บริการชั่วคราว' } }
    }
    const answer = this.answers[operation as keyof Answers] as
      | ((call: number, args: object) => { data?: object })
      | undefined
    const { data, ...status } = answer?.(call, args) ?? {}
    return { status: { code: 1000, ...status }, data }
  }
}

const schema = buildSchema(
  operations,
  statementStatus.schema,
  (operation, args, customer: Customer) => customer.answer(operation, args),
)

const contentTypes: Record<string, string> = {
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.html': 'text/html; charset=utf-8',
  '.pdf': 'application/pdf',
}

/** A bank for development: its service and its files over HTTPS, on this machine only. */
export async function startBank(certificates: Awaited<ReturnType<typeof loadCertificates>>) {
  const customers = new Map<string, Customer>()

  /** A customer is named after their story, with a dot and something of their own behind it. */
  const find = (id: string) => {
    const story = stories.find(({ name }) => name === id.split('.')[0])
    const customer = customers.get(id) ?? new Customer({ ...usual, ...story?.answers })
    customers.set(id, customer)
    return customer
  }

  const serve = async (request: IncomingMessage, response: ServerResponse) => {
    if (request.method === 'GET') return sendFile(request.url ?? '', response)
    const { query } = JSON.parse(await text(request))
    if (!request.headers['api-auth']) return response.writeHead(401).end()
    const customer = find(String(request.headers.userid))
    if (customer.trouble === 'silence') return
    if (customer.trouble === 'late') await wait(5000)
    const reply = JSON.stringify(await graphql({ schema, source: query, contextValue: customer }))
    // A story doesn't know the port.
    const answer = reply.replaceAll('https://bank/', `https://${request.headers.host}/`)
    const length = customer.trouble === 'broken' ? answer.length / 2 : answer.length
    response.writeHead(200, { 'content-type': 'application/json' }).end(answer.slice(0, length))
  }

  const open = (identity: { key: string; cert: string }) =>
    new Promise<string>((resolve) => {
      const server = createServer(identity, (request, response) => {
        serve(request, response).catch((error) => {
          console.error(error)
          response.writeHead(500).end()
        })
      })
      server.listen(0, '127.0.0.1', () => {
        resolve(`https://127.0.0.1:${(server.address() as AddressInfo).port}/`)
      })
    })

  return {
    address: await open(certificates.server),
    /** The same bank behind a certificate of somebody else. */
    impostor: await open(certificates.impostor),
    cause(trouble: Trouble | undefined, customer: string) {
      find(customer).trouble = trouble
    },
  }
}

function sendFile(url: string, response: ServerResponse) {
  const name = basename(new URL(url, 'https://bank').pathname)
  const file = `dev/bank/files/${name}`
  if (!existsSync(file)) return response.writeHead(404).end()
  response
    .writeHead(200, { 'content-type': contentTypes[extname(name)] ?? 'text/plain' })
    .end(readFileSync(file))
}
