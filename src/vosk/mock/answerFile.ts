/** Files that aren't called after their operation. */
const others: Record<string, string> = {
  inquiryCoBorrowerAcceptance: 'inquiry_coborrower_acceptance',
  inquiryCollateralInformation: 'inquiry_collateral_info',
  inquiryCommonConfiguration: 'inquiry_common_configuration_rejected',
  inquiryEmploymentStatus: 'inquiry_employee_status',
  inquiryLoanEdocument: 'inquiry_loan_e_doc',
  inquiryLoanInformationCoborrower: 'inquiry_loan_information_co_borrower',
  inquiryLoanInformationDetail: 'inquiry_loan_info_detail',
  inquiryMortgageProjectAppraisalMasters: 'inquiry_mortgage_project_apprisal_masters',
  inquiryNcbConsentInformation: 'inquiry_ncb_consent_info',
  inquiryNcbSlipInformation: 'inquiry_ncb_slip_Information',
  inquiryOccupationInformation: 'inquiry_occupation_info',
  inquiryOtpGenerate: 'inquiry_otp_generate_information',
  inquiryVOSKContentPage: 'inquiry_vosk_content',
  postCoBorrowerAcceptance: 'post_coborrower_acceptance',
  postCollateralInformation: 'post_collateral_info',
  postContinueFromCoBorrowerRejected: 'post_continue_from_coborrower_rejected',
  postOccupationInformation: 'post_occupation_info',
  postUploadDocument: 'post_upload_doc',
}

/** One operation gives several lists. */
const lists: Record<string, string> = {
  CONSTRUCTION: 'inquiry_list_type',
  CONSTRUCTION_VLEQ: 'inquiry_list_type',
  OWNERSHIP_VLEQ: 'inquiry_list_type_ownership_vleq',
  BUSINESS_TYPE: 'inquiry_business_type',
}

/** Where the stored answer to an operation lies, beside the bundle. */
export function answerFile(operation: string, args: unknown) {
  // `Object` turns undefined or null into an empty object, so an operation without arguments can
  // be taken apart too and gets an empty `groupName`.
  const { groupName = '' } = Object(args)
  // `inquiryListType` is told apart by its group: `BUSINESS_TYPE` gives `inquiry_business_type`,
  // and a group that isn't listed gives the ownership list. For other operations the table of
  // exceptions goes first, and then the rule: `postOtpValidate` becomes `post_otp_validate`.
  const name =
    operation === 'inquiryListType'
      ? (lists[groupName] ?? 'inquiry_list_type_ownership')
      : (others[operation] ?? snakeCase(operation))
  // A name without a file raises no error in `answerFromFiles`, which then reports success without
  // data. Look here first when a page stays empty.
  return `packages/vosk/lib/assets/json/${name}.json`
}

/** `inquiryPDFContent` becomes `inquiry_pdf_content`. */
function snakeCase(name: string) {
  // The first step parts a run of capitals from the word after it, `inquiryPDF_Content`, and the
  // second parts small letters from capitals, `inquiry_PDF_Content`. Without the first, the result
  // would be `inquiry_pdfcontent`.
  return name
    .replace(/([A-Z]+)([A-Z][a-z])/g, '$1_$2')
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .toLowerCase()
}
