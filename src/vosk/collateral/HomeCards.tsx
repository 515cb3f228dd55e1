import { Cards } from '../../ui/Cards'
import { useInSight } from '../../ui/useInSight'
import { Heading } from '../parts/Heading'
import { picture } from '../parts/pictures'
import css from './HomeCards.module.css'
import type { SectionProps } from './VoskCollateralInfoPage'

/** The homes that the bank knows already. The customer chooses one, or describes another. */
export function HomeCards({ home }: SectionProps) {
  const { card } = home.form.fields
  const { another } = home
  const ref = useInSight(!another.value)
  if (!home.cards.length || another.value) return null
  const title = home.word('CAROUSEL_CARDS_SECTION')
  return (
    <section ref={ref}>
      <Heading text={title} dataKey="CollateralInfo.headerCarouselCard" />
      <div class={css.cards}>
        <Cards
          label={title}
          items={home.cards}
          chosen={card.value}
          onChoose={(chosen) => home.turnTo(chosen)}
          last={{
            icon: picture('add_icon'),
            label: 'เพิ่มทรัพย์สิน',
            open: () => home.describeAnother(),
          }}
          dataKey="CollateralInfo.carouselCardList"
        >
          {({ collateralProjectName, collateralAddressFormatted }) => (
            <>
              <b data-key="CollateralInfo.carouselCardTitle">{collateralProjectName}</b>
              <span data-key="CollateralInfo.carouselCardDescription">
                {collateralAddressFormatted}
              </span>
            </>
          )}
        </Cards>
      </div>
    </section>
  )
}
