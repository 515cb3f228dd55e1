import { computed, signal } from '@preact/signals'

/** What a customer ticks in a list, in the order of ticking and up to a maximum. */
export class Choice<Item> {
  readonly items = signal<Item[]>([])
  readonly maximum = signal(0)
  private readonly full = computed(() => this.items.value.length >= this.maximum.value)
  private offered: readonly Item[] = []

  /** `codeOf` knows an item again when the bank tells of it anew. */
  constructor(private readonly codeOf: (item: Item) => string) {}

  /** Begins anew with what the bank offers. */
  offer(items: readonly Item[], maximum: number, chosen: Item[] = []) {
    this.offered = items
    this.maximum.value = maximum
    this.items.value = chosen
  }

  /** Ticks what was ticked in an earlier choice, as far as it's still offered. */
  resume(left: Choice<Item>) {
    const codes = left.items.value.map(this.codeOf)
    this.items.value = codes
      .flatMap((code) => this.offered.find((item) => this.codeOf(item) === code) ?? [])
      .slice(0, this.maximum.value)
  }

  has(item: Item) {
    return this.items.value.includes(item)
  }

  /** Whether there is no room for an item. */
  refuses(item: Item) {
    return this.full.value && !this.has(item)
  }

  toggle(item: Item) {
    if (this.refuses(item)) return
    const others = this.items.value.filter((chosen) => chosen !== item)
    this.items.value = this.has(item) ? others : [...others, item]
  }
}
