/**
 * Wraps each answer so that Thai strings in its reply come back three times over, joined by
 * spaces; strings that begin with '<' stay whole, and the JSON round trip leaves the original
 * reply unchanged.
 */
type Answer = (call: number, args: never) => object

const thai = /[\u0e00-\u0e7f]/

/** The same answers, with texts three times as long. */
export function atLength<Answers extends object>(answers: Answers) {
  const stretched = Object.entries(answers).map(([operation, answer]: [string, Answer]) => [
    operation,
    (call: number, args: never) =>
      JSON.parse(JSON.stringify(answer(call, args)), (_key, value) =>
        typeof value === 'string' && thai.test(value) && !value.startsWith('<')
          ? `${value} ${value} ${value}`
          : value,
      ),
  ])
  return Object.fromEntries(stretched) as Answers
}
