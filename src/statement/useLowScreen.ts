import { useEffect, useReducer } from 'preact/hooks'

/** Whether the screen holds too few of the customer's letters for a list between what stays in sight. */
export function useLowScreen() {
  const [, lookAgain] = useReducer((times: number) => times + 1, 0)
  useEffect(() => {
    addEventListener('resize', lookAgain)
    return () => removeEventListener('resize', lookAgain)
  }, [])
  return innerHeight < 28 * Number.parseFloat(getComputedStyle(document.documentElement).fontSize)
}
