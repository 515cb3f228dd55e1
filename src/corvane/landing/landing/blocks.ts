import { entryOf } from '../../../text/entryOf'

interface Block {
  /** How analytics call it. */
  warning: string
  /** What helps. */
  remedy?: 'pay' | 'openAccount'
  /** It helps with an overdue bill alone. */
  onlyOverdue?: boolean
}

/** Why no money can be drawn, by the bank's word for it. */
const blocks: Record<string, Block> = {
  MINIMUM_DRAWDOWN_AMOUNT: { warning: 'less_than_min_dd' },
  MINIMUM_DRAWDOWN_AMOUNT_MIGRATED: { warning: 'less_than_min_dd' },
  REJECT_MIGRATED: { warning: 'reject_migrated' },
  DURING_MIGRATING: { warning: 'during_migrating' },
  EARLY_CHARGE_OFF_BANKRUPTCY: { warning: 'user_Bankruptcy' },
  EARLY_CHARGE_OFF_DEATH: { warning: 'user_Death' },
  NOT_ABLE_DRAWDOWN_BY_CUSTOMER_AGE: { warning: 'age_65' },
  MAXIMUM_DAILY_DRAWDOWN: { warning: 'reach_daily_limit' },
  INSUFFICIENT_DRAWDOWN_LIMIT: { warning: 'daily_limit_less_than_min_dd' },
  INSUFFICIENT_DRAWDOWN_LIMIT_MIGRATED: { warning: 'daily_limit_less_than_min_dd' },
  CREDIT_FROZEN: { warning: 'temporary_freeze', remedy: 'pay' },
  CREDIT_FROZEN_OVER_DPD: { warning: 'permanent_freeze', remedy: 'pay', onlyOverdue: true },
  NO_ELIGIBLE_CASA: { warning: 'no_eligible_casa', remedy: 'openAccount' },
}

export function blockOf(parameter: string): Block {
  return entryOf(blocks, parameter) ?? { warning: parameter }
}
