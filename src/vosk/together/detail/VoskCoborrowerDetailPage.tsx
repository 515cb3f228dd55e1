import { useStateHolder } from '../../../journey/PageHolder'
import { Button } from '../../../ui/Button'
import { BankText } from '../../parts/BankText'
import { Heading } from '../../parts/Heading'
import { labelIn } from '../../parts/labels'
import { People } from '../../parts/people/People'
import { pictureAddress } from '../../parts/pictures'
import { ReadButton } from '../../parts/ReadButton'
import { VoskPage } from '../../parts/VoskPage'
import css from '../together.module.css'
import { VoskCoborrowerDetailHolder } from './VoskCoborrowerDetailHolder'

const keys = 'VOSKCoborrowerDetailPageKey'

export function VoskCoborrowerDetailPage(input: { done(): void }) {
  const holder = useStateHolder(VoskCoborrowerDetailHolder, input)
  const words = holder.words.value
  const people = holder.people.value
  const [introduction] = words?.voskProductIntroduction ?? []
  const photo = pictureAddress(introduction?.photo)
  const text = words?.voskCommonConfiguration?.find(({ keyName }) => keyName === 'co_borrower_desc')
  const label = (section: string, code: string) => labelIn(words?.labelList, section, code)?.label
  return (
    <VoskPage
      title="สมัครขอสินเชื่อแบบมีผู้กู้ร่วม"
      keys={{ page: keys }}
      back={{ run: () => input.done() }}
      chat="coborrower_detail"
      grey
      footer={
        words && (
          <>
            <Button
              type="secondary"
              label="ข้าม"
              onClick={() => holder.skip()}
              dataKey={`${keys}.skipButton`}
            />
            <Button
              label="ยืนยัน"
              disabled={!people.length}
              onClick={() => holder.next()}
              dataKey={`${keys}.confirmButton`}
            />
          </>
        )
      }
    >
      {words && (
        <>
          <div class={css.introduction}>
            {photo && <img src={photo} alt="" data-key="coborrower-detail/header" />}
            <BankText html={introduction?.description} dataKey={`${keys}.coborrowerDescription`} />
            {introduction?.remarkDetail && (
              <ReadButton
                html={introduction.remarkDetail}
                onClick={() => holder.readTerms()}
                dataKey={`${keys}.coborrowerMoreInformation`}
              />
            )}
          </div>
          <Heading
            text={label('SECTION_NAME', 'CO_BORROWER')}
            dataKey={`${keys}.coborrowerSectionTitle`}
          />
          <People
            people={people}
            most={holder.most.value}
            remark={text?.remark}
            qualification={text?.textArea}
            relationship={label('CO_BORROWER', 'RELATIONSHIP')}
            onAdd={() => holder.add()}
            onDelete={(person) => holder.remove(person)}
            keys={{ page: keys }}
          />
        </>
      )}
    </VoskPage>
  )
}
