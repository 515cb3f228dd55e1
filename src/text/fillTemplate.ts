/** Puts the values in their places, which a text writes as `{{time}}` or `{maxBank}`. */
export function fillTemplate(text: string, values: Record<string, string | number>) {
  return text.replace(/{{(\w+)}}|{(\w+)}/g, (place, double, single) =>
    String(values[double ?? single] ?? place),
  )
}
