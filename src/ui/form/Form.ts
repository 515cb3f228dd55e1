import { computed, type ReadonlySignal, signal } from '@preact/signals'
import { tidyText } from '../../text/tidyText'

/** What a form knows of one of its fields. */
interface FieldRules<Value, Values> {
  /** Whether the other answers leave room for the field. If not, it isn't there, and nothing of it is sent. */
  shown?(values: Values): boolean
  /** Whether the bank asks for it. What it doesn't ask isn't there either, but goes back as it came. */
  asked?(values: Values): boolean
  /** What the customer reads when they leave out a field that needs a value. */
  required?: string
  /** Tried in order: the first one that has something to say gives the text. */
  rules?: ((value: Value, values: Values) => string | false | undefined)[]
  /** Says what is unusual about the value, without holding the customer back. */
  warns?(value: Value, values: Values): string | false | undefined
  /** Puts the value in order when the customer leaves the field. */
  tidy?(value: Value): Value
  /** The bank takes the value and never gives it back: only the form knows what was sent. */
  untold?: boolean
  /** What the bank has goes back as it came: the rules are only for what the customer has changed. */
  trusted?: boolean
}

/** The rules of a form, or of the part of its fields that a section draws. */
export type Rules<Values, Names extends keyof Values = keyof Values> = {
  readonly [Name in Names]-?: FieldRules<Values[Name], Values>
}

interface FormSettings {
  /** Whether a field that is left empty says so at once. Otherwise the customer may only be passing. */
  strict?: boolean
  /** Whether the form says from the start what is missing. */
  open?: boolean
}

/** A form as data that knows no screen: its fields with their rules and what they hold. */
export class Form<Values extends object> {
  readonly fields: { readonly [Name in keyof Values]-?: Field<Values[Name]> }
  private readonly all: [string, Field<unknown>][]
  private readonly held = computed(() => this.read(() => true) as Values)
  private readonly refusals = signal(0)

  constructor(start: Values, rules: Rules<Values>, settings: FormSettings = {}) {
    const { held: values, refusals } = this
    const all = Object.entries(rules as Record<string, FieldRules<unknown, unknown>>)
    this.all = all.map(([name, rule]) => [
      name,
      new Field(start[name as keyof Values], rule, { values, refusals, ...settings }),
    ])
    this.fields = Object.fromEntries(this.all) as typeof this.fields
  }

  /** What all fields hold. */
  get values() {
    return this.held.value
  }

  /** What the bank gets. */
  get answers() {
    return this.read((field) => field.sent.value) as Partial<Values>
  }

  /** Lays over what it began with what the customer has changed in an earlier form of the kind, and not sent. */
  resume(left: Form<Values>) {
    for (const name in this.fields) this.fields[name].resume(left.fields[name])
  }

  /** The bank has taken what the form holds. */
  settle() {
    for (const [, field] of this.all) field.settle()
  }

  /** Whether a field holds something that the bank doesn't tell. */
  get changed() {
    return this.all.some(([, field]) => field.changed)
  }

  /** Whether nothing is wrong, whether or not the customer reads so. */
  get right() {
    return this.all.every(([, field]) => !field.wrong)
  }

  /** The customer wants to go on. When something is wrong they read it, and the screen leads them there. */
  check() {
    // One that appears later hasn't been seen yet.
    for (const [, field] of this.all) if (field.shown) field.leave(true)
    if (!this.right) this.refusals.value++
    return this.right
  }

  private read(wanted: (field: Field<unknown>) => boolean) {
    const fields = this.all.filter(([, field]) => wanted(field))
    return Object.fromEntries(fields.map(([name, field]) => [name, field.tidied]))
  }
}

interface FormState extends FormSettings {
  values: ReadonlySignal<unknown>
  refusals: ReadonlySignal<number>
}

export class Field<Value> {
  readonly required: boolean
  /** Whether the bank gets the value. */
  readonly sent: ReadonlySignal<boolean>
  private readonly typed
  private readonly inOrder: ReadonlySignal<Value>
  private readonly there: ReadonlySignal<boolean>
  private readonly fault: ReadonlySignal<string | undefined>
  private readonly doubt: ReadonlySignal<string | false | undefined>
  /** Whether the customer reads what is wrong. */
  private readonly judged
  private readonly untold: boolean
  /** Whether the bank has a value that it never gives back. */
  private kept = false
  /** Whether the bank has taken the form without it. */
  private omitted = false

  /** What the bank has, as far as it's known. */
  private start: Value

  constructor(
    start: Value,
    rules: FieldRules<Value, unknown>,
    private readonly form: FormState,
  ) {
    const { shown, required, rules: others = [], warns, tidy = (value) => value, untold } = rules
    const { values, open = false } = form
    this.required = required !== undefined
    this.untold = untold === true
    this.typed = signal(start)
    this.judged = signal(open)
    const joined = (value: Value) =>
      typeof value === 'string' ? (tidyText(value) as typeof value) : value
    const order = (value: Value) => {
      // What nobody has changed goes back as it came, but for the blanks around it.
      const same = typeof value === 'string' && (value === start || value === this.start)
      return tidy(same ? (value.trim() as typeof value) : joined(value))
    }
    this.inOrder = computed(() => order(this.value))
    this.start = order(start)
    this.sent = computed(() => shown?.(values.value) ?? true)
    this.there = computed(() => this.sent.value && (rules.asked?.(values.value) ?? true))
    this.fault = computed(() => {
      if (!this.shown) return
      if (required && isEmpty(this.tidied)) return required
      if (rules.trusted && isSame(this.tidied, this.start)) return
      for (const rule of others) {
        const text = rule(joined(this.tidied), values.value)
        if (text) return text
      }
    })
    this.doubt = computed(() => this.shown && warns?.(this.tidied, values.value))
  }

  get value() {
    return this.typed.value
  }

  set value(value) {
    this.typed.value = value
  }

  /** Asks anew, with what was answered before. What is missing may still come. */
  begin(value: Value) {
    this.value = value
    this.judged.value = this.form.open === true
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
    return this.judged.value ? this.wrong : undefined
  }

  /** What the customer reads in the place of an error, though nothing is wrong. */
  get warning() {
    return (this.judged.value && this.doubt.value) || undefined
  }

  /** Whether it holds something that the bank doesn't tell. */
  get changed() {
    return this.kept || !isSame(this.tidied, this.start)
  }

  resume(left: Field<Value>) {
    const missing = left.omitted && !this.value
    if (!left.changed && !missing) return
    this.value = left.value
    this.kept = left.kept
  }

  /** The bank has taken the form. From now on it has what stands here, or another value that is known to be there. */
  settle(start = this.tidied) {
    this.kept = this.untold
    this.omitted = !this.sent.value
    this.start = start
  }

  /** How often the form has held the customer back. The screen then leads to the first field that is wrong. */
  get refusals() {
    return this.form.refusals.value
  }

  leave(goingOn = this.form.strict) {
    this.value = this.tidied
    if (goingOn || !isEmpty(this.value)) this.judged.value = true
  }
}

/** Whether two values say the same. The bank tells of the same things anew with each reply. */
export function isSame(one: unknown, other: unknown) {
  return JSON.stringify(one) === JSON.stringify(other)
}

function isEmpty(value: unknown) {
  return value === undefined || value === ''
}
