/*
 * Draws one way of proving one's identity as a single large button. Descriptions and their
 * sub-descriptions become a flat run of spans, because HTML allows no lists or paragraphs inside a
 * button.
 */
import { Picture } from '../../journey/Picture'
import { Icon } from '../../ui/Icon'
import { icon } from '../../ui/pictures'
import css from './IdentityPage.module.css'
import type { IdentityWay } from './identity'

interface NdidCardProps {
  way: IdentityWay
  prefix: string
  /**
   * IdentityPage opens the NDID sheet from here; without `publicidpNdid` in the landing the press
   * does nothing.
   */
  onClick(): void
}

export function NdidCard({ way, prefix, onClick }: NdidCardProps) {
  return (
    <button
      type="button"
      class={css.card}
      onClick={onClick}
      data-key={`${prefix}.tessavo.ndidTile`}
    >
      <Picture path={way.introImage} size={48} dataKey={`${prefix}.tessavoDetailIcon`} />
      <span class={css.lines}>
        <b>{way.introHeader}</b>
        {way.introDescription?.map(({ description, subDescriptions }) => (
          <>
            {description && <span>{description}</span>}
            {subDescriptions?.map(({ subDescription }) => (
              <span>{subDescription}</span>
            ))}
          </>
        ))}
      </span>
      <Icon src={icon('angle_right')} />
    </button>
  )
}
