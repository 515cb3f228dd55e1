import { useStateHolder } from '../../../../journey/PageHolder'
import { Page } from '../../../../ui/Page'
import { CorvaneHowToHolder, type HowToInput } from './CorvaneHowToHolder'
import css from './CorvaneHowToPage.module.css'
import { GuideView } from './GuideView'

/** Explains step by step how a group of loans is used. */
export function CorvaneHowToPage(input: HowToInput) {
  const guide = useStateHolder(CorvaneHowToHolder, input).guide.value
  return (
    <Page
      title={guide?.title ?? ''}
      titleKey="how_to_screen.txtAppBar"
      back={{ key: 'how_to_screen.btnClose', run: () => input.done(), cross: true }}
      scrollKey="how_to_screen.howToScroll"
    >
      {guide && (
        <div class={css.page}>
          <h2 data-key="how_to_screen.txtHeader">{guide.header}</h2>
          <GuideView guide={guide} />
        </div>
      )}
    </Page>
  )
}
