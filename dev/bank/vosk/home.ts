import type { Answers, Story } from '../story'
import { usualData } from './fromFiles'
import * as operations from './operations'

type Operations = typeof operations

const { inquiryCollateralInformation, inquiryMortgageProjectAppraisalMasters } = operations

/** Plots with several kinds of houses, and one with a flat that is what it is. */
export const findHouses: Answers<Operations> = {
  inquiryMortgageProjectAppraisalMasters: (_call, { projectCode, plotNo }) => {
    const { masterDataList: houses } = usualData(inquiryMortgageProjectAppraisalMasters)
    const flats = ['12/401', '12/402'].map((flatNo, place) => ({
      plotNo: flatNo,
      appraisalPrice: '2850000',
      buildingStructure: '2',
      mfInsurancePrice: '1700000',
      floorNumber: '4',
      areaTotalingSqMeter: String(30 + place * 4.5),
    }))
    const plots = ['A12', 'A13', 'B01'].map((plot) => ({ ...houses[0], plotNo: plot }))
    if (projectCode === 'P0211') return { data: { masterDataList: plotNo ? [] : flats } }
    return { data: { masterDataList: plotNo ? houses : plots } }
  },
}

const known = (info: object) => () => {
  const data = usualData(inquiryCollateralInformation)
  return {
    data: {
      ...data,
      collateralInfo: { ...data.collateralInfo, ...info },
      collateralAddress: {
        addressNumber: '88/12',
        addressVillage: 'ลำพูวิลล์',
        addressSoi: 'ราชพฤกษ์ 4',
        addressSubdistrict: 'บางพูด',
        addressDistrict: 'ปากเกร็ด',
        addressProvince: 'นนทบุรี',
        addressZipCode: '11120',
        addressFormatted: ['88/12 ลำพูวิลล์', 'ซอย ราชพฤกษ์ 4', 'บางพูด ปากเกร็ด', 'นนทบุรี 11120'],
      },
      collateralOwnershipList: [{ fullName: 'นาย สมชาย ใจงาม' }, { fullName: 'นาง สมศรี ใจงาม' }],
    },
  }
}

const saved = {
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
  collateralOwnershipCode: '1',
  collateralOwnership: 'ผู้กู้เป็นเจ้าของคนเดียว',
  houseInstallment: 'N',
  multiPurposeLoan: 'Y',
}

export const homeStories: Story<Operations>[] = [
  { name: 'home-loan-home-own', deepLink: 'wkrvosk://lending/product/VLEQ', answers: {} },
  {
    name: 'home-loan-home-kept',
    deepLink: 'wkrvosk://lending/product/NEW_HOME',
    answers: { inquiryCollateralInformation: known(saved) },
  },
  {
    name: 'home-loan-home-together',
    deepLink: 'wkrvosk://lending/product/NEW_HOME',
    answers: { inquiryCollateralInformation: known({ ...saved, borrowerType: 'C' }) },
  },
]
