/*
 * Draws the panel that steers the phone and the bank around the module. Most choices are shown
 * from the shared settings and written back with set, so the panel keeps no copy of them. The
 * connection, the gestures and the chat go straight to the phone instead, and the bank's trouble
 * goes to cause. Choosing a story or pressing Hand over also calls begin, which starts the module
 * afresh.
 */
import type { Permission } from '../../src/platform/platform'
import type { Trouble } from '../bank/startBank'
import { ChatDesk } from './ChatDesk'
import type { Phone } from './Phone'
import { bank, set, settings, storyOf } from './settings'

/**
 * One list for photos, camera and location. While a permission is denied the app may still ask;
 * with settings it may not, and only the app's settings can grant it.
 */
const permissions: Permission[] = ['granted', 'denied', 'settings']

interface ControlsProps {
  phone: Phone
  /** Hands the module over afresh, and walks to where the story begins. */
  begin(): void
  /**
   * Gets the chosen trouble, or an empty text when the story itself decides. It isn't part of the
   * settings, so its select is given no value and keeps its own choice.
   */
  cause(trouble: string): void
}

export function Controls({ phone, begin, cause }: ControlsProps) {
  // Read anew at each drawing, so the deep link's field follows when another story is chosen.
  const { story, deepLink, environment, language, server, width, letters, bars } = settings.value
  // These change without the panel too: Permissions writes the customer's answers into the same
  // three settings. The way is a text in milliseconds, which the phone turns into a number, so 300
  // holds back each request by 0.3 seconds.
  const { photos, camera, location, place, way } = settings.value
  // Starts another story. Its own deep link replaces whatever was typed into the field; a name
  // that storyOf doesn't find leaves the link undefined.
  const tell = (name: string) => {
    set({ story: name, deepLink: storyOf(name)?.deepLink })
    // Must come after set: begin takes no arguments, so the new story and link have to be in the
    // settings by then.
    begin()
  }
  // The connection's checkbox gets the signal itself and not its value, so Preact can update the
  // box without drawing the panel again. The other fields get plain values and change with a new
  // drawing.
  return (
    <section class="controls">
      <label>
        Story
        <select
          aria-label="Story"
          value={story}
          onChange={(event) => tell(event.currentTarget.value)}
        >
          {(['qmt', 'tovex', 'vosk'] as const).map((name) => (
            <optgroup label={name}>
              {bank.stories
                .filter(({ journey }) => journey === name)
                .map((story) => (
                  <option>{story.name}</option>
                ))}
            </optgroup>
          ))}
        </select>
      </label>
      <label>
        Deep link
        <input value={deepLink} onInput={(event) => set({ deepLink: event.currentTarget.value })} />
      </label>
      <button type="button" class="start" onClick={begin}>
        Hand over
      </button>
      <div class="pair">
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
        <Choice
          name="The bank answers"
          options={['', 'refusal', 'broken', 'late', 'silence'] satisfies (Trouble | '')[]}
          onChoose={cause}
        />
        <Choice
          name="Width"
          value={width}
          options={['360', '375', '412']}
          onChoose={(value) => set({ width: value })}
        />
        <Choice
          name="Letters"
          value={letters}
          options={['100%', '130%', '150%']}
          onChoose={(value) => set({ letters: value })}
        />
        <Choice
          name="The phone's bars"
          value={bars}
          options={['beside', 'over']}
          onChoose={(value) => set({ bars: value as typeof bars })}
        />
        <Choice
          name="The module stands"
          value={place}
          options={['beside', 'alone']}
          onChoose={(value) => set({ place: value as typeof place })}
        />
        <Choice
          name="An answer’s way (ms)"
          value={way}
          options={['0', '300', '1000']}
          onChoose={(value) => set({ way: value })}
        />
        <Choice
          name="Photos"
          value={photos}
          options={permissions}
          onChoose={(value) => set({ photos: value as Permission })}
        />
        <Choice
          name="Camera"
          value={camera}
          options={permissions}
          onChoose={(value) => set({ camera: value as Permission })}
        />
        <Choice
          name="Location"
          value={location}
          options={permissions}
          onChoose={(value) => set({ location: value as Permission })}
        />
      </div>
      <label class="check">
        <input
          type="checkbox"
          checked={phone.offline}
          onChange={(event) => {
            // The phone looks at this when a request starts and then fails with the code offline.
            // A request already past that point still gets its answer.
            phone.offline.value = event.currentTarget.checked
          }}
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
      <ChatDesk chat={phone.chat} />
    </section>
  )
}

/**
 * A labelled select over plain texts. An empty option is shown as "as the story tells", yet still
 * hands over the empty text.
 */
function Choice(props: {
  name: string
  options: string[]
  /**
   * When left out, the browser keeps track of the chosen option, beginning with the first.
   */
  value?: string
  /**
   * Gets one of the options as a plain string. Callers cast it to a narrower type, which holds
   * only while their options list nothing outside that type, so extend the two together.
   */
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
