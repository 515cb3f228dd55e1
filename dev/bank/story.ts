import type * as v from 'valibot'
import type { Operation } from '../../src/api/operation'
import type { StatusBlock } from '../../src/api/readReply'

type Input<S> = S extends v.GenericSchema ? NonNullable<v.InferInput<S>> : undefined

/** The customer whom the bank serves. */
export interface Addressee {
  /** Sends a text message to their phone, such as a one-time password. */
  message(text: string): void
}

/** What the bank answers: the n-th call of an operation, counted from 0, may bring something new. */
export type Answers<Operations extends Record<string, Operation>> = {
  [Name in keyof Operations]?: (
    call: number,
    args: v.InferOutput<Operations[Name]['arguments']>,
    customer: Addressee,
  ) => { code?: number; head?: string; desc?: string; data?: Input<Operations[Name]['data']> }
}

/** One customer's experience with the bank. */
export interface Story<Operations extends Record<string, Operation>> {
  name: string
  deepLink: string
  /** A function is asked for each customer, whose own state it may keep. */
  answers: Answers<Operations> | (() => Answers<Operations>)
  /** What is pressed one after the other before a person takes over: page keys, or the words of what has none. */
  walk?: string[]
}

/** What the bank runs for one journey. */
export interface Service<Operations extends Record<string, Operation> = Record<string, Operation>> {
  journey: 'tovex' | 'vosk' | 'qmt'
  /** Where the journey sends its requests. */
  path: string
  status: StatusBlock
  operations: Operations
  /**
   * Whether a request opens with `mutation`, and not with `query`. The bank knows that by itself: one that opens with
   * the wrong word gets no answer.
   */
  changes(operation: string): boolean
  /** What the bank answers where a story says nothing else. */
  usual(): Answers<Operations>
  stories: Story<Operations>[]
}
