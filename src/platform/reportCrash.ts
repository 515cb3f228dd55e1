import type { Channel } from './bridge'

/** Tells the host of a failure. Nobody is told when the telling fails: that could go on for ever. */
export function reportCrash(channel: Channel, message: string, detail = '') {
  channel
    .call('reportException', { crash_message: message, crash_detail: detail })
    .catch(() => undefined)
}
