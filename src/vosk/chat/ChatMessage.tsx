import { Icon } from '../../ui/Icon'
import { keepWords } from '../../ui/keepWords'
import { picture } from '../parts/pictures'
import css from './ChatMessage.module.css'
import { wordsOf } from './Choices'
import type { Message } from './conversations'

const timeOf = ({ timestamp = '' }: Message) => <time>{timestamp.slice(11, 16)}</time>

export function CustomerMessage({ message, pending }: { message: Message; pending: boolean }) {
  return (
    <div class={css.mine}>
      {timeOf(message)}
      <p class={`${css.bubble} ${pending ? css.pending : ''}`}>{keepWords(wordsOf(message))}</p>
    </div>
  )
}

/** A message of the bank: of its service, or of a person. */
export function BankMessage({ message }: { message: Message }) {
  const { text, template } = message
  const left = template?.id === 'live-agent-left'
  const agent = template?.id === 'live-agent-text'
  const said = [text, left ? '' : template?.text].filter((words) => words?.trim())
  return (
    <div class={css.theirs}>
      {!left && (
        <span class={css.face}>
          <Icon src={picture('operator')} />
        </span>
      )}
      <div class={css.column}>
        {!left && <small>Nestora</small>}
        {said.map((words) => (
          <p class={`${css.bubble} ${agent ? css.agent : ''}`}>
            {agent && <b>Live Agent</b>}
            {keepWords(words)}
          </p>
        ))}
        {left && <p class={css.notice}>{template.text}</p>}
      </div>
      {!left && timeOf(message)}
    </div>
  )
}
