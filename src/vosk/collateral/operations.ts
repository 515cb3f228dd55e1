import * as v from 'valibot'
import { always, list, maybe, mutation, query, record, text } from '../../api/operation'
import { addressArgument, addressData } from '../address/VoskAddress'
import { labelList } from '../parts/labels'
import { commonList } from '../parts/lists'
import { texts } from '../parts/schemas'

/** What the bank knows of the home, with the words in which the page asks for the rest. */
export const inquiryCollateralInformation = query(
  'inquiryCollateralInformation',
  { group: text, applicationId: text, productType: text, isReferral: text },
  record({
    labelList,
    collateralInfo: maybe(
      record({
        ...texts('constructionCode', 'constructionType', 'developer', 'developerCode'),
        ...texts('projectName', 'projectCode'),
        ...texts('parcelLandNumber', 'housePlan', 'titleDeedNumber'),
        ...texts('areaSize', 'estimatePrice', 'appraisalPrice', 'downPayment'),
        ...texts('saleName', 'saleMobileNumber', 'landSaleContractSigningDate'),
        ...texts('collateralOwnershipCode', 'collateralOwnership'),
        ...texts('houseInstallment', 'numberOfHouseInstallmentCode', 'numberOfHouseInstallment'),
        ...texts('multiPurposeLoan', 'residentialStatus', 'collateralStatus'),
        ...texts('obligationBankFlag', 'bankNameShortEn'),
        ...texts('collateralObligationBankCode', 'collateralObligationBank'),
        ...texts('fireInsurance'),
        ...texts('fireInsuranceUseOfCollateralCode', 'fireInsuranceUseOfCollateral'),
        ...texts('creditLifeInsuranceDisplayFlag', 'lifeInsurance', 'lifeInsuranceCoverage'),
        ...texts('referenceCode1', 'referenceCode2', 'confirmation'),
        ...texts('borrowerType', 'maritalStatus'),
      }),
    ),
    collateralAddress: maybe(addressData),
    collateralCardList: maybe(
      list(
        record({
          ...texts('sequence', 'collateralSelected', 'collateralType', 'collateralName'),
          ...texts('collateralProjectName', 'collateralDeveloper', 'collateralAddressFormatted'),
          ...texts('collateralAddressNo', 'collateralTumbon', 'collateralAmphor'),
          ...texts('collateralProvince', 'collateralPostcode'),
        }),
      ),
    ),
    collateralFireInsurance: maybe(record(texts('fireInsuranceContent', 'remark'))),
    collateralLifeInsurance: maybe(list(record(texts('lifeInsuranceContent')))),
    collateralOwnershipList: maybe(list(record(texts('fullName')))),
  }),
)

/** What the fire insurance covers, as a document. It's large, and few want it. */
export const inquiryFireInsurance = query(
  'inquiryCollateralInformation',
  inquiryCollateralInformation.arguments.entries,
  record({
    collateralFireInsurance: maybe(
      record({ contents: maybe(record({ file: maybe(record(texts('data'))) })) }),
    ),
  }),
)

/** The developers, their companies and what these build. */
export const inquiryMortgageCompanyMasters = query(
  'inquiryMortgageCompanyMasters',
  { masterTable: always('ProjectMaster') },
  maybe(
    record({
      masterDataList: maybe(
        list(
          record({
            ...texts('companyGroupCode', 'companyGroupName'),
            companyList: maybe(
              list(
                record({
                  companyCode: maybe(text),
                  projectList: maybe(list(record(texts('projectCode', 'projectName')))),
                  uwcGroup: maybe(list(text)),
                }),
              ),
            ),
          }),
        ),
      ),
    }),
  ),
)

/** What the bank has appraised of a project: its plots, or the houses that one plot may have. */
export const inquiryMortgageProjectAppraisalMasters = query(
  'inquiryMortgageProjectAppraisalMasters',
  // The bank spells it so.
  { masterTable: always('ProjectApprisal'), projectCode: text, plotNo: text },
  maybe(
    record({
      masterDataList: maybe(
        list(
          record({
            ...texts('plotNo', 'modelName', 'floorNumber', 'buildingStructure'),
            ...texts('areaTotalingSqMeter', 'areaTotalingSqWah'),
            ...texts('appraisalPrice', 'salePricepermeter', 'mfInsurancePrice'),
          }),
        ),
      ),
    }),
  ),
)

export const inquiryNumberOfHouse = query('inquiryNumberOfHouse', {}, commonList)

export const inquiryUseOfCollateral = query('inquiryUseOfCollateral', {}, commonList)

/** The banks that a home may be mortgaged to. */
export const inquiryVOSKObligationBankList = query(
  'inquiryVOSKObligationBankList',
  {},
  maybe(
    record({
      bankList: maybe(
        list(record(texts('sortSequence', 'bankCode', 'bankNameFull', 'bankNameShortEn'))),
      ),
    }),
  ),
)

/** What isn't asked goes out empty. */
const value = v.nullish(text, '')

export const postCollateralInformation = mutation(
  'postCollateralInformation',
  {
    applicationId: value,
    productType: value,
    constructionType: value,
    developer: value,
    developerCode: value,
    projectName: value,
    projectCode: value,
    collateralCompanyCode: value,
    parcelLandNumber: value,
    housePlan: value,
    titleDeedNumber: value,
    areaSize: value,
    estimatePrice: value,
    downPayment: value,
    collateralAddress: v.nullish(addressArgument, null),
    saleName: value,
    saleMobileNumber: value,
    landSaleContractSigningDate: value,
    collateralOwnership: value,
    houseInstallment: value,
    numberOfHouseInstallment: value,
    multiPurposeLoan: value,
    residentialStatus: value,
    collateralStatus: value,
    obligationBankFlag: value,
    collateralPayable: value,
    bankNameShortEn: value,
    fireInsurance: value,
    fireInsuranceUseOfCollateral: value,
    lifeInsurance: value,
    referenceCode1: value,
    referenceCode2: value,
    confirmation: value,
    carouselCardSequence: value,
    crmCollateralFlag: value,
    riskClass: value,
    mfFlag: value,
    appraisalPrice: value,
    mfInsurancePrice: value,
    borrowerType: value,
    mfTopFlag: value,
    lifeInsuranceCoverage: value,
  },
  maybe(record({ nextPageCode: maybe(v.union([v.number(), text])) })),
)
