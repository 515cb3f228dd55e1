/** Something that a person did in the module: a press, or what they typed. */
export interface Step {
  /** The page key of what was pressed, or its words when it has none. */
  key?: string
  words?: string
  /** Which of those that are alike. */
  place: number
  value?: string
}

const pressable = 'button, a, input, label, select, textarea, summary'

/**
 * Remembers what a person does in the module, so that the page that was open can be found again after a
 * change of the code, on the way that a customer takes.
 */
export class Walk {
  private steps: Step[] = []
  private run = 0

  /** `first` leads to the page where a story begins; `ready` tells whether the module waits for nothing. */
  constructor(
    first: string[] | undefined,
    private readonly ready: () => boolean,
  ) {
    const [opening] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    if (opening?.type === 'reload') this.steps = JSON.parse(sessionStorage.getItem('walk') ?? '[]')
    else this.reset(first)
  }

  /** Starts over, with steps that were taken before. */
  reset(names: string[] = []) {
    this.steps = names.map((name) => ({ key: name, words: name, place: 0 }))
    this.save()
  }

  watch(module: Window) {
    module.addEventListener(
      'click',
      (event) => {
        const target = (event.target as Element).closest?.(pressable)
        // A press on a label is followed by one on its box.
        if (!event.isTrusted || !target || target.matches('label, input:not([type])')) return
        this.add(describe(target))
      },
      true,
    )
    module.addEventListener(
      'change',
      (event) => {
        const field = event.target as HTMLInputElement
        if (event.isTrusted && !/^(checkbox|radio|file)$/.test(field.type)) {
          this.add({ ...describe(field), value: field.value })
        }
      },
      true,
    )
  }

  /** Takes the remembered steps again, until one leads nowhere. */
  async repeat(module: Window) {
    const run = ++this.run
    for (const step of this.steps) {
      const element = await this.find(module.document, step, run)
      if (!element) return
      if (step.value === undefined) element.click()
      else type(element as HTMLInputElement, step.value)
    }
  }

  private async find(document: Document, step: Step, run: number) {
    for (let tries = 0; tries < 1500 && run === this.run; tries++) {
      await new Promise((resolve) => setTimeout(resolve, 20))
      if (!this.ready()) continue
      const element = alike(document, step)[step.place]
      if (element?.checkVisibility() && !element.closest('[inert], :disabled')) return element
    }
  }

  private add(step: Step) {
    this.steps.push(step)
    this.save()
  }

  private save() {
    sessionStorage.setItem('walk', JSON.stringify(this.steps))
  }
}

function describe(element: Element): Step {
  const key = element.closest<HTMLElement>('[data-key]')?.dataset.key
  const step = key && element.matches('[data-key]') ? { key } : { words: wordsOf(element) }
  const place = alike(element.ownerDocument, { ...step, place: 0 }).indexOf(element as HTMLElement)
  return { ...step, place }
}

function alike(document: Document, { key, words }: Step) {
  const named = [...document.querySelectorAll<HTMLElement>(`[data-key="${key}"]`)]
  if (named.length || !words) return named
  const all = [...document.querySelectorAll<HTMLElement>(pressable)]
  return all.filter((element) => wordsOf(element) === words)
}

function wordsOf(element: Element) {
  return element.getAttribute('aria-label') ?? element.textContent ?? ''
}

function type(field: HTMLInputElement, value: string) {
  field.focus()
  field.value = value
  field.dispatchEvent(new Event('input', { bubbles: true }))
  field.dispatchEvent(new Event('change', { bubbles: true }))
  field.blur()
}
