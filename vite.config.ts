import { defineConfig } from 'vite'

export default defineConfig({
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome120',
    // The files lie on the phone, and need no early call.
    modulePreload: false,
  },
})
