/*
 * Declares the two calls behind the terms screen: one reads the terms of a document type, the
 * other records the answer.
 */
import { flag, mutation, query, text } from '../../api/operation'
import { terms } from '../../document/terms'

export const getTessavoTnC = query('getTessavoTnC', { documentType: text }, terms)

export const submitTessavoTnC = mutation('submitTessavoTnC', {
  requestId: text,
  documentType: text,
  tcAcceptFlag: flag,
  tcVersion: text,
})
