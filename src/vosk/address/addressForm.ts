import { Form } from '../../ui/form/Form'
import { required } from '../parts/required'
import { hasWay, type VoskAddress } from './VoskAddress'

/** Where a house stands, as the bank's lists have it. */
export interface Area {
  addressProvince?: string
  addressDistrict?: string
  addressSubdistrict?: string
  addressZipCode?: string
}

/** How long the parts may be that are typed. */
export const longest = {
  addressNumber: 9,
  unitNumber: 7,
  floorNumber: 5,
  addressVillage: 30,
  addressMoo: 3,
  addressSoi: 30,
  addressThanon: 30,
}

type Answers = Record<keyof typeof longest, string> & { area?: Area }

export const wrongSigns = (value: string) =>
  !/^[\da-zA-Z\u0E01-\u0E39\u0E40-\u0E4C\s/&,.#()-]*$/.test(value) &&
  'เครื่องหมายที่ใช้ได้คือ - # & () . , /'

const hasRoom = ({ unitNumber, floorNumber }: Answers) => Boolean(unitNumber || floorNumber)

/** A room lies on a floor of a house with a name: one needs the others. */
const inHouse = (value: string, address: Answers) => !value && hasRoom(address) && required

const someWay = (_value: string, address: Answers) =>
  !hasWay(address) && 'กรุณาใส่หมู่ ซอย ถนน หรืออย่างใดอย่างหนึ่ง'

export function addressForm(address: VoskAddress = {}) {
  const { addressProvince, addressDistrict, addressSubdistrict, addressZipCode } = address
  const area = { addressProvince, addressDistrict, addressSubdistrict, addressZipCode }
  // What the bank has may be longer than what is typed here. Nobody loses a part of it by correcting another.
  const start = (name: keyof typeof longest) => address[name] ?? ''
  return new Form<Answers>(
    {
      addressNumber: start('addressNumber'),
      unitNumber: start('unitNumber'),
      floorNumber: start('floorNumber'),
      addressVillage: start('addressVillage'),
      addressMoo: start('addressMoo'),
      addressSoi: start('addressSoi'),
      addressThanon: start('addressThanon'),
      area: Object.values(area).some(Boolean) ? area : undefined,
    },
    {
      addressNumber: { required, rules: [wrongSigns] },
      unitNumber: { rules: [inHouse, wrongSigns] },
      floorNumber: { rules: [inHouse, wrongSigns] },
      // A village may be written with other signs: by itself it goes back as the bank has it.
      addressVillage: {
        rules: [inHouse, (village, address) => hasRoom(address) && wrongSigns(village)],
      },
      addressMoo: { rules: [someWay, wrongSigns] },
      addressSoi: { rules: [someWay, wrongSigns] },
      addressThanon: { rules: [someWay, wrongSigns] },
      area: {
        required,
        // The bank may write it with signs that nobody may type.
        rules: [(area) => !(area && Object.values(area).every(Boolean)) && required],
      },
    },
    { open: true },
  )
}
