/** Whether the last of what an element scrolls is in sight. */
export function isAtEnd({ scrollTop, clientHeight, scrollHeight }: Element) {
  return scrollTop + clientHeight >= scrollHeight - 50
}
