import { useStateHolder } from '../../../journey/PageHolder'
import { usePicture } from '../../../journey/usePicture'
import { formatAmount } from '../../../text/formatAmount'
import { Button } from '../../../ui/Button'
import { Page } from '../../../ui/Page'
import { Pager } from '../../../ui/Pager'
import { CorvaneWelcomeHolder, type WelcomeInput } from './CorvaneWelcomeHolder'
import css from './CorvaneWelcomePage.module.css'

const pictures = 'packages/corvane_landing/lib/assets'
const key = 'landing_welcome_page'

/** Greets a customer whose loan has just been approved, and tells what they can do with it. */
export function CorvaneWelcomePage(input: WelcomeInput) {
  const holder = useStateHolder(CorvaneWelcomeHolder, input)
  const { slides } = holder
  const place = holder.place.value
  const last = place === slides.length - 1
  if (place === undefined) return <Congratulation holder={holder} />
  return (
    <Page
      back={{ run: () => holder.back() }}
      footer={
        <Button
          label={last ? 'เริ่มเลย' : 'ถัดไป'}
          onClick={() => holder.next()}
          dataKey={`${key}.next_btn`}
        />
      }
    >
      <div class={css.slides}>
        <div class={css.skip}>
          {!last && (
            <button type="button" onClick={() => holder.skip()} data-key={`${key}.skip_btn`}>
              ข้าม
            </button>
          )}
        </div>
        <Pager
          label="แนะนำการใช้งาน"
          place={place}
          onTurn={(next) => holder.turn(next)}
          pages={slides.map(({ title, description, picture }, at) => (
            <section class={css.slide}>
              <img
                src={`${pictures}/images/${picture}`}
                height={200}
                alt=""
                data-key={`${key}.image_path_${at}`}
              />
              <h1 data-key={`${key}.title_text`}>{title}</h1>
              <p data-key={`${key}.description_text`}>{description}</p>
            </section>
          ))}
        />
      </div>
    </Page>
  )
}

function Congratulation({ holder }: { holder: CorvaneWelcomeHolder }) {
  const { firstName, productName, logoPath, creditLimit } = holder.input
  const logo = usePicture(logoPath)
  return (
    <Page back={{ run: () => holder.back() }} purple>
      <div class={css.congratulation} data-key={`${key}.welcome_page`}>
        <img
          src={logo === '' ? `${pictures}/icons/logo_cannot_download.svg` : logo}
          width={160}
          height={160}
          alt=""
          data-key={`${key}.icon`}
        />
        <h1 data-key={`${key}.title_text`}>
          {`ยินดีด้วย คุณ${firstName}\n${productName} ได้รับอนุมัติแล้ว`}
        </h1>
        <p data-key={`${key}.description_text`}>
          วงเงินของคุณคือ <b>{formatAmount(creditLimit)}</b> {'บาท\nคุณสามารถเบิกใช้วงเงินได้เลย'}
        </p>
        <Button label="ถัดไป" onClick={() => holder.next()} dataKey={`${key}.next_btn`} />
      </div>
    </Page>
  )
}
