import type { Page } from '../ui/Navigator'
import { NoticePage } from './NoticePage'

/** Stands in for a page that isn't built yet. */
export function unbuilt<Props>(name: string): Page<Props> {
  const Unbuilt = (props: Props) => <NoticePage name={name} done={() => Object(props).done()} />
  Unbuilt.displayName = name
  return Unbuilt
}
