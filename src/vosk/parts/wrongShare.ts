export const shareRange = 'ใส่ได้ตั้งแต่ 1.00-100.00'

/** How much of a business is somebody's, in percent. */
export const wrongShare = (share: string) =>
  (Number(share) < 1 || Number(share) > 100) && shareRange
