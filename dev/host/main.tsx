import { effect, signal } from '@preact/signals'
import { render } from 'preact'
import type { Trouble } from '../bank/startBank'
import type { Call } from './HostSide'
import { type Journey, Phone } from './Phone'

declare global {
  interface Window {
    connect(module: Window): void
    phone: Phone
  }
}

interface Bank {
  address: string
  impostor: string
  stories: { name: string; deepLink: string }[]
}

const bank: Bank = await (await fetch('/phone/bank')).json()
const given = Object.fromEntries(new URLSearchParams(location.search))
const story = bank.stories.find(({ name }) => name === given.story) ?? bank.stories[0]

/** What the host hands over; kept in the address, so that it can be shared and comes back after a reload. */
const settings = signal({
  journey: 'qmt' as Journey,
  story: story?.name ?? '',
  deepLink: story?.deepLink ?? '',
  environment: 'uat',
  language: 'th',
  server: 'bank' as 'bank' | 'impostor',
  ...given,
})
effect(() => history.replaceState(null, '', `?${new URLSearchParams(settings.value)}`))
const set = (change: Partial<typeof settings.value>) => {
  settings.value = { ...settings.value, ...change }
}

let customer = ''
function start() {
  const { journey, story, deepLink, environment, language, server } = settings.value
  customer = `${story}.${crypto.randomUUID()}`
  void phone.handOver(journey, {
    deepLinkURL: deepLink,
    userId: customer,
    apiAuth: `token of ${customer}`,
    apiBaseURL: bank[server === 'bank' ? 'address' : 'impostor'],
    Pelliqa_ENV: environment,
    assetsBaseURL: '',
    acceptLanguage: language,
    tilesVersion: '68',
    userAgent: 'development host',
    accountMasking: true,
    deviceId: 'device',
    verifiedEmail: 'somebody@example.com',
    profileName: 'Somebody',
    casaAccounts: ['1234567890'],
  })
}

const phone = new Phone(start)
window.phone = phone
window.connect = (module) => phone.connect(module)

function cause(trouble: string) {
  const body = JSON.stringify({ trouble: (trouble || undefined) as Trouble | undefined, customer })
  void fetch('/phone/trouble', { method: 'POST', body })
}

function Choice(props: {
  name: string
  options: string[]
  value?: string
  onChoose(value: string): void
}) {
  return (
    <label>
      {props.name}
      <select
        aria-label={props.name}
        value={props.value}
        onChange={(event) => props.onChoose(event.currentTarget.value)}
      >
        {props.options.map((option) => (
          <option value={option}>{option || 'as the story tells'}</option>
        ))}
      </select>
    </label>
  )
}

function Controls() {
  const { journey, story, deepLink, environment, language, server } = settings.value
  return (
    <section class="controls">
      <Choice
        name="Journey"
        value={journey}
        options={['qmt', 'tovex', 'vosk']}
        onChoose={(value) => set({ journey: value as Journey })}
      />
      <Choice
        name="Story"
        value={story}
        options={bank.stories.map(({ name }) => name)}
        onChoose={(name) =>
          set({
            story: name,
            deepLink: bank.stories.find((story) => story.name === name)?.deepLink,
          })
        }
      />
      <label>
        Deep link
        <input value={deepLink} onInput={(event) => set({ deepLink: event.currentTarget.value })} />
      </label>
      <Choice
        name="Environment"
        value={environment}
        options={['uat', 'dev', 'sit', 'perf', 'prod', 'unknown']}
        onChoose={(value) => set({ environment: value })}
      />
      <Choice
        name="Language"
        value={language}
        options={['th', 'en']}
        onChoose={(value) => set({ language: value })}
      />
      <Choice
        name="Server"
        value={server}
        options={['bank', 'impostor']}
        onChoose={(value) => set({ server: value as typeof server })}
      />
      <button type="button" class="start" onClick={start}>
        Hand over
      </button>
      <Choice
        name="The bank answers"
        options={['', 'refusal', 'broken', 'late', 'silence'] satisfies (Trouble | '')[]}
        onChoose={cause}
      />
      <label class="check">
        <input
          type="checkbox"
          checked={phone.offline}
          onChange={(event) => (phone.offline.value = event.currentTarget.checked)}
        />
        No connection
      </label>
      <div class="gestures">
        <button type="button" onClick={() => phone.back()}>
          Back
        </button>
        <button type="button" onClick={() => phone.leave()}>
          Leave
        </button>
        <button type="button" onClick={() => phone.comeBack()}>
          Return
        </button>
      </div>
    </section>
  )
}

function CallEntry({ call }: { call: Call }) {
  const failed = call.answer && 'error' in call.answer
  return (
    <details class={failed ? 'failed' : ''}>
      <summary>
        {call.from === 'module' ? '→' : '←'} {call.channel} <b>{call.method}</b>
      </summary>
      <pre>{JSON.stringify({ arguments: call.arguments, ...call.answer }, null, 2)}</pre>
    </details>
  )
}

function Host() {
  const login = phone.login.value
  return (
    <>
      <div class="phone">
        <iframe title="module" src="/module/index.html" />
        {phone.over.value && (
          <div class="over">
            <p>The customer is in</p>
            <p class="place">{phone.over.value}</p>
            <button type="button" onClick={() => phone.comeBack()}>
              Return to the module
            </button>
          </div>
        )}
        {login && (
          <div class="over">
            <p>PIN login</p>
            {(['accept', 'refuse', 'silence', 'fail'] as const).map((outcome) => (
              <button type="button" onClick={() => login(outcome)}>
                {outcome}
              </button>
            ))}
          </div>
        )}
      </div>
      <Controls />
      <section class="calls">
        {phone.calls.value.toReversed().map((call) => (
          <CallEntry call={call} />
        ))}
      </section>
    </>
  )
}

render(<Host />, document.body)
