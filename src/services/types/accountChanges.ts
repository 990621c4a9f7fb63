import type { SystemName } from '@/services/types/accounts';

// What the app asks the back end to change about accounts and lines, and what it hears back.

/** An address as the fibre system takes it. */
export interface FibreAddress {
  City: string;
  Country: string;
  PostalCode: string;
  State: string;
  UnitNumber: string;
  StreetName: string;
  StreetType: string;
  OrbelAddressType: string;
  BuildingName: string;
  FloorNo: string;
  Section: string;
}

/** An address as the telephony system takes it. */
export interface TelephonyAddress {
  City: string;
  Country: string;
  PostalCode: string;
  Section: string;
  State: string;
  StreetAddress: string;
  OrbelBAddressNum: string;
  OrbelBAddressType: string;
  OrbelBStreetType: string;
  OrbelBFloor: string;
  OrbelBBuildingName: string;
  OrbelBForeignCity: string;
  OrbelBForeignPostalCode: string;
  OrbelBNewPostalRegionCode: string;
}

/** A change of the e-mail address, the contact number or the address of a fixed-line account. */
export interface BillingProfileUpdate {
  UpdateBillingProfileRequest: {
    SystemName: SystemName;
    BillingAccountNo: string;
    AccountId?: string;
    OrbelBillingProfileId?: string;
    PerformAction?: 'MODIFY';
    /** The e-mail address of a fibre account. */
    BillingEmailTO?: string;
    /** The e-mail address of a telephony account. */
    OrbelBEmailAddress?: string;
    MobileNoFlag?: 'Y';
    MobileNo?: string;
    AddressFlag?: 'Y';
    BillingProfileKELVA?: { SBLAddressCreate: FibreAddress };
    DORVANAddressRequest?: TelephonyAddress;
  };
}

/** The same of a mobile account, as a case for its staff. What is marked so is encrypted. */
export interface BillingProfileCase {
  requestHeader: { eventName: 'DoDiradCreateCASE' };
  caseCreationDetails: {
    caseTitle: string;
    caseSourceID: number;
    caseLOVID: number;
    /** Encrypted. */
    billingAccountNo: string;
    /** Encrypted: the address before the change. */
    email: string;
  };
  accountProfileUpdate: {
    billContactInformation: {
      contactPersonId?: string;
      /** Encrypted. */
      email?: string;
      /** Encrypted. */
      mobilePhone?: string;
      addressId?: string;
      addrId?: string;
      house_Unit_Lot?: string;
      level_FloorNo?: string;
      buildingName?: string;
      streetType?: string;
      streetName?: string;
      section?: string;
      city?: string;
      state?: number | null;
      country?: number;
      postalCode?: string;
    };
  };
  enquiryAttributes?: { enquiryType: number };
}

export type BillingProfileChange = BillingProfileUpdate | BillingProfileCase;

export interface BillingProfileResponse {
  BillingProfileDetails: {
    BillingAccounts: { InvoiceProfileDetails: { InvoiceProfile: { MobileNumber: string } } };
  };
}

/** An account of somebody else, before it is linked. */
export interface VerifiedAccount {
  AccountNumber: string;
  OwnerName: string;
  AccountLabel: string;
  Relationship: string;
}

/** A change of a nickname or of a link between a customer and somebody else's account. */
export interface AccountSettingsRequest {
  OperationType: 'ADD_NONOWNER' | 'UPDATE_NONOWNER' | 'REMOVE_NONOWNER' | 'ADD_OWNER' | 'UPDATE_OWNER';
  BillingAccountNo: string;
  AccountLabel?: string;
  Relationship?: string;
  /** The id of the link or of the nickname. */
  v_id?: string;
}

export interface AccountSettingsResponse {
  /** "ADDED", "UPDATED", "REMOVED", "REJECTED" or "LIMIT". */
  Action: string;
  Message: string;
}

export interface FavouriteAccountRequest {
  billingAccountNo: string;
  systemName: SystemName;
  nonOwner: boolean;
}

/** A one-time code that was sent. The customer reads its first part in the app and its second in the message. */
export interface SentCode {
  Id: string;
  Part1: string;
}

export interface AddOnRequest {
  BillingAccountNo: string;
  SubscriberId?: string;
  OfferingId: string;
  OfferingName: string;
  /** Only after a deposit for it has been paid. */
  OfferingPrice?: string;
}

export interface AddOnResponse {
  CreateVASResponse?: { Status: 'SUCCESS' | 'FAIL'; validateResults?: { reason: string }[] };
}

/** All three encrypted. */
export interface RoamingEligibilityRequest {
  BillingAccountNumber: string;
  IdValue: string;
  PrimaryIdentity: string;
}

export interface RoamingEligibilityAnswer {
  CheckDepositEligibilityResponse: {
    Status: { Message: string };
    /** Flag "Y": a deposit is due. The account is named by the number of its customer account. */
    Response: { CheckDepositResponse: { DepositInfo: { AccountNumber: string; EligibilityFlag: 'Y' | 'N' }[] } };
  };
}

export interface SimDetails {
  pin1: string;
  puk1: string;
}

export interface PhoneSettingsRequest {
  PhoneSettingsRequest: {
    SendActivationCodeRequest?: { MSISDN: string; Language: 'en' };
    SendAPNSettingRequest?: { MSISDN: string; ActivationCode: string };
  };
}
