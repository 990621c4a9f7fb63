import { endpoints } from '@/config/endpoints';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';

/** A plan of the catalogue. Its paths lie at the content site. */
export interface ChangePlanProduct {
  /** "n/a", or none, marks a record that is not for sale. */
  id?: string | null;
  name: string;
  /** 1 and 2 are gigabits, all others megabits a second. */
  speed: number;
  bandWidthInBps: number;
  group: string;
  /** Ringgit a month. */
  price: number;
  isRecommendedBySorvane: boolean;
  /** The first entry counts. Its plan can be ordered in the app when `orderableMivra` is "Y". */
  planDetailsApp?: { displayName: string; banner: string; orderableMivra: 'Y' | 'N' }[];
  planBundles?: { icon: string; title: string; desc: string[]; contents: string[] }[];
  faq: string;
  tnc: string;
  productNameDisplay?: string;
  backendValue?: string;
  category?: string;
}

/** Names the service whose plans are meant, or the kind of customer and service. */
type PlanListQuery = { encryptedBillingAccountNo: string; loginId: string } | { idType: string; productType: string };

type TruckRollQuery = {
  encryptedBillingAccountNo: string;
  serviceId: string;
  newPlanId: string;
  newPlanSpeed: number;
  bandWithRequested: number;
};

type EligibilityQuery = { encryptedAccountId: string; encryptedBillingAccountNo: string; serviceId: string };

/** An order that the app places itself. */
export interface PlanOrder {
  serviceId: string;
  newPlanId: string;
  newPlanName: string;
  encryptedBillingAccountNo?: string;
  accountId?: string;
  addressId?: string;
  contactId?: string;
  customerName?: string;
  mobileNumber?: string;
}

/** A request that the operator's staff follow up by a call. */
export interface ChangePlanLead {
  code: 'CMP';
  frolCategory: 'Change My Plan';
  frelTeam: 'Residential';
  Name: string;
  salutation: string;
  idType: string;
  idValue: string;
  mobileNumber: string;
  secondaryMobileNumber: string;
  preferredContactTime: 'AM' | 'PM';
  email: string;
  product: '';
  unitNumber: string;
  level: string;
  complex: '';
  streetType: string;
  streetName: string;
  sectionName: string;
  postcode: string;
  city: string;
  state: string;
  maxFrelPerDay: 3;
  source: 'VIREVOR-ODA';
  salary: '';
  productFrom: string;
  productTo: string;
  serviceIdentifier: string;
}

/** Home broadband change of plan. */
export const changePlanApi = {
  checkEligibleChangePlan: get<unknown, EligibilityQuery>('checkEligibleChangePlan'),
  checkEligibleForSpeedUpgrade: get('checkEligibleForSpeedUpgrade'),
  /** Answers 202 when nobody has to come. */
  getTruckRollStatus: get<unknown, TruckRollQuery>('getTruckRollStatus'),
  getChangePlanProductList: get<ChangePlanProduct[], PlanListQuery>('getChangePlanProductList'),
  getChangePlanProductListAssessment: (query: PlanListQuery) =>
    httpService.getAssessment<ChangePlanProduct[]>(endpoints.getChangePlanProductList, query),
  getChangePlanProducts: post('getChangePlanProducts'),
  /** Gives the reference of the request, or only a message when there were too many today. */
  requestChangePlanCreateOder: post<{ FrelId?: string; Message?: string }, ChangePlanLead>(
    'requestChangePlanCreateOder',
  ),
  submitOrderableChangePlan: post<{ orderId?: string }, PlanOrder>('submitOrderableChangePlan'),
};
