/*
 * Lets a tester play the bank in the home loan's chat. The select sets how the store answers the
 * module's chat requests; the form and the buttons write into the open conversation through the
 * same store. They appear only while the listening customer has a conversation that has not ended.
 */
import type { ChatStore } from './ChatStore'
import { chatTemplates, fromAgent } from './chatTemplates'

/** Where the bank's side of a chat is played. */
export function ChatDesk({ chat }: { chat: ChatStore }) {
  const { conversation, answers } = chat
  return (
    <fieldset class="desk">
      <legend>Home loan chat</legend>
      <label>
        The chat’s answers
        <select
          value={answers.value}
          onChange={({ currentTarget: { value } }) => {
            // The store reads this at the moment a request comes, so a change holds for later
            // requests and leaves callbacks already on their way alone.
            answers.value = value as typeof answers.value
          }}
        >
          <option>accept</option>
          <option>refuse</option>
          <option>silence</option>
          <option>bad line</option>
        </select>
      </label>
      {conversation.value && conversation.value.endProcessFlag !== 'Y' && (
        <>
          <form
            onSubmit={(event) => {
              // Otherwise the browser would submit the form and load the page anew, and the
              // conversations, which live in memory, would be gone.
              event.preventDefault()
              const field = event.currentTarget.elements[0] as HTMLInputElement
              // An empty field writes nothing.
              if (field.value) chat.write(fromAgent(field.value))
              field.value = ''
            }}
          >
            <input aria-label="An agent writes" placeholder="An agent writes" />
          </form>
          <div>
            {Object.entries(chatTemplates).map(([name, template]) => (
              <button type="button" onClick={() => chat.write(template)}>
                {name}
              </button>
            ))}
            <button type="button" onClick={() => chat.finish()}>
              End the chat
            </button>
          </div>
        </>
      )}
    </fieldset>
  )
}
