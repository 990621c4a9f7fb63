// What the back end says of the things that can be added to a fibre service.

/** A device that an offer sells. */
export interface AddonDevice {
  /** The name under which it is ordered: its variants share it. */
  deviceName: string;
  displayName: string;
  deviceSummary: string;
  deviceImage: string;
  /** A web page. */
  deviceSpec?: string;
}

/** Where a fibre service is installed. */
export interface AddonServiceAddress {
  addressId: string;
  buildingName?: string;
  city?: string;
  country?: string;
  floorNo?: string;
  postcode?: string;
  section?: string;
  state?: string;
  streetType?: string;
  unitNo?: string;
  streetName?: string;
}

/** How a fibre service is connected: an installation is planned by it. */
export interface AccessNetwork {
  servicePointId?: string;
  orbelAccessTechnology?: string;
  orbelDPLocation?: string;
  orbelExchangeName?: string;
  orbelPremiseType?: string;
}

/** The fibre service that an add-on is ordered for. */
export interface AddonCustomerService extends AddonServiceAddress, AccessNetwork {
  name: string;
  contactNo: string;
  email: string;
  /** The id of the service. */
  serviceName: string;
  customerAccountNo: string;
  accountId: string;
  billingAccountNo: string;
  encryptedBillingAccountNo: string;
  contactId: string;
  billingAddress?: string;
  planName?: string;
}

export type TvPackQuery = {
  currentTvPack: string;
  tvSkinnyPackEligibility: boolean;
  tvSkinnyPackPromoEligibility: boolean;
};

/** A TV pack on offer. Its prices are in ringgit. */
export interface TvPackItem {
  /** By which it is ordered. */
  deviceName: string;
  displayName: string;
  monthlyCommitment: number | string;
  devicePrice: number | string;
  partnerId: string;
  contractTerm: string;
  deviceImage: string;
  deviceDescription: string;
  deviceSummary: string;
}
