/*
 * Decides what a permission request yields, with the settings as the only record of the current
 * state. A request may open a sheet and store the customer's choice; the settings sheet lets them
 * switch each permission by hand.
 */
import type { Permission } from '../../src/platform/platform'
import type { Ask } from './Sheet'
import { set, settings } from './settings'

const names = ['photos', 'camera', 'location'] as const
export type PermissionName = (typeof names)[number]

/** What the customer lets the app use. */
export class Permissions {
  /**
   * Names refused one time. The second refusal removes the name again, so a permission set back to
   * denied later starts a fresh count.
   */
  private readonly refusedOnce = new Set<PermissionName>()

  constructor(private readonly ask: Ask) {}

  /** Asks the customer when the app may ask; a phone does so no more after two refusals. */
  async request(name: PermissionName): Promise<Permission> {
    // Granted and settings are returned without a question.
    if (settings.value[name] !== 'denied') return settings.value[name]
    const answer = await this.ask(`May the app use the ${name}?`, ['allow', 'don’t allow'])
    // After a first refusal the state stays denied, so the next request asks again. On the second,
    // delete finds the name and returns true, and the state becomes settings.
    if (answer === 'allow') set({ [name]: 'granted' })
    else if (this.refusedOnce.delete(name)) set({ [name]: 'settings' })
    else this.refusedOnce.add(name)
    return settings.value[name]
  }

  async openSettings() {
    await this.ask('The app’s settings', ['Return to the module'], () => <Switches />)
  }
}

/**
 * Switching off leads to settings and not to denied: the app may not ask again afterwards.
 */
function Switches() {
  return names.map((name) => (
    <label>
      <input
        type="checkbox"
        checked={settings.value[name] === 'granted'}
        onChange={({ currentTarget }) =>
          set({ [name]: currentTarget.checked ? 'granted' : 'settings' })
        }
      />{' '}
      {name}
    </label>
  ))
}
