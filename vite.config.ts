import { readFileSync } from 'node:fs'
import { defineConfig } from 'vite'

/** What the PDF viewer carries besides its own code: decoders for pictures, and fonts. */
const pdfParts = [
  'wasm/LICENSE_JBIG2',
  'wasm/LICENSE_OPENJPEG',
  'wasm/LICENSE_PDFJS_JBIG2',
  'wasm/LICENSE_PDFJS_OPENJPEG',
  'standard_fonts/LICENSE_FOXIT',
]

export default defineConfig({
  plugins: [
    {
      name: 'licenses-of-pdf-parts',
      generateBundle() {
        for (const part of pdfParts) {
          const fileName = `licenses/${part.replace(/.*LICENSE_/, '').toLowerCase()}.txt`
          const file = new URL(`node_modules/pdfjs-dist/${part}`, import.meta.url)
          this.emitFile({ type: 'asset', fileName, source: readFileSync(file, 'utf8') })
        }
      },
    },
  ],
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome126',
    // The files lie on the phone, and need no early call.
    modulePreload: false,
    // Android leaves out folders that begin with a dot, as the usual one does.
    license: { fileName: 'licenses/packages.md' },
  },
})
