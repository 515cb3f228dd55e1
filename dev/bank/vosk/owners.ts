/*
 * Remembers who owns the home within one set of answers. A post replaces the stored list and adds
 * the texts that the page displays, and the next inquiry returns the result. Until then the owners
 * come from the file.
 */
import type { Answers } from '../story'
import { usualData } from './fromFiles'
import type * as operations from './operations'
import { inquiryCollateralOwnership, inquiryCollateralOwnershipDetail } from './operations'

/** Keeps who owns the home, and shows them when the customer comes back. */
export function owners(): Answers<typeof operations> {
  let known = usualData(inquiryCollateralOwnership)
  const relationships = usualData(inquiryCollateralOwnershipDetail).commonList
  // The post sends the relationship as a code, while the display text needs its name.
  const relationshipOf = (code: string) =>
    relationships.find(({ typeCode }: { typeCode: string }) => typeCode === code)?.nameType
  return {
    inquiryCollateralOwnership: () => ({ data: known }),
    postCollateralOwnership: (_call, { collateralOwnership, collateralOwnershipList }) => {
      // Rows without an ownershipId are dropped. The rest replaces the earlier list instead of
      // adding to it, so a post without any such id leaves no owners.
      const told = collateralOwnershipList.filter(({ ownershipId }) => ownershipId)
      known = {
        ...known,
        collateralOwnership,
        collateralOwnershipList: told.map((owner) => ({
          ...owner,
          relationshipDisplay: `มีความสัมพันธ์เป็น ${relationshipOf(owner.relationship)}`,
          maritalDisplay: `มีคู่สมรส ${owner.spouseTitle} ${owner.spouseFirstName} ${owner.spouseLastName}`,
        })),
      }
      return {}
    },
  }
}
