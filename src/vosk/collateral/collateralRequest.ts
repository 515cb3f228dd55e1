/*
 * Turns the answers about a home into the request that saves them. A home with isTogether set goes
 * without any description, one picked from a card is described mostly by that card, and any other
 * by the form, helped by the developers' lists. Answers on ownership, debts, insurance and
 * confirmation go along in all three cases. Nothing is awaited here, so the caller has to wait for
 * the lists first.
 */
import type { ArgumentsOf } from '../../api/operation'
import { thaiDate } from '../../text/thaiDate'
import type { VoskAddress } from '../address/VoskAddress'
import type { Application } from '../VoskJourney'
import { flat, priceFor, usualFloor } from './appraisal'
import type { Home, HomeCard } from './Home'
import { isListed, placeOf } from './homeRules'
import type { postCollateralInformation } from './operations'

type Request = ArgumentsOf<typeof postCollateralInformation.arguments.entries>

/** What the bank gets: what the customer was asked, and what follows from it. */
export function collateralRequest(home: Home, application: Application): Request {
  const { answers } = home.form
  // The card counts only after isTogether has been ruled out: a home with that flag spreads an
  // empty object even if a card is chosen.
  const { card } = answers
  return {
    applicationId: application.applicationId,
    productType: application.productType,
    borrowerType: home.isTogether ? 'C' : home.info.borrowerType,
    ...(home.isTogether ? {} : card ? knownHome(home, card) : describedHome(home)),
    collateralOwnership: answers.ownership?.code,
    residentialStatus: answers.livesThere,
    collateralStatus: answers.isMortgaged,
    obligationBankFlag: answers.isAtBank,
    collateralPayable: answers.bank?.code,
    bankNameShortEn: answers.bank?.shortName,
    houseInstallment: answers.pays,
    numberOfHouseInstallment: answers.houses?.code,
    multiPurposeLoan: answers.wantsMore,
    fireInsurance: answers.fire,
    fireInsuranceUseOfCollateral: answers.use?.code,
    lifeInsurance: answers.life,
    lifeInsuranceCoverage: answers.coverage,
    confirmation: answers.isRight ? '1' : '',
    referenceCode1: answers.code1,
    referenceCode2: answers.code2,
  }
}

/**
 * Type, developer, project and address come from the card, while deed, area and price are the
 * customer's answers. No floor is handed to located, so a flat keeps the one in the card's address
 * or gets the usual one.
 */
function knownHome({ form }: Home, card: HomeCard): Partial<Request> {
  const { answers } = form
  return {
    constructionType: card.collateralType,
    developer: card.collateralDeveloper,
    projectName: card.collateralProjectName,
    titleDeedNumber: answers.deed,
    areaSize: answers.area,
    estimatePrice: answers.price,
    collateralAddress: located(placeOf(card).address, card.collateralType),
    carouselCardSequence: card.sequence,
    crmCollateralFlag: 'Y',
  }
}

function describedHome({ form, isNew, projects }: Home): Partial<Request> {
  const { answers } = form
  const { construction, developer, address } = answers
  // Stays undefined for one's own home or an unlisted one; house and floorNumber are then
  // undefined too, and the price falls back to keptPrice.
  const place = isNew && isListed(answers) ? answers : undefined
  const house = place && projects.house(place)
  // A plan may be built on any floor: only a plot without one has a floor of its own.
  const { floorNumber } = (place && projects.house({ ...place, plan: undefined })) ?? {}
  // A project whose isTop is already set is used as it stands. Otherwise its code is looked up
  // among the developer's projects, and if it isn't there the kept one is sent after all, with
  // mfTopFlag 'N' for a new home.
  const chosen = answers.project
  // One that was kept doesn't know whether the bank serves it first.
  const project =
    (chosen?.isTop === undefined &&
      projects.projects(developer).find(({ code }) => code === chosen?.code)) ||
    chosen
  // A flat appraised at 2,000,000 for 40 square metres gives 2500000 when the answer is 50. An
  // unchanged area returns the bank's own text, which may hold commas, so they are stripped below.
  const price = house ? priceFor(house, construction?.code, answers.area) : answers.keptPrice
  return {
    constructionType: construction?.code,
    developer: developer?.label,
    developerCode: developer?.code,
    projectName: project?.label,
    projectCode: project?.code,
    collateralCompanyCode: project?.companyCode,
    parcelLandNumber: answers.plot?.code,
    housePlan: answers.plan?.code,
    titleDeedNumber: answers.deed,
    areaSize: answers.area,
    estimatePrice: answers.price,
    downPayment: answers.downPayment,
    collateralAddress: address && located(address, construction?.code, floorNumber),
    saleName: answers.saleName,
    saleMobileNumber: answers.salePhone,
    landSaleContractSigningDate: thaiDate(answers.signingDay ?? '', 'dd/MM/yyyy'),
    ...(isNew
      ? {
          mfFlag: isListed(answers) ? 'Y' : 'N',
          mfTopFlag: project?.isTop ? 'Y' : 'N',
          riskClass: house?.buildingStructure,
          mfInsurancePrice: house?.mfInsurancePrice,
          appraisalPrice: price?.replaceAll(',', ''),
        }
      : { crmCollateralFlag: 'N' }),
  }
}

/** A flat lies on a floor: the one that the bank knows, that the customer told, or one that it reckons with. */
function located(address: VoskAddress, constructionCode: string | undefined, floor?: string) {
  if (constructionCode !== flat) return address
  // An empty floor gives way just as a missing one does: with no floor passed and '' in the
  // address, the result is '17'. The copy leaves the address held by the form or card as it was.
  return { ...address, floorNumber: floor || address.floorNumber || usualFloor }
}
