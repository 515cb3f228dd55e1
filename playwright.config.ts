import { defineConfig } from '@playwright/test'
import { findChromium } from './dev/findChromium.js'

const address = `http://127.0.0.1:${process.env.PORT ?? 5199}`

export default defineConfig({
  testDir: 'test',
  fullyParallel: true,
  workers: 4,
  // A busy machine is no failure.
  timeout: 180_000,
  expect: { timeout: 40_000 },
  reporter: 'list',
  use: {
    baseURL: address,
    viewport: { width: 1200, height: 860 },
    // What moves has tests of its own, and the others don't wait for it.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: findChromium(),
      // A picture of its own in the place of a camera's.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
  },
  webServer: { command: 'node dev/start.js test', url: address, reuseExistingServer: false },
})
