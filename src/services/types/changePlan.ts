// What the catalogue and the order systems say of home broadband plans. Only the fields that the app reads.

export interface PlanFeature {
  icon: string;
  title: string;
  desc?: string[];
  contents?: string[];
}

interface PlanTexts {
  displayName: string;
  banner: string;
  /** Whether the plan can be ordered in the app. */
  orderableMivra: 'Y' | 'N';
}

/** A plan that can be offered. Its paths lie at the content site. */
export interface ChangePlanProduct {
  id: string;
  name: string;
  /** 1 and 2 are gigabits, all others megabits a second. */
  speed: number;
  bandWidthInBps: number;
  group: string;
  /** Ringgit a month. */
  price: number;
  isRecommendedBySorvane: boolean;
  /** The first entry counts. */
  planDetailsApp: [PlanTexts, ...PlanTexts[]];
  planBundles?: PlanFeature[];
  faq?: string;
  tnc?: string;
  productNameDisplay?: string;
  backendValue?: string;
}

/** A record of the catalogue, which also holds what is not for sale. */
export type PlanRecord = Omit<ChangePlanProduct, 'id' | 'planDetailsApp'> & {
  /** "n/a", or none, marks a record that is not for sale. */
  id?: string | null;
  planDetailsApp?: PlanTexts[];
};

/** Names the service whose plans are meant, or the kind of customer and service. */
export type PlanListQuery =
  { encryptedBillingAccountNo: string; loginId: string } | { idType: string; productType: string };

export type TruckRollQuery = {
  encryptedBillingAccountNo: string;
  serviceId: string;
  newPlanId: string;
  newPlanSpeed: number;
  bandWithRequested: number;
};

export type EligibilityQuery = { encryptedAccountId: string; encryptedBillingAccountNo: string; serviceId: string };

/** An order that the app places itself. */
export interface PlanOrder {
  serviceId: string;
  newPlanId: string;
  newPlanName: string;
  encryptedBillingAccountNo: string;
  accountId: string;
  addressId: string;
  contactId: string;
  customerName: string;
  mobileNumber: string;
}

export interface PlanOrderAnswer {
  /** The reference of the order. */
  orderId?: string;
}

/** A request that the operator's staff follow up by a call. */
export interface ChangePlanLead {
  code: 'CMP' | 'VUX';
  frolCategory: 'Change My Plan' | 'VUX Campaign';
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

export interface ChangePlanLeadAnswer {
  /** The reference of the request. */
  FrelId?: string;
  /** Says that there were too many requests today. */
  Message?: string;
}
