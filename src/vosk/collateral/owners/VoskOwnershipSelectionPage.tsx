import { useStateHolder } from '../../../journey/PageHolder'
import { thaiDate } from '../../../text/thaiDate'
import { Button } from '../../../ui/Button'
import { Fields } from '../../../ui/form/Fields'
import { RadioField } from '../../../ui/form/RadioField'
import { AddButton } from '../../parts/AddButton'
import { Heading } from '../../parts/Heading'
import { Remark } from '../../parts/Remark'
import { RemovableRow } from '../../parts/RemovableRow'
import { VoskPage } from '../../parts/VoskPage'
import { type OwnershipInput, VoskOwnershipSelectionHolder } from './VoskOwnershipSelectionHolder'
import css from './VoskOwnershipSelectionPage.module.css'

const key = (name: string) => `collateralOwnershipSelection.${name}`

/** Lets the customer say who owns the home, and keeps it at the bank. Hands back the kind of ownership. */
export function VoskOwnershipSelectionPage(input: OwnershipInput) {
  const holder = useStateHolder(VoskOwnershipSelectionHolder, input)
  const { owners, kind } = holder
  const known = holder.known.value
  const word = (code: string, order?: string) =>
    known?.labelList?.find(
      ({ labelCode, labelOrder }) => labelCode === code && (!order || labelOrder === order),
    )?.label
  const title = word('TITLE', '1') ?? ''
  return (
    <VoskPage
      title={title}
      keys={{ page: 'collateralOwnershipSelection', title: 'title', chat: 'closeButton' }}
      back={{ run: () => holder.back() }}
      chat="collateral_ownership_selection"
      footer={
        known && (
          <Button label="ยืนยัน" onClick={() => holder.submit()} dataKey={key('confirmButton')} />
        )
      }
    >
      {known && (
        <>
          <Heading text={title} dataKey={key('titleOwnershipSelection')} />
          <Remark text={word('REMARK')} keys={{ text: key('remarkOwnershipSelection') }} />
          <Fields>
            <RadioField
              field={holder.form.fields.kind}
              label={title}
              silent
              list
              options={holder.kinds.map(({ code, label, open }, place) => ({
                value: code,
                label,
                disabled: !open,
                dataKey: key(`radioButton-${place}`),
                labelKey: key(`descriptionRadioButton-${place}`),
              }))}
            />
          </Fields>
        </>
      )}
      {owners && (
        <>
          <Heading text={word('TITLE', '2')} dataKey={key('titleOwnershipInfoSelection')} />
          <Remark
            text={word(kind?.ofFamily ? 'MAX_OWNERSHIP_WITH_FAMILY' : 'MAX_OWNERSHIP')}
            keys={{ text: key('maxOwnershipRemark') }}
          />
          <div class={css.add}>
            <AddButton
              label="เพิ่มผู้ถือกรรมสิทธิ์"
              disabled={holder.full}
              onClick={() => holder.add()}
              dataKey={key('addOwnershipButton')}
            />
          </div>
          <ul class={css.owners}>
            {owners.map((owner) => (
              <RemovableRow
                key={owner}
                name={[owner.title, owner.firstName, owner.lastName].filter(Boolean).join(' ')}
                lines={[
                  [thaiDate(owner.birthDate ?? '', 'd MMM yyyy'), key('birthDateOwnership')],
                  [owner.refNo, key('refNoOwnership')],
                  [owner.relationship && owner.relationshipDisplay, key('relationshipDisplay')],
                  [owner.spouseStatus === '0' && owner.maritalDisplay, key('maritalStatusDisplay')],
                ]}
                onRemove={() => holder.remove(owner)}
                keys={{ name: key('fullNameOwnership') }}
              />
            ))}
          </ul>
        </>
      )}
    </VoskPage>
  )
}
