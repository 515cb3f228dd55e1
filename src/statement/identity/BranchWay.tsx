/*
 * Draws the section about proving one's identity at a branch, with everything but the link's words
 * and keys taken from `way`. It keeps no state; a press on the link runs `onFind`, which
 * IdentityPage ties to the holder's `findBranch`.
 */
import { Picture } from '../../journey/Picture'
import { LinkButton } from '../../ui/LinkButton'
import { icon } from '../../ui/pictures'
import css from './IdentityPage.module.css'
import type { IdentityWay } from './identity'

interface BranchWayProps {
  /**
   * Its lists are drawn in the order they come in, since IdentityHolder has sorted them by
   * `sortSequence` already.
   */
  way: IdentityWay
  /** The words of the link to the nearest branch. */
  find: string
  prefix: string
  onFind(): void
}

export function BranchWay({ way, find, prefix, onFind }: BranchWayProps) {
  return (
    <section class={css.branch}>
      <Picture path={way.introImage} size={48} dataKey={`${prefix}.tessavoDetailIcon`} />
      <div>
        <h3>{way.introHeader}</h3>
        {way.introDescription?.map(({ description, subDescriptions }) => (
          <>
            {description && <p>{description}</p>}
            <ul class={css.bullets}>
              {subDescriptions?.map(({ subDescription }) => (
                <li>{subDescription}</li>
              ))}
            </ul>
          </>
        ))}
        <LinkButton
          icon={icon('location')}
          label={find}
          onClick={onFind}
          dataKey={`${prefix}.tessavo.btFindUs`}
        />
      </div>
    </section>
  )
}
