import { thaiDate } from '../../../text/thaiDate'
import { Button } from '../../../ui/Button'
import { BankText } from '../BankText'
import { byOrder } from '../byOrder'
import { type Coborrower, nameOf } from './operations'

/** Some lists don't tell what their people earn. */
type Person = Partial<Coborrower>

import css from './People.module.css'

interface PeopleProps {
  people: readonly Person[]
  /** How many there may be. */
  most: number
  /** A line above, and what the customer reads while there is nobody. */
  remark: string | undefined
  qualification: string | undefined
  /** What the bank calls how two people belong together. */
  relationship: string | undefined
  mayDelete?(person: Person): boolean
  onAdd(): void
  onDelete(person: Person): void
  /** What the page keys begin with. */
  keys: string
}

/** Who borrows with the customer. */
export function People(props: PeopleProps) {
  const { people, most, remark, qualification, relationship, keys } = props
  const { mayDelete = () => true, onAdd, onDelete } = props
  return (
    <div class={css.people}>
      {remark && <p data-key={`${keys}.coborrowerRemark`}>{remark}</p>}
      <Button
        type="secondary"
        label="เพิ่มผู้กู้ร่วม"
        disabled={people.length >= most}
        onClick={onAdd}
        dataKey={`${keys}.addCoborrowerButton`}
      />
      {people.length > 0 ? (
        <ul>
          {byOrder(people, ({ sortSequence }) => sortSequence).map((person) => {
            const { dateOfBirth, cid, mobileNumber, sortSequence } = person
            return (
              <li data-key={`${keys}.coborrower_${sortSequence}`}>
                <div>
                  <b data-key={`${keys}.coborrowerName_${sortSequence}`}>{nameOf(person)}</b>
                  {Object.entries({
                    BD: thaiDate(dateOfBirth ?? '', 'dd MMM yyyy') ?? dateOfBirth,
                    CID: cid,
                    MobileNo: mobileNumber?.replace(/^(...)(...)(?=.)/, '$1-$2-'),
                    Relationship: [relationship, person.relationship].filter(Boolean).join(' '),
                  }).map(
                    ([name, line]) =>
                      line && (
                        <small data-key={`${keys}.coborrower${name}_${sortSequence}`}>{line}</small>
                      ),
                  )}
                </div>
                {mayDelete(person) && (
                  <button
                    type="button"
                    aria-label={`ลบ ${nameOf(person)}`}
                    onClick={() => onDelete(person)}
                    data-key={`${keys}.deleteIcon_${sortSequence}`}
                  />
                )}
              </li>
            )
          })}
        </ul>
      ) : (
        <BankText html={qualification} dataKey={`${keys}.coborrowerQualification`} />
      )}
    </div>
  )
}
