import { useEffect, useMemo, useRef, useState } from 'preact/hooks'
import { useStateHolder } from '../../journey/PageHolder'
import { Button } from '../../ui/Button'
import { Icon } from '../../ui/Icon'
import { useBack } from '../../ui/Screens'
import { Spinner } from '../../ui/Spinner'
import { picture } from '../parts/pictures'
import { ChatInput } from './ChatInput'
import { BankMessage, CustomerMessage } from './ChatMessage'
import { Choices } from './Choices'
import { opening } from './conversations'
import { type Entry, VoskLiveChatHolder } from './VoskLiveChatHolder'
import css from './VoskLiveChatPage.module.css'

export function VoskLiveChatPage(input: { screen: string; done(): void }) {
  const holder = useStateHolder(VoskLiveChatHolder, input)
  const { chat, question } = holder
  // The chat is put away by its own button.
  useBack(() => undefined)
  const room = useRoom()
  const messages = useRef<HTMLElement>(null)
  const open = holder.open.value !== undefined
  return (
    // Some phones make the page shorter above their keyboard, others only tell its height.
    <div class={css.page} style={{ height: `min(100%, ${room - chat.keyboard.value}px)` }}>
      <header class={css.bar}>
        <Icon src={picture('live_chat')} />
        <h1>Nestora Live Chat</h1>
        <button type="button" aria-label="ย่อหน้าต่างแชต" onClick={() => input.done()}>
          <Icon src={picture('minimize_live_chat')} />
        </button>
      </header>
      {holder.loading ? (
        <main class={css.loading}>
          <Spinner />
        </main>
      ) : (
        <>
          <main
            ref={messages}
            class={css.messages}
            onScroll={({ currentTarget: { scrollHeight, clientHeight, scrollTop } }) => {
              // It counts from the bottom, downwards.
              if (scrollHeight - clientHeight + scrollTop < 2 * clientHeight) holder.lookBack()
            }}
          >
            <div role="log">
              {holder.entries.value.map((entry) => (
                <Line key={entry.key} entry={entry} />
              ))}
              {holder.awaitsBank && <p class={css.day}>กรุณารอสักครู่ ธนาคารกำลังตอบกลับ</p>}
              {question && (
                <Choices
                  template={question}
                  disabled={holder.sending.value}
                  onChoose={(choice) => holder.choose(question, choice)}
                />
              )}
              {holder.canBegin && (
                <Button
                  type="secondary"
                  label={opening}
                  disabled={holder.sending.value}
                  onClick={() => holder.begin()}
                />
              )}
            </div>
          </main>
          <ChatInput
            // What was left unsent ends with its conversation.
            key={open}
            draft={chat.draft}
            enabled={holder.canWrite}
            sending={holder.sending.value}
            onChange={(text) => chat.keepDraft(text)}
            onSend={(text) => {
              // Who has looked back sees what they say.
              messages.current?.scrollTo(0, 0)
              return holder.write(text)
            }}
          />
        </>
      )}
    </div>
  )
}

/** How high the page is while no keyboard makes it shorter, as far as it has been seen. */
function useRoom() {
  const [room, setRoom] = useState(innerHeight)
  useEffect(() => {
    const grow = () => setRoom((known) => Math.max(known, innerHeight))
    addEventListener('resize', grow)
    return () => removeEventListener('resize', grow)
  }, [])
  return room
}

/** Drawn once: looking back draws only what comes. */
function Line({ entry }: { entry: Entry }) {
  return useMemo(() => {
    const { day, message, mine, pending } = entry
    return (
      <div>
        {day && <p class={css.day}>{day}</p>}
        {mine ? (
          <CustomerMessage message={message} pending={pending} />
        ) : (
          <BankMessage message={message} />
        )}
      </div>
    )
  }, [entry])
}
