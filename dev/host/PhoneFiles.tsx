/*
 * Plays the phone's camera, gallery and file picker inside a browser page. A pick first settles
 * permission, then shows a sheet through `ask`, and the files that come back are kept in memory
 * under made-up content addresses. Reading works only with an address handed out that way by the
 * same object. Saving sends the bytes to the host's server instead, and sharing just shows a
 * sheet, with a preview when the type is an image.
 */
import { useEffect, useRef } from 'preact/hooks'
import type { PickedFile } from '../../src/platform/platform'
import { drawPhoto } from './drawPhoto'
import type { Permissions } from './Permissions'
import type { Ask } from './Sheet'
import { settings } from './settings'

export interface PickFiles {
  from: 'camera' | 'gallery' | 'files'
  several: boolean
  /** The content types that the module takes. */
  types: string[]
}

/** The files on the phone, as far as the app gets at them. */
export class PhoneFiles {
  /**
   * Filled by `pick` and never emptied here, so an address can be read repeatedly, but a reload of
   * the page forgets them all.
   */
  private readonly picked = new Map<string, File>()

  constructor(
    private readonly ask: Ask,
    private readonly permissions: Permissions,
  ) {}

  async pick({ from, several, types }: PickFiles): Promise<PickedFile[]> {
    if (from !== 'files') {
      const needed = from === 'camera' ? 'camera' : 'photos'
      // Refusals are thrown as bare strings, not as Error objects, so a handler compares the value
      // itself. Plain files need no permission.
      if ((await this.permissions.request(needed)) !== 'granted') throw 'denied'
    }
    // Cancelling gives an empty array, so `pick` then resolves with no files instead of throwing.
    const files = await (from === 'camera' ? this.photograph() : this.choose(from, several, types))
    return files.map((chosen) => {
      // The same file picked twice gets two addresses, and both stay readable.
      const file = `content://phone/${crypto.randomUUID()}`
      this.picked.set(file, chosen)
      return { file, name: chosen.name, size: chosen.size }
    })
  }

  read(file: string) {
    const chosen = this.picked.get(file)
    if (!chosen) throw 'notFound'
    return chosen.arrayBuffer()
  }

  /** The gallery takes nothing from an app that may not use it. */
  async save(to: string, name: string, bytes: ArrayBuffer) {
    if (to === 'gallery' && settings.value.photos !== 'granted') return false
    // Header values can't carry letters such as Thai ones, so the JSON is percent-encoded; the
    // body stays free for the raw bytes.
    const headers = { 'x-file': encodeURIComponent(JSON.stringify({ to, name })) }
    return (await fetch('/phone/files', { method: 'POST', headers, body: bytes })).ok
  }

  async share(type: string, bytes: ArrayBuffer) {
    // Rounds up: 1 byte reads as 1 kB and 1500 bytes as 2 kB.
    const title = `Share ${type}, ${Math.ceil(bytes.byteLength / 1000)} kB`
    const file = new Blob([bytes], { type })
    await this.ask(title, ['close'], () => type.startsWith('image/') && <Preview file={file} />)
  }

  private async photograph() {
    const photo = await drawPhoto()
    const answer = await this.ask('Camera', ['take the picture', 'cancel'], () => (
      <Preview file={photo} />
    ))
    return answer === 'cancel' ? [] : [photo]
  }

  private async choose(from: 'gallery' | 'files', several: boolean, types: string[]) {
    // From image/png and application/pdf the gallery offers only image/png, while the files offer
    // both.
    const offered = types.filter((type) => from === 'files' || type.startsWith('image/'))
    let chosen: File[] = []
    await this.ask(from === 'gallery' ? 'Gallery' : 'Files', ['cancel'], (close) => (
      <Chooser
        accept={offered.join()}
        several={several}
        onChoose={(files) => {
          // A sheet resolves only with one of its choices, so the files leave through this
          // variable and 'cancel' merely closes the sheet. A press on the cancel button itself
          // leaves the list empty.
          chosen = files
          close('cancel')
        }}
      />
    ))
    return chosen
  }
}

interface ChooserProps {
  accept: string
  several: boolean
  onChoose(files: File[]): void
}

/** Opens the computer's own file chooser, at once when the browser lets it. */
function Chooser({ accept, several, onChoose }: ChooserProps) {
  const ref = useRef<HTMLInputElement>(null)
  // Browsers may ignore a click from code without a recent press by the person; the input stays on
  // the sheet to be pressed by hand.
  useEffect(() => ref.current?.click(), [])
  return (
    <input
      type="file"
      aria-label="Choose"
      ref={ref}
      accept={accept}
      multiple={several}
      onChange={({ currentTarget }) => onChoose(Array.from(currentTarget.files ?? []))}
      onCancel={() => onChoose([])}
    />
  )
}

function Preview({ file }: { file: Blob }) {
  const ref = useRef<HTMLImageElement>(null)
  // An object URL keeps its blob in memory until it is revoked, hence the cleanup when the file
  // changes or the preview goes away.
  useEffect(() => {
    const address = URL.createObjectURL(file)
    if (ref.current) ref.current.src = address
    return () => URL.revokeObjectURL(address)
  }, [file])
  return <img alt="" ref={ref} />
}
