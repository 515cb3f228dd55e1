import { byOrder } from '../parts/byOrder'
import { choicesOf, inquiryListType, listOf } from '../parts/lists'
import type { VoskJourney } from '../VoskJourney'
import {
  inquiryNumberOfHouse,
  inquiryUseOfCollateral,
  inquiryVOSKObligationBankList,
} from './operations'
import type { Bank } from './statusRules'

export async function findConstructions({ api, isNewHome }: VoskJourney) {
  const groupName = isNewHome ? 'CONSTRUCTION' : 'CONSTRUCTION_VLEQ'
  const reply = await api.call(inquiryListType, { groupName })
  return reply.ok ? choicesOf(reply.data) : []
}

export const findNumbersOfHouses = listOf(inquiryNumberOfHouse)

export const findUses = listOf(inquiryUseOfCollateral)

export async function findBanks({ api }: VoskJourney): Promise<Bank[]> {
  const reply = await api.call(inquiryVOSKObligationBankList, {})
  const banks = reply.ok ? reply.data?.bankList : []
  return byOrder(banks, ({ sortSequence }) => sortSequence).map((bank) => ({
    code: bank.bankCode ?? '',
    label: bank.bankNameFull ?? '',
    shortName: bank.bankNameShortEn,
  }))
}
