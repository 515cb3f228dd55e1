import { useEffect, useReducer } from 'preact/hooks'

/**
 * Whether the screen holds too few lines of the customer's letters for a list between what stays in sight. Where
 * nothing stays (0 lines), nothing is looked at.
 */
export function useLowScreen(fewest = 28) {
  const [, lookAgain] = useReducer((times: number) => times + 1, 0)
  useEffect(() => {
    if (!fewest) return
    addEventListener('resize', lookAgain)
    return () => removeEventListener('resize', lookAgain)
  }, [fewest])
  if (!fewest) return false
  const { fontSize } = getComputedStyle(document.documentElement)
  return innerHeight < fewest * Number.parseFloat(fontSize)
}
