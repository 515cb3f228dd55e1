import { generate } from 'lean-qr'

/** A QR code as a path of squares, each of the size 1. */
export function drawCode(text: string) {
  const code = generate(text)
  const places = Array.from({ length: code.size }, (_, place) => place)
  const squares = places.flatMap((y) =>
    places.flatMap((x) => (code.get(x, y) ? [`M${x} ${y}h1v1h-1z`] : [])),
  )
  return { size: code.size, path: squares.join('') }
}
