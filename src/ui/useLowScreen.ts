import { useEffect, useReducer } from 'preact/hooks'

/** Whether the screen holds too few lines of the customer's letters for a list between what stays in sight. */
export function useLowScreen(fewest = 28) {
  const [, lookAgain] = useReducer((times: number) => times + 1, 0)
  useEffect(() => {
    addEventListener('resize', lookAgain)
    return () => removeEventListener('resize', lookAgain)
  }, [])
  return (
    innerHeight < fewest * Number.parseFloat(getComputedStyle(document.documentElement).fontSize)
  )
}
