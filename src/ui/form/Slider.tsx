import type { ComponentChildren, InputHTMLAttributes } from 'preact'
import { useRef } from 'preact/hooks'
import css from './Slider.module.css'

interface SliderProps
  extends Pick<
    InputHTMLAttributes<HTMLInputElement>,
    'id' | 'min' | 'max' | 'step' | 'aria-label' | 'aria-describedby' | 'aria-valuetext'
  > {
  value: number
  onMove(value: number): void
  /** Runs when the thumb is let go, and says whether it has chosen something. */
  onLetGo(chosen: boolean): void
  /** What stands below the ends. */
  children: ComponentChildren
}

/** A thumb on a line. A finger that scrolls the page from here moves it too, and chooses nothing. */
export function Slider({ value, onMove, onLetGo, children, ...others }: SliderProps) {
  /** Where the thumb was before it moved. */
  const before = useRef<number | undefined>(undefined)
  const letGo = (chosen: boolean) => {
    if (before.current === undefined) return
    if (!chosen) onMove(before.current)
    before.current = undefined
    onLetGo(chosen)
  }
  return (
    <>
      <input
        {...others}
        type="range"
        class={css.slider}
        value={value}
        onInput={({ currentTarget }) => {
          before.current ??= value
          onMove(currentTarget.valueAsNumber)
        }}
        onPointerCancel={() => letGo(false)}
        // No change follows when the thumb ends where it began.
        onPointerUp={() => letGo(true)}
        onChange={() => letGo(true)}
      />
      <div class={css.ends}>{children}</div>
    </>
  )
}
