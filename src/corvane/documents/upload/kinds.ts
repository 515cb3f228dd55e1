/*
 * Ties each kind of document to its words, its pictures and its form. The instruction page reads
 * the words from an entry and builds picture names from its id, and the instruction holder pushes
 * the entry's Form once the customer begins. A new kind needs an entry in the list, its id in the
 * union and pictures named after that id.
 */
import type { Page } from '../../../ui/Navigator'
import type { Category } from './document'
import type { FormInput } from './form/DocumentFormHolder'
import { CorvaneHouseRegistrationPage } from './house/CorvaneHouseRegistrationPage'
import { CorvaneSalaryDocumentPage } from './payslip/CorvaneSalaryDocumentPage'
import { CorvaneVehicleRegistrationPage } from './vehicle/CorvaneVehicleRegistrationPage'

/** One kind of documents, as the customer gets to know it. */
export interface Kind {
  /**
   * Has to agree with the category that the form's holder puts into its document, such as 'House
   * Registration' in both places.
   */
  category: Category
  name: string
  /** What its pictures and its event begin with. */
  id: 'salary' | 'house' | 'vehicle'
  /**
   * Set apart from id because the two can differ: the kind 'salary' has the picture 'document'.
   */
  picture: string
  title: string
  /** What the customer has to prepare. */
  description: string
  /** What earns coins, and what doesn't. */
  accepted: string[]
  rejected: string[]
  /**
   * It is opened without the kind, so each form has to know its own category and document type.
   */
  Form: Page<FormInput>
}

/**
 * This reason and the next stand in the rejected list of each of the three kinds, so new words
 * here change them together.
 */
const unclear = 'ไม่ระบุข้อมูลให้ถูกต้อง ครบถ้วน หรือชัดเจน'
const locked = 'ไม่สามารถเปิดได้'

/** In the order in which the customer is offered them. */
export const kinds: Kind[] = [
  {
    category: 'Payslip / Payment Certificate',
    name: 'สลิปเงินเดือน/หนังสือรับรองเงินเดือน',
    id: 'salary',
    picture: 'document',
    title: 'สลิป/หนังสือรับรองเงินเดือน',
    description: 'สลิปเงินเดือนย้อนหลังต่อเนื่อง 3 ฉบับ\nหรือหนังสือรับรองเงินเดือนจากนายจ้างปัจจุบันของคุณ',
    accepted: ['ระบุชื่อคุณ', 'ระบุชื่อบริษัทและเงินเดือนชัดเจน', 'มีอายุไม่เกิน 6 เดือน'],
    rejected: [unclear, 'ถูกเข้ารหัส หรือถูกตั้งรหัสผ่าน', locked],
    Form: CorvaneSalaryDocumentPage,
  },
  {
    category: 'House Registration',
    name: 'ทะเบียนบ้าน',
    id: 'house',
    picture: 'house',
    title: 'อัปโหลดเอกสาร',
    description: 'สำเนาทะเบียนบ้านหน้าแรก และหน้าที่มีชื่อคุณ',
    accepted: ['มีชื่อคุณเป็นเจ้าบ้านหรือผู้อาศัย', 'ระบุข้อมูลถูกต้อง ครบถ้วน และชัดเจน', 'สามารถเปิดได้'],
    rejected: ['ไม่ระบุชื่อคุณ', unclear, locked],
    Form: CorvaneHouseRegistrationPage,
  },
  {
    category: 'Vehicle Registration',
    name: 'เล่มทะเบียนรถ',
    id: 'vehicle',
    picture: 'vehicle',
    title: 'เล่มทะเบียนรถ',
    description: 'เล่มทะเบียนรถ (ใบคู่มือจดทะเบียน)\nหน้ารายการจดทะเบียน และหน้าที่มีชื่อคุณเป็นเจ้าของรถ',
    accepted: ['มีชื่อคุณเป็นเจ้าของรถ', 'ระบุข้อมูลถูกต้อง ครบถ้วน และชัดเจน', 'สามารถเปิดได้'],
    rejected: ['ไม่ระบุชื่อคุณ', unclear, locked, 'ถูกอัปโหลดซ้ำ'],
    Form: CorvaneVehicleRegistrationPage,
  },
]
