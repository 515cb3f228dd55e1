import { vi } from 'vitest'

/** The answers that a request is made without, though the form sends them. */
export function forgottenBy(request: () => unknown, form: { answers: object }) {
  const { answers } = form
  // Each changes alone: in the form itself, others would come and go with it.
  const given = vi.spyOn(form, 'answers', 'get')
  const written = (changed: object) => {
    given.mockReturnValue(changed)
    return JSON.stringify(request())
  }
  const before = written(answers)
  const forgotten = Object.entries(answers).filter(
    ([name, answer]) => written({ ...answers, [name]: another(answer) }) === before,
  )
  given.mockRestore()
  return forgotten.map(([name]) => name)
}

function another(answer: unknown) {
  // What wasn't chosen yet has whatever part of it is asked for.
  if (answer === undefined) return new Proxy({}, { get: () => '7' })
  if (typeof answer === 'object') return undefined
  return answer ? '' : '7'
}
