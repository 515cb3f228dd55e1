import type { Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations

/** A customer who has to accept the terms of the identity check, which come from somewhere each time. */
const terms = (
  name: string,
  document: { contentSource: string } & Record<string, string>,
): Story<Operations> => ({
  name: `terms-${name}`,
  deepLink:
    'dizavavuzi://tessavo-common/tessavo_privateidp_landing?source=home&channelId=APP&chProdId=P1',
  answers: {
    validateTessavoPrivateIdp: () => ({ data: { requestId: 'R2', ndidStatus: 'new' } }),
    getTessavoTnC: (_call, { documentType }) => ({
      data: { documentType, version: '1.2', isConsentRequired: true, ...document },
    }),
  },
})

const content = '<h1>ข้อกำหนดและเงื่อนไข</h1><p>ผู้ใช้บริการตกลงให้ธนาคารรับรายการเดินบัญชีจากธนาคารอื่น</p>'

/** What no bank would send, unless somebody else had a hand in it. */
const hostile = `<style>body { background: url(https://tracker.example/style) }</style><h1>ข้อกำหนด</h1>
<script>document.body.textContent = 'script'; parent.document.title = 'script'</script>
<img src="nothing" onerror="parent.document.title = 'handler'">
<form action="https://bank/"><label>PIN <input name="pin"></label><button>ส่ง</button></form>
<p style="background: url(https://tracker.example/text)">ท้ายเอกสาร</p>
<a href="dizavavuzi://transfer">โอนเงิน</a> <a href="http://bank.example/">ธนาคาร</a>
<a href="https://bank.example/">เว็บไซต์</a>`

export const termsStories: Story<Operations>[] = [
  terms('external', { contentSource: 'EXTERNAL', path: 'https://bank/terms.html' }),
  terms('static', { contentSource: 'STATIC_CONTENT', path: '/terms.html' }),
  terms('pdf', { contentSource: 'PDF', pdfPath: '/terms.pdf' }),
  terms('text', { contentSource: 'HTML_TEXT', content }),
  terms('cache', { contentSource: 'HTML_CACHE', content }),
  terms('hostile', { contentSource: 'HTML_TEXT', content: hostile }),
  terms('scripted', {
    contentSource: 'HTML_TEXT',
    content: '<div id="app"></div><script></script>',
  }),
  terms('missing', { contentSource: 'PDF', pdfPath: '/missing.pdf' }),
]
