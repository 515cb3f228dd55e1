import { HtmlText } from '../../../../ui/HtmlText'
import { picture } from '../../pictures'
import type { Guide } from './arrange'
import css from './GuideView.module.css'
import { Illustration } from './Illustration'

/** Explains something step by step. */
export function GuideView({ guide }: { guide: Guide }) {
  return (
    <div class={css.guide}>
      {guide.steps.map(({ description = '', imagePath }, place) => (
        <>
          <HtmlText html={description} dataKey={`how_to_screen.html_${place}`} />
          <Illustration
            path={imagePath}
            fallback={picture('defaultImageHowTo')}
            dataKey={`how_to_screen.imageHowToPay_${place}`}
            fallbackKey={`how_to_screen.defaultImageHowToPay_${place}`}
          />
        </>
      ))}
      {guide.remark && <p data-key="how_to_screen.txtRemark">{guide.remark}</p>}
    </div>
  )
}
