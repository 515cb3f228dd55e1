import { usePicture } from '../../../journey/usePicture'
import { Icon } from '../../../ui/Icon'
import { icon } from '../../../ui/pictures'
import { Amount } from '../../parts/Amount'
import { MoreLink } from '../../parts/MoreLink'
import css from './CoinsSection.module.css'
import type { CorvaneLandingHolder, Landing } from './CorvaneLandingHolder'

const key = 'landing.coin_summary_key'

/** The customer's coins, and what earns more of them. */
export function CoinsSection({
  holder,
  landing,
}: {
  holder: CorvaneLandingHolder
  landing: Landing
}) {
  const { enableMission, enableTessavo } = landing.toggle
  const missions = landing.mission.toSorted((a, b) => (a.sortSequence < b.sortSequence ? -1 : 1))
  if (!holder.hasCoins && !enableMission) return null
  return (
    <section class={css.card}>
      {holder.hasCoins && (
        <>
          <header>
            <h2>เหรียญของฉัน</h2>
            <button
              type="button"
              aria-label="การใช้เหรียญ"
              onClick={() => holder.explainCoins()}
              data-key={`${key}_icon_btn`}
            >
              <Icon src={icon('circle_question')} size={16} />
            </button>
            <MoreLink
              label="เหรียญของฉัน"
              onClick={() => holder.openCoins()}
              dataKey={`${key}_summary_detail_btn`}
            />
          </header>
          <p class={css.coins} data-key="coin.value">
            <Amount value={landing.coin?.[0]?.availableBalance ?? 0} digits={1} />
            <span> เหรียญ</span>
          </p>
        </>
      )}
      {enableMission && (
        <div class={css.missions} data-key="landing.mission_section">
          <h2>{landing.label.missionTitle}</h2>
          {missions.map(
            (mission, place) =>
              (mission.parameter !== 'TESSAVO' || enableTessavo) && (
                <MissionTile
                  holder={holder}
                  mission={mission}
                  dataKey={`${key}_mission_${place}`}
                />
              ),
          )}
        </div>
      )}
    </section>
  )
}

interface MissionTileProps {
  holder: CorvaneLandingHolder
  mission: Landing['mission'][number]
  dataKey: string
}

function MissionTile({ holder, mission, dataKey }: MissionTileProps) {
  const { isEligibleForAction: open, missionDescription, disableDescription = '' } = mission
  const picture = usePicture(mission.imagePath)
  const placeholder = 'packages/corvane_landing/lib/assets/icons/coin_mission_info.svg'
  return (
    <button
      type="button"
      class={css.mission}
      disabled={!open}
      onClick={() => holder.openMission(mission)}
      data-key={dataKey}
    >
      <img
        src={picture === '' ? placeholder : picture}
        width={56}
        height={56}
        alt=""
        data-key={`${dataKey}_icon`}
      />
      <span>
        <b>{mission.missionName}</b>
        {(open ? missionDescription : disableDescription).replaceAll('\\n', '\n')}
      </span>
      <Icon src={icon('angle_right')} />
    </button>
  )
}
