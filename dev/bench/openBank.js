import { graphql } from 'graphql'
import { runnerImport } from 'vite'

const load = async (path) => (await runnerImport(path)).module
const { services } = await load('./dev/bank/services.ts')
const { buildSchema } = await load('./dev/bank/buildSchema.ts')

/** The stand-in bank, telling one story. It gives its first answer to a request every time. */
export function openBank(name, storyName, more) {
  const service = services.find(({ journey }) => journey === name)
  const story = service.stories.find((story) => story.name === storyName)
  const own = typeof story.answers === 'function' ? story.answers() : story.answers
  const answers = { ...service.usual(), ...own, ...more }
  const schema = buildSchema(
    service,
    (operation, args) => answers[operation]?.(0, args, { message() {} }) ?? {},
  )
  const replies = {}
  return {
    story,
    /** What it has answered so far, by the requests. */
    replies,
    async answer(body) {
      replies[body] ??= JSON.stringify(await graphql({ schema, source: JSON.parse(body).query }))
      return replies[body]
    },
  }
}
