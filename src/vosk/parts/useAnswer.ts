import { signal } from '@preact/signals'
import type * as v from 'valibot'
import type { ArgumentsOf, DataOf, DataSchema, Operation } from '../../api/operation'
import type { PopupKeys, Words } from '../../journey/Journey'
import { PageHolder, useStateHolder } from '../../journey/PageHolder'
import type { Application, VoskJourney } from '../VoskJourney'

interface AnswerInput {
  operation: Operation
  /** What the bank is asked about, from the present application. */
  args(application: Application): Record<string, unknown>
  /** In milliseconds, for an answer that holds a document. */
  timeout?: number
  /** The page keys of a failure's popup. */
  popupKeys: PopupKeys
  /** The event of a page that is seen. */
  event?: string
  /** There is nothing to show. The customer has read so. */
  missed(journey: VoskJourney): void
  /** What the customer reads when there is nothing, where the usual words of a failure would mislead. */
  excuse?: Words
}

class AnswerHolder extends PageHolder<VoskJourney, AnswerInput> {
  readonly reply = signal<{ data: unknown } | undefined>(undefined)

  override async start() {
    const { operation, args, timeout, popupKeys, event, excuse, missed } = this.input
    if (event) this.track(event)
    const reply = await this.ask(operation, args(this.journey.application), { timeout })
    if (reply.ok) {
      this.reply.value = reply
      return
    }
    await (excuse ? this.tell(excuse, popupKeys) : this.fail(reply, popupKeys))
    missed(this.journey)
  }
}

/** For a page that shows what the bank answers to one question, and decides nothing. */
export function useAnswer<A extends v.ObjectEntries, D extends DataSchema>(
  input: Omit<AnswerInput, 'operation' | 'args'> & {
    operation: Operation<A, D>
    args(application: Application): ArgumentsOf<A>
  },
) {
  const holder = useStateHolder(AnswerHolder, input as unknown as AnswerInput)
  return {
    answer: holder.reply.value?.data as DataOf<D> | undefined,
    /** Some answers have no data. */
    answered: holder.reply.value !== undefined,
    journey: holder.journey,
    track: holder.track.bind(holder),
  }
}
