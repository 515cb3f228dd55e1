import { Form } from '../../../ui/form/Form'
import type { Choice } from '../../../ui/form/options'
import { named } from '../../parts/lists'
import { required } from '../../parts/required'
import { wrongSigns } from '../addressForm'

/** An address abroad, as the bank keeps it. */
export interface InternationalAddress {
  houseNumber?: string
  road?: string
  city?: string
  state?: string
  zipCode?: string
  country?: string
  addressFormatted?: string[]
}

/** How long the parts may be that are typed. */
export const longest = { houseNumber: 9, road: 30, city: 30, state: 30, zipCode: 20 }

type Answers = Record<keyof typeof longest, string> & { country?: Choice }

export function internationalForm(address: InternationalAddress = {}) {
  const start = (name: keyof typeof longest) => address[name] ?? ''
  return new Form<Answers>(
    {
      houseNumber: start('houseNumber'),
      road: start('road'),
      city: start('city'),
      state: start('state'),
      zipCode: start('zipCode'),
      country: named(address.country),
    },
    {
      houseNumber: { required, rules: [wrongSigns] },
      road: { rules: [wrongSigns] },
      city: { rules: [wrongSigns] },
      state: { rules: [wrongSigns] },
      zipCode: { rules: [wrongSigns] },
      country: { required, rules: [(country) => wrongSigns(country?.label ?? '')] },
    },
  )
}
