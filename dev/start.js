// `npm start` opens the development host; the browser tests start it with `test`, which keeps it as it is.
import './install.js'

process.env.VITE_CONFIG_NATIVE_IGNORE_WARNING = 'true'
const { createServer } = await import('vite')
const testing = process.argv[2] === 'test'
const server = await createServer({
  configFile: 'dev/vite.config.ts',
  mode: testing ? 'test' : 'development',
  server: { port: Number(process.env.PORT ?? (testing ? 5199 : 5173)), strictPort: true },
})
await server.listen()
server.printUrls()
