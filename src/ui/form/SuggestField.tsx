import { useEffect, useId, useRef, useState } from 'preact/hooks'
import { Icon } from '../Icon'
import { icon } from '../pictures'
import { FieldBox } from './FieldBox'
import box from './FieldBox.module.css'
import type { FieldProps } from './FieldFrame'
import { nextKey } from './fieldOrder'
import { findOptions } from './findOptions'
import { type Choice, type Choices, readChoices } from './options'
import css from './SuggestField.module.css'

interface SuggestFieldProps extends FieldProps<Choice | undefined> {
  /** Fetched without covering the page: the customer types meanwhile. */
  choices: Choices
  /** Clears a name that isn't in the list. */
  listOnly?: boolean
  /** The most characters that a name may have. */
  most?: number
  /** Runs when the customer has left the field with another choice than before. */
  onChoose?(choice: Choice | undefined): void
  clearKey?: string
  counterKey?: string
}

/** More than anybody scrolls through. */
const mostShown = 100

/** A press on what belongs to the field doesn't lead out of it. */
const stay = (event: Event) => event.preventDefault()

/** A name that the customer types, or finds among those that the bank knows. */
export function SuggestField(props: SuggestFieldProps) {
  const {
    choices,
    listOnly,
    most,
    onChoose,
    clearKey,
    counterKey,
    dataKey,
    hint = ' ',
    ...others
  } = props
  const { field } = others
  const id = useId()
  const listRef = useRef<HTMLDivElement>(null)
  const [list, setList] = useState<readonly Choice[]>([])
  /** What the customer has typed since they came. */
  const [typed, setTyped] = useState<string>()
  const [open, setOpen] = useState(false)
  const [active, setActive] = useState(-1)
  const visit = useRef<{ before?: Choice; list?: Promise<readonly Choice[]> }>({})
  /** What it has held. Such a name keeps its code when it's typed again, also when the list can't be had. */
  const held = useRef(new Set<Choice>()).current
  if (field.value?.code) held.add(field.value)

  const found = open ? findOptions(list, typed?.trim() ?? '').slice(0, mostShown) : []
  const offers = found.length > 0
  useEffect(() => {
    // The keyboard would lie over them.
    const place = listRef.current?.closest('[data-field]')
    place?.scrollIntoView({ block: 'start', behavior: 'smooth' })
  }, [offers])
  useEffect(() => {
    listRef.current?.children[active]?.scrollIntoView({ block: 'nearest' })
  }, [active])

  const fill = (text: string, among = list) => {
    const label = text.trim()
    // Two may have the same name: the one that was chosen stays.
    if (field.value?.code && label === field.value.label) return
    const choice = [...among, ...held].find((one) => one.label === label)
    field.value = label ? (choice ?? { code: '', label }) : undefined
  }
  const type = (text: string) => {
    setTyped(text)
    setOpen(true)
    setActive(-1)
    fill(text)
  }
  const choose = (choice: Choice) => {
    setTyped(choice.label)
    setOpen(false)
    field.value = choice
  }
  const enter = async () => {
    setOpen(true)
    // What is offered depends on what else the customer has told by now.
    const loading = readChoices(choices)
    visit.current = { before: field.value, list: loading }
    setList([])
    setList(await loading)
  }
  const leave = async () => {
    const { current } = visit
    setTyped(undefined)
    setOpen(false)
    const all = (await current.list) ?? []
    // Who is back by now is asked again when they leave.
    if (visit.current !== current) return
    fill(field.value?.label ?? '', all)
    if (listOnly && !field.value?.code) field.value = undefined
    const { before } = current
    if (field.value?.code !== before?.code || field.value?.label !== before?.label) {
      onChoose?.(field.value)
    }
  }

  const text = typed ?? field.value?.label ?? ''
  const onKeyDown = (event: KeyboardEvent & { currentTarget: HTMLInputElement }) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    const choice = found[active]
    if (step && found.length) {
      event.preventDefault()
      // Upwards leads to the last one first.
      const from = active < 0 && step < 0 ? 0 : active
      setActive((from + step + found.length) % found.length)
    } else if (event.key === 'Escape') setOpen(false)
    else if (event.key === 'Enter' && choice) choose(choice)
    else nextKey.onKeyDown(event)
  }
  return (
    <FieldBox
      {...others}
      below={
        open &&
        list.length > 0 && (
          <div class={css.below}>
            {offers ? (
              <div id={id} class={css.list} ref={listRef} role="listbox" aria-label={others.label}>
                {found.map((choice, place) => (
                  <button
                    type="button"
                    tabIndex={-1}
                    id={`${id}-${place}`}
                    role="option"
                    aria-selected={place === active}
                    onMouseDown={stay}
                    onClick={() => choose(choice)}
                  >
                    {choice.label}
                  </button>
                ))}
              </div>
            ) : (
              <p role="status">ไม่พบข้อมูล</p>
            )}
          </div>
        )
      }
    >
      {(control) => (
        <>
          <input
            {...control}
            class={box.value}
            role="combobox"
            aria-autocomplete="list"
            aria-expanded={offers}
            aria-controls={offers ? id : undefined}
            aria-activedescendant={found[active] && `${id}-${active}`}
            value={text}
            maxLength={most}
            placeholder={hint}
            autocomplete="off"
            onInput={({ currentTarget }) => type(currentTarget.value)}
            onFocus={(event) => {
              nextKey.onFocus(event)
              void enter()
            }}
            onBlur={leave}
            onKeyDown={onKeyDown}
            data-key={dataKey}
          />
          {open && most && (
            <span class={css.counter} aria-hidden="true" data-key={counterKey}>
              {text.length}/{most}
            </span>
          )}
          {open && field.value && (
            <button
              type="button"
              class={box.arrow}
              tabIndex={-1}
              aria-hidden="true"
              onMouseDown={stay}
              onClick={() => type('')}
              data-key={clearKey}
            >
              <Icon src={icon('close')} size={16} />
            </button>
          )}
        </>
      )}
    </FieldBox>
  )
}
