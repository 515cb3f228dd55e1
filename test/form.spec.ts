import { fileURLToPath } from 'node:url'
import { expect, test } from './host'

test.use({ hasTouch: true })

const script = `/@fs${fileURLToPath(new URL('formPage.tsx', import.meta.url))}`
const html = `<!doctype html><html lang="th"><title>Form</title><script type="module" src="${script}"></script>`

test('a long form in the bank’s order is filled in by keyboard and by touch', async ({ host }) => {
  const { module, page } = host
  const { keyboard } = page
  await page.route('**/module/index.html', (route) =>
    route.fulfill({ contentType: 'text/html', body: html }),
  )
  await page.goto('/?story=trial')
  const next = module.getByRole('button', { name: 'ถัดไป' })
  const done = module.getByRole('button', { name: 'เสร็จ' })
  const named = (name: string) => module.getByRole('combobox', { name, exact: true })

  // What is wrong first on the screen was written down last.
  await next.tap()
  await expect(module.getByRole('radio', { name: 'มี', exact: true })).toBeFocused()
  await expect(module.getByRole('radiogroup')).toHaveAccessibleDescription('missing')
  await host.expectAccessible()
  await keyboard.press('ArrowDown')
  await expect(module.getByRole('radio', { name: 'ไม่มี' })).toBeChecked()

  await keyboard.press('Tab')
  await expect(host.key('FIRST_NAME')).toHaveAttribute('enterkeyhint', 'next')
  await keyboard.press('Enter')
  await keyboard.type('ใจดี')
  await keyboard.press('Enter')
  await expect(named('คำนำหน้า')).toBeFocused()
  await keyboard.press('Enter')
  await module.getByRole('radio', { name: 'นาย' }).press('ArrowDown')
  await host.expectAccessible()
  await done.press('Enter')
  await expect(named('คำนำหน้า')).toHaveText('นาง')
  await expect(named('คำนำหน้า')).toBeFocused()

  await named('วันเกิด').press('Enter')
  await expect(host.key('textField')).toBeFocused()
  await keyboard.type('03052533')
  await host.key('OK').press('Enter')
  await expect(named('วันเกิด')).toHaveText('03/05/2533')
  // Of a century of years, the chosen one is in sight.
  await named('วันเกิด').tap()
  await host.key('edit').tap()
  // Where it ends with the screen, some phones leave a grey line below it.
  const below = await module
    .getByRole('dialog')
    .evaluate((panel) => Number(panel.parentElement?.getBoundingClientRect().bottom) - innerHeight)
  expect(below).toBeGreaterThan(0)
  await module.getByRole('button', { name: 'พฤษภาคม 2533' }).tap()
  await expect(module.getByRole('button', { name: '2533', exact: true })).toBeInViewport()
  await module.getByRole('button', { name: '2533', exact: true }).tap()
  await host.key('OK').tap()

  // A list that doesn't come leaves the choice as it was.
  await named('สัญชาติ').tap()
  await expect(module.getByText('ไม่พบข้อมูล')).toBeVisible()
  await done.tap()
  await expect(named('สัญชาติ')).toHaveText('ไทย')
  await host.key('CITIZEN_ID').pressSequentially('1234567890121')
  // A wrong number isn't mended: a tap makes place for another.
  const mobile = host.key('MOBILE')
  await mobile.selectText()
  await mobile.pressSequentially('08123')
  await named('สถานภาพ').tap()
  await done.tap()
  await expect(mobile).toHaveAccessibleDescription('too short')
  await mobile.tap()
  await expect(mobile).toHaveValue('')
  await keyboard.type('0812345678')
  await expect(mobile).toHaveValue('081-234-5678')

  await expect(host.key('SPOUSE')).toHaveAttribute('aria-invalid', 'false')
  await host.key('SPOUSE').pressSequentially('มานะ ')
  // Who taps on the edge of the field goes on typing in it.
  await module.locator('label:has([data-key="SPOUSE"])').tap({ position: { x: 5, y: 5 } })
  await page.waitForTimeout(300)
  await keyboard.type('ใจดี')
  await expect(host.key('SPOUSE')).toHaveValue('มานะ ใจดี')
  await host.key('ADDRESS').tap()

  // Only a profession of the list counts; a company may be any.
  const profession = named('อาชีพ')
  await profession.tap()
  await keyboard.type('ครูใหญ่')
  await expect(module.getByText('ไม่พบข้อมูล')).toBeVisible()
  await named('บริษัท').tap()
  await expect(profession).toHaveValue('')
  await profession.tap()
  await keyboard.type('ครูส')
  await expect(module.getByRole('option')).toHaveText(['ครูสอนดนตรี'])
  await host.expectAccessible()
  await module.getByRole('option').tap()
  await expect(profession).toHaveValue('ครูสอนดนตรี')
  const company = named('บริษัท')
  await profession.press('Enter')
  await expect(company).toBeFocused()
  await expect(module.getByRole('option')).toHaveCount(2)
  await company.selectText()
  await company.press('Backspace')
  await expect(module.getByRole('option')).toHaveCount(2)
  await keyboard.press('ArrowUp')
  await expect(module.getByRole('option', { selected: true })).toHaveText('โรงเรียนฟ้าใส')
  await keyboard.press('Enter')
  await expect(company).toHaveValue('โรงเรียนฟ้าใส')
  // Who types the old name again means the old one, though it isn't in the list.
  await company.selectText()
  await company.pressSequentially('บริษัท ฟ้าใส จำกัด ')
  // What is pasted and too long isn't cut to another name.
  await keyboard.insertText('(มหาชน) สาขาพหลโยธิน')
  await expect(company).toHaveValue('บริษัท ฟ้าใส จำกัด ')
  await keyboard.press('Enter')
  await expect(host.key('COMPANY_PHONE')).toHaveAccessibleName('เบอร์ที่ทำงาน')

  await named('อายุงาน').tap()
  await module.getByRole('radio', { name: '5 เดือน' }).check({ force: true })
  await module.getByRole('radio', { name: '10 ปี' }).check({ force: true })
  await expect(module.getByRole('radio', { name: '0 เดือน', exact: true })).toBeChecked()
  await done.tap()
  await expect(named('อายุงาน')).toHaveText('10 ปี 0 เดือน')
  await host.key('EXTRA_INCOME').focus()
  await keyboard.type('123456')
  await expect(host.key('EXTRA_INCOME')).toHaveValue('1,234.56')
  // The most that there is lies between two steps, and can be reached in both ways.
  const loan = module.getByRole('slider', { name: 'วงเงินที่ต้องการ' })
  await loan.press('End')
  await expect(loan).toHaveAttribute('aria-valuetext', '1,650,000.00')
  await loan.press('ArrowLeft')
  await expect(loan).toHaveAttribute('aria-valuetext', '1,600,000.00')
  await module.getByRole('button', { name: 'เพิ่ม' }).tap()

  // A day that has passed makes room for the next one. A closed one can neither be tapped nor typed.
  await page.frames()[1]?.evaluate('fields.visit.value = "2026-10-30"')
  await named('วันนัดประเมิน').tap()
  await expect(module.getByRole('radio', { name: / 1 ธันวาคม/ })).toBeChecked()
  await expect(module.getByRole('radio', { name: / 31 ธันวาคม/ })).toBeDisabled()
  await host.key('edit').tap()
  await expect(host.key('textField')).toBeFocused()
  await keyboard.type('31122569')
  await host.key('OK').tap()
  await expect(host.key('textField')).toHaveAccessibleDescription('ปิดทำการ')
  await host.key('textField').selectText()
  await host.key('textField').pressSequentially('30122569')
  await host.key('OK').tap()
  await expect(named('วันนัดประเมิน')).toHaveText('30 ธ.ค. 2569')

  await next.tap()
  await expect(module.getByRole('checkbox', { name: 'ยืนยัน' })).toBeFocused()
  await keyboard.press('Space')
  await next.tap()
  await expect(module.locator('[aria-invalid="true"]')).toHaveCount(0)
  expect(await page.frames()[1]?.evaluate('answers()')).toEqual({
    title: { code: '1', label: 'นาง' },
    firstName: 'ฟ้าใส',
    lastName: 'ใจดี',
    birthday: '1990-05-03',
    nationality: { code: 'TH', label: 'ไทย' },
    citizenId: '1234567890121',
    mobile: '0812345678',
    education: { code: '3', label: 'ปริญญาตรี' },
    marriage: { code: 'M', label: 'สมรส' },
    spouse: 'มานะ ใจดี',
    address: '9/1 ถนนพหลโยธิน',
    profession: { code: '1', label: 'ครูสอนดนตรี' },
    company: { code: 'C7', label: 'บริษัท ฟ้าใส จำกัด' },
    companyPhone: '',
    years: [10, 0],
    income: '30000.00',
    extraIncome: '1234.56',
    ownHome: 'N',
    loan: 1_650_000,
    visit: '2026-12-30',
    sameAddress: true,
    consent: true,
  })
})
