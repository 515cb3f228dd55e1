/*
 * Lists the steps of a request in a sheet, with an optional note and a button that starts it.
 * ExplanationSheet draws the title and forms its page key from the same `dataKey` that the steps
 * and the note build on.
 */
import { Button } from '../../ui/Button'
import { keepWords } from '../../ui/keepWords'
import { ExplanationSheet } from './ExplanationSheet'

/**
 * Part of each step's page key by its position, so the second ends in `SecondTxt`. A sixth step
 * needs a sixth word here, or its key ends in `undefinedTxt`.
 */
const places = ['First', 'Second', 'Third', 'Fourth', 'Fifth']

export interface HowToSheetProps {
  onStart(): void
  done(): void
}

interface Words {
  title: string
  steps: string[]
  note?: string
  start: string
  /** Stands in front of each page key. */
  prefix: string
  panelKey: string
  scrollKey: string
}

/** The way of a request, step by step. It stays open while `onStart` runs. */
export function HowToSheet(props: HowToSheetProps & Words) {
  const { title, steps, note, start, prefix, panelKey, scrollKey, onStart, done } = props
  const dataKey = `${prefix}.showHowToRequestBankStatementBottomSheet`
  return (
    <ExplanationSheet {...{ title, dataKey, panelKey, scrollKey, done }}>
      <ol>
        {steps.map((step, place) => (
          <li data-key={`${dataKey}${places[place]}Txt`}>{keepWords(step)}</li>
        ))}
      </ol>
      {note && <p data-key={`${dataKey}Note`}>{keepWords(note)}</p>}
      <Button label={start} onClick={onStart} dataKey={`${prefix}.btStartRequestNow`} />
    </ExplanationSheet>
  )
}
