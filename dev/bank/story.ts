import type * as v from 'valibot'
import type { Operation } from '../../src/api/operation'
import * as landing from '../../src/qmt/operations/landing'
import * as request from '../../src/qmt/operations/request'
import * as selection from '../../src/qmt/operations/selection'

const byName = { ...landing, ...request, ...selection }
type Operations = typeof byName

export const operations = Object.values(byName) as Operation[]

type Input<S> = S extends v.GenericSchema ? NonNullable<v.InferInput<S>> : undefined

/** What the bank answers: the n-th call of an operation, counted from 0, may bring something new. */
export type Answers = {
  [Name in keyof Operations]?: (
    call: number,
    args: v.InferOutput<Operations[Name]['arguments']>,
  ) => { code?: number; head?: string; desc?: string; data?: Input<Operations[Name]['data']> }
}

/** One customer's experience with the bank. */
export interface Story {
  name: string
  deepLink: string
  answers: Answers
}
