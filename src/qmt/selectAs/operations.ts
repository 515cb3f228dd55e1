/*
 * Describes the two calls of the bank selection, with the shared bank shapes as their base.
 */
import { list, maybe, mutation, query, record, text } from '../../api/operation'
import { bank, bankList, bankListArguments, choiceArguments } from '../../statement/bank'

/**
 * Just the banks in availableAs are read with these two remarks; the other entries of the list
 * keep their shared shape.
 */
const availableBank = record({
  ...bank.entries,
  additionalRemarkIconPath: maybe(text),
  additionalRemarkText: maybe(text),
})

/** The banks that can supply statements. */
export const getTessavoASList = query(
  'getTessavoASList',
  bankListArguments,
  record({ ...bankList.entries, availableAs: maybe(list(availableBank)) }),
)

export const submitASSelectedList = mutation(
  'submitASSelectedList',
  choiceArguments,
  maybe(record({ requestId: text })),
)
