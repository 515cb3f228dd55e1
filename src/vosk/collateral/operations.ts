import * as v from 'valibot'
import { always, list, maybe, mutation, query, record, text } from '../../api/operation'
import { addressArgument, addressData } from '../address/VoskAddress'
import { labelList } from '../parts/labels'
import { commonList } from '../parts/lists'

const optional = maybe(text)

/** What the bank knows of the home, with the words in which the page asks for the rest. */
export const inquiryCollateralInformation = query(
  'inquiryCollateralInformation',
  { group: text, applicationId: text, productType: text, isReferral: text },
  record({
    labelList,
    collateralInfo: maybe(
      record({
        constructionCode: optional,
        constructionType: optional,
        developer: optional,
        developerCode: optional,
        projectName: optional,
        projectCode: optional,
        parcelLandNumber: optional,
        housePlan: optional,
        titleDeedNumber: optional,
        areaSize: optional,
        estimatePrice: optional,
        appraisalPrice: optional,
        downPayment: optional,
        saleName: optional,
        saleMobileNumber: optional,
        landSaleContractSigningDate: optional,
        collateralOwnershipCode: optional,
        collateralOwnership: optional,
        houseInstallment: optional,
        numberOfHouseInstallmentCode: optional,
        numberOfHouseInstallment: optional,
        multiPurposeLoan: optional,
        residentialStatus: optional,
        collateralStatus: optional,
        obligationBankFlag: optional,
        collateralObligationBankCode: optional,
        collateralObligationBank: optional,
        bankNameShortEn: optional,
        fireInsurance: optional,
        fireInsuranceUseOfCollateralCode: optional,
        fireInsuranceUseOfCollateral: optional,
        creditLifeInsuranceDisplayFlag: optional,
        lifeInsurance: optional,
        lifeInsuranceCoverage: optional,
        referenceCode1: optional,
        referenceCode2: optional,
        confirmation: optional,
        borrowerType: optional,
        maritalStatus: optional,
      }),
    ),
    collateralAddress: maybe(addressData),
    collateralCardList: maybe(
      list(
        record({
          sequence: optional,
          collateralType: optional,
          collateralName: optional,
          collateralAddressNo: optional,
          collateralProjectName: optional,
          collateralDeveloper: optional,
          collateralTumbon: optional,
          collateralAmphor: optional,
          collateralProvince: optional,
          collateralPostcode: optional,
          collateralAddressFormatted: optional,
          collateralSelected: optional,
        }),
      ),
    ),
    collateralFireInsurance: maybe(
      record({
        fireInsuranceContent: optional,
        remark: optional,
        contents: maybe(record({ file: maybe(record({ data: optional })) })),
      }),
    ),
    collateralLifeInsurance: maybe(list(record({ lifeInsuranceContent: optional }))),
    collateralOwnershipList: maybe(list(record({ fullName: optional }))),
  }),
)

/** The developers, their companies and what these build. */
export const inquiryMortgageCompanyMasters = query(
  'inquiryMortgageCompanyMasters',
  { masterTable: always('ProjectMaster') },
  record({
    masterDataList: maybe(
      list(
        record({
          companyGroupCode: optional,
          companyGroupName: optional,
          companyList: maybe(
            list(
              record({
                companyCode: optional,
                projectList: maybe(list(record({ projectCode: optional, projectName: optional }))),
                uwcGroup: maybe(list(text)),
              }),
            ),
          ),
        }),
      ),
    ),
  }),
)

/** What the bank has appraised of a project: its plots, or the houses that one plot may have. */
export const inquiryMortgageProjectAppraisalMasters = query(
  'inquiryMortgageProjectAppraisalMasters',
  // The bank spells it so.
  { masterTable: always('ProjectApprisal'), projectCode: text, plotNo: text },
  record({
    masterDataList: maybe(
      list(
        record({
          plotNo: optional,
          modelName: optional,
          appraisalPrice: optional,
          buildingStructure: optional,
          mfInsurancePrice: optional,
          floorNumber: optional,
          areaTotalingSqMeter: optional,
          areaTotalingSqWah: optional,
          salePricepermeter: optional,
        }),
      ),
    ),
  }),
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
        list(
          record({
            sortSequence: optional,
            bankCode: optional,
            bankNameFull: optional,
            bankNameShortEn: optional,
          }),
        ),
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
  maybe(record({ nextPageCode: maybe(text) })),
)
