import type * as v from 'valibot'
import type { Api, RequestSettings } from '../api/api'
import type {
  ArgumentsOf,
  DataOf,
  DataSchema,
  OnceOperation,
  RepeatableOperation,
} from '../api/operation'
import { isInDoubt, type Reply, type Status } from '../api/readReply'
import type { Unanswered } from './Journey'

/** What became of something that must not be sent twice. */
export type Outcome<Data> = { data?: Data } & Unanswered &
  (
    | { is: 'done' }
    /** Surely not done: the customer reads why, and may press again. The bank may send data all the same. */
    | { is: 'refused' }
    /** The customer is led to where it can be seen. The bank may have an `earlier` choice of theirs. */
    | { is: 'unknown'; earlier?: boolean }
  )

/**
 * Asks the bank whether it has what was sent. True, or what the lost answer held, when it has; false when it hasn't;
 * nothing when it can't tell. It gets the refusal when the bank has refused the same after a lost answer.
 */
export type Arrived<Data> = (refused?: Status) => Promise<Data | boolean | undefined>

/** Something that was sent, until it's known what became of it. */
interface Sent {
  /** What the customer has chosen, each time. The bank may have any of it. */
  choices: Set<string>
  /** The answer that is on its way. */
  reply?: Promise<Reply<unknown>>
  /** When the last one was lost. */
  lost: number
}

/** After these the bank may still be at work. Any other answer is its last word. */
const unfinished = /^(timeout|connection|http 50[234])$/

const wait = (time: number) => new Promise<undefined>((end) => setTimeout(end, time))

/** What something is that is sent once, and what the customer has chosen of it. */
function nameOf<A extends v.ObjectEntries, D extends DataSchema>(
  { name, once, choice }: OnceOperation<A, D>,
  args: ArgumentsOf<A>,
) {
  return { thing: `${name} ${once(args)}`, choice: JSON.stringify(choice(args)) }
}

/** Sends what the customer has chosen, so that the bank has it once, and has what was chosen last. */
export class Sender {
  /** What was sent and has no answer yet, or may never get one. The same customer's next journey goes on with it. */
  private readonly sent: Map<string, Sent>
  /** How long after a lost answer the bank may still be at work, in milliseconds. */
  patience = 10_000
  /**
   * What was last saved by each name, its turn, when it was answered or has hung for long enough, and when the bank can
   * hardly be at work on any of it any more.
   */
  private readonly saved: Map<
    string,
    { choice: string; turn: Promise<unknown>; heard: Promise<unknown>; over: Promise<unknown> }
  >

  constructor(
    private readonly api: Api,
    before?: Sender,
  ) {
    this.sent = before?.sent ?? new Map()
    this.saved = before?.saved ?? new Map()
  }

  /**
   * Asks what may be asked again. Where the bank keeps a choice by it, another one waits for the last, because it keeps
   * what it finishes last, but no longer than `patience` once that has left.
   */
  ask<A extends v.ObjectEntries, D extends DataSchema>(
    operation: RepeatableOperation<A, D>,
    args: ArgumentsOf<A>,
    own?: RequestSettings,
  ) {
    if (!operation.keeps) return this.api.call(operation, args, own)
    const choice = JSON.stringify(args)
    const last = this.saved.get(operation.name)
    // The same once more leaves no sooner: what was chosen before may still arrive.
    const turn =
      last?.choice === choice
        ? last.turn
        : Promise.race([last?.over, last && Promise.all([last.heard, wait(this.patience)])])
    const reply = turn.then(() => this.api.call(operation, args, own))
    const over = turn.then(async () => {
      // What never leaves keeps nobody waiting.
      if (this.api.ended) return
      const answer = await reply
      if (!answer.ok && unfinished.test(answer.failed ?? '')) await wait(this.patience)
    })
    const heard = Promise.race([over, turn.then(() => wait(this.patience))])
    this.saved.set(operation.name, { choice, turn, heard, over: Promise.all([last?.over, over]) })
    return reply
  }

  /**
   * Sends what the bank must not get twice. When no answer comes, or came before for the same thing, the bank is asked
   * how it stands. Without `arrived` only the customer can find out.
   */
  async send<A extends v.ObjectEntries, D extends DataSchema>(
    operation: OnceOperation<A, D>,
    args: ArgumentsOf<A>,
    arrived?: Arrived<DataOf<D>>,
  ): Promise<Outcome<DataOf<D>>> {
    const { thing, choice } = nameOf(operation, args)
    // Another choice can only be on its way from before a hand-over.
    const before = this.sent.get(thing)
    if (before && !before.choices.has(choice) && (await before.reply)?.ok) {
      return { is: 'unknown', earlier: true }
    }
    const sent: Sent = this.sent.get(thing) ?? { choices: new Set(), lost: 0 }
    const doubted = arrived && sent.choices.size > 0 && !sent.reply
    if (doubted) {
      const outcome = await this.lookUp(operation, args, arrived)
      if (outcome.is !== 'refused') return outcome
    }
    // What never leaves must not keep the next journey waiting.
    if (this.api.ended) return new Promise<never>(() => undefined)
    this.sent.set(thing, sent)
    sent.choices.add(choice)
    sent.reply ??= this.api.call(operation, args)
    const reply = (await sent.reply) as Reply<DataOf<D>>
    sent.reply = undefined
    if (!reply.ok) {
      const { refused, failed } = reply
      if (isInDoubt(reply)) sent.lost = performance.now()
      // A refusal may only mean that the bank has it from before.
      if (isInDoubt(reply) || doubted) {
        return this.lookUp(operation, args, arrived, { refused, failed })
      }
    }
    if (reply.ok) return this.finish(thing, reply.data)
    this.sent.delete(thing)
    return { is: 'refused', ...reply }
  }

  /**
   * Asks the bank how something stands that may have arrived. While it may still be at work, a "no" isn't the last word.
   */
  async lookUp<A extends v.ObjectEntries, D extends DataSchema>(
    operation: OnceOperation<A, D>,
    args: ArgumentsOf<A>,
    arrived?: Arrived<DataOf<D>>,
    reply: Unanswered = {},
  ): Promise<Outcome<DataOf<D>>> {
    const { thing, choice } = nameOf(operation, args)
    const { choices = [], lost = 0 } = this.sent.get(thing) ?? {}
    const ask = () => Promise.race([arrived?.(reply.refused), wait(10_000)])
    let found = await ask()
    for (let pause = 1000; found === false && performance.now() < lost + this.patience; ) {
      await wait(pause)
      pause += 1000
      found = await ask()
    }
    if (found === undefined) return { is: 'unknown' }
    // It may still be on its way: the next press asks again.
    if (found === false) return { is: 'refused', ...reply }
    if ([...choices].some((one) => one !== choice)) return { is: 'unknown', earlier: true }
    return this.finish(thing, found === true ? undefined : found)
  }

  /** After a hand-over nobody hears of it: who wants the same again is told then, and it isn't sent twice. */
  private finish<Data>(thing: string, data: Data): Outcome<Data> {
    if (!this.api.ended) this.sent.delete(thing)
    return { is: 'done', data }
  }
}
