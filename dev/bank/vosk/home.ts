/*
 * Handles the home that is to be bought or pledged: finding houses in a project, keeping what the
 * applicant tells of the home, and the stories that lead there. A post turns the form's codes into
 * the pairs of code and name that the inquiry returns, and the inquiry takes the marital status
 * from the personal details where it can. The stories build on an applicant from the work stage,
 * add a home with its own state, and lengthen the walk up to this page.
 */
import { readThaiDay } from '../../../src/text/readThaiDay'
import { formatAddress } from '../../../src/vosk/address/VoskAddress'
import type { Answers, Story } from '../story'
import { usualData } from './fromFiles'
import { named } from './named'
import type * as operations from './operations'
import {
  inquiryCollateralInformation,
  inquiryCollateralOwnership,
  inquiryListType,
  inquiryMortgageProjectAppraisalMasters,
  inquiryNumberOfHouse,
  inquiryOccupationInformation,
  inquiryUseOfCollateral,
} from './operations'
import { applicant } from './work'

type Operations = typeof operations

/** Plots with several kinds of houses, and one with a flat that is what it is. */
export const findHouses: Answers<Operations> = {
  // The search has two steps: without a plot number it lists plots, with one it lists the houses
  // for that plot. In project P0211 the first step already gives complete flats, so the second has
  // nothing to add and returns an empty list.
  inquiryMortgageProjectAppraisalMasters: (_call, { projectCode, plotNo }) => {
    const { masterDataList: houses } = usualData(inquiryMortgageProjectAppraisalMasters)
    // The area grows with the place in the list: 30 + 0 * 4.5 gives 30 for the first flat, and 30
    // + 1 * 4.5 gives 34.5 for the second.
    const flats = ['12/401', '12/402'].map((flatNo, place) => ({
      plotNo: flatNo,
      appraisalPrice: '2850000',
      buildingStructure: '2',
      mfInsurancePrice: '1700000',
      floorNumber: '4',
      areaTotalingSqMeter: String(30 + place * 4.5),
    }))
    // Each plot is a copy of the file's first house under another plot number.
    const plots = ['A12', 'A13', 'B01'].map((plot) => ({ ...houses[0], plotNo: plot }))
    if (projectCode === 'P0211') return { data: { masterDataList: plotNo ? [] : flats } }
    return { data: { masterDataList: plotNo ? houses : plots } }
  },
}

/** Keeps what the applicant has told of the home, and shows it when they come back. */
export function keepHome(
  start: object = {},
  person: Answers<Operations> = {},
): Answers<Operations> {
  const { collateralInfo, ...data } = usualData(inquiryCollateralInformation)
  // Values in start win over those in the file, so a story can open with a home that is already
  // described.
  let known = { ...data, collateralInfo: { ...collateralInfo, ...start } }
  return {
    inquiryCollateralInformation: (call, { applicationId: appId, ...args }, customer) => {
      // The personal inquiry calls the application appId, so the argument is renamed on the way.
      // Without a person to ask, the optional call gives undefined and the next line falls back.
      const applicant = person.inquiryPersonalInformation?.(call, { appId, ...args }, customer).data
      // A marital status that was posted with the personal details shows up here at once, because
      // it is asked for at every inquiry and not copied. If there is none, the home's own value
      // stays.
      const { code = known.collateralInfo.maritalStatus } = applicant?.maritalStatus ?? {}
      return {
        data: { ...known, collateralInfo: { ...known.collateralInfo, maritalStatus: code } },
      }
    },
    postCollateralInformation: (_call, { collateralAddress, ...told }) => {
      // NEW_HOME reads the groups CONSTRUCTION and OWNERSHIP; any other product reads
      // CONSTRUCTION_VLEQ and OWNERSHIP_VLEQ.
      const product = told.productType === 'NEW_HOME' ? '' : '_VLEQ'
      const constructions = { groupName: `CONSTRUCTION${product}` }
      const construction = named(inquiryListType, told.constructionType, constructions)
      // Both group and code must match, as one list holds the entries of several groups. An
      // unknown code leaves the name undefined.
      const ownership = usualData(inquiryCollateralOwnership).commonList.find(
        ({ groupName, typeCode }: { groupName: string; typeCode: string }) =>
          groupName === `OWNERSHIP${product}` && typeCode === told.collateralOwnership,
      )
      const houses = named(inquiryNumberOfHouse, told.numberOfHouseInstallment)
      const use = named(inquiryUseOfCollateral, told.fireInsuranceUseOfCollateral)
      // The form's fields are spread before the pairs, since some share a name but not a meaning:
      // constructionType arrives as a code and is kept as a description, with the code moved to
      // constructionCode. The date loses its slashes before it is read, so 05/11/2569 is passed on
      // as 05112569. The card with the posted sequence becomes the selected one, and all others
      // are set to N.
      known = {
        ...known,
        collateralInfo: {
          ...known.collateralInfo,
          ...told,
          constructionCode: construction.code,
          constructionType: construction.description,
          collateralOwnershipCode: told.collateralOwnership,
          collateralOwnership: ownership?.nameType,
          numberOfHouseInstallmentCode: houses.code,
          numberOfHouseInstallment: houses.description,
          fireInsuranceUseOfCollateralCode: use.code,
          fireInsuranceUseOfCollateral: use.description,
          landSaleContractSigningDate: readThaiDay(
            told.landSaleContractSigningDate.replaceAll('/', ''),
          ),
        },
        collateralAddress: collateralAddress && {
          ...collateralAddress,
          addressFormatted: formatAddress(collateralAddress),
        },
        collateralCardList: data.collateralCardList.map((card: { sequence: string }) => ({
          ...card,
          collateralSelected: card.sequence === told.carouselCardSequence ? 'Y' : 'N',
        })),
      }
      // The borrower type is read after the merge, so one that was just posted decides: C leads to
      // page 13, anything else to page 2.
      return { data: { nextPageCode: known.collateralInfo.borrowerType === 'C' ? '13' : '2' } }
    },
  }
}

