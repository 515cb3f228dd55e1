import type * as v from 'valibot'
import type { DataOf, DataSchema, Operation } from '../../../api/operation'
import { type Reply, readReply } from '../../../api/readReply'
import { usualStatus } from '../../../api/status'
import type { CorvaneJourney } from '../../CorvaneJourney'

/**
 * Reads one of the lists that the bank keeps as files beside its pictures. They are shaped like replies, and whoever
 * asks for them isn't named.
 */
export async function fetchList<A extends v.ObjectEntries, D extends DataSchema>(
  { files, settings, log }: CorvaneJourney,
  file: string,
  list: Operation<A, D>,
) {
  const address = `${settings.addresses.files}/INTERNAL/list/${file}.json`
  const reply: Reply<unknown> = await files.read(address).then(
    ({ status, body }) =>
      status === 200
        ? readReply(new TextDecoder().decode(body), list, usualStatus)
        : { ok: false, failed: `http ${status}` },
    () => ({ ok: false, failed: 'connection' }),
  )
  if (!reply.ok && reply.failed) log.report(`${list.name} ${reply.failed}`, reply.detail)
  return reply as Reply<DataOf<D>>
}
