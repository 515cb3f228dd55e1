/**
 * Draws the landing page of a bank statement request straight from the bank's answer. When a
 * session comes, the settings and the certificate are read side by side, one GraphQL query fetches
 * the landing, and draw writes the whole page as one string of HTML. Inside it drawSheet makes a
 * section for each entry of introDescription, and drawLine a list item for each of its lines.
 */
const fields = `requestId lastRequestId entryPointDeeplink requestStatus productId routingFlow
  enrollmentFlag introductionType introImage introHeader introDescription { sortSequence subHeader
  sheetCode sheetLabel subDescriptions { sortSequence description subDescription subImagePath } }
  requestStatementPeriod requestStatementFrom requestStatementTo`

hear(async function start({ apiBaseURL, apiAuth, userId, deepLinkURL }) {
  const [configuration, certificate] = await Promise.all([
    read('qmt_app/assets/configuration/config-prod.json'),
    read('qmt_core/assets/cert/prod.pem'),
  ])
  // Takes what stands between the first question mark and the next, if any. A link without one
  // gives undefined, which makes an empty set of parameters.
  const link = new URLSearchParams(deepLinkURL.split('?')[1])
  // Writes a parameter as a quoted GraphQL text. The escaping keeps a quote in the link from
  // ending the text early: a"b becomes "a\"b". A parameter that the link lacks is still sent as a
  // quoted text, not as null.
  const text = (name) => JSON.stringify(link.get(name) ?? '')
  const landing = await ask(
    `${apiBaseURL}qmtcm/api`,
    certificate,
    { 'Api-Auth': apiAuth, userId },
    `{ getTessavoLanding(requestId: ${text('id')}, productId: null, entryFromChannelId: ${text('channelId')}, entryFromProductId: ${text('chProdId')}) { status { code head desc } data { ${fields} } } }`,
  )
  draw(landing)
  // Comes after draw, since the pictures are written with a data-path and no src.
  showPictures(JSON.parse(configuration).qmtcm_base_assets_url)
})

function draw({ introImage, introHeader, introDescription }) {
  // Title and subtitle come as one text with a bar between them: A|B gives the heading A and the
  // paragraph B.
  const [header, subHeader] = introHeader.split('|')
  document.body.innerHTML = `
    <header><button class="back" aria-label="ย้อนกลับ"></button><h1>รายการเดินบัญชีของธนาคารอื่น</h1></header>
    <main tabindex="0">
      <img data-path="${safe(introImage)}" width="200" height="200" alt="">
      <h2>${safe(header)}</h2>
      <p>${safe(subHeader)}</p>
      ${introDescription.map(drawSheet).join('')}
      <button class="start" data-key="qmt.btLandingPrivateidp">เริ่มขอรายการเดินบัญชี</button>
    </main>`
}

const drawSheet = ({ subHeader, subDescriptions, sheetLabel }) => `
  <section>
    <h3>${safe(subHeader)}</h3>
    <ul>${subDescriptions.map(drawLine).join('')}</ul>
    <button class="explain">${safe(sheetLabel)}</button>
  </section>`

const drawLine = ({ subImagePath, description, subDescription }) => `
  <li class="${subDescription ? 'two' : ''}">
    <img data-path="${safe(subImagePath)}" width="40" height="40" alt="">
    <div><p>${safe(description)}</p>${subDescription ? `<p>${safe(subDescription)}</p>` : ''}</div>
  </li>`
