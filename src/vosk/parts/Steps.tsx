import css from './Steps.module.css'

interface StepsProps {
  /** Counted from 0. */
  step: number
  /** Whether the customer borrows with somebody else who applies. */
  together?: boolean
  dataKey?: string
}

/** How far the application is. */
export function Steps({ step, together, dataKey }: StepsProps) {
  const titles = [together ? 'ข้อมูลผู้กู้ร่วม' : 'ข้อมูลผู้กู้', 'งานและรายได้', 'หลักประกัน', 'สินเชื่อ']
  return (
    <ol class={css.steps} data-key={dataKey}>
      {titles.map((title, place) => (
        <li
          class={place > step ? css.coming : place === step ? css.now : undefined}
          aria-current={place === step ? 'step' : undefined}
        >
          {title}
        </li>
      ))}
    </ol>
  )
}