/** What the bank asks anew each time. Without it the walk to the home goes on by itself. */
const lengths = ['EMP_CHAR', 'LENGTH_EMP', 'LENGTH_EMP_CURRENT']

/** An applicant whom the bank knows but for the home. */
function buyer(name: string, card: 1 | 2, start?: object, borrowerType?: string) {
  // The borrower type goes to the applicant and also shapes the walk: without one, the walk has an
  // extra press on next_btn_operative_acc at its end.
  const person = applicant(name, card, borrowerType)
  return {
    ...person,
    answers: (): Answers<Operations> => {
      const { labelList, ...work } = usualData(inquiryOccupationInformation)
      const asked = labelList.filter(
        ({ labelCode }: { labelCode: string }) => !lengths.includes(labelCode),
      )
      // Later spreads win, so the home and the shortened occupation answer replace whatever the
      // applicant brings for the same operations. The home is given no person here and therefore
      // shows its own marital status.
      return {
        ...person.answers(),
        ...keepHome(start),
        inquiryOccupationInformation: () => ({ data: { ...work, labelList: asked } }),
      }
    },
    walk: [
      ...person.walk,
      'OccupationInfo.nextButton',
      ...(borrowerType ? [] : ['next_btn_operative_acc']),
    ],
  }
}

/** The home of somebody else who applies. */
export const described = {
  borrowerType: 'C',
  constructionCode: '02',
  constructionType: 'บ้านเดี่ยว',
  developer: 'ลำพูพัฒนา',
  developerCode: 'G01',
  projectName: 'ลำพูวิลล์ ราชพฤกษ์',
  projectCode: 'P0111',
  parcelLandNumber: 'A12',
  housePlan: 'ชบา',
  areaSize: '60',
  estimatePrice: '4500000',
  appraisalPrice: '4500000',
  downPayment: '500000',
  saleName: 'สมหญิง ใจงาม',
  saleMobileNumber: '0812345678',
  landSaleContractSigningDate: '2026-11-05',
  multiPurposeLoan: 'Y',
  residentialStatus: 'Y',
  collateralStatus: 'N',
}

/**
 * No borrower type is given, so this walk ends with next_btn_operative_acc. The story made from it
 * has no accounts and cuts off that last press.
 */
const poorer = buyer('home-equity-without-account', 2)

export const homeStories: Story<Operations>[] = [
  buyer('home-loan-home', 1),
  buyer('home-equity-home', 2),
  buyer('home-loan-home-together', 1, described, 'C'),
  buyer('home-equity-home-together', 2, described, 'C'),
  {
    ...poorer,
    answers: () => ({ ...poorer.answers(), inquiryAccounts: () => ({ data: { accounts: [] } }) }),
    walk: poorer.walk.slice(0, -1),
  },
]
