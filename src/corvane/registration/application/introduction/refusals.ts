/** What the customer can do in the host about a refusal. */
export interface Help {
  label: string
  link: string
  event?: string
}

interface Refusal {
  /** The analytics event. */
  event: string
  /** There is an application already, whose answer can be looked at. */
  flow?: 'postSubmissionRegis' | 'preApproveRegis'
  help?: Help
}

/** Why a customer can't apply now, by the bank's code. Whatever isn't here is told in the bank's words alone. */
export const refusals: Partial<Record<number, Refusal>> = {
  2004: { event: 'cvn_regis_reapply_within30days' },
  2005: { event: 'cvn_regis_loanapp_inprogress', flow: 'postSubmissionRegis' },
  2006: { event: 'cvn_regis_invalid_age' },
  2007: { event: 'cvn_regis_invalid_citizenship' },
  2008: {
    event: 'cvn_regis_unverified_email',
    help: { label: 'ยืนยันอีเมล', link: 'dizavavuzi://moreoptions/manageemail' },
  },
  2009: { event: 'cvn_regis_no_secured_number' },
  2010: {
    event: 'cvn_regis_no_casa',
    help: {
      label: 'เพิ่มบัญชี',
      link: 'dizavavuzi://accountsummary',
      event: 'cvn_regis_add_account',
    },
  },
  2012: { event: 'cvn_regis_no_producteligible' },
  2013: { event: 'cvn_regis_otherloan_inprogress' },
  2014: { event: 'cvn_regis_preapp_inprogress', flow: 'preApproveRegis' },
  2015: { event: 'cvn_regis_app_downtime' },
  2016: { event: 'cvn_regis_no_legal_address' },
}
