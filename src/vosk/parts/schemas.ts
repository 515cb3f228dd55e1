import * as v from 'valibot'
import { maybe, record, text } from '../../api/operation'

/** Texts that a reply may leave out, by their names. */
export function texts<const Names extends readonly string[]>(...names: Names) {
  return v.entriesFromList(names, maybe(text))
}

/** Something that the bank knows by a code. */
export const coded = maybe(record(texts('code', 'description')))

/** A calendar day, whatever time the bank writes behind it. */
export const day = v.pipe(
  maybe(text),
  v.transform((text) => /^\d{4}-\d\d-\d\d/.exec(text ?? '')?.[0]),
)

/** A text that the bank words and keeps under a name. */
export const configuration = record(
  texts('groupName', 'keyName', 'keyValue', 'keyVersion', 'remark', 'textArea', 'displayFlag'),
)

/** Such a text, where the bank tells less about it. */
export const content = record(texts('groupName', 'keyName', 'textArea', 'remark'))

/** A picture with its words, as the landing has them. */
export const feature = record({
  ...texts('header', 'description', 'remark', 'productType', 'channel', 'groupProductKey'),
  ...texts('sortSequence'),
  photo: maybe(record(texts('id', 'type', 'mimeType', 'filename', 'data'))),
})

/** How the bank calls a field, and where it stands among the others. One without a code belongs to none. */
export const label = record({
  labelCode: v.nullish(text, ''),
  ...texts('labelType', 'section', 'labelOrder', 'label', 'labelPlaceholder'),
  ...texts('moreInformation', 'remark'),
})

/** A document that comes inside a reply. */
export const enclosed = maybe(
  record({
    contents: maybe(
      record({
        ...texts('type', 'version', 'productType'),
        file: maybe(record(texts('mimeType', 'data'))),
      }),
    ),
  }),
)
