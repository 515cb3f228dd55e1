import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Heading } from '../../parts/Heading'
import { VoskPage } from '../../parts/VoskPage'
import { VoskOccupationInfoHolder } from './VoskOccupationInfoHolder'
import { WorkFields } from './WorkFields'

const title = 'งานและรายได้'

/** Asks what the applicant does and earns. */
export function VoskOccupationInfoPage(input: { done(): void }) {
  const holder = useStateHolder(VoskOccupationInfoHolder, input)
  const worker = holder.worker.value
  const labels = worker?.known.labelList
  return (
    <VoskPage
      title={title}
      keys={{ page: 'OccupationInfo', title: 'title' }}
      back={{ run: () => input.done() }}
      step={1}
      chat="occupation_info"
      scrollKey="OccupationInfo.listView"
      footer={
        worker && (
          <Button
            label="ถัดไป"
            onClick={() => holder.next(worker)}
            dataKey="OccupationInfo.nextButton"
          />
        )
      }
    >
      {worker && (
        <>
          <Heading
            text={
              labels
                ? labels.find(({ labelCode }) => labelCode === 'OCCUPATION_SECTION')?.label
                : title
            }
            dataKey="OccupationInfo.header"
          />
          <WorkFields holder={holder} worker={worker} />
        </>
      )}
    </VoskPage>
  )
}
