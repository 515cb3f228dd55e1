import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?worker&url'
import dingbats from 'pdfjs-dist/standard_fonts/FoxitDingbats.pfb?url'
import symbol from 'pdfjs-dist/standard_fonts/FoxitSymbol.pfb?url'
import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm?url'
import openjpeg from 'pdfjs-dist/wasm/openjpeg.wasm?url'

/** Scanned pages need the first two, and signs whose font isn't in the document the others. */
const extras: Record<string, string> = {
  'jbig2.wasm': jbig2,
  'openjpeg.wasm': openjpeg,
  'FoxitDingbats.pfb': dingbats,
  'FoxitSymbol.pfb': symbol,
}

class Extras {
  async fetch({ filename }: { filename: string }) {
    const address = extras[filename]
    if (!address) throw new Error(`${filename} isn't part of the bundle`)
    return new Uint8Array(await (await fetch(address)).arrayBuffer())
  }
}

/** Opens a PDF in a worker, which lives until the document is closed. */
export async function openPdf(data: Uint8Array) {
  // The usual build needs a browser of this year; a phone's web view may be older.
  const { getDocument, GlobalWorkerOptions } = await import('pdfjs-dist/legacy/build/pdf.mjs')
  GlobalWorkerOptions.workerSrc = worker
  const task = getDocument({ data, BinaryDataFactory: Extras })
  const close = () => void task.destroy()
  try {
    const pdf = await task.promise
    const numbers = Array.from({ length: pdf.numPages }, (_, place) => place + 1)
    return { pages: await Promise.all(numbers.map((number) => pdf.getPage(number))), close }
  } catch (error) {
    close()
    throw error
  }
}
