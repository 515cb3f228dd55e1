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
}

export type PopupAnswer = 'primary' | 'secondary'

/** What lies above the pages of one journey. */
export class Overlay {
  /** How many pieces of work keep the customer waiting. */
  readonly running = signal(0)
  readonly popup = signal<(Popup & { answer(button: PopupAnswer): void }) | undefined>(undefined)
  readonly toast = signal<{ text: string; failure: boolean } | undefined>(undefined)
  private toastClock?: ReturnType<typeof setTimeout>

  get covers() {
    return this.running.value > 0 || this.popup.value !== undefined
  }

  /** Covers the pages for exactly as long as the work runs. */
  async during<T>(work: Promise<T>) {
    this.running.value++
    try {
      return await work
    } finally {
      this.running.value--
    }
  }

  /** Resolves with the button that was pressed. While one popup is open, another is dropped. */
  ask(popup: Popup) {
    return new Promise<PopupAnswer>((resolve) => {
      if (this.popup.value) return
      const answer = (button: PopupAnswer) => {
        this.popup.value = undefined
        resolve(button)
      }
      this.popup.value = { ...popup, answer }
    })
  }

  /** Takes away a popup that is no longer true. Whoever asked never hears of it. */
  dismiss() {
    this.popup.value = undefined
  }

  showToast(text: string, failure = false) {
    clearTimeout(this.toastClock)
    this.toast.value = { text, failure }
    this.toastClock = setTimeout(() => {
      this.toast.value = undefined
    }, 3500)
  }
}
