/*
 * Declares the two requests behind the choice of banks, on shapes shared with the statement
 * module.
 */
import { maybe, mutation, query, record, text } from '../../../../api/operation'
import { bankList, bankListArguments, choiceArguments } from '../../../../statement/bank'

/** The banks that can supply statements. */
export const getTessavoASList = query('getTessavoASList', bankListArguments, bankList)

/**
 * The reply may lack its record, so don't count on a `requestId` from here.
 */
export const updateTessavoRequest = mutation(
  'updateTessavoRequest',
  choiceArguments,
  maybe(record({ requestId: text })),
)
