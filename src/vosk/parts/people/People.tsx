/*
 * Draws the co-borrowers as rows below an add button, or a text of the bank in their place while
 * there are none. It keeps no state: adding and removing only call back to the page, and the rows
 * change when the page hands in another list. Both the order of the rows and the ends of their
 * page keys come from sortSequence.
 */
import { thaiDate } from '../../../text/thaiDate'
import { AddButton } from '../AddButton'
import { BankText } from '../BankText'
import { byOrder } from '../byOrder'
import { RemovableRow } from '../RemovableRow'
import { nameOf, type Person } from './operations'
import css from './People.module.css'

/** The page keys of the list's parts, where a page has no other ones. */
const usualKeys = {
  remark: 'coborrowerRemark',
  add: 'addCoborrowerButton',
  plus: 'addCoborrowerButtonIcon',
  qualification: 'coborrowerQualificationDesc',
  card: 'coborrower',
  birthday: 'coborrowerBD',
  cid: 'coborrowerCID',
  remove: 'deleteIcon',
}

interface PeopleProps {
  people: readonly Person[]
  /** How many there may be. */
  most: number
  /** A line above, and what the customer reads while there is nobody. */
  remark: string | undefined
  qualification: string | undefined
  /** What the bank calls how two people belong together. */
  relationship: string | undefined
  /**
   * Asked for each person whenever the list is drawn. A person for whom it says no gets false as
   * onRemove; a page that leaves it out lets everybody be removed.
   */
  mayDelete?(person: Person): boolean
  onAdd(): void
  onDelete(person: Person): void
  keys: { page: string } & Partial<typeof usualKeys>
}

/** Who borrows with the customer. */
export function People(props: PeopleProps) {
  const { people, most, remark, qualification, relationship } = props
  const { mayDelete = () => true, onAdd, onDelete } = props
  // Names from the page win over the usual ones. Leave out a key that should stay usual: one
  // handed in as undefined would still overwrite it.
  const keys = { ...usualKeys, ...props.keys }
  return (
    <div class={css.people}>
      {remark && <p data-key={`${keys.page}.${keys.remark}`}>{remark}</p>}
      <AddButton
        label="เพิ่มผู้กู้ร่วม"
        disabled={people.length >= most}
        onClick={onAdd}
        dataKey={`${keys.page}.${keys.add}`}
        iconKey={`${keys.page}.${keys.plus}`}
      />
      {people.length > 0 ? (
        <ul>
          {byOrder(people, ({ sortSequence }) => sortSequence).map((person) => {
            // Values are shown even where they can't be made nicer. A date that thaiDate gives
            // nothing for stands as it came, and a number is split only if a seventh digit
            // follows: "0812345678" becomes "081-234-5678", while "081234" stays whole.
            const { coborrowerId, dateOfBirth, cid, mobileNumber, sortSequence } = person
            // With sortSequence 2 the birthday's key ends in "coborrowerBD_2". The row itself is
            // told apart by coborrowerId, so it stays with its person when the numbers change.
            const key = (name: string) => `${keys.page}.${name}_${sortSequence}`
            return (
              <RemovableRow
                key={coborrowerId}
                name={nameOf(person)}
                lines={[
                  [thaiDate(dateOfBirth ?? '', 'dd MMM yyyy') ?? dateOfBirth, key(keys.birthday)],
                  [cid, key(keys.cid)],
                  [
                    mobileNumber?.replace(/^(\d{3})(\d{3})(?=\d)/, '$1-$2-'),
                    key('coborrowerMobileNo'),
                  ],
                  [
                    person.relationship && [relationship, person.relationship].join(' ').trim(),
                    key('coborrowerRelationship'),
                  ],
                ]}
                onRemove={mayDelete(person) && (() => onDelete(person))}
                keys={{
                  row: key(keys.card),
                  name: key('coborrowerName'),
                  remove: key(keys.remove),
                }}
              />
            )
          })}
        </ul>
      ) : (
        <BankText html={qualification} dataKey={`${keys.page}.${keys.qualification}`} />
      )}
    </div>
  )
}
