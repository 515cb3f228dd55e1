import { computed, type ReadonlySignal, signal } from '@preact/signals'

/** What a form knows of one of its fields. */
export interface FieldRules<Value, Values> {
  /** Whether the field is there at all. */
  shown?(values: Values): boolean
  /** What the customer reads when they leave out a field that needs a value. */
  required?: string
  /** Tried in order: the first one that has something to say gives the text. */
  rules?: ((value: Value, values: Values) => string | false | undefined)[]
  /** Puts the value in order when the customer leaves the field. */
  tidy?(value: Value): Value
}

/** A form as data that knows no screen: its fields in their order, with their rules and what they hold. */
export class Form<Values extends object> {
  readonly fields: { readonly [Name in keyof Values]-?: Field<Values[Name]> }
  private readonly all: [string, Field<unknown>][]
  private readonly held = computed(() => this.read(() => true) as Values)

  constructor(
    start: Values,
    rules: { readonly [Name in keyof Values]-?: FieldRules<Values[Name], Values> },
  ) {
    const all = Object.entries(rules as Record<string, FieldRules<unknown, unknown>>)
    this.all = all.map(([name, rule]) => [
      name,
      new Field(start[name as keyof Values], rule, this.held),
    ])
    this.fields = Object.fromEntries(this.all) as typeof this.fields
  }

  /** What all fields hold. */
  get values() {
    return this.held.value
  }

  /** What the customer is asked: a field that isn't there gives no answer. */
  get answers() {
    return this.read((field) => field.shown) as Partial<Values>
  }

  /** Whether nothing is wrong, told or not. */
  get right() {
    return this.all.every(([, field]) => !field.wrong)
  }

  /** The customer wants to go on. When something is wrong they read it, and are led to the first such field. */
  check() {
    for (const [, field] of this.all) field.leave(true)
    const [, first] = this.all.find(([, field]) => field.wrong) ?? []
    first?.call()
    return !first
  }

  private read(wanted: (field: Field<unknown>) => boolean) {
    const fields = this.all.filter(([, field]) => wanted(field))
    return Object.fromEntries(fields.map(([name, field]) => [name, field.tidied]))
  }
}

export class Field<Value> {
  readonly required: boolean
  private readonly typed
  private readonly inOrder: ReadonlySignal<Value>
  private readonly there: ReadonlySignal<boolean>
  private readonly fault: ReadonlySignal<string | undefined>
  private readonly told = signal(false)
  private readonly called = signal(0)

  constructor(start: Value, rules: FieldRules<Value, unknown>, values: ReadonlySignal<unknown>) {
    const { shown, required, rules: others = [], tidy = (value) => value } = rules
    this.required = required !== undefined
    this.typed = signal(start)
    this.inOrder = computed(() => {
      const { value } = this
      return tidy(typeof value === 'string' ? (value.trim() as typeof value) : value)
    })
    this.there = computed(() => shown?.(values.value) ?? true)
    this.fault = computed(() => {
      if (!this.shown) return
      if (required && isEmpty(this.tidied)) return required
      for (const rule of others) {
        const text = rule(this.tidied, values.value)
        if (text) return text
      }
    })
  }

  get value() {
    return this.typed.value
  }

  set value(value) {
    this.typed.value = value
  }

  /** The value as it is once the customer leaves the field. The form judges by this. */
  get tidied() {
    return this.inOrder.value
  }

  get shown() {
    return this.there.value
  }

  /** What is wrong, whether or not the customer has heard of it. A field that isn't there is never wrong. */
  get wrong() {
    return this.fault.value
  }

  /** What the customer reads below the field. */
  get error() {
    return this.told.value ? this.wrong : undefined
  }

  /** How often the form has led the customer here. */
  get calls() {
    return this.called.value
  }

  call() {
    this.called.value++
  }

  /** What is missing is told when the customer wants to go on: until then they may only be passing. */
  leave(goingOn = false) {
    this.value = this.tidied
    if (goingOn || !isEmpty(this.value)) this.told.value = true
  }
}

function isEmpty(value: unknown) {
  return value === undefined || value === ''
}
