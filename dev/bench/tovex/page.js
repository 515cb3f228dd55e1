/**
 * Draws the loan page from a single landing answer of the bank. The settings and the certificate
 * are read together, the certificate goes into the query, and draw then replaces the whole body
 * with HTML, in which drawBill makes one card for each bill and drawMission one button for each
 * mission. Pictures of the bank get only a data-path, so showPictures runs last, with the base
 * address from the settings, while the page's own icons have their src from the start.
 */
const fields = `sortedProducts { productId } productSequence countProduct productLogo { imagePath }
  coachMark { imagePath1 imagePath2 } productName customerId firstNameTh middleNameTh lastNameTh
  firstNameEn middleNameEn lastNameEn welcomeLogo newlyApproved repaymentSelected currentCreditLimit
  isCreditIncrease drawdown { enableDrawdown parameter header description popupButton popupHeader
  popupDescription } level creditOfferFlag creditLimit { offerExpiryDate offerRemainingDay }
  creditAccounts { accountNumber accountStatus prodPackageId currency totalCreditLimit usedCreditLimit
  remainingCreditLimit isMigrated isDisabledAccount } payment { hasOutstandingBill totalDueAmount
  isDisabledBillCta dueDate isOverdue overdueAmount overdueDay } coin { availableBalance } mission {
  parameter missionName missionDescription imagePath sortSequence isEligibleForAction disableDescription }
  toggle { enableOffer enableRepayment enableTessavo enableMission } label { missionTitle }`

hear(async ({ apiBaseURL, apiAuth }) => {
  const [configuration, certificate] = await Promise.all([
    read('corvane/assets/configuration/config-prod.json'),
    read('corvane_core/assets/cert/prod.pem'),
  ])
  // The path is joined on without a slash, so apiBaseURL has to end with one.
  const landing = await ask(
    `${apiBaseURL}tovex/corvane/api/`,
    certificate,
    { 'Api-Auth': apiAuth },
    `query { getLanding(tilesVersion: "", prodPackageId: "0014_QZ_DT_01") { status { code head desc } data { ${fields} } } }`,
  )
  draw(landing)
  showPictures(JSON.parse(configuration).corvane_base_assets_url)
})

/**
 * Keeps two decimals even for whole amounts: 50000 becomes 50,000.00.
 */
const format = new Intl.NumberFormat('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })
/**
 * Sets the decimals in small letters. 1234.5 is first written as 1,234.50, then the part from the
 * dot on, .50, is wrapped in a small tag. The result is markup and goes into the page as it is.
 */
const small = (amount) => format.format(amount).replace(/\..*/, '<small>$&</small>')
/**
 * The Thai locale counts years in the Buddhist era, 543 ahead, so a bill due in 2024 shows the
 * year 67. The day is the one in the browser's time zone.
 */
const day = new Intl.DateTimeFormat('th', { day: '2-digit', month: 'short', year: '2-digit' })
/**
 * Relative to the page's own address, so moving the page breaks the icons.
 */
const icons = '../packages/corvane_landing/lib/assets/icons'

function draw(landing) {
  const { creditAccounts, payment, mission, coin, creditLimit, productLogo, label } = landing
  // The page has room for one loan and shows the first account, so the list must hold at least
  // one.
  const [account] = creditAccounts
  // The part of the limit that is still free, from 0 to 1. With 30,000 left of 40,000 it is 0.75.
  // The ring's second circle has a pathLength of 1, so a dash of 0.75 with a gap of 1 after it
  // paints three quarters of the ring.
  const share = account.remainingCreditLimit / account.totalCreditLimit
  document.body.classList.add('purple')
  document.body.innerHTML = `
    <header><button class="back" aria-label="ย้อนกลับ"></button><h1>สินเชื่อ</h1></header>
    <main tabindex="0">
      <div class="customer">
        <img src="${icons}/ic_placeholder.svg" width="66" height="66" alt="">
        <b>${safe(landing.firstNameTh)}</b><span>เลเวล ${safe(landing.level)}</span>
      </div>
      <div class="loans"><section class="card loan">
        <div class="row"><img data-path="${safe(productLogo.imagePath)}" height="36" alt=""><button>ดูเพิ่ม</button></div>
        <div class="row">
          <div><p>ใช้ไป</p><p class="used">${small(account.usedCreditLimit)}</p><p>วงเงิน ${format.format(account.totalCreditLimit)}</p></div>
          <div class="left"><p><small>คงเหลือ</small><br>${format.format(account.remainingCreditLimit)}</p>
            <svg viewBox="0 0 72 72"><circle cx="36" cy="36" r="31"/><circle cx="36" cy="36" r="31" pathLength="1" stroke-dasharray="${share} 1"/></svg></div>
        </div>
        <button class="start">เบิกใช้วงเงิน</button>
      </section></div>
      <div class="cards">
        <button class="card offer"><img src="${icons}/limit_increase.svg" width="48" height="48" alt="">
          <span><b>ยินดีด้วย คุณได้รับวงเงินเพิ่ม</b>กดรับวงเงินใหม่จาก ${safe(landing.productName)} ได้ที่นี่<em>ข้อเสนอจะหมดอายุภายใน ${safe(creditLimit.offerRemainingDay)} วัน</em></span></button>
        ${payment.map(drawBill).join('')}
        <section class="card"><div class="row"><h2>เหรียญของฉัน</h2><button>ดูเพิ่ม</button></div>
          <p class="coins">${small(coin[0].availableBalance)} เหรียญ</p>
          <h2>${safe(label.missionTitle)}</h2>
          ${mission.map(drawMission).join('')}
        </section>
      </div>
    </main>`
}

/**
 * An empty list of payments draws no card. The due date must be a text that Date can read, because
 * format throws a RangeError on an invalid date.
 */
const drawBill = ({ totalDueAmount, dueDate }) => `
  <section class="card"><div class="row"><h2>ใบแจ้งยอด</h2><button>ดูเพิ่ม</button></div>
    <div class="row"><div><p>ที่ต้องจ่ายงวดนี้</p><p class="coins">${small(totalDueAmount)}</p><p>กำหนดจ่าย ${day.format(new Date(dueDate))}</p></div>
    <button class="start pay" data-key="landing_bill_summary_card_button">จ่ายเลย</button></div></section>`

/**
 * The bank writes a line break in the description as two characters, a backslash and an n. It is
 * replaced after safe has run, so that the br tag stays a tag.
 */
const drawMission = ({ imagePath, missionName, missionDescription }) => `
  <button class="offer"><img data-path="${safe(imagePath)}" width="56" height="56" alt="">
    <span><b>${safe(missionName)}</b>${safe(missionDescription).replace('\\n', '<br>')}</span></button>`
