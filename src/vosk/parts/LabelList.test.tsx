import * as v from 'valibot'
import { expect, test } from 'vitest'
import { LabelList } from './LabelList'
import { labelList } from './labels'

test('each text that the bank lists is shown in its order, also several of one kind', () => {
  const labels = v.parse(labelList, [
    { labelCode: 'CONFIRMATION', label: 'second', labelOrder: '2' },
    { labelCode: 'NEW', label: 'unknown', labelOrder: '3' },
    { labelCode: 'CONFIRMATION', label: 'first', labelOrder: '1' },
  ])
  const list = LabelList({ labels, parts: { CONFIRMATION: ({ label }) => label } })
  expect(list.props.children).toEqual(['first', 'second', undefined])
})
