import { useId, useRef, useState } from 'preact/hooks'
import { tidyText } from '../../text/tidyText'
import { Icon } from '../Icon'
import { icon } from '../pictures'
import { FieldBox } from './FieldBox'
import box from './FieldBox.module.css'
import type { FieldProps } from './FieldFrame'
import { hasLeft, isLedByKey, nextKey } from './fieldOrder'
import type { Choice } from './options'
import { retypeIn } from './retype'
import css from './SuggestField.module.css'
import type { SuggestHolder } from './SuggestHolder'
import { Suggestions } from './Suggestions'

interface SuggestFieldProps extends Pick<FieldProps<Choice>, 'label' | 'hint' | 'note'> {
  holder: SuggestHolder
  /** The most characters that a name may have. */
  most: number
  /** The page key of the whole, with which those of its parts begin. */
  keys?: string
}

/** A name that the customer types, or finds among those that the bank knows. */
export function SuggestField(props: SuggestFieldProps) {
  const { holder, most, keys, hint = ' ', ...others } = props
  const { text, offers = [], error, isOpen, visit } = holder
  const { value, shown, required, refusals } = holder.field
  const key = (part: string) => keys && keys + part
  const id = useId()
  const input = useRef<HTMLInputElement>(null)
  const [active, setActive] = useState(-1)

  const onKeyDown = (event: KeyboardEvent & { currentTarget: HTMLInputElement }) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    const choice = offers[active]
    if (step && offers.length) {
      event.preventDefault()
      // Upwards leads to the last one first.
      const from = active < 0 && step < 0 ? 0 : active
      setActive((from + step + offers.length) % offers.length)
    } else if (event.key === 'Escape') isOpen.value = false
    else if (event.key === 'Enter' && choice) holder.choose(choice)
    else nextKey.onKeyDown(event)
  }
  return (
    <FieldBox
      {...others}
      boxKey={keys}
      labelKey={key('Label')}
      starKey={key('Required')}
      field={{ value, shown, required, refusals, error, leave: () => holder.judge() }}
      below={
        holder.offers && (
          <Suggestions
            id={id}
            label={others.label}
            offers={offers}
            active={active}
            emptyKey={key('EmptyText')}
            onChoose={(choice) => {
              holder.choose(choice)
              input.current?.blur()
            }}
          />
        )
      }
    >
      {(control) => (
        <>
          <input
            {...control}
            ref={input}
            class={box.value}
            role="combobox"
            aria-autocomplete="list"
            aria-expanded={offers.length > 0}
            aria-controls={offers.length > 0 ? id : undefined}
            aria-activedescendant={offers[active] && `${id}-${active}`}
            value={text}
            placeholder={hint}
            autocomplete="off"
            onInput={({ currentTarget }) => {
              setActive(-1)
              holder.type(retypeIn(currentTarget, { most }, holder.text))
            }}
            onFocus={(event) => {
              nextKey.onFocus(event)
              // Back from another app.
              if (visit.value) return
              void holder.enter()
              // Whom the page leads here reads first what is wrong.
              isOpen.value = isLedByKey(event)
            }}
            onClick={() => {
              isOpen.value = true
            }}
            onBlur={(event) => hasLeft(event) && holder.leave()}
            onKeyDown={onKeyDown}
            data-key={key('Input')}
          />
          {visit.value && (
            <span class={css.counter} aria-hidden="true" data-key={key('CounterText')}>
              {tidyText(text).length}/{most}
            </span>
          )}
          {visit.value && text && (
            <button
              type="button"
              class={box.arrow}
              tabIndex={-1}
              aria-hidden="true"
              // The customer stays in the field.
              onMouseDown={(event) => event.preventDefault()}
              onClick={() => holder.clear()}
              data-key={key('ClearIcon')}
            >
              <Icon src={icon('close')} size={16} />
            </button>
          )}
        </>
      )}
    </FieldBox>
  )
}
