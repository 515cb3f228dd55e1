/** The keys of a field that is chosen from a list: of the whole, of what is pressed, and of what it shows. */
export function choiceKeys(name: string) {
  const key = `loan_customer_info.${name}`
  return { boxKey: `${key}_dropdown-dropdown_menu`, dataKey: `${key}_dropdown`, valueKey: key }
}
