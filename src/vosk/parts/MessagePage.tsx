import type { ComponentChildren } from 'preact'
import { Button } from '../../ui/Button'
import { BankText } from './BankText'
import css from './MessagePage.module.css'
import { picture } from './pictures'
import { VoskPage } from './VoskPage'

interface MessageButton {
  label: string
  key?: string
  disabled?: boolean
  /** One that leads away and not on. */
  quiet?: boolean
  run(): unknown
}

interface MessagePageProps {
  /** The name of a picture of the home loan's own kit. */
  icon: string
  /** The bank's words, and what fills their placeholders. */
  text: string | undefined
  values?: Record<string, string>
  /** The first one leads on. */
  buttons: (MessageButton | false)[]
  title?: string
  dataKey?: string
  /** Without it there's no way back; without a title there's no arrow for it. */
  back?: { key?: string; run(): void }
  /** What became of it, as the words' colour tells. */
  outcome?: 'good' | 'bad' | 'open'
  keys?: { icon?: string; text?: string }
  /** What stands below the words. */
  children?: ComponentChildren
}

/** Says how something went, and leads on. */
export function MessagePage(props: MessagePageProps) {
  const { icon, text, values, buttons, title, dataKey, back, keys, outcome, children } = props
  return (
    <VoskPage
      title={title}
      dataKey={dataKey}
      back={back}
      footer={
        <div class={css.buttons}>
          {buttons.map(
            (button, place) =>
              button && (
                <Button
                  type={place || button.quiet ? 'secondary' : 'primary'}
                  disabled={button.disabled}
                  label={button.label}
                  onClick={() => void button.run()}
                  dataKey={button.key}
                />
              ),
          )}
        </div>
      }
    >
      <div
        class={`${title === undefined ? css.message : css.titled} ${outcome ? css[outcome] : ''}`}
      >
        <img src={picture(icon)} width={45} height={45} alt="" data-key={keys?.icon} />
        <BankText html={text} values={values} dataKey={keys?.text} />
        {children}
      </div>
    </VoskPage>
  )
}
