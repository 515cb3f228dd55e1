/*
 * Shows a closing page that says the documents are complete. It keeps no state: the page's own way
 * out and its button both run the caller's onLeave.
 */
import { Button } from '../../../../ui/Button'
import { keepWords } from '../../../../ui/keepWords'
import { SkyPage } from '../../../parts/SkyPage'

/** There is nothing left to send. */
export function AllUploaded({ onLeave }: { onLeave(): void }) {
  return (
    <SkyPage onLeave={onLeave}>
      <h1>{keepWords('คุณอัปโหลดเอกสารครบแล้ว')}</h1>
      <p>{keepWords('กลับมาอัปโหลดเอกสารใหม่ได้ในอนาคต\nยังมีเหรียญรอให้คุณเก็บที่หน้าแรกนะ')}</p>
      <Button label="กลับหน้าแรก Qz" onClick={onLeave} dataKey="loyalty.all-upload" />
    </SkyPage>
  )
}
