import type { CorvaneJourney } from '../../CorvaneJourney'
import { CoachMarks } from '../../parts/CoachMarks'
import { fetchMark } from '../../parts/fetchMark'

interface Pictures {
  imagePath1?: string
  imagePath2?: string
}

const screen = 'corvane_coach_mark'

/** Explains the landing to who sees it for the first time with a product. Resolves with whether it was due. */
export async function showCoachMarks(
  journey: CorvaneJourney,
  { imagePath1, imagePath2 }: Pictures,
  product: string,
) {
  const { preferences, analytics, navigator } = journey
  const seen = `do_coachMark${product}`
  const landing = navigator.screens.value.at(-1)
  // The pictures that came with an earlier reply may still lie over it.
  if (landing?.sheet || preferences.read(seen)) return false
  const paths = [imagePath1, imagePath2].filter((path) => path !== undefined)
  const pictures = await Promise.all(paths.map((path) => fetchMark(journey, path))).catch(() => [])
  // What can't be seen, or lies below another page by now, explains nothing; the next visit tries again.
  if (navigator.screens.value.at(-1) !== landing) return false
  if (!pictures.length) return true

  const track = (event: string, page?: string) =>
    analytics.track(event, screen, { ...(page && { Page: page }), product_code: product })
  const show = (place: number) => track('cvn_landing_coach_mark', String(place + 1))
  show(0)
  await navigator.sheet(CoachMarks, {
    pictures,
    buttonKey: 'landing_coach_mark_button',
    onShow: show,
    onNext(place) {
      const last = place === pictures.length - 1
      const event = last ? 'cvn_landing_coach_mark_finish' : 'cvn_landing_coach_mark_next'
      track(event, place === 0 ? '1' : undefined)
    },
  })
  preferences.write(seen, 'true')
  return true
}
