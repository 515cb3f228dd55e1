import { computed, signal } from '@preact/signals'

/** What a customer ticks in a list, in the order of ticking and up to a maximum. */
export class Choice<Item> {
  readonly items = signal<Item[]>([])
  readonly maximum = signal(0)
  private readonly full = computed(() => this.items.value.length >= this.maximum.value)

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
