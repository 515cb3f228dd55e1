import { signal } from '@preact/signals'

const length = 6
const digitsOf = (text: string) => text.replace(/\D/g, '')
/** A message may tell other numbers, too. The password stands alone, perhaps in two halves; a telephone's has more parts. */
const passwordIn = (text: string) =>
  /(?<!\d)\d{6}(?!\d)/.exec(text)?.[0] ??
  /(?<!\d[ -]?)\d{3}[ -]\d{3}(?!\d|[ -]\d{3})/.exec(text)?.[0]

/** The digits of a one-time password while the customer types them, or their phone fills them in. */
export class PasswordDigits {
  readonly typed = signal('')
  private leaving?: ReturnType<typeof setTimeout>

  constructor(
    /** Gets a whole password, once. */
    private readonly handOver: (password: string) => unknown,
    /** For so many milliseconds a whole password can still be corrected. */
    private readonly delay = 0,
  ) {}

  /** `text` is what the field holds now. */
  enter(text: string) {
    const before = this.typed.value
    const added = text.startsWith(before) ? text.slice(before.length) : ''
    // A whole password that comes at once, as from the keyboard's clipboard, doesn't go on with what stood there.
    const whole = passwordIn(added) ?? passwordIn(text) ?? /\d{6}/.exec(digitsOf(added))?.[0]
    const digits = digitsOf(whole ?? text)
    // Behind a password that was handed over, the next one begins.
    const over = !whole && before.length === length && !this.leaving && digits.length > length
    const start = over ? length : 0
    const typed = digits.slice(start, start + length)
    // A field may tell the same twice.
    if (typed === before) return
    this.stop()
    this.typed.value = typed
    if (typed.length < length) return
    this.leaving = setTimeout(() => {
      this.leaving = undefined
      this.handOver(typed)
    }, this.delay)
  }

  clear() {
    this.stop()
    this.typed.value = ''
  }

  /** What hasn't been handed over stays here. */
  stop() {
    clearTimeout(this.leaving)
    this.leaving = undefined
  }
}
