/*
 * Draws the landing of the home loan from its holder: a tile that leads to the status, tiles that
 * lead to an application, and a footer with chat, terms and privacy text. The background and the
 * way back are there from the start, the rest once the bank has answered. Presses go to the
 * holder, which checks the needed version before it opens the products or the status, but not
 * before the terms or a notice.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { RemotePicture } from '../../../ui/RemotePicture'
import { BankText } from '../../parts/BankText'
import { ChatPill } from '../../parts/ChatButton'
import { picture, pictureAddress } from '../../parts/pictures'
import { VoskPage } from '../../parts/VoskPage'
import { type LandingInput, VoskLandingHolder } from './VoskLandingHolder'
import css from './VoskLandingPage.module.css'

/**
 * Each feature tile runs the same apply, whatever it shows; its sortSequence only sets its place
 * and its keys. The title may hold a backslash and an n as two characters, which become a real
 * line break when drawn.
 */
export function VoskLandingPage(input: LandingInput) {
  const holder = useStateHolder(VoskLandingHolder, input)
  // Both are getters that search the loaded landing, so they are worked out anew with each
  // drawing. Before the answer, header is undefined and features is an empty list.
  const { header, features } = holder
  // An empty landing is still an object and so counts as loaded: the status tile shows even when
  // the bank sent no tiles.
  const landing = holder.landing.value
  return (
    <VoskPage
      title=""
      grey
      back={{ key: 'VOSKLanding.navigateBackButton', run: () => input.done() }}
      ground={
        <img
          class={css.ground}
          src={pictureAddress(header?.photo)}
          alt=""
          data-key="VOSKLanding.bgImage"
        />
      }
    >
      {landing && (
        <div class={css.landing}>
          <h1 data-key="VOSKLanding.title">{header?.header?.replaceAll('\\n', '\n')}</h1>
          <p class={css.description} data-key="VOSKLanding.description">
            {header?.description}
          </p>
          <button
            type="button"
            class={css.customer}
            onClick={() => holder.follow()}
            data-key="VOSKLanding.profileTile"
          >
            <span class={css.portrait}>
              <RemotePicture
                src={holder.portrait}
                fallback={picture('default_profile')}
                size={48}
                dataKey="VOSKLanding.profileTileImage"
              />
            </span>
            <span>
              <span data-key="VOSKLanding.profileTitle">{landing.firstname}</span>
              <b data-key="VOSKLanding.profileDescription">ตรวจสอบสถานะการสมัคร</b>
            </span>
          </button>
          {features.map(({ header, description, sortSequence, photo }) => (
            <button
              type="button"
              class={css.feature}
              onClick={() => holder.apply()}
              data-key={`VOSKLanding.featureTile_${sortSequence}`}
            >
              <img src={pictureAddress(photo)} width={72} height={72} alt="" />
              <span>
                <span data-key={`VOSKLanding.featureTileTitle_${sortSequence}`}>{header}</span>
                <small data-key={`VOSKLanding.featureTileDescription_${sortSequence}`}>
                  {description}
                </small>
              </span>
            </button>
          ))}
          <footer>
            {landing.liveChatToggleFlag === 'Y' && <ChatPill screen="landing_page" />}
            {header?.remark && (
              <button
                type="button"
                class={css.terms}
                onClick={() => holder.openTerms()}
                data-key="VOSKLanding.hyperlink"
              >
                {header.remark}
              </button>
            )}
            <BankText
              html={landing.privacyShortMsg}
              onLink={(address) => holder.readNotice(address)}
              dataKey="VOSKLanding.privacyPolicy"
            />
          </footer>
        </div>
      )}
    </VoskPage>
  )
}
