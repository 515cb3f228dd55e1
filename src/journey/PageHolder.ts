import { useContext, useState } from 'preact/hooks'
import type * as v from 'valibot'
import type { RequestSettings } from '../api/api'
import type {
  ArgumentsOf,
  DataOf,
  DataSchema,
  OnceOperation,
  RepeatableOperation,
} from '../api/operation'
import type { Arguments } from '../platform/bridge'
import type { Popup } from '../ui/Overlay'
import { useWhileOpen } from '../ui/Screens'
import {
  type Journey,
  JourneyContext,
  type PopupKeys,
  type Unanswered,
  type Words,
} from './Journey'
import type { Arrived } from './Sender'

/** The deciding half of a page: methods are what happens, signals are what the page shows. */
export abstract class PageHolder<J extends Journey, Input = object> {
  /** What analytics call the page. */
  protected readonly screen: string = ''
  private gone = false
  /** The work that runs, by what uncovers the journey after it. */
  private readonly running = new Map<() => void, Promise<unknown>>()

  constructor(
    readonly journey: J,
    /** What the page was opened with. */
    readonly input: Input,
  ) {}

  /** Runs when the page is first shown, and loads what it shows. */
  start(): unknown {
    return undefined
  }

  /** Runs when the page is closed. */
  end() {
    this.gone = true
    for (const uncover of this.running.keys()) uncover()
  }

  /** Waits for an answer. One that comes after the page is gone is dropped: the caller never goes on. */
  protected async heard<T>(answer: Promise<T>) {
    const value = await answer
    return this.gone ? new Promise<never>(() => undefined) : value
  }

  /**
   * Covers the journey while the work runs, and with it drops what the customer presses. They may leave the page
   * meanwhile, unless it `holds` them.
   */
  protected async during<T>(work: () => Promise<T>, holds = false) {
    const uncover = this.journey.overlay.cover(!holds)
    const running = work().finally(uncover)
    this.running.set(uncover, running)
    try {
      return await this.heard(running)
    } finally {
      this.running.delete(uncover)
    }
  }

  /** The same for what the customer may stop waiting for, and stay: then nothing comes back. */
  protected patiently<T>(work: () => Promise<T>) {
    return this.during(() => this.journey.overlay.patiently(work()))
  }

  /** Whether the customer waits for something. Who wants to leave then doesn't wait for more. */
  protected get busy() {
    return this.running.size > 0
  }

  /** Resolves when what runs now has ended, however it does. */
  protected async atRest() {
    await Promise.allSettled(this.running.values())
  }

  /** Asks the bank while the customer waits. */
  protected ask<A extends v.ObjectEntries, D extends DataSchema>(
    operation: RepeatableOperation<A, D>,
    args: ArgumentsOf<A>,
    own?: RequestSettings,
  ) {
    return this.during(() => this.journey.sender.ask(operation, args, own))
  }

  /**
   * Sends what the bank must not get twice, and holds the customer until it's known what became of it. `arrived` asks
   * by the journey's `api`.
   */
  protected send<A extends v.ObjectEntries, D extends DataSchema>(
    operation: OnceOperation<A, D>,
    args: ArgumentsOf<A>,
    arrived?: Arrived<DataOf<D>>,
  ) {
    return this.during(() => this.journey.sender.send(operation, args, arrived), true)
  }

  /**
   * Fetches a list for one of the page's fields. Who doesn't wait for it turns back to the page, and who can't have it
   * reads so.
   */
  async find<One>(list: (journey: J) => Promise<readonly One[] | undefined>) {
    const answer = await this.patiently(async () => ({ found: await list(this.journey) }))
    if (answer?.found?.length) return answer.found
    if (answer) await this.heard(this.journey.explain({}))
    return new Promise<never>(() => undefined)
  }

  /** Tells the customer why something failed. Resolves when they have read it. */
  protected fail(reply: Unanswered, keys: string | PopupKeys) {
    return this.heard(this.journey.explain(reply, keys))
  }

  protected tell(words: Words, keys: string | PopupKeys) {
    return this.heard(this.journey.tell(words, keys))
  }

  /** Asks the customer. Resolves with the button that they press. */
  protected askCustomer(question: Popup) {
    return this.heard(this.journey.overlay.ask(question))
  }

  /** Tells analytics what happens on this page. */
  track(event: string, parameters?: Arguments) {
    this.journey.analytics.track(event, this.screen, parameters)
  }
}

/** Makes a page's state holder, which lives until the page is closed. */
export function useStateHolder<J extends Journey, Input, H extends PageHolder<J, Input>>(
  Holder: new (journey: J, input: Input) => H,
  input: Input,
) {
  const journey = useContext(JourneyContext) as J
  const [holder] = useState(() => {
    const holder = new Holder(journey, input)
    // The first request doesn't wait for the page to be drawn.
    void holder.start()
    return holder
  })
  useWhileOpen(() => () => holder.end())
  return holder
}
