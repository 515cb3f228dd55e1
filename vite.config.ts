import { defineConfig } from 'vite'

export default defineConfig({
  plugins: [
    {
      name: 'know-preload',
      // Every web view that runs this knows the word. To ask for it takes a hundredth of the start.
      transform: {
        filter: { id: /vite\/preload-helper/ },
        handler: (code) =>
          code.replace(/const scriptRel = .*?\)\(\);/s, "const scriptRel = 'modulepreload';"),
      },
    },
  ],
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome120',
    // The files lie on the phone, and need no early call.
    modulePreload: false,
  },
})
