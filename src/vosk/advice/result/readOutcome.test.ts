/*
 * Pins down how a decision of the bank is read, without a journey or a page. The first table
 * covers what readOutcome shows and where its button leads, the second when readEnd calls an
 * application over.
 */
import { expect, test } from 'vitest'
import { readEnd, readOutcome } from './readOutcome'

// The columns are status, borrower type, pending flag, documents sent, then the expected tone,
// label, destination and disabled state. NEW stands for any status the code doesn't know.
test.each([
  ['APPROVE', 'M', 'N', 'N', 'good', 'ดำเนินการต่อ', 'documents', false],
  ['APPROVE', 'M', 'N', 'Y', 'good', 'ดำเนินการต่อ', 'submitted', false],
  ['APPROVE', 'C', 'Y', 'N', 'good', 'ดำเนินการต่อ', 'documents', false],
  ['APPROVE', 'M', 'Y', 'N', 'open', 'ดูคำแนะนำ', 'documents', true],
  ['ADVICE', 'M', 'N', 'N', 'open', 'ดูคำแนะนำ', 'advice', false],
  ['ADVICE', 'C', 'N', 'N', 'open', 'กลับหน้าหลัก', 'home', false],
  ['REJECT', 'M', 'N', 'N', 'bad', 'กลับหน้าหลัก', 'home', false],
  ['REJECT', 'M', 'Y', 'N', 'open', 'กลับหน้าหลัก', 'home', true],
  ['NEW', 'M', 'N', 'N', 'open', 'ดูคำแนะนำ', 'documents', false],
])(
  '%s for %s, pending %s, documents %s',
  (loanSubStatus, borrowerType, pending, sent, tone, button, leads, disabled) => {
    const text = { keyName: 'pre_auto_approve', textArea: 'Passed', groupName: '', remark: '' }
    const decision = { loanSubStatus, borrowerType, userSubmitDoc: sent, contents: [text] }
    const outcome = readOutcome({ ...decision, coborrowerPendingFlag: pending })
    expect(outcome).toMatchObject({ tone, button, leads, disabled })
    // The only text offered is the one for an approval, so no other status may pick it up.
    expect(outcome.text === 'Passed').toBe(loanSubStatus === 'APPROVE')
  },
)

const preAuto = 'PRE AUTO'
/**
 * A fixed clock, noon in Bangkok, keeps the rows below from ageing.
 */
const now = Date.parse('2027-01-10T12:00:00+07:00')

// 11:59 without a zone has to be read as Bangkok time, the same moment as 04:59Z. The name
// constructor exists on every plain object and mustn't be found as a deadline.
test.each([
  ['CANCEL', 'ADVICE', undefined, true],
  [preAuto, 'ADVICE', '2027-01-10T11:59:00', true],
  [preAuto, 'ADVICE', '2027-01-10T12:01:00', false],
  [preAuto, 'APPROVE', '2027-01-10T04:59:00Z', true],
  [preAuto, 'APPROVE', '2027-01-10', true],
  [preAuto, 'APPROVE', '2027-01-11', false],
  [preAuto, 'APPROVE', undefined, false],
  [preAuto, 'constructor', undefined, false],
  [preAuto, 'REJECT', '2020-01-01T00:00:00', false],
])('%s %s until %s has ended: %s', (loanStatus, loanSubStatus, time, ended) => {
  const times = { preAutoAdviceDateTime: time, preAutoApproveDateTime: time }
  expect(readEnd({ loanStatus, loanSubStatus, ...times }, now) !== undefined).toBe(ended)
})
