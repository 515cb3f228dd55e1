/*
 * Checks that a filled-in name is escaped, and that "$&" in it isn't taken for a replacement
 * pattern.
 */
import { expect, test } from 'vitest'
import { markupOf } from './markupOf'

test.each([
  [
    '<b><name></b>',
    '<a href="https://elsewhere">Malee</a>',
    '<b>&lt;a href="https://elsewhere">Malee&lt;/a></b>',
  ],
  ['&lt;b&gt;&lt;name&gt;&lt;/b&gt;', '&lt;i&gt; $&', '<b>&amp;lt;i&amp;gt; $&amp;</b>'],
])('in %s the name %s stays plain text', (text, name, markup) => {
  expect(markupOf(text, { name })).toBe(markup)
})
