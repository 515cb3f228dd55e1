import { computed, signal } from '@preact/signals'
import { tidyText } from '../../text/tidyText'
import type { Field } from './Form'
import { findOptions } from './findOptions'
import { type Choice, type Choices, readChoices } from './options'

interface SuggestSettings {
  /** The names that the bank knows. They may depend on other answers, and are asked for at each visit. */
  choices: Choices
  /** Whether only these count. Another name is taken away once the customer has left. */
  listOnly?: boolean
  /** What is wrong with a name that isn't among them, told while it's typed. */
  wrong?(name: string): string | false
  /**
   * Runs when another name has been given, or none, and when the code of a typed one has come. What hands back false
   * hears it again once the customer has left.
   */
  onChoose?(choice: Choice | undefined): unknown
}

/** Decides what becomes of a name that the customer types, or finds among those that the bank knows. */
export class SuggestHolder {
  /** Lasts as long as the customer is in the field. */
  readonly visit = signal<{ before: Choice | undefined } | undefined>(undefined)
  readonly isOpen = signal(false)
  /** Nothing until the bank has answered. */
  private readonly list = signal<readonly Choice[] | undefined>(undefined)
  /** What they have typed since they came. */
  private readonly typed = signal<string | undefined>(undefined)
  private readonly found = computed(() =>
    findOptions(this.list.value ?? [], this.typed.value ?? ''),
  )
  /** The choice that the page has heard of. */
  private told: Choice | undefined

  constructor(
    readonly field: Field<Choice | undefined>,
    private readonly settings: SuggestSettings,
  ) {}

  get text() {
    return this.typed.value ?? this.field.value?.label ?? ''
  }

  /** What is offered, if anything is. Only who needs a name from the list hears that there is none. */
  get offers() {
    const { listOnly } = this.settings
    const hasList = this.list.value && (listOnly || this.list.value.length > 0)
    return this.isOpen.value && hasList ? this.found.value : undefined
  }

  /** A wrong sign is told at once. What is missing may still be typed. */
  get error() {
    const { value, error } = this.field
    const wrong = value && !value.code && this.settings.wrong?.(value.label)
    return wrong || (this.typed.value === undefined ? error : undefined)
  }

  async enter() {
    const visit = { before: this.field.value }
    this.visit.value = visit
    this.told = visit.before
    this.list.value = undefined
    const list = await readChoices(this.settings.choices)
    if (this.visit.value !== visit) return
    this.list.value = list
    this.match(list)
  }

  type(text: string) {
    this.typed.value = text
    this.isOpen.value = true
    this.match(this.list.value ?? [])
  }

  clear() {
    this.type('')
    this.tell()
  }

  choose(choice: Choice) {
    this.field.value = choice
    this.typed.value = undefined
    this.isOpen.value = false
    this.tell()
  }

  leave() {
    // Who came to an empty field and leaves it so has changed nothing.
    if (!this.field.value) this.told = this.visit.value?.before
    this.visit.value = undefined
    this.typed.value = undefined
    this.isOpen.value = false
    this.tell()
  }

  /** What is wrong is told once it's known what the customer has typed. */
  async judge() {
    await this.settle()
    if (!this.visit.value) this.field.leave()
  }

  /** Looks for a typed name in the bank's list, which may have come too late for it. */
  async settle() {
    const { value } = this.field
    if (!value || value.code) return
    const list = await readChoices(this.settings.choices)
    if (this.visit.value || this.field.value !== value) return
    // It may have stood there before anybody typed.
    this.told = value
    this.match(list)
    if (this.settings.listOnly && list.length && !this.field.value.code)
      this.field.value = undefined
    this.tell()
  }

  /** A name that was typed in full counts as chosen. Two may have the same one: that which was chosen stays. */
  private match(list: readonly Choice[]) {
    const label = tidyText(this.text)
    const choices = [this.field.value, this.visit.value?.before, ...list]
    const same = choices.filter((choice) => choice && tidyText(choice.label) === label)
    // Capitals make no other name, but one that nobody has changed stays as it came.
    const isChanged = this.typed.value !== undefined || this.field.changed
    const isAlike = (choice?: Choice) =>
      isChanged && choice?.code && tidyText(choice.label).toLowerCase() === label.toLowerCase()
    const known = same.find((choice) => choice?.code) ?? choices.find(isAlike)
    this.field.value = label ? (known ?? same[0] ?? { code: '', label }) : undefined
    // It can't become another one.
    if (known && this.found.value.length === 1) this.tell()
  }

  private tell() {
    const { value } = this.field
    if (value?.code === this.told?.code && value?.label === this.told?.label) return
    if (this.settings.onChoose?.(value) !== false) this.told = value
  }
}
