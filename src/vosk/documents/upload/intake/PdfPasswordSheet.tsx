import { useSignal } from '@preact/signals'
import { Button } from '../../../../ui/Button'
import { FieldBox } from '../../../../ui/form/FieldBox'
import field from '../../../../ui/form/FieldBox.module.css'
import { nextKey } from '../../../../ui/form/fieldOrder'
import { RadioField } from '../../../../ui/form/RadioField'
import { keepWords } from '../../../../ui/keepWords'
import { Sheet } from '../../../../ui/Sheet'
import css from './sheets.module.css'

const key = 'VOSKUploadDocPageKey.PDFDialog'
const question = 'เอกสาร PDF มีรหัสผ่านหรือไม่'

interface PasswordInput {
  /** What the customer has said before. */
  password: string | undefined
  done(password?: string): void
}

/** Hands back the password of a PDF file: an empty one when it has none, and nothing when the file isn't to be sent. */
export function PdfPasswordSheet({ password: before, done }: PasswordInput) {
  const locked = useSignal(before === undefined ? undefined : before !== '')
  const password = useSignal(before ?? '')
  return (
    <Sheet label={question} done={() => done()}>
      <div class={css.sheet}>
        <h2 data-key={`${key}.header`}>{question}</h2>
        <RadioField
          silent
          field={locked}
          label={question}
          dataKey={`${key}.radioSection`}
          options={[
            {
              value: true,
              label: 'มีรหัสผ่าน',
              dataKey: `${key}.radioButtonL`,
              labelKey: `${key}.radioDescL`,
            },
            {
              value: false,
              label: 'ไม่มีรหัสผ่าน',
              dataKey: `${key}.radioButtonR`,
              labelKey: `${key}.radioDescR`,
            },
          ]}
        />
        {locked.value && (
          <>
            <p data-key={`${key}.passwordInputHeader`}>
              {keepWords(
                'กรุณาใส่รหัสผ่านที่ใช้กับเอกสาร PDF ที่แนบนี้ ข้อมูลของคุณจะถูกเก็บเป็นความลับ และจะไม่ถูกเปิดเผยแก่บุคคลอื่น',
              )}
            </p>
            <FieldBox field={password} label="รหัสผ่าน">
              {(control) => (
                <input
                  {...control}
                  {...nextKey}
                  class={field.value}
                  type="password"
                  autocomplete="off"
                  value={password.value}
                  onInput={({ currentTarget }) => {
                    password.value = currentTarget.value
                  }}
                  data-key={`${key}.passwordInput`}
                />
              )}
            </FieldBox>
          </>
        )}
        <div class={css.buttons}>
          <Button
            type="secondary"
            label="ยกเลิก"
            onClick={() => done()}
            dataKey={`${key}.buttonCancel`}
          />
          <Button
            label="ตกลง"
            disabled={locked.value && !password.value}
            onClick={() => done(locked.value ? password.value : '')}
            dataKey={`${key}.buttonOK`}
          />
        </div>
      </div>
    </Sheet>
  )
}
