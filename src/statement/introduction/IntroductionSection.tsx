/*
 * Draws one section of the introduction: a heading, a list of pictured lines and a link, each left
 * out when the section has nothing for it. IntroductionPage draws one for each item of
 * `introDescription`, in the order they come in.
 */
import { Picture } from '../../journey/Picture'
import { keepWords } from '../../ui/keepWords'
import { LinkButton } from '../../ui/LinkButton'
import { icon } from '../../ui/pictures'
import css from './IntroductionSection.module.css'
import type { Section } from './introduction'

interface IntroductionSectionProps {
  section: Section
  prefix: string
  /**
   * Takes no argument, because IntroductionPage has already bound this section to it; it can run
   * only when `sheetLabel` is there, as the link is drawn only then.
   */
  onExplain(): void
}

/** One part of the introduction, with a link to what explains it further. */
export function IntroductionSection({ section, prefix, onExplain }: IntroductionSectionProps) {
  // A section without a list is treated as one with no lines, and the length check then keeps an
  // empty `ul` off the page.
  const { subDescriptions: lines = [] } = section
  return (
    <section class={css.section}>
      {section.subHeader && (
        <h3 data-key={`${prefix}.tessavoDetailHeader`}>{keepWords(section.subHeader)}</h3>
      )}
      {lines.length > 0 && (
        <ul>
          {lines.map(({ subImagePath, description, subDescription }) => (
            <li>
              <Picture path={subImagePath} size={40} dataKey={`${prefix}.tessavoDetailIcon`} />
              <div class={subDescription ? css.two : ''}>
                <p data-key={`${prefix}.tessavoDetailTitle`}>{keepWords(description)}</p>
                {subDescription && (
                  <p data-key={`${prefix}.tessavoDetailSubTitle`}>{keepWords(subDescription)}</p>
                )}
              </div>
            </li>
          ))}
        </ul>
      )}
      {section.sheetLabel && (
        <LinkButton
          icon={icon('circle_question')}
          label={section.sheetLabel}
          onClick={onExplain}
          dataKey={`${prefix}.stepStatementBottomSheetTxt`}
        />
      )}
    </section>
  )
}
