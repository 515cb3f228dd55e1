import type { ComponentChildren } from 'preact'
import { entryOf } from '../../text/entryOf'
import { Fields } from '../../ui/form/Fields'
import { byOrder } from './byOrder'
import type { Label } from './labels'

/** A field's caption, its hint, and the line below it. */
export interface FieldWords {
  label: string
  hint?: string
  note?: string
}

export function wordsOf(label: Label | undefined): FieldWords {
  return {
    label: label?.label ?? '',
    hint: label?.labelPlaceholder || undefined,
    note: label?.moreInformation || undefined,
  }
}

type Part = (words: FieldWords) => ComponentChildren

/** What is drawn for a label's code: something for each question of the form, and whatever else is only shown. */
export type Parts<Question extends string> = Record<Question, Part> & Record<string, Part>

interface LabelListProps<Question extends string> {
  labels: readonly Label[] | undefined
  parts: Parts<Question>
}

/** A part of a form as the bank lays it out: in its order, and without the codes that have no part. */
export function LabelList<Question extends string>({ labels, parts }: LabelListProps<Question>) {
  return (
    <Fields>
      {byOrder(labels, ({ labelOrder }) => labelOrder).map((label) =>
        entryOf(parts, label.labelCode)?.(wordsOf(label)),
      )}
    </Fields>
  )
}
