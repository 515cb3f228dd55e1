/*
 * Shows a sheet of fixed text on earning and using coins, and hands its closing to the caller's
 * done. The text states the rule of use: one coin frees one baht of a withdrawal from interest, up
 * to half of it, so 1,000 baht takes at most 500 coins.
 */
import { keepWords } from '../../../../ui/keepWords'
import { Sheet } from '../../../../ui/Sheet'
import css from './CoinRulesSheet.module.css'

/** How coins are earned, and what they are worth. */
export function CoinRulesSheet({ done }: { done(): void }) {
  return (
    <Sheet label="เก็บเหรียญได้อย่างไรบ้าง" done={done}>
      <div class={css.rules}>
        <h2>เก็บเหรียญได้อย่างไรบ้าง</h2>
        <p>คุณสามารถเก็บเหรียญได้หลากหลายวิธี ได้แก่</p>
        <ul>
          <li>อัปโหลดเอกสาร</li>
          <li>ตอบแบบสอบถาม</li>
          <li>หมั่นผ่อนจ่ายให้ตรงเวลา</li>
          <li>ซื้อของด้วย QR Code หรือจ่ายบิลผ่าน WKR Pelliqa</li>
        </ul>
        <h2>ใช้เหรียญทำอะไรได้บ้าง</h2>
        <h3>ลดดอกเบี้ยเงินเบิก</h3>
        <p>
          {keepWords(
            'นำเหรียญไปลดดอกเบี้ยเงินเบิกได้ โดยการใช้ 1 เหรียญ จะทำให้เงินเบิก 1 บาท เสียดอกเบี้ยร้อยละ 0 คุณสามารถใช้เหรียญได้สูงสุด 50% ของยอดเงินที่เบิกในแต่ละครั้ง',
          )}
        </p>
      </div>
    </Sheet>
  )
}
