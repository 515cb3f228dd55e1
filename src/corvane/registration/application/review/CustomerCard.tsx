/*
 * Shows what the bank holds about the customer: name and portrait, contact details, occupation and
 * income. The review gives the values, and the labels are looked up by key in its customer
 * section. Most entries go through one helper that leaves out rows without a value, so each entry
 * decides for itself whether a gap is hidden or shown blank. The edit button goes to the holder,
 * which saves before leaving.
 */
import { formatAmount } from '../../../../text/formatAmount'
import { maskMobile } from '../../../../text/maskMobile'
import { typings } from '../../../../ui/form/typings'
import { RemotePicture } from '../../../../ui/RemotePicture'
import { formatAddress } from '../../customer/address/formatAddress'
import { picture } from '../../pictures'
import { findLabel, findSection } from '../../sections'
import { CardHeading } from './CardHeading'
import type { CorvaneReviewHolder, Review } from './CorvaneReviewHolder'
import css from './CustomerCard.module.css'

const key = (name: string) => `loan_registration_review.${name}`

/** The bank's key of a label, what it stands above, and the page keys of both. A value that is undefined has no place. */
type Row = [label: string, value: string | undefined, labelKey: string, valueKey: string]

/** What the bank knows about the customer. */
export function CustomerCard({ holder, review }: { holder: CorvaneReviewHolder; review: Review }) {
  const { customerDetail: customer, component } = review
  // The occupation may be missing as a whole, hence the optional access to its fields further
  // down.
  const { occupation, workAddress, contactAddress, registeredAddress } = customer
  const section = findSection(component, 'CUSTOMER_INFO')
  // All labels come from the one section found above; the income part gets this same function.
  const label = (name: string) => findLabel(section, name).labelName
  // Drops a row for undefined alone. Empty text passes the filter and leaves a label with a blank
  // beneath it, so the choice between the two in the lists below is deliberate and shouldn't be
  // evened out.
  const rows = (all: Row[]) =>
    all
      .filter(([, value]) => value !== undefined)
      .map(([name, value, labelKey, valueKey]) => (
        <div>
          <dt data-key={key(labelKey)}>{label(name)}</dt>
          <dd data-key={key(valueKey)}>{value}</dd>
        </div>
      ))
  // How an entry ends decides its fate. With `|| undefined`, an empty company name becomes
  // undefined and the row goes. With `?? ''`, a missing occupation becomes empty text and its
  // label stays. Subtype and detail depend on the bank's "Y" first: with it they are shown even
  // when blank, and without it they are hidden even when filled. The registered address is left
  // out when the customer has none.
  return (
    <section class={css.card}>
      <CardHeading
        title={section.sectionName}
        action="แก้ไข"
        onAction={() => holder.edit()}
        actionKey={key('edit_icustomer_button')}
      />
      <div class={css.profile}>
        <RemotePicture
          src={holder.journey.portrait}
          fallback={picture('profile_placeholder')}
          size={50}
        />
        <b>
          {customer.titleTh}
          {customer.firstNameTh} {customer.middleNameTh} {customer.lastNameTh}
        </b>
      </div>
      <dl>
        {rows([
          [
            'PHONE_NUMBER',
            maskMobile(customer.mobileNumber),
            'txtPhoneNumberLabel',
            'textMobileNumber',
          ],
          ['E_MAIL', customer.email, 'txtEmailLabel', 'textEmail'],
          [
            'REGISTERED_ADDRESS',
            registeredAddress && formatAddress(registeredAddress),
            'txtRegisteredAddressLabel',
            'textRegisteredAddress',
          ],
          [
            'CONTACT_ADDRESS',
            formatAddress(contactAddress),
            'txtContactLabel',
            'text_contact_address',
          ],
        ])}
      </dl>
      <h3 data-key={key('occupationHeaderLabel')}>{label('OCCUPATION_HEADER_1')}</h3>
      <dl>
        {rows([
          [
            'OCCUPATION',
            occupation?.occupationCodeDescription ?? '',
            'txtOccupationLabel',
            'textOccupation',
          ],
          [
            'BUSINESS_TYPE',
            occupation?.occupationIsicCodeDescription || undefined,
            'businessTypeLabel',
            'businessType',
          ],
          [
            'OCCUPATION_SUBTYPE',
            customer.occupationSubTypeReq === 'Y'
              ? (customer.occupationSubtypeCodeDescription ?? '')
              : undefined,
            'occupationSubtypeLabel',
            'occupationSubtype',
          ],
          [
            'OCCUPATION_DETAIL',
            customer.occupationSubtypeDetailReq === 'Y'
              ? (occupation?.occupationDescription ?? '')
              : undefined,
            'occupationDetailLabel',
            'occupationDetail',
          ],
          ['COMPANY_NAME', customer.companyName || undefined, 'companyNameLabel', 'company_name'],
          [
            'OFFICE_PHONE_NUMBER',
            typings.workPhone.show(customer.workPhoneNumber ?? '') || undefined,
            'txtWorkPhoneNumberLabel',
            'work_phone_number',
          ],
          [
            'OFFICE_ADDRESS',
            formatAddress(workAddress) || undefined,
            'txtOfficeAddressLabel',
            'work_address',
          ],
        ])}
      </dl>
      <Income customer={customer} label={label} />
    </section>
  )
}

interface IncomeProps {
  /**
   * The customer's whole record is passed, not just the income, because the country the income
   * comes from is kept beside it.
   */
  customer: Review['customerDetail']
  /**
   * Gives undefined when the bank sent no label for the name; the heading or term is then empty.
   */
  label(name: string): string | undefined
}

/**
 * The flag alone chooses between the list and the "no income" line, so amounts sent without it
 * aren't shown. With the flag but no sources, the list still has its row for the country.
 */
function Income({ customer, label }: IncomeProps) {
  const { incomeFlag, sourceOfIncome } = customer.incomeInfo
  // Label key, amount and page key of each source. `as const` keeps these as fixed triples; as
  // ordinary arrays, the amount would be typed as a mix of text and number and couldn't be
  // formatted.
  const amounts = [
    ['INCOME_SALARY', sourceOfIncome?.salary, 'incomeSalary'],
    ['INCOME_BUSINESS', sourceOfIncome?.business, 'incomeBusiness'],
    ['INCOME_FREELANCE', sourceOfIncome?.freelance, 'incomeFreelance'],
  ] as const
  // A source is left out only when its amount is undefined, so 0 is still shown. Whole amounts ask
  // for no decimals and others for two: 25000 is formatted with 0, and 25000.5 with 2.
  return (
    <div data-key={key('incomeSection')}>
      <h3 data-key={key('incomeHeaderLabel')}>{label('INCOME_HEADER')}</h3>
      <p data-key={key('incomeSubHeaderLabel')}>{label('INCOME_SUB_HEADER')}</p>
      {incomeFlag ? (
        <dl>
          {amounts.map(
            ([name, amount, amountKey]) =>
              amount !== undefined && (
                <div data-key={key(amountKey)}>
                  <dt>{label(name)}</dt>
                  <dd>{formatAmount(amount, Number.isInteger(amount) ? 0 : 2)}</dd>
                </div>
              ),
          )}
          <div>
            <dt data-key={key('txtSourceOfIncomeLabel')}>{label('SOURCE_OF_INCOME')}</dt>
            <dd data-key={key('textSourceOfIncome')}>
              {customer.countryDescriptionSourceOfIncome}
            </dd>
          </div>
        </dl>
      ) : (
        <p data-key={key('incomeNoInfoLabel')}>{label('INCOME_NO_INCOME')}</p>
      )}
    </div>
  )
}
