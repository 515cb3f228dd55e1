/** Each of the first words with each of the others. */
export const combine = (first: string, others: string) =>
  first.split(' ').flatMap((one) => others.split(' ').map((other) => one + other))

/** The code of each province, its name, and its English name. */
const places = `
  กท กรุงเทพมหานคร Bangkok, กบ กระบี่ Krabi, กจ กาญจนบุรี Kanchanaburi, กส กาฬสินธุ์ Kalasin,
  กพ กำแพงเพชร Kamphaeng Phet, ขก ขอนแก่น Khon Kaen, จบ จันทบุรี Chanthaburi,
  ฉช ฉะเชิงเทรา Chachoengsao, ชบ ชลบุรี Chon Buri, ชน ชัยนาท Chai Nat, ชย ชัยภูมิ Chaiyaphum,
  ชพ ชุมพร Chumphon, ชร เชียงราย Chiang Rai, ชม เชียงใหม่ Chiang Mai, ตง ตรัง Trang, ตร ตราด Trat,
  ตก ตาก Tak, นย นครนายก Nakhon Nayok, นฐ นครปฐม Nakhon Pathom, นพ นครพนม Nakhon Phanom,
  นม นครราชสีมา Nakhon Ratchasima, นศ นครศรีธรรมราช Nakhon Si Thammarat, นว นครสวรรค์ Nakhon Sawan,
  นบ นนทบุรี Nonthaburi, นธ นราธิวาส Narathiwat, นน น่าน Nan, บก บึงกาฬ Bueng Kan, บร บุรีรัมย์ Buriram,
  ปท ปทุมธานี Pathum Thani, ปข ประจวบคีรีขันธ์ Prachuap Khiri Khan, ปจ ปราจีนบุรี Prachinburi,
  ปน ปัตตานี Pattani, อย พระนครศรีอยุธยา Phra Nakhon Si Ayutthaya, พย พะเยา Phayao,
  พง พังงา Phang Nga, พท พัทลุง Phatthalung, พจ พิจิตร Phichit, พล พิษณุโลก Phitsanulok,
  พบ เพชรบุรี Phetchaburi, พช เพชรบูรณ์ Phetchabun, พร แพร่ Phrae, ภก ภูเก็ต Phuket,
  มค มหาสารคาม Maha Sarakham, มห มุกดาหาร Mukdahan, มส แม่ฮ่องสอน Mae Hong Son, ยส ยโสธร Yasothon,
  ยล ยะลา Yala, รอ ร้อยเอ็ด Roi Et, รน ระนอง Ranong, รย ระยอง Rayong, รบ ราชบุรี Ratchaburi,
  ลบ ลพบุรี Lopburi, ลป ลำปาง Lampang, ลพ ลำพูน Lamphun, ลย เลย Loei, ศก ศรีสะเกษ Sisaket,
  สน สกลนคร Sakon Nakhon, สข สงขลา Songkhla, สต สตูล Satun, สป สมุทรปราการ Samut Prakan,
  สส สมุทรสงคราม Samut Songkhram, สค สมุทรสาคร Samut Sakhon, สก สระแก้ว Sa Kaeo, สบ สระบุรี Saraburi,
  สห สิงห์บุรี Sing Buri, สท สุโขทัย Sukhothai, สพ สุพรรณบุรี Suphan Buri, สฎ สุราษฎร์ธานี Surat Thani,
  สร สุรินทร์ Surin, นค หนองคาย Nong Khai, นภ หนองบัวลำภู Nong Bua Lam Phu, อท อ่างทอง Ang Thong,
  อจ อำนาจเจริญ Amnat Charoen, อด อุดรธานี Udon Thani, อต อุตรดิตถ์ Uttaradit, อน อุทัยธานี Uthai Thani,
  อบ อุบลราชธานี Ubon Ratchathani
`

export const provinces = places.split(',').map((place) => {
  const [provinceCode = '', provinceNameTh = '', ...english] = place.trim().split(' ')
  return { provinceCode, provinceNameTh, provinceNameEn: english.join(' ') }
})

const trades = 'ขาย ผลิต ซ่อม ให้เช่า ออกแบบ ขนส่ง ขายส่ง ขายออนไลน์ ส่งออก รับซื้อ ตรวจสอบ นำเข้าและจัดจำหน่าย'
const goods =
  'เสื้อผ้า รองเท้า เครื่องประดับ เฟอร์นิเจอร์ เครื่องครัว เครื่องดนตรี จักรยาน รถยนต์ คอมพิวเตอร์ เครื่องจักร วัสดุก่อสร้าง เครื่องมือแพทย์และอุปกรณ์โรงพยาบาล'

export const moreBusinesses = combine(trades, goods).map((name, place) => ({
  code: String(10_000 + place),
  name,
}))

const businessTypeList = [
  ['47111', 'ขายของชำ', 'Groceries'],
  ['56101', 'ร้านอาหาร', 'Restaurants'],
  ['96021', 'ร้านเสริมสวย', 'Beauty parlours'],
  ...moreBusinesses.map(({ code, name }) => [code, name, name]),
].map(([businessCode, businessDescTh, businessDescEn]) => ({
  businessCode,
  businessDescTh,
  businessDescEn,
}))

const reply = (operation: string, data: object) =>
  JSON.stringify({ data: { [operation]: { status: { code: 1000, head: '', desc: '' }, data } } })

/** What lending reads as files. Its short lists lie in `files`. */
export const listFiles: Record<string, string> = {
  'province.json': reply('getProvinceList', { provinceList: provinces }),
  'business-type.json': reply('getBusinessTypeList', { businessTypeList }),
}
