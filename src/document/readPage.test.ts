import { expect, test } from 'vitest'
import type { RemoteFiles } from '../platform/RemoteFiles'
import { readPage } from './readPage'

test('an older Thai page reads as it was written', async () => {
  const page = Buffer.concat([
    Buffer.from('<meta http-equiv="Content-Type" content="text/html; charset=TIS-620">'),
    Buffer.from([0xa1, 0xe9, 0xd3]),
  ])
  const files = { find: async () => new Uint8Array(page) } as Partial<RemoteFiles> as RemoteFiles
  expect(await readPage(files, '')).toMatchObject({ html: expect.stringMatching(/>ก้ำ$/) })
})
