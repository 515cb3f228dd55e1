import { Form } from '../../../../ui/form/Form'
import type { Address } from '../profile'

/** Where a house stands, as the bank's list has it. */
export interface Area {
  provinceLocal?: string
  districtLocal?: string
  subdistrictLocal?: string
  zipCode?: string
}

interface Answers {
  area?: Area
  numberLocal: string
  mooLocal: string
  unitLocal: string
  floorLocal: string
  villageLocal: string
  trokLocal: string
  alleyLocal: string
  roadLocal: string
}

const noArea = 'กรุณาเลือกจังหวัด'

const startsWith = (words: string[], text: string) => (value: string) =>
  words.some((word) => value.toLowerCase().startsWith(word)) && text

const isSymbol = (sign: string) => !/^[\d๐-๙a-zA-Zก-ฮ]+$/.test(sign)
const notOneSymbol = (value: string) => value.length === 1 && isSymbol(value) && 'ต้องไม่เป็นสัญลักษณ์'

const wrongSigns = (value: string) =>
  value && !/^[\da-zA-Zก-๛-#&().,/ ]+$/.test(value) && 'สัญลักษณ์ที่ใช้ได้คือ - # & () . , /'

const upTo = (most: number) => (value: string) =>
  value.length > most && `ต้องยาวไม่เกิน ${most} ตัวอักษร`

/** One of the four leads to the house. */
const someWay = (_value: string, { mooLocal, trokLocal, alleyLocal, roadLocal }: Answers) =>
  !(mooLocal || trokLocal || alleyLocal || roadLocal) && 'กรุณาใส่หมู่ ตรอก ซอย หรือถนน อย่างใดอย่างหนึ่ง'

/** What makes an address complete, whether it's typed now or was kept by the bank. */
export function addressForm(address: Address = {}) {
  const { provinceLocal, districtLocal, subdistrictLocal, zipCode } = address
  return new Form<Answers>(
    {
      area: provinceLocal ? { provinceLocal, districtLocal, subdistrictLocal, zipCode } : undefined,
      numberLocal: address.numberLocal ?? '',
      mooLocal: address.mooLocal ?? '',
      unitLocal: address.unitLocal ?? '',
      floorLocal: address.floorLocal ?? '',
      villageLocal: address.villageLocal ?? '',
      trokLocal: address.trokLocal ?? '',
      alleyLocal: address.alleyLocal ?? '',
      roadLocal: address.roadLocal ?? '',
    },
    {
      area: {
        required: noArea,
        rules: [
          (area) => !(area?.districtLocal && area.subdistrictLocal && area.zipCode) && noArea,
        ],
      },
      numberLocal: {
        required: 'กรุณาใส่บ้านเลขที่',
        rules: [
          (value) => /^[^\d๐-๙-]$/.test(value) && 'ต้องเป็นตัวเลขเท่านั้น',
          wrongSigns,
          (value) =>
            (/^(เลข|บ้าน|number|no)/i.test(value) ||
              (value.length > 1 && isSymbol(value.charAt(0)))) &&
            'ต้องไม่มีคำว่า เลข บ้าน number และ no',
          upTo(20),
        ],
      },
      mooLocal: {
        rules: [
          someWay,
          (value) => notOneSymbol(value) && 'ต้องเป็นตัวเลขเท่านั้น',
          startsWith(['หมู่', 'ม.', 'moo', 'm.', 'mu'], 'ต้องไม่มีคำว่า หมู่ ม. moo mu และ m.'),
          wrongSigns,
          upTo(5),
        ],
      },
      unitLocal: {
        rules: [
          notOneSymbol,
          startsWith(['ห้อง', 'unit', 'room'], 'ต้องไม่มีคำว่า ห้อง unit และ room'),
          wrongSigns,
          upTo(5),
        ],
      },
      floorLocal: {
        rules: [
          notOneSymbol,
          startsWith(['ชั้น', 'floor', 'fl'], 'ต้องไม่มีคำว่า ชั้น floor และ fl'),
          wrongSigns,
          upTo(5),
        ],
      },
      villageLocal: {
        rules: [
          (value, { unitLocal, floorLocal }) =>
            !value && (unitLocal || floorLocal) && 'กรุณาใส่ชื่ออาคาร',
          notOneSymbol,
          startsWith(
            ['หมู่บ้าน', 'อาคาร', 'มบ.', 'อ.', 'village', 'building', 'bldg'],
            'ต้องไม่ขึ้นต้นด้วย หมู่บ้าน อาคาร มบ. อ. village building และ bldg',
          ),
          wrongSigns,
          upTo(30),
        ],
      },
      trokLocal: {
        rules: [
          someWay,
          notOneSymbol,
          startsWith(['ตรอก', 'trok'], 'ต้องไม่ขึ้นต้นด้วย ตรอก และ trok'),
          wrongSigns,
          upTo(30),
        ],
      },
      alleyLocal: {
        rules: [
          someWay,
          notOneSymbol,
          startsWith(['ซอย', 'ซ.', 'soi', 's.'], 'ต้องไม่ขึ้นต้นด้วย ซอย ซ. soi และ s.'),
          wrongSigns,
          upTo(30),
        ],
      },
      roadLocal: {
        rules: [
          someWay,
          notOneSymbol,
          startsWith(
            ['ถนน', 'ถ.', 'road', 'rd.', 'street'],
            'ต้องไม่ขึ้นต้นด้วย ถนน ถ. road rd. และ street',
          ),
          wrongSigns,
          upTo(30),
        ],
      },
    },
  )
}
