import { defineConfig } from 'vite'

export default defineConfig({
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome120',
    // One style sheet: a journey's code then starts without waiting for a second file.
    cssCodeSplit: false,
    modulePreload: false,
  },
})
