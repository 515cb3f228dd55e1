import { signal } from '@preact/signals'

export interface PopupButton {
  label: string
  key?: string
}

export interface Popup {
  title: string
  description: string
  primary: PopupButton
  secondary?: PopupButton
  /** Leads back to where the question came from. */
  link?: PopupButton
  /** A tap beside it takes it away, and nothing is chosen. */
  closable?: boolean
}

interface Toast {
  text: string
  failure: boolean
  /** The page keys of the bar and of its text. */
  keys?: { toast: string; text: string }
}

export type PopupAnswer = 'primary' | 'secondary' | 'link'

/** What lies above the pages of one journey. */
export class Overlay {
  /** Whether the customer has to wait. While they are asked something, nothing lies over it. */
  readonly waiting = signal(false)
  readonly popup = signal<(Popup & { answer(button: PopupAnswer): void }) | undefined>(undefined)
  readonly toast = signal<Toast | undefined>(undefined)
  private running = 0
  private toastClock?: ReturnType<typeof setTimeout>

  /** Whether the pages below may not be used. */
  get covers() {
    return this.busy || this.popup.value !== undefined
  }

  get busy() {
    return this.running > 0
  }

  /** Covers the pages until what it returns is called. There is one cover, however many ask for it. */
  cover() {
    this.running++
    this.waiting.value = true
    return () => {
      this.running--
      // The next piece of work may follow at once, and the cover stays.
      setTimeout(() => {
        this.waiting.value = this.busy
      })
    }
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

  /** Resolves with the button that was pressed. While one popup is open, another is dropped. */
  ask(popup: Popup) {
    return new Promise<PopupAnswer>((resolve) => {
      if (this.popup.value) return
      const answer = (button: PopupAnswer) => {
        // A popup that was answered or dismissed can still be pressed while it fades.
        if (this.popup.value !== shown) return
        this.popup.value = undefined
        resolve(button)
      }
      const shown = { ...popup, answer }
      this.popup.value = shown
    })
  }

  /** Takes away a popup that is no longer true. Whoever asked never hears of it. */
  dismiss() {
    this.popup.value = undefined
  }

  showToast(text: string, failure = false, keys?: Toast['keys']) {
    clearTimeout(this.toastClock)
    this.toast.value = { text, failure, keys }
    this.toastClock = setTimeout(() => {
      this.toast.value = undefined
    }, 3500)
  }
}
