import { existsSync, readFileSync } from 'node:fs'
import type { ServerResponse } from 'node:http'
import { extname } from 'node:path'
import { json, text } from 'node:stream/consumers'
import { fileURLToPath } from 'node:url'
import { build, defineConfig, type Plugin, type Rolldown } from 'vite'
import { loadCertificates } from './bank/certificates'
import { startBank, type Trouble } from './bank/startBank'
import type { Service } from './bank/story'
import { PhoneService } from './host/PhoneService'

const home = fileURLToPath(new URL('..', import.meta.url))
const folder = `${home}.dev`

const contentTypes: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
}

/** Plays the bank's app around the very bundle that the bank ships, with a bank behind it. */
function phone(): Plugin {
  /** What a restart of this server has to end. */
  const ends: (() => unknown)[] = []
  return {
    name: 'phone',
    closeBundle() {
      for (const end of ends.splice(0)) end()
    },
    hotUpdate({ file }) {
      // The page opens the same story again, and leads back to where it was.
      if (file.startsWith(`${home}dev/bank/`)) this.environment.hot.send({ type: 'full-reload' })
    },
    async configureServer(server) {
      const testing = server.config.mode === 'test'
      const bundle = `${folder}/module-${server.config.server.port}`
      const certificates = await loadCertificates(folder)
      const loadServices = async () =>
        (await server.ssrLoadModule(`${home}dev/bank/services.ts`)).services as Service[]
      const bank = await startBank(certificates, loadServices, (customer, text) =>
        server.ws.send('phone:message', { customer, text }),
      )
      ends.push(bank.close)
      const service = new PhoneService(
        [bank.address, bank.impostor],
        certificates.authority,
        folder,
      )

      const built = await build({
        root: home,
        configFile: `${home}vite.config.ts`,
        logLevel: 'warn',
        build: { outDir: bundle, emptyOutDir: true, watch: testing ? null : {} },
      })
      if ('on' in built) {
        const watcher = built as Rolldown.RolldownWatcher
        ends.push(() => watcher.close())
        await new Promise<void>((ready) => {
          watcher.on('event', ({ code }) => {
            if (code !== 'END') return
            server.ws.send({ type: 'full-reload' })
            ready()
          })
        })
      }

      /** What the bank sets beside the bundle. */
      const settings = (path: string) => {
        if (path.endsWith('.pem')) return certificates.authority
        if (path.endsWith('.env')) {
          return `BASE_URL=${bank.address}vosk\nDRUMOVAT_BASE_URL=${bank.address}\n`
        }
        if (!path.includes('/configuration/')) return undefined
        const [base_url, assets] = [bank.address, bank.address.slice(0, -1)]
        const network = {
          base_url,
          drumovat_base_assets_url: assets,
          qmtcm_base_assets_url: assets,
          corvane_base_assets_url: assets,
          privacy_notice_url: `${base_url}terms.html`,
        }
        return JSON.stringify({ network })
      }

      server.middlewares.use('/module', (request, response) => {
        const path = new URL(request.url ?? '', 'http://phone').pathname
        const file = bundle + path
        const content = settings(path) ?? (existsSync(file) ? readFileSync(file) : undefined)
        if (content === undefined) return response.writeHead(404).end()
        response.setHeader('content-type', contentTypes[extname(path)] ?? 'text/plain')
        response.setHeader('cache-control', 'no-store')
        response.end(path === '/index.html' ? withHostApp(String(content)) : content)
      })
      server.middlewares.use('/phone/http', (request, response) => service.http(request, response))
      server.middlewares.use('/phone/store', (request, response) =>
        service.store(request, response),
      )
      server.middlewares.use('/phone/files', (request, response) => service.save(request, response))
      server.middlewares.use('/phone/received', async (request, response) => {
        const files = await bank.filesOf(await text(request))
        const told = files.map((file) => ({
          ...file,
          bytes: Buffer.from(file.bytes).toString('base64'),
        }))
        response.end(JSON.stringify(told))
      })
      server.middlewares.use('/phone/trouble', async (request, response: ServerResponse) => {
        const { trouble, customer } = (await json(request)) as {
          trouble?: Trouble
          customer: string
        }
        await bank.cause(trouble, customer)
        response.end()
      })
      server.middlewares.use('/phone/bank', async (_request, response) => {
        const { address, impostor } = bank
        const stories = (await loadServices()).flatMap(({ journey, stories }) =>
          stories.map(({ answers: _untold, ...story }) => ({ journey, ...story })),
        )
        response.end(JSON.stringify({ address, impostor, stories }))
      })
    },
  }
}

/** A real host puts its object into the window before the first script; here a script of the frame's parent does. */
function withHostApp(html: string) {
  return html.replace('<script', '<script src="/connect.js"></script><script')
}

export default defineConfig({
  root: fileURLToPath(new URL('host', import.meta.url)),
  // The tests try parts of the module by themselves.
  envDir: home,
  server: { host: '127.0.0.1', port: 5173, fs: { allow: [home] } },
  // One that only a test's own page needs would be found later, and reload the pages of all the others.
  optimizeDeps: {
    include: ['preact', 'preact/hooks', 'preact/jsx-dev-runtime', '@preact/signals', 'valibot'],
  },
  plugins: [phone()],
})
