/**
 * Draws the home loan's landing page. The addresses of the bank and of its files come from the env
 * file, two questions go to the bank at once, and draw sorts the features of the second answer
 * into one page header and a list of offers. The photos of features come inside the answer itself,
 * while the customer's portrait has only a path and waits for showPictures.
 */
const terms = 'displayFlag groupName contentVersion content liveChatToggleFlag'
const fields = `firstname profilePhotoPath liveChatToggleFlag features { header description remark
  productType channel groupProductKey sortSequence photo { id type mimeType filename data } }
  keyVersion privacyShortMsg voskCurrentMinVersion`

hear(async ({ apiAuth }) => {
  const [settings, certificate] = await Promise.all([
    read('vosk/lib/env/prod.env'),
    read('vosk/lib/assets/cert/prod.pem'),
  ])
  // Each line KEY=value becomes one entry. The split cuts at every equals sign and only the first
  // two pieces count, so A=b=c would give b: the two addresses must hold no equals sign.
  const { BASE_URL: bank, DRUMOVAT_BASE_URL: files } = Object.fromEntries(
    settings.split('\n').map((line) => line.split('=')),
  )
  // Gives each question a correlationId of its own.
  const get = (question, fields) =>
    ask(
      bank,
      certificate,
      { 'Api-Auth': apiAuth, correlationId: crypto.randomUUID() },
      `{ ${question} { status { code header description } data { ${fields} } } }`,
    )
  // Only the landing is drawn, but the page waits for both answers, and a failure of either one
  // stops it.
  const [, landing] = await Promise.all([
    get(
      'inquiryVOSKContentPage(checklatestVersion: true, contentType: ["VoskCommonConfiguration"], contentCode: "VOSK_TC")',
      terms,
    ),
    get('inquiryFeatureList', fields),
  ])
  draw(landing)
  showPictures(`${files}/v1`)
})

/**
 * Turns a photo into a data URL, which needs no further request: image/png with the data AAAA
 * gives data:image/png;base64,AAAA.
 */
const address = ({ mimeType, data }) => `data:${safe(mimeType)};base64,${safe(data)}`

function draw({ firstname, profilePhotoPath, features, privacyShortMsg }) {
  // The answer must hold this entry, since the background, title, description and terms button are
  // all read from it.
  const header = features.find(({ productType }) => productType === 'VOSK_LANDING_HEADER')
  // The filter makes a new list, so the sort leaves the answer's own order alone. Subtracting
  // compares numbers: 2 comes before 10.
  const offers = features
    .filter(({ productType }) => productType === 'VOSK_FEATURES')
    .sort((a, b) => a.sortSequence - b.sortSequence)
  document.body.innerHTML = `
    <img class="ground" src="${address(header.photo)}" alt="">
    <header><button class="back" aria-label="ย้อนกลับ"></button></header>
    <main tabindex="0">
      <h1>${safe(header.header).replaceAll('\\n', '<br>')}</h1>
      <p class="description">${safe(header.description)}</p>
      <button class="customer"><span class="portrait"><img data-path="${safe(profilePhotoPath)}" width="48" height="48" alt=""></span>
        <span>${safe(firstname)}<b>ตรวจสอบสถานะการสมัคร</b></span></button>
      ${offers.map(drawOffer).join('')}
      <footer>
        <button class="chat">สอบถาม</button>
        <button class="terms">${safe(header.remark)}</button>
        <div data-key="VOSKLanding.privacyPolicy">${withLink(privacyShortMsg)}</div>
      </footer>
    </main>`
}

const drawOffer = ({ header, description, photo }) => `
  <button class="offer"><img src="${address(photo)}" width="72" height="72" alt="">
    <span>${safe(header)}<small>${safe(description)}</small></span></button>`

/** Of the bank's markup only a link is kept. */
const withLink = (text) =>
  safe(text).replace(/&amp;lt;a.*?&amp;gt;(.*?)&amp;lt;\/a&amp;gt;/, '<a href="#">$1</a>')
