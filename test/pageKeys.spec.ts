import { expect, type Host, test } from './host'

/** A page key to press, or whatever else a customer does. */
type Step = string | ((host: Host) => Promise<unknown>)

/** What a page's keys begin with, what leads there from the page before, and the keys: ".title" begins so. */
type Stop = [page: string, way: Step[], keys: string]

const back: Step = (host) => host.back()
const read = (text: string) => (host: Host) => host.press(host.module.getByText(text).first())
const type = (key: string, text: string) => (host: Host) => host.type(key, text)
const turn =
  (key: string, ...options: string[]) =>
  (host: Host) =>
    host.turn(key, ...options)
const acceptTerms: Step[] = [(host) => host.readTerms(), 'termAndCon.acceptButton']

const usual = '.appBar .pageTitle .backButton .liveChatButton'

/** By story. A page may be there twice, when a press shows more of it. */
const roads: Record<string, Stop[]> = {
  'home-loan-terms-accepted': [
    [
      'CustomWebView',
      [({ module }) => module.getByRole('link').click()],
      '.navigationBar .pageTitle .closeButton .webView',
    ],
  ],
  'home-loan-together': [
    ['VOSKCoborrowerDetailPageKey', [], usual],
    [
      'VOSKPDFViewerPageKey',
      ['VOSKCoborrowerDetailPageKey.coborrowerMoreInformation'],
      '.appBar .pageTitle .backButton',
    ],
    [
      'AddCoborrower',
      [back, 'VOSKCoborrowerDetailPageKey.addCoborrowerButton'],
      '.navigationBar .pageTitle .titleInput .firstnameTitleWithTextInput .lastnameTitleWithTextInput .dobTitleWithTextInput .cidTitleWithTextInput .mobileNoTitleWithTextInput .relationshipInput',
    ],
  ],
  'home-loan-invited': [
    ['termAndCon', [], '.title .backButton .htmlSingleScrollbar'],
    ['VOSKCoborrowerAcceptancePageKey', acceptTerms, usual],
    [
      'VOSKCoborrowerDeclinedPageKey',
      [
        'VOSKCoborrowerAcceptancePageKey.btnDenie',
        'VOSKCoborrowerAcceptancePageKey.custonDialogTopBtn',
      ],
      '.appBar',
    ],
  ],
  'home-loan-declined': [
    ['VOSKChangeCoborrowerDeclinePageKey', [], '.appBar'],
    ['VOSKSubmitResultPageKey', ['VOSKChangeCoborrowerDeclinePageKey.nextButton'], '.appBar'],
  ],
  'home-loan-begun': [
    [
      'PersonalInfo',
      [],
      '.title .personalNameLabel .personalDOBLabel .personalEmailLabel .personalMobileRemark',
    ],
    [
      'VOSKAddressKey',
      ['PersonalInfo.personalMailingAddressInput'],
      '.title .backButton label_province_and_address_search text_field_province_and_address_search top_district_auto_filled bottom_district_auto_filled top_sub_district_auto_filled bottom_sub_district_auto_filled top_postal_code_auto_filled bottom_postal_code_auto_filled',
    ],
    [
      'VOSKAddressKey',
      ['text_field_province_and_address_search', type('search_bar', 'เชียงใหม่')],
      'search_bar .provinceListView list_0',
    ],
  ],
  'home-loan-work': [
    ['OccupationInfo', [], '.title .backButton .liveChatButton .progressBar'],
    [
      'OccupationInfo',
      ['OccupationInfo.lengthEmpCurrentTextField'],
      '.lengthEmpCurrentPicker .lengthEmpCurrentButton',
    ],
    [
      'OccupationInfo',
      ['OccupationInfo.lengthEmpCurrentButton', 'OccupationInfo.lengthEmpTextField'],
      '.lengthEmpPicker .lengthEmpButton',
    ],
    [
      'OccupationInfo',
      ['OccupationInfo.lengthEmpButton', type('OccupationInfo.jobInput', 'ฮฮฮ')],
      '.jobEmptyText',
    ],
    ['OccupationInfo', [type('OccupationInfo.companyNameInput', 'ฮฮฮ')], '.companyNameEmptyText'],
    [
      'OccupationInfo',
      [
        turn('OccupationInfo.groupCodeDropdown', 'เจ้าของธุรกิจ'),
        'OccupationInfo.lengthBusinessDropdown',
      ],
      '.lengthBusinessPicker .lengthBusinessButton',
    ],
  ],
  'home-equity-work': [
    [
      'VOSKPackageLoanAcceptancePageKey',
      [
        turn('OccupationInfo.employeeCharDropdown', 'เต็มเวลา'),
        turn('OccupationInfo.lengthEmpCurrentTextField', '3 ปี'),
        turn('OccupationInfo.lengthEmpTextField', '>10 ปี'),
        'OccupationInfo.companyNameInput',
        'OccupationInfo.companyNameClearIcon',
        type('OccupationInfo.companyNameInput', 'แสงตะวัน'),
        ({ module }) => module.getByRole('option').click(),
        type('OccupationInfo.monthlyIncomeInput', '5250000'),
        'OccupationInfo.nextButton',
      ],
      `${usual} .breadcrumbSection`,
    ],
  ],
  'home-loan-home': [
    ['CollateralInfo', [], '.title .backButton .liveChatButton'],
    ['CollateralInfo', [type('CollateralInfo.developerInput', 'ฮฮฮ')], '.developerEmptyText'],
    [
      'CollateralInfo',
      [
        'CollateralInfo.developerClearIcon',
        type('CollateralInfo.developerInput', 'ลำพู'),
        read('ลำพูพัฒนา'),
        type('CollateralInfo.projectNameInput', 'ฮฮฮ'),
      ],
      '.projectNameEmptyText',
    ],
    ['app_bar', [read('ดูรายละเอียดผลิตภัณฑ์')], 'app_bar app_bar_title app_bar_back'],
    [
      'collateralOwnershipSelection',
      [back, 'CollateralInfo.collateralOwnerShipDropdown'],
      '.title .backButton .closeButton',
    ],
    [
      'CollateralInfo',
      [
        'collateralOwnershipSelection.radioButton-2',
        'collateralOwnershipSelection.addOwnershipButton',
      ],
      '.title .backButton .liveChatButton',
    ],
  ],
  'home-equity-home': [
    ['CollateralInfo', [], '.carouselCardList-bullet .carouselCardList-2'],
    ['Repayment', [back], 'Receiving_acc_list-bullet repayment_acc_list-bullet'],
  ],
  'home-loan-home-together': [
    [
      'VoskLoanInformationCoBorrower',
      [
        'CollateralInfo.houseInstallmentOption1Radio',
        'CollateralInfo.lifeInsuranceOption1Radio',
        'CollateralInfo.confirmationCheckbox',
        'CollateralInfo.nextButton',
      ],
      '.navigationBar .pageTitle .backButton .progressBar',
    ],
  ],
  'home-loan-choose': [
    [
      'LoanInfoPageKey',
      ['VOSKLoanStatusTracking.continueButton'],
      '.navigationBar .pageTitle .backButton .progressBar .slideBar .titleWithDurationPicker',
    ],
    [
      'LoanInfoPageKey',
      ['LoanInfoPageKey.durationInputTextField'],
      '.durationPickerTitle .durationButton',
    ],
    [
      'LoanInfoPageKey',
      [
        ({ module }) => module.getByRole('radio', { name: '10 ปี' }).press('Space'),
        'LoanInfoPageKey.durationButton',
      ],
      '.loanInfo_REMARK loanInfoDetail.houseInstallmentTitle leftTextKey-HOUSE_NO rightTextKey-HOUSE_NO',
    ],
    ['loanEDocument', [read('อ่านเอกสาร')], '.title .backButton'],
    [
      'app_bar',
      [back, ({ module }) => module.getByRole('link', { name: 'ข้อกำหนดและเงื่อนไข' }).click()],
      'app_bar app_bar_title app_bar_back',
    ],
    [
      'CreditLineIncrease',
      [back, 'LoanInfoPageKey.increaseCreditLineSection'],
      '.navigationBar .pageTitle .radioButton-0 .radioButton-2 .radioButtonDescription-0 .radioButtonDescription-2',
    ],
    ['CreditLineIncrease', ['CreditLineIncrease.radioButton-0'], '.addCoborrowerButtonIcon'],
  ],
  'home-loan-chosen': [
    [
      'ncbSlip',
      [
        'ncbConsent.acceptButton',
        'ncbConsent.errorDialogSecondaryBtn',
        async ({ module, message }) => {
          const [password = ''] = /\d{6}/.exec(await message.innerText()) ?? []
          await module.getByLabel('รหัส OTP').fill(password)
        },
        'VOSKSubmitResultPageKey.hyperlink',
      ],
      '.title .backButton .htmlSingleScrollbar',
    ],
  ],
  'home-loan-advice': [
    [
      'VOSKPreautoAdviceOption',
      [read('ดูคำแนะนำ')],
      '.title .liveChatButton .messageDetailMmessageDetail .messageDetailM',
    ],
    ['VOSKPreautoDecreaseAmount', ['VOSKPreautoAdviceOption.arrowM'], '.title .liveChat'],
    [
      'VOSKPreautoDecreaseAmountDetailPageKey',
      ['VOSKPreautoDecreaseAmount.nextButton'],
      `${usual} .loanInfoSectionTitle .loanInfoTitle_DURATION .loanInfoDescription_DURATION .collateralInfoTitle_TYPE .collateralInfoDescription_TYPE .insuranceTitle_FIRE_INSURANCE .insuranceDescription_FIRE_INSURANCE .loanInfo_REMARK`,
    ],
    [
      'VOSKPreautoAddCoborrowerPageKey',
      [
        'VOSKPreautoDecreaseAmountDetailPageKey.saveButton',
        (host) => host.key('VOSKPreautoAdviceOption.arrowO').first().click(),
      ],
      `${usual} .addIcon`,
    ],
    [
      'VOSKPreautoIncreaseIncomePageKey',
      [back, (host) => host.key('VOSKPreautoAdviceOption.arrowO').last().click()],
      `${usual} .saIncomeTextField .saIncomeTitle .saExtraIncomeTextField .saExtraIncomeTitle .seIncomeTextField_CB_1 .seIncomeTitle_CB_1 .sePercentShareTextField_CB_1 .sePercentShareTitle_CB_1`,
    ],
    ['VOSKWaitCoborrowerPageKey', [back, 'VOSKPreautoAdviceOption.addLoanBtn'], '.appBar'],
  ],
  'home-loan-status': [
    [
      'loanInfoDetail',
      [read('รายละเอียดสินเชื่อ')],
      '.title .liveChatButton .loanInfoDetailPageKey .houseInstallmentTitle leftText-DURATION rightText-DURATION leftTextKey-TYPE rightTextKey-TYPE topText-REMARK bottomText-REMARK leftTextKey-HOUSE_NO rightTextKey-HOUSE_NO',
    ],
    ['VOSKUploadDocListPageKey', [back, 'VOSKLoanStatusTracking.continueButton'], usual],
    ['VOSKUploadDocPageKey', ['VOSKUploadDocListPageKey.nextButton'], usual],
  ],
  'home-loan-offer': [
    [
      'VOSKLoanAcceptanceKey',
      [],
      '.appBar .appBarTitle .appBarBackButton .appBarActionBtn .LOAN_INFO.ANNUAL_INTEREST',
    ],
  ],
}

for (const [story, stops] of Object.entries(roads)) {
  test(`the bank’s testers find what is on the pages of ${story}`, async ({ host }) => {
    await host.open({ story })
    for (const [page, way, keys] of stops) {
      for (const step of way) await (typeof step === 'string' ? host.press(step) : step(host))
      const names = keys.split(' ').map((key) => (key.startsWith('.') ? page + key : key))
      await expect
        .poll(async () => {
          // Not on the page below.
          const seen = names.map((name) =>
            host.module
              .locator(`[data-key="${name}"]:not([inert] *)`)
              .filter({ visible: true })
              .count(),
          )
          const counts = await Promise.all(seen)
          return names.filter((_name, place) => !counts[place])
        })
        .toEqual([])
    }
  })
}
