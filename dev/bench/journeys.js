/**
 * What is measured of each journey: its start beside the hand-written page in the folder of its name, and
 * a walk through its pages.
 */
export const journeys = {
  qmt: {
    story: 'statements-arrive',
    /** The last thing to be drawn on the first page. */
    drawn: 'qmt.btLandingPrivateidp',
    settings: {
      'qmt_app/assets/configuration/config-prod.json':
        '{ "qmtcm_base_assets_url": "https://bank" }',
      'qmt_core/assets/cert/prod.pem': 'certificate',
      'qmt_core/assets/cert/static_content.pem': 'certificate',
    },
    /** What opens another page there, and what opens a sheet. */
    page: 'qmt.btLandingPrivateidp',
    sheet: 'qmt.stepStatementBottomSheetTxt',
    walk: [
      'qmt.btLandingPrivateidp',
      'select_product_checkbox_1_0',
      'qmt.tessavo.select.product.submit',
      'availableAs_0_checkbox',
      'availableAs_1_checkbox',
      'qmt.selectAsPageTermAndConHyperlinkText',
      'qmt.termsAndCondition.accept',
      'qmt.btSelectAs',
      'qmt.identity.request.submit',
    ],
  },
  tovex: {
    story: 'loan-without-tour',
    drawn: 'landing_bill_summary_card_button',
    settings: {
      'corvane/assets/configuration/config-prod.json':
        '{ "corvane_base_assets_url": "https://bank" }',
      'corvane_core/assets/cert/prod.pem': 'certificate',
      'corvane_core/assets/cert/wkrmirso-io.pem': 'certificate',
    },
    page: 'landing.loan_summary_card.see_more_button',
    sheet: 'landing.coin_summary_key_icon_btn',
    walk: ['landing.coin_summary_key_icon_btn'],
  },
  vosk: {
    story: 'home-loan-home',
    /** As many developers as a large bank knows. */
    answers: {
      inquiryMortgageCompanyMasters: () => ({
        data: {
          masterDataList: Array.from({ length: 1000 }, (_, place) => ({
            companyGroupCode: `G${place}`,
            companyGroupName: `ผู้พัฒนาอสังหาริมทรัพย์ ${place}`,
          })),
        },
      }),
    },
    drawn: 'VOSKLanding.privacyPolicy',
    settings: {
      'vosk/lib/env/prod.env': 'BASE_URL=https://bank/vosk\nDRUMOVAT_BASE_URL=https://bank',
      'vosk/lib/assets/cert/prod.pem': 'certificate',
    },
    page: 'CollateralInfo.locationTextBox',
    sheet: 'CollateralInfo.constructionTypeDropdown',
    walk: ['CollateralInfo.developerInput'],
    typing: { field: 'CollateralInfo.developerInput', text: '42' },
  },
}
