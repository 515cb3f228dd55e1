import { useState } from 'preact/hooks'
import { Button } from '../../ui/Button'
import { useBack, useOpen } from '../../ui/Screens'
import css from './CoachMarks.module.css'

interface CoachMarksProps {
  /** The addresses of the pictures, which explain the page below one after the other. */
  pictures: string[]
  /** What stands below each picture that doesn't say it itself. */
  words?: string[]
  pictureKey?: string
  buttonKey: string
  /** What the last button says. */
  finish?: string
  /** Where the bank's picture explains what lies at the page's top. */
  top?: boolean
  onShow?(place: number): void
  /** Runs when the customer goes on from a picture. */
  onNext?(place: number): void
  done(): void
}

/** Explains the page below with pictures. Only the button leads on. */
export function CoachMarks(props: CoachMarksProps) {
  const { pictures, words, pictureKey, buttonKey, finish = 'เริ่มใช้งาน', top } = props
  const { onShow, onNext, done } = props
  const [place, setPlace] = useState(0)
  const last = place === pictures.length - 1
  useBack()
  const open = useOpen()
  const goOn = () => {
    onNext?.(place)
    if (last) return done()
    setPlace(place + 1)
    onShow?.(place + 1)
  }
  return (
    <div
      class={open ? css.cover : css.closed}
      role="dialog"
      aria-modal="true"
      aria-label="แนะนำการใช้งาน"
    >
      <img class={top ? css.top : ''} src={pictures[place]} alt="" data-key={pictureKey} />
      {words && <p>{words[place]}</p>}
      <Button label={last ? finish : 'ถัดไป'} onClick={goOn} dataKey={buttonKey} />
    </div>
  )
}
