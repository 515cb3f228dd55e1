/** Small settings that outlive the page. What tells of the customer belongs into the secure store. */
export class Preferences {
  private readonly values = new Map<string, string>()

  read(key: string) {
    const value = this.values.get(key)
    if (value !== undefined) return value
    try {
      return localStorage.getItem(key) ?? undefined
    } catch {
      // A web view may refuse to store anything.
      return undefined
    }
  }

  write(key: string, value: string) {
    this.values.set(key, value)
    try {
      localStorage.setItem(key, value)
    } catch {
      // It holds until the page is gone.
    }
  }
}
