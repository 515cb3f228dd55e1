/*
 * Draws the entry page from the holder's signals, in one of three states: all handed in, still
 * loading, or the offers. Reading the signals while rendering makes the page draw itself again
 * when the bank's answer arrives or is refreshed. Taps go back to the holder: a tile opens its
 * kind, the info button opens the coin rules, and the back button leaves. The page itself keeps no
 * state and decides nothing about what may be opened.
 */
import { useStateHolder } from '../../../../journey/PageHolder'
import { Icon } from '../../../../ui/Icon'
import { keepWords } from '../../../../ui/keepWords'
import { Page } from '../../../../ui/Page'
import { icon } from '../../../../ui/pictures'
import { loyaltyPicture } from '../../../parts/loyaltyPicture'
import type { UploadEntryInput } from '../document'
import { AllUploaded } from './AllUploaded'
import { CorvaneDocumentUploadEntryHolder } from './CorvaneDocumentUploadEntryHolder'
import css from './CorvaneDocumentUploadEntryPage.module.css'
import { KindTile } from './KindTile'

/** Offers coins for documents that prove an income. */
export function CorvaneDocumentUploadEntryPage(input: UploadEntryInput & { done(): void }) {
  // The holder gets the page's whole input, including done, which it passes on when the customer
  // leaves.
  const holder = useStateHolder(CorvaneDocumentUploadEntryHolder, input)
  // Wrapped in a function so that leave keeps its holder as this when a button calls it.
  const leave = () => holder.leave()
  // Can stand before the loading check, because allUploaded is false as long as there is no
  // summary. After a reload it can turn true, and the offers then give way to the closing page.
  if (holder.allUploaded.value) return <AllUploaded onLeave={leave} />
  // An empty page with a way back, so the customer can leave while the bank is still answering.
  if (!holder.summary.value) return <Page title="" back={{ run: leave }} />
  return (
    <Page back={{ run: leave }}>
      <header class={css.head} data-key="loyalty.uploadLandingAppbar">
        <div class={css.bar}>
          <button
            type="button"
            aria-label="ย้อนกลับ"
            onClick={leave}
            data-known="back"
            data-key="upload.home.back.Button"
          >
            <Icon src={icon('arrow_left')} />
          </button>
          <button
            type="button"
            aria-label="เก็บเหรียญได้อย่างไรบ้าง"
            onClick={() => holder.explainCoins()}
            data-key="loyalty.openBottomSheet"
          >
            <Icon src={icon('circle_info')} />
          </button>
        </div>
        <h1>{'เพิ่มวงเงินยืม แถมได้เหรียญ\nใช้ลดดอกเบี้ย'}</h1>
        <p>{keepWords('เริ่มด้วยการอัปโหลดเอกสาร')}</p>
        <img src={loyaltyPicture('upload_doc')} width={120} height={104} alt="" />
      </header>
      <section class={css.kinds} data-key="loyalty.documentList">
        <h2>{keepWords('คุณต้องการอัปโหลดเอกสารอะไร')}</h2>
        {holder.offers.value.map(({ kind, known }) => (
          <KindTile kind={kind} known={known} onOpen={() => holder.open(kind, known)} />
        ))}
      </section>
      <section class={css.limit} data-key="loyalty.creditLimit">
        <img
          src={loyaltyPicture('credit_limit')}
          width={50}
          height={50}
          alt=""
          data-key="upload.landing.bottom.image"
        />
        <div>
          <h2>ฉันจะเพิ่มวงเงินยืมได้อย่างไร</h2>
          <p>
            {keepWords(
              'วงเงินยืมของคุณถูกกำหนดโดยระดับความน่าเชื่อถือทางการเงินของคุณเอง การอัปโหลดเอกสารจะช่วยให้ธนาคารจัดระดับความน่าเชื่อถือของคุณได้ดีขึ้น และหากมีเอกสารยืนยันว่าคุณมีความน่าเชื่อถือสูง คุณก็มีโอกาสได้รับวงเงินยืมเพิ่มขึ้น!',
            )}
          </p>
        </div>
      </section>
    </Page>
  )
}
