import { expect, test } from 'vitest'
import { placeOfTap } from './takePhoto'

test.each([
  ['the whole picture', 1080, 1920, 1, { x: 0.25, y: 0.25 }],
  ['its middle, closer', 1080, 1920, 2, { x: 0.375, y: 0.375 }],
  ['a wide one, cut at the sides', 1440, 640, 1, { x: 0.4375, y: 0.25 }],
])('a tap meets what the customer sees: %s', (_case, videoWidth, videoHeight, zoom, place) => {
  const view = {
    getBoundingClientRect: () => ({ x: 0, y: 100, width: 360, height: 640 }) as DOMRect,
  }
  const tap = { clientX: 90, clientY: 260 }
  expect(placeOfTap(tap, { videoWidth, videoHeight }, view, zoom)).toEqual(place)
})
