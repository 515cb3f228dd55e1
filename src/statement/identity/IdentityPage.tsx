import type { Journey } from '../../journey/Journey'
import { keepWords } from '../../ui/keepWords'
import { Page } from '../../ui/Page'
import { BranchWay } from './BranchWay'
import type { IdentityHolder } from './IdentityHolder'
import css from './IdentityPage.module.css'
import { NdidCard } from './NdidCard'

interface IdentityPageProps {
  holder: IdentityHolder<Journey, object>
  words: {
    header: string
    hint: string
    /** The link to the nearest branch. */
    find: string
    /** When NDID is open again, after its `{time}`. */
    downtime: string
  }
  /** Stands in front of each page key. */
  prefix: string
  /** The page key of the sheet about NDID. */
  panelKey: string
}

/** Lets a customer whom the bank's own identity provider doesn't know prove who they are. */
export function IdentityPage({ holder, words, prefix, panelKey }: IdentityPageProps) {
  const landing = holder.landing.value
  const { downtime } = words
  return (
    <Page
      title="ยืนยันตัวตน"
      titleKey={`${prefix}.landingPublicidpTitle`}
      back={{ key: `${prefix}.btLandingPublicidpTitle`, run: () => holder.back() }}
      scrollKey={`${prefix}.tessavo.publicidpPage`}
      grey
    >
      {landing && (
        <div class={css.ways}>
          <h2>{keepWords(words.header)}</h2>
          <p>{keepWords(words.hint)}</p>
          {landing.publicidp && (
            <NdidCard
              way={landing.publicidp}
              prefix={prefix}
              onClick={() => holder.explainNdid({ downtime, prefix, panelKey })}
            />
          )}
          {landing.publicidp && landing.publicidpBranch && <p class={css.or}>หรือ</p>}
          {landing.publicidpBranch && (
            <BranchWay
              way={landing.publicidpBranch}
              find={words.find}
              prefix={prefix}
              onFind={() => holder.findBranch()}
            />
          )}
        </div>
      )}
    </Page>
  )
}
