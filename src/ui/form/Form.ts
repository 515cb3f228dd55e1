import { computed, type ReadonlySignal, type Signal, signal } from '@preact/signals'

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
  readonly values: ReadonlySignal<Values>
  /** What the customer is asked. What a field held that isn't there any more is no answer. */
  readonly answers = computed(() => this.read((field) => field.shown.value) as Partial<Values>)
  /** Whether nothing is wrong, told or not. */
  readonly right = computed(() => this.all.every(([, field]) => !field.wrong.value))
  private readonly all: [string, Field<unknown>][]

  constructor(
    start: Values,
    rules: { readonly [Name in keyof Values]-?: FieldRules<Values[Name], Values> },
  ) {
    this.values = computed(() => this.read(() => true) as Values)
    const all = Object.entries(rules as Record<string, FieldRules<unknown, unknown>>)
    this.all = all.map(([name, rule]) => [
      name,
      new Field(start[name as keyof Values], rule, this.values),
    ])
    this.fields = Object.fromEntries(this.all) as typeof this.fields
  }

  /** The customer wants to go on. When something is wrong they read it, and are led to the first such field. */
  check() {
    for (const [, field] of this.all) field.leave(true)
    const first = this.all.find(([, field]) => field.wrong.value)
    if (first) first[1].calls.value++
    return !first
  }

  private read(wanted: (field: Field<unknown>) => boolean) {
    const fields = this.all.filter(([, field]) => wanted(field))
    return Object.fromEntries(fields.map(([name, field]) => [name, field.value.value]))
  }
}

export class Field<Value> {
  readonly value: Signal<Value>
  readonly required: boolean
  readonly shown: ReadonlySignal<boolean>
  /** What is wrong, whether or not the customer has heard of it. A field that isn't there is never wrong. */
  readonly wrong: ReadonlySignal<string | undefined>
  /** What the customer reads below the field. */
  readonly error: ReadonlySignal<string | undefined>
  /** How often the form has led the customer here. */
  readonly calls = signal(0)
  private readonly told = signal(false)
  private readonly tidied: () => Value

  constructor(start: Value, rules: FieldRules<Value, unknown>, values: ReadonlySignal<unknown>) {
    const { shown, required, rules: others = [], tidy = (value) => value } = rules
    this.value = signal(start)
    this.required = required !== undefined
    this.shown = computed(() => shown?.(values.value) ?? true)
    this.wrong = computed(() => {
      const value = this.value.value
      if (!this.shown.value) return
      if (required && isEmpty(value)) return required
      for (const rule of others) {
        const text = rule(value, values.value)
        if (text) return text
      }
    })
    this.error = computed(() => (this.told.value ? this.wrong.value : undefined))
    this.tidied = () => {
      const value = this.value.value
      return tidy(typeof value === 'string' ? (value.trim() as typeof value) : value)
    }
  }

  /** What is missing is told when the customer wants to go on: until then they may only be passing. */
  leave(goingOn = false) {
    this.value.value = this.tidied()
    if (goingOn || !isEmpty(this.value.value)) this.told.value = true
  }
}

function isEmpty(value: unknown) {
  return value === undefined || value === ''
}
