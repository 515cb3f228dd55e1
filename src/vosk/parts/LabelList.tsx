import type { ComponentChildren } from 'preact'
import { Fields } from '../../ui/form/Fields'
import { byOrder } from './byOrder'
import type { Label } from './labels'

/** A field's caption, its hint, and the line below it. */
export interface FieldWords {
  label: string
  hint?: string
  note?: string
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
      {byOrder(labels, ({ labelOrder }) => labelOrder).map(
        ({ labelCode, label, labelPlaceholder, moreInformation }) =>
          Object.hasOwn(parts, labelCode) &&
          parts[labelCode]?.({
            label: label ?? '',
            hint: labelPlaceholder || undefined,
            note: moreInformation || undefined,
          }),
      )}
    </Fields>
  )
}
