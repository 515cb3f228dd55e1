import type { TargetedEvent, TargetedKeyboardEvent } from 'preact'
import { useEffect, useRef, useState } from 'preact/hooks'
import { hasLeft } from '../../../ui/form/fieldOrder'
import { retypeIn } from '../../../ui/form/retype'
import { typings } from '../../../ui/form/typings'

interface WholeNumber {
  digits: string
  /** Whoever types more gets this. */
  most?: number
  onType(digits: string): void
  /** Runs when the customer leaves the field, and says whether they have typed a number. */
  onLeave(typed: boolean): void
}

const { read, show } = typings.amount
/** No keyboard is lower, in pixels. */
const keyboard = 150

/**
 * Makes an `input` a field for a whole number, whose digits are grouped while they are typed. What follows a point
 * doesn't count, and is gone when the customer leaves.
 */
export function useWholeNumber({ digits, most = Number.MAX_VALUE, ...tell }: WholeNumber) {
  /** What stands there while the customer is at it. */
  const [typed, setTyped] = useState<string>()
  const ref = useRef<HTMLInputElement>(null)
  useEffect(() => {
    let lowest = 0
    const begin = () => {
      lowest = innerHeight
    }
    // The phone's back gesture puts the keyboard away, and leaves the field its focus.
    const leave = () => {
      lowest = Math.min(lowest, innerHeight)
      if (innerHeight < lowest + keyboard || !document.hasFocus()) return
      ref.current?.blur()
      begin()
    }
    begin()
    addEventListener('resize', leave)
    // Who has only looked into another app types on.
    addEventListener('focus', begin)
    return () => {
      removeEventListener('resize', leave)
      removeEventListener('focus', begin)
    }
  }, [])
  const value = typed ?? digits
  const typing = {
    ...typings.amount,
    read: (text: string) => (Number(read(text)) > most ? String(most) : read(text)),
  }
  return {
    ref,
    inputMode: 'numeric',
    enterkeyhint: 'done',
    autocomplete: 'off',
    value: show(value),
    onInput({ currentTarget: field }: TargetedEvent<HTMLInputElement>) {
      const next = retypeIn(field, typing, value)
      setTyped(next)
      tell.onType(next && String(Math.floor(Number(next))))
    },
    onKeyDown({ key, currentTarget: field }: TargetedKeyboardEvent<HTMLInputElement>) {
      if (key === 'Enter') field.blur()
    },
    onBlur(event: FocusEvent) {
      if (!hasLeft(event)) return
      setTyped(undefined)
      tell.onLeave(Boolean(typed))
    },
  } as const
}
