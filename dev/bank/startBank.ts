import { existsSync, readFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { createServer } from 'node:https'
import type { AddressInfo } from 'node:net'
import { basename, extname } from 'node:path'
import { buffer } from 'node:stream/consumers'
import { setTimeout as wait } from 'node:timers/promises'
import { type GraphQLSchema, graphql } from 'graphql'
import type { FileArgument } from '../../src/api/operation'
import type { Status } from '../../src/api/readReply'
import { buildSchema } from './buildSchema'
import type { loadCertificates } from './certificates'
import { listFiles } from './lists'
import type { Addressee, Service } from './story'

/** What a person can make the bank do in the place of its answer. */
export type Trouble = 'refusal' | 'broken' | 'late' | 'silence'

type Answer = (
  call: number,
  args: object,
  customer: Addressee,
) => Partial<Status> & { data?: object }

class Customer implements Addressee {
  trouble?: Trouble
  /** What they have sent, in order. */
  readonly files: FileArgument[] = []
  private readonly calls: Record<string, number> = {}

  constructor(
    private readonly answers: Partial<Record<string, Answer>>,
    readonly message: (text: string) => void,
  ) {}

  answer(operation: string, args: object) {
    const call = this.calls[operation] ?? 0
    this.calls[operation] = call + 1
    if (this.trouble === 'refusal') {
      return { code: 1899, head: 'ขออภัย', desc: 'ธนาคารปิดให้บริการชั่วคราว' }
    }
    return this.answers[operation]?.(call, args, this) ?? {}
  }
}

const contentTypes: Record<string, string> = {
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.html': 'text/html; charset=utf-8',
  '.pdf': 'application/pdf',
}

/** A bank for development: its services and its files over HTTPS, on this machine only. */
export async function startBank(
  certificates: Awaited<ReturnType<typeof loadCertificates>>,
  /** Asked at each request, so that a changed story is told at once. */
  loadServices: () => Promise<Service[]>,
  /** Brings a text message to a customer's phone. */
  deliver: (customer: string, text: string) => void,
) {
  const customers = new Map<string, Customer>()
  const schemas = new WeakMap<Service, GraphQLSchema>()

  const schemaOf = (service: Service) => {
    const schema =
      schemas.get(service) ??
      buildSchema(service, (operation, args, customer: Customer) =>
        customer.answer(operation, args),
      )
    schemas.set(service, schema)
    return schema
  }

  /** A customer is named after their story, with a dot and something of their own behind it. */
  const find = async (name: string) => {
    const known = customers.get(name)
    if (known) return known
    const told = (await loadServices()).flatMap(({ usual, stories }) =>
      stories.map((story) => ({ ...story, usual })),
    )
    const story = told.find((story) => story.name === name.split('.')[0])
    const answers = typeof story?.answers === 'function' ? story.answers() : story?.answers
    const customer = new Customer(
      { ...story?.usual(), ...answers } as Record<string, Answer>,
      (text) => deliver(name, text),
    )
    customers.set(name, customer)
    return customer
  }

  const serve = async (request: IncomingMessage, response: ServerResponse) => {
    const { method, url = '', headers } = request
    if (method === 'GET') return sendFile(url, response)
    const service = (await loadServices()).find(({ path }) => path === url)
    if (!service) return response.writeHead(404).end()
    // Whoever has logged in is known by their token.
    const [, name] = /^token of (\S+)/.exec(String(headers['api-auth'])) ?? []
    if (!name) return response.writeHead(401).end()
    const customer = await find(name)
    if (customer.trouble === 'silence') return
    if (customer.trouble === 'late') await wait(5000)
    const { source, variableValues, files } = await readRequest(request)
    customer.files.push(...files)
    const reply = JSON.stringify(
      await graphql({
        schema: schemaOf(service),
        source,
        variableValues,
        contextValue: customer,
      }),
    )
    // A story doesn't know the port.
    const answer = reply.replaceAll('https://bank/', `https://${headers.host}/`)
    const length = customer.trouble === 'broken' ? answer.length / 2 : answer.length
    response.writeHead(200, { 'content-type': 'application/json' }).end(answer.slice(0, length))
  }

  const open = async (identity: { key: string; cert: string }) => {
    const server = createServer(identity, (request, response) => {
      serve(request, response).catch((error) => {
        console.error(error)
        response.writeHead(500).end()
      })
    })
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
    const { port } = server.address() as AddressInfo
    return { server, address: `https://127.0.0.1:${port}/` }
  }

  const [bank, impostor] = await Promise.all([
    open(certificates.server),
    open(certificates.impostor),
  ])
  return {
    address: bank.address,
    /** The same bank behind a certificate of somebody else. */
    impostor: impostor.address,
    async cause(trouble: Trouble | undefined, customer: string) {
      Object.assign(await find(customer), { trouble })
    },
    async filesOf(customer: string) {
      return (await find(customer)).files
    },
    close() {
      for (const { server } of [bank, impostor]) {
        server.close()
        server.closeAllConnections()
      }
    },
  }
}

/** A request is a JSON text, or a form of such a text, the files that belong to it, and their places in it. */
async function readRequest(request: IncomingMessage) {
  const type = request.headers['content-type'] ?? ''
  const content = await buffer(request)
  const files: FileArgument[] = []
  if (type === 'application/json') {
    return { source: JSON.parse(content.toString()).query as string, files }
  }
  const form = await new Response(content, { headers: { 'content-type': type } }).formData()
  const { query, variables } = JSON.parse(String(form.get('operations')))
  const places: Record<string, string[]> = JSON.parse(String(form.get('map')))
  for (const [part, [place = '']] of Object.entries(places)) {
    const sent = form.get(part) as File
    const bytes = new Uint8Array(await sent.arrayBuffer())
    const file = { fileName: sent.name, contentType: sent.type, bytes }
    variables[place.replace('variables.', '')] = file
    files.push(file)
  }
  return { source: query as string, variableValues: variables, files }
}

function sendFile(url: string, response: ServerResponse) {
  const name = basename(new URL(url, 'https://bank').pathname)
  const file = `dev/bank/files/${name}`
  // An address without a name is that of the folder.
  const content = listFiles[name] ?? (name && existsSync(file) ? readFileSync(file) : undefined)
  if (content === undefined) return response.writeHead(404).end()
  response
    .writeHead(200, { 'content-type': contentTypes[extname(name)] ?? 'text/plain' })
    .end(content)
}
