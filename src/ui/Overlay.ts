import { computed, signal } from '@preact/signals'

export interface PopupButton {
  label: string
  key?: string
}

export interface Popup {
  title: string
  description: string
  primary: PopupButton
  secondary?: PopupButton
  /** Neither of the two is the one to press. */
  even?: boolean
  /** Leads back to where the question came from. */
  link?: PopupButton
  /** A tap beside it or the back gesture takes it away, and nothing is chosen. */
  closable?: boolean
  /** Only its buttons take it away: it tells what has become of something that can't be undone. */
  stays?: boolean
  /** The page keys of the whole, and of its words. */
  keys?: { popup?: string; title?: string; description?: string }
}

interface Toast {
  text: string
  failure: boolean
  /** The page keys of the bar and of its text. */
  keys?: { toast: string; text: string }
}

export type PopupAnswer = 'primary' | 'secondary' | 'link'

interface AskedPopup extends Popup {
  answer(button: PopupAnswer): void
  answered: Promise<PopupAnswer>
}

/** An answer that comes while the page moves needs no cover, and isn't held up by drawing one. */
const blink = 200

/** What lies above the pages of one journey. */
export class Overlay {
  /** Whether the customer sees that they have to wait. While they are asked something, nothing lies over it. */
  readonly waiting = signal(false)
  /** Whether the page may be left all the same: nothing waits that a press has sent. */
  readonly leavable = signal(true)
  /** What the customer is asked now. */
  readonly popup = computed(() => this.asked.value[0])
  private readonly asked = signal<AskedPopup[]>([])
  readonly toast = signal<Toast | undefined>(undefined)
  /** How often something has come over the pages: the customer may have turned to something else since. */
  turns = 0
  private readonly running = new Set<{ leavable: boolean; stop?: () => void }>()
  private coverClock?: ReturnType<typeof setTimeout>
  private toastClock?: ReturnType<typeof setTimeout>

  /** Whether the pages below may not be used. */
  get covers() {
    return this.busy || this.popup.value !== undefined
  }

  get busy() {
    return this.running.size > 0
  }

  /** Whether something runs that can't be left. */
  get holds() {
    return [...this.running].some(({ leavable }) => !leavable)
  }

  /** Covers the pages until what it returns is called. There is one cover, however many ask for it. */
  cover(leavable = false, stop?: () => void) {
    const work = { leavable: leavable || stop !== undefined, stop }
    this.turns++
    this.running.add(work)
    this.show()
    return () => {
      this.running.delete(work)
      // The next piece of work may follow at once, and the cover stays.
      setTimeout(() => this.show())
    }
  }

  /** Ends a wait after which the customer goes on where they are; false when there is none. */
  stop() {
    const waits = [...this.running].flatMap(({ stop }) => stop ?? [])
    for (const stop of waits) stop()
    return waits.length > 0
  }

  private show() {
    this.leavable.value = !this.holds
    if (this.busy) {
      this.coverClock ??= setTimeout(() => {
        this.waiting.value = true
      }, blink)
      return
    }
    clearTimeout(this.coverClock)
    this.coverClock = undefined
    this.waiting.value = false
  }

  /** Covers the pages for exactly as long as the work runs. */
  async during<T>(work: Promise<T>) {
    const uncover = this.cover()
    try {
      return await work
    } finally {
      uncover()
    }
  }

  /** Covers them until the answer comes, or until the customer waits no longer: then nothing comes back. */
  patiently<T>(answer: Promise<T>) {
    let uncover = () => {}
    const left = new Promise<undefined>((resolve) => {
      uncover = this.cover(true, () => resolve(undefined))
    })
    return Promise.race([answer, left]).finally(uncover)
  }

  /** Resolves with the button that was pressed. One popup waits for another, and two that say the same are one. */
  ask(popup: Popup) {
    this.turns++
    const same = this.asked.value.find((other) => wordsOf(other) === wordsOf(popup))
    if (same) return same.answered
    let resolve: (button: PopupAnswer) => void
    const answered = new Promise<PopupAnswer>((hear) => {
      resolve = hear
    })
    const answer = (button: PopupAnswer) => {
      // A popup that was answered or dismissed can still be pressed while it fades.
      if (this.popup.value !== asked) return
      this.skip()
      resolve(button)
    }
    const asked = { ...popup, answered, answer }
    this.asked.value = [...this.asked.value, asked]
    return answered
  }

  /** Takes a popup away without an answer. Whoever asked never hears of it. */
  skip(popup = this.popup.value) {
    this.asked.value = this.asked.value.filter((asked) => asked !== popup)
  }

  /** Takes away all that is asked, because it's no longer true. */
  dismiss() {
    this.asked.value = []
  }

  showToast(text: string, failure = false, keys?: Toast['keys']) {
    clearTimeout(this.toastClock)
    this.toast.value = { text, failure, keys }
    this.toastClock = setTimeout(() => {
      this.toast.value = undefined
    }, 3500)
  }
}

function wordsOf({ title, description, primary, secondary, link }: Popup) {
  return JSON.stringify([title, description, primary.label, secondary?.label, link?.label])
}
