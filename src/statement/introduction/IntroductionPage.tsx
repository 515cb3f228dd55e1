import { Picture } from '../../journey/Picture'
import { Button } from '../../ui/Button'
import { Page } from '../../ui/Page'
import { icon } from '../../ui/pictures'
import css from './IntroductionPage.module.css'
import { IntroductionSection } from './IntroductionSection'
import type { Introduction, Section } from './introduction'

interface IntroductionPageProps {
  /** Nothing until it's known that the customer needs a new request. */
  introduction: Introduction | undefined
  /** The header and what stands below it. */
  header: string[]
  /** Stands in front of each page key. */
  prefix: string
  onExplain(section: Section): void
  onStart(): void
  onBack(): void
}

/** Introduces a statement request to a customer of the bank's own identity provider. */
export function IntroductionPage(props: IntroductionPageProps) {
  const { introduction, prefix, onExplain, onStart, onBack } = props
  const [header, subHeader] = props.header.map((line) => line.trim())
  return (
    <Page
      title="รายการเดินบัญชีของธนาคารอื่น"
      titleKey={`${prefix}.landingPrivateidpTitle`}
      back={{ key: `${prefix}.btLandingPrivateidpTitle`, run: onBack }}
    >
      {introduction && (
        <div class={css.introduction}>
          <Picture
            path={introduction.introImage}
            size={200}
            fallback={icon('default_circle')}
            dataKey={`${prefix}.landingPrivateidpImage`}
          />
          {header && <h2 data-key={`${prefix}.landingPrivateidpHeader`}>{header}</h2>}
          {subHeader && <p data-key={`${prefix}.landingPrivateidpSubHeader`}>{subHeader}</p>}
          {introduction.introDescription?.map((section) => (
            <IntroductionSection
              section={section}
              prefix={prefix}
              onExplain={() => onExplain(section)}
            />
          ))}
          <Button
            label="เริ่มขอรายการเดินบัญชี"
            onClick={onStart}
            dataKey={`${prefix}.btLandingPrivateidp`}
          />
        </div>
      )}
    </Page>
  )
}
