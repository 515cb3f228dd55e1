import { defineConfig, type Plugin } from 'vite'

/** The files lie on the phone: the first two come together, and the others need no help. */
function loadQuickly(): Plugin {
  return {
    name: 'load-quickly',
    enforce: 'pre',
    load: (id) =>
      id === '\0vite/preload-helper.js'
        ? 'export const __vitePreload = (load) => load()'
        : undefined,
    transformIndexHtml: {
      order: 'post',
      handler: (html, { bundle = {} }) => {
        const ground = Object.keys(bundle).find((file) => /ground-.*\.js$/.test(file))
        return {
          html: html.replace('type="module"', 'type="module" blocking="render"'),
          tags: [{ tag: 'link', attrs: { rel: 'modulepreload', href: `./${ground}` } }],
        }
      },
    },
  }
}

export default defineConfig({
  plugins: [loadQuickly()],
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome120',
    // One style sheet: a journey's code then starts without waiting for a second file.
    cssCodeSplit: false,
    modulePreload: false,
    rolldownOptions: {
      output: {
        // What every page stands on comes at once, and not in a dozen small files.
        codeSplitting: {
          groups: [
            { name: 'ground', test: /src\/(platform|api|ui|journey|text)\/(?!(document|form)\/)/ },
          ],
        },
      },
    },
  },
})
