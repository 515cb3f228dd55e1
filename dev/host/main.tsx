/*
 * Runs the page that plays the phone around the module. When the module's window connects, it is
 * dressed, watched, given its hand-off and led through the remembered steps, in that order. A new
 * start from the controls repeats only the hand-off and the steps. Settings, sheets, calls and
 * messages are signals, so the page redraws itself when they change.
 */
import { effect } from '@preact/signals'
import { render } from 'preact'
import { CallEntry } from './CallEntry'
import { Controls } from './Controls'
import { handOffs } from './embedding'
import { Phone } from './Phone'
import { SheetView } from './Sheet'
import { bank, settings, storyOf } from './settings'
import { Walk } from './Walk'

declare global {
  interface Window {
    /**
     * The module's page calls this on its opener or, inside the frame, on its parent.
     */
    connect(module: Window): void
    phone: Phone
  }
}

/** Hands over what the page for the app's developers shows, for a customer of this story. */
async function handOver() {
  const { story, deepLink, environment, language, server } = settings.value
  const journey = storyOf(story)?.journey ?? 'qmt'
  // A new identifier for every hand-over, so each one brings a customer not seen before, still
  // marked with the story's name.
  const customer = `${story}.${crypto.randomUUID()}`
  const own: Record<string, string> = {
    deepLinkURL: deepLink,
    userId: customer,
    apiAuth: `token of ${customer}`,
    apiBaseURL: bank[server === 'bank' ? 'address' : 'impostor'],
    Pelliqa_ENV: environment,
    // The settings beside the bundle name the assets.
    assetsBaseURL: '',
    acceptLanguage: language,
  }
  // The page's example decides which names are sent; an entry of `own` that it lacks is left out.
  const values = Object.entries(handOffs[journey]).map(([name, value]) => [
    name,
    own[name] ?? value,
  ])
  await phone.handOver(journey, customer, Object.fromEntries(values))
}

/**
 * Watching starts before the hand-over, so no press is missed. The repeated steps aren't recorded
 * again, because clicks and events made by code are not trusted ones.
 */
const phone = new Phone(async (module) => {
  dress()
  walk.watch(module)
  await handOver()
  await walk.repeat(module)
})
/**
 * The callbacks of `phone` and `walk` name each other, so neither may run before both constants
 * are set; `connect` is therefore offered only afterwards.
 */
const walk = new Walk(storyOf(settings.value.story)?.walk, () => phone.idle)
window.phone = phone
window.connect = (module) => phone.connect(module)

import.meta.hot?.on('phone:message', (message: { customer: string; text: string }) => {
  // Messages for an earlier customer may still arrive after a new hand-over.
  if (message.customer !== phone.customer) return
  // A new array, because a signal notices only a changed value, not a push into the old one.
  phone.messages.value = [...phone.messages.value, message.text]
})

async function begin() {
  walk.reset(storyOf(settings.value.story)?.walk)
  await handOver()
  // With no module open yet, the steps wait until it connects.
  if (phone.module) await walk.repeat(phone.module)
}

function cause(trouble: string) {
  // An undefined trouble is left out of the JSON altogether.
  const body = JSON.stringify({ trouble: trouble || undefined, customer: phone.customer })
  void fetch('/phone/trouble', { method: 'POST', body })
}

/** What the phone tells the page: how large its letters are, and what its bars cover. */
const dress = () => {
  // Read before the early return, so that the effect follows the settings even while no module is
  // open.
  const { letters, bars } = settings.value
  const style = phone.module?.document.documentElement?.style
  if (!style) return
  style.fontSize = letters
  style.setProperty('--inset-top', bars === 'over' ? '44px' : '')
  style.setProperty('--inset-bottom', bars === 'over' ? '34px' : '')
}
effect(dress)

function Host() {
  const sheet = phone.sheet.value
  // The newest message is keyed by their number, so a repeated text still gets a fresh element.
  const messages = phone.messages.value
  const { width, bars, place } = settings.value
  return (
    <>
      <div class={`phone ${bars}`} style={{ width: `${width}px` }}>
        {place === 'beside' ? (
          <iframe title="module" src="/module/index.html" />
        ) : (
          <a href="/module/index.html" target="module" rel="opener">
            Open the module
          </a>
        )}
        {phone.over.value && (
          <div class="elsewhere">
            <p>The customer is in</p>
            <p class="place">{phone.over.value}</p>
            <button type="button" onClick={() => phone.comeBack()}>
              Return to the module
            </button>
          </div>
        )}
        {sheet && <SheetView {...sheet} />}
        {messages.length > 0 && (
          <p class="message" key={messages.length}>
            {messages.at(-1)}
          </p>
        )}
      </div>
      <Controls phone={phone} begin={begin} cause={cause} />
      <section class="calls">
        {phone.calls.value.toReversed().map((call) => (
          <CallEntry key={call.id} call={call} />
        ))}
      </section>
    </>
  )
}

render(<Host />, document.body)
