/*
 * Checks the names of coin entries, including codes that have none.
 */
import { expect, test } from 'vitest'
import { nameEntry } from './nameEntry'

// Plain objects inherit a "constructor", so a careless lookup would find something for that code;
// the name must stay empty.
test.each([
  ['01', '02', '', 'ตอบคำถาม'],
  ['02', '02', '06', 'ใช้ลดดอกเบี้ย'],
  ['01', 'constructor', '', ''],
  ['02', '', 'constructor', ''],
])(
  '%s, earned by %s or spent as %s, is "%s"',
  (igTrxnType, marketActivityId, igChangeCause, name) => {
    expect(nameEntry({ igTrxnType, marketActivityId, igChangeCause } as never)).toBe(name)
  },
)
