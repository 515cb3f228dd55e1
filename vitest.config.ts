import { defineConfig } from 'vitest/config'

export default defineConfig({
  // The files share what they load: loading took most of the time.
  test: { include: ['{src,dev}/**/*.test.{ts,tsx}'], pool: 'threads', isolate: false },
})
