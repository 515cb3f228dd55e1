/*
 * Frames the two sections of the form and the button that sends it. Everything shown comes from
 * the holder, and both sections get the same applicant, so a change in one is seen by the other.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { VoskPage } from '../../parts/VoskPage'
import { ApplicantFields } from './ApplicantFields'
import { SpouseFields } from './SpouseFields'
import { VoskPersonalInformationHolder } from './VoskPersonalInformationHolder'

/** Asks who applies. */
export function VoskPersonalInformationPage(input: { done(): void }) {
  const holder = useStateHolder(VoskPersonalInformationHolder, input)
  // Undefined until the bank has answered; until then there are neither fields nor a button, only
  // the way back.
  const applicant = holder.applicant.value
  // load stores the borrower type before it sets the applicant, so the title already fits once the
  // fields appear.
  const { isCoBorrower } = holder.journey
  return (
    <VoskPage
      title={isCoBorrower ? 'ข้อมูลผู้กู้ร่วม' : 'ข้อมูลผู้กู้'}
      keys={{ page: 'PersonalInfo', title: 'title' }}
      back={{ run: () => input.done() }}
      step={0}
      chat="personal_information"
      scrollKey="PersonalInfo.singleScrollbar"
      footer={
        applicant && (
          <Button
            label="ถัดไป"
            onClick={() => holder.next(applicant)}
            dataKey="PersonalInfo.nextButton"
          />
        )
      }
    >
      {applicant && (
        <>
          <ApplicantFields holder={holder} applicant={applicant} />
          <SpouseFields holder={holder} applicant={applicant} />
        </>
      )}
    </VoskPage>
  )
}
