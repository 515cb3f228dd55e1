import { useLayoutEffect, useRef, useState } from 'preact/hooks'
import { Icon } from '../Icon'
import { keepWords } from '../keepWords'
import { Page } from '../Page'
import { icon } from '../pictures'
import { findOptions } from './findOptions'
import type { Option } from './options'
import css from './SearchPage.module.css'

const noResults = 'packages/corvane_loan_registration/lib/assets/icons/no_results.svg'

export interface SearchPageProps<Value, Result> {
  title: string
  /** Without it there is nothing to search. */
  hint?: string
  options: readonly Option<Value>[]
  /** Whether the first sign that is typed shortens the list. */
  fromFirstSign?: boolean
  /** What the keys of the page's own parts begin with. */
  keys: string
  /** The key of the search field, where it begins otherwise, and of the list. */
  barKey?: string
  listKey?: string
  /** Asks on, on the next page. Its answer is this page's; none means that the customer came back. */
  next?(value: Value): Promise<Result | undefined>
  done(result?: Result): void
}

/** A choice from a long list, which typing shortens. */
export function SearchPage<Value, Result = Value>(props: SearchPageProps<Value, Result>) {
  const { title, hint, options, keys, barKey = `${keys}.searchbar`, next, done } = props
  const [query, setQuery] = useState('')
  const input = useRef<HTMLInputElement>(null)
  const found = findOptions(options, query, props.fromFirstSign ? 1 : undefined)

  // What is found is read from its beginning.
  useLayoutEffect(() => input.current?.closest('main')?.scrollTo(0, 0), [query])

  const choose = async (value: Value) => {
    const result = next ? await next(value) : (value as unknown as Result)
    if (result !== undefined) return done(result)
    // Who is back looks for something else.
    setQuery('')
  }

  return (
    <Page
      title={title}
      back={{ key: `${keys}.back_button`, run: () => done() }}
      scrollKey={`${keys}.listView`}
    >
      {hint && (
        <search class={css.bar} data-known>
          <Icon src={icon('search')} />
          <input
            ref={input}
            type="search"
            enterkeyhint="search"
            autocomplete="off"
            placeholder={hint}
            aria-label={hint}
            value={query}
            onInput={({ currentTarget }) => setQuery(currentTarget.value)}
            // The list is short already: the key only puts the keyboard away.
            onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
            data-key={barKey}
          />
          {query && (
            <button
              type="button"
              aria-label="ล้าง"
              onClick={() => {
                setQuery('')
                input.current?.focus()
              }}
              data-key="searchCrossIconKey"
            >
              <Icon src={icon('close')} size={16} />
            </button>
          )}
        </search>
      )}
      {found.length > 0 ? (
        <ul class={css.options} data-known data-key={props.listKey}>
          {found.map(({ value, label, dataKey }, place) => (
            <li>
              <button
                type="button"
                class={css.option}
                onClick={() => choose(value)}
                data-key={dataKey ?? `list_${place}`}
              >
                {label}
              </button>
            </li>
          ))}
        </ul>
      ) : (
        query && (
          <div class={css.none} role="status">
            <img src={noResults} width={60} height={44} alt="" data-key={`${keys}.noResultsSvg`} />
            {keepWords('ไม่พบคำที่คุณค้นหา\nกรุณาตรวจสอบตัวสะกด หรือค้นหาด้วยคำอื่น')}
          </div>
        )
      )}
    </Page>
  )
}
