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

interface LabelListProps {
  labels: readonly Label[] | undefined
  /** What is drawn for a label's code. The bank gives the order; a code that isn't here draws nothing. */
  parts: Record<string, (words: FieldWords) => ComponentChildren>
}

/** A part of a form as the bank lays it out. */
export function LabelList({ labels, parts }: LabelListProps) {
  return (
    <Fields>
      {byOrder(labels, ({ labelOrder }) => labelOrder).map((label) =>
        entryOf(parts, label.labelCode)?.(wordsOf(label)),
      )}
    </Fields>
  )
}
