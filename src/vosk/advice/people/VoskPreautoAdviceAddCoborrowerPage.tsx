/*
 * Shows the co-borrowers added so far and lets the customer add, remove and save them. The holder
 * owns the list and the loaded texts, and nothing but the frame is drawn until its data arrives.
 * The save button needs at least one person, but going back runs the holder's `leave`, which can
 * save with nobody in the list.
 */
import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { Heading } from '../../parts/Heading'
import { People } from '../../parts/people/People'
import { VoskPage } from '../../parts/VoskPage'
import { VoskPreautoAdviceAddCoborrowerHolder } from './VoskPreautoAdviceAddCoborrowerHolder'

const key = (name: string) => `VOSKPreautoAddCoborrowerPageKey.${name}`

/**
 * The list takes its limit from `maxCoborrower`, or 3 when the bank gives none. `mayDelete` holds
 * only for people whose `acceptFlag` is "N".
 */
export function VoskPreautoAdviceAddCoborrowerPage(input: { done(): void }) {
  const holder = useStateHolder(VoskPreautoAdviceAddCoborrowerHolder, input)
  const data = holder.data.value
  const people = holder.people.value
  // Only the first configuration entry is used. Without one, the remark and the qualification text
  // are undefined.
  const words = data?.voskCommonConfiguration?.[0]
  return (
    <VoskPage
      title="เพิ่มผู้กู้ร่วม"
      keys={{ page: 'VOSKPreautoAddCoborrowerPageKey' }}
      back={{ run: () => holder.leave() }}
      chat="preauto_advice_addcoborrower"
      grey
      footer={
        data && (
          <Button
            label="บันทึกข้อมูล"
            disabled={!people.length}
            onClick={() => holder.submit()}
            dataKey={key('submitButton')}
          />
        )
      }
    >
      {data && (
        <>
          <Heading
            text={holder.label('SECTION_NAME', 'CO_BORROWER')}
            dataKey={key('sectionTitle')}
          />
          <People
            people={people}
            most={data.maxCoborrower ?? 3}
            remark={words?.remark}
            qualification={words?.textArea}
            relationship={holder.label('CO_BORROWER', 'RELATIONSHIP')}
            mayDelete={({ acceptFlag }) => acceptFlag === 'N'}
            onAdd={() => holder.add()}
            onDelete={(person) => holder.remove(person)}
            keys={{
              page: 'VOSKPreautoAddCoborrowerPageKey',
              remark: 'remark',
              add: 'addButton',
              plus: 'addIcon',
              qualification: 'qualificationDescription',
              birthday: 'coborrowerBirthDate',
            }}
          />
        </>
      )}
    </VoskPage>
  )
}
