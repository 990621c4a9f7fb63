// What the back end says of accounts, bills and services. Only the fields that the app reads.

export type SystemName = 'KELVA' | 'DORVAN' | 'ZAZIDU' | 'QUASOR';

/** An amount as text with two decimals, and a comma above 999. */
export type AmountText = string;

export interface InvoiceProfile {
  Id?: string;
  EmailBillTo?: string;
  PaymentMethod?: string;
  AutopayTokenID?: string | null;
  AutopayRequestHistory?: { Type?: string; Date?: string };
}

/** Where the bills of an account go, as the order system words it. */
export interface InvoiceAddress {
  ApartmentNumber?: string;
  OrbelFloorNo?: string;
  OrbelBuildingName?: string;
  Section?: string;
  StreetType?: string;
  StreetName?: string;
  City?: string;
  PostalCode?: string;
  State?: string;
}

/** Somebody with whom the owner shares an account. */
export interface LinkedPerson {
  acctId: string;
  id: string;
  nonOwnerName: string;
  relationship: string;
}

export interface BillingAccount {
  AccountNumber: string;
  EncryptedAccountNumber?: string;
  AccountId?: string;
  /** The nickname. */
  AccountLabel?: string;
  AccountStatus?: string;
  Status?: string;
  /** "Wireless" marks a wireless broadband account. */
  AccountType?: string;
  BillingName?: string;
  InvoiceProfileIntegration?: InvoiceProfile;
  /** Of an account linked from another owner: the id of the link. */
  Id?: string;
  /** Of an own account: the id of its nickname, once it has one. */
  Vid?: string;
  MobileNumber?: string;
  ApartmentNumber?: string;
  BuildingName?: string;
  FloorNumber?: string;
  Section?: string;
  StreetType?: string;
  StreetName?: string;
  PostalCode?: string;
  City?: string;
  State?: string;
  Country?: string;
  AddrId?: string;
  ListOfOrbelComInvoiceProfileIntegration?: InvoiceAddress[];
  LinkedAccount?: LinkedPerson[];
  ListOfServices?: ServiceAccount[];
}

/** A customer of one billing system with their billing accounts. */
export interface CustomerAccountAnswer {
  OrbelPrimaryCustomerIDType: string;
  OrbelCustomerIDNumber: string;
  SystemName: SystemName;
  Name: string;
  AccountNo: string;
  PreferredCustomerContactDetails?: { OrbelContactCellPhone?: string };
  OrbelContactCellPhone?: string;
  EncryptedAccountNo?: string;
  EncryptedCustomerIdNumber?: string;
  /** "Y" when there are closed accounts to ask for. */
  HasFinal?: 'Y' | 'N';
  BillingAccounts?: BillingAccount[] | null;
}

export interface AccountListResponse {
  CustomerAccounts: CustomerAccountAnswer[];
  CustomerAccountsNonOwner: CustomerAccountAnswer[];
  encryptedCustomerId?: string;
}

export interface Product {
  ProductName: string;
  /** A login, a number or, for a mobile line, a quota. Empty for none. */
  SerialNumber: string;
}

export interface SubscribedAddOn {
  Name: string;
  Code: string;
  /** "enabled" or "disabled"; null when it can't be switched here. */
  IsActivated: string | null;
  Description?: string;
  Price?: string;
}

export interface GroupMember {
  MemberServiceID: string;
  ProductName?: string;
  MemberSubscriberId: string;
  SubscribedAddOns: SubscribedAddOn[];
}

export interface Balance {
  Type: string;
  Value: { Name: string; UsedPercent: number; ExpDate: string; LeftBal: string; AcctResCode?: string }[];
}

export interface SubscribedDevice {
  DeviceName: string;
  DefaultImageURL: string;
  OfferingId: string;
  OfferingInstId: string;
  ContractEffDate: string;
  ContractExpDate: string;
}

/** One service of an account. */
export interface ServiceAccount {
  ServiceID: string;
  Status: string;
  Type?: string;
  NetworkType?: string;
  ProductName?: string;
  ProdPromName?: string;
  PrimaryOfferingName?: string;
  ProdCode?: string;
  ProductType?: string;
  StartDate?: string;
  ContractStartDate?: string | null;
  ContractEndDate?: string;
  /** The line pays nothing upfront for a device. */
  IsDeviceWaived?: boolean;
  SubscriberId?: string;
  ICCID?: string;
  IMSI?: string;
  BillingAccountId?: string;
  GroupId?: string;
  GroupOfferingId?: string;
  GroupMembers?: GroupMember[];
  Products?: Product[] | null;
  SubscribedAddOns?: SubscribedAddOn[] | null;
  SubscribedDeviceAddOn?: SubscribedDevice[] | null;
  AddOnBalanceList?: Balance[] | null;
  GroupAddOnBalanceList?: Balance[] | null;
  addressId?: string;
  UnitLot?: string;
  FloorNo?: string;
  BuildingName?: string;
  StreetType?: string;
  StreetName?: string;
  Section?: string;
  Postcode?: string;
  City?: string;
  State?: string;
  Country?: string;
  /** Added by the app: the request that names the account of this service. */
  ca?: ServicesRequest;
}

export interface Bill {
  BillNo: string;
  /** "YYYY-MM-DD", as all dates of bills. */
  BillDate: string;
  BillDueDate: string;
  TotalDue: AmountText;
  TotalCurrent: AmountText;
  /** Missing or "NA" while the document is being made. */
  URL?: string;
  AccountNo: string;
  InvoiceId?: string;
}

export interface Payment {
  /** "YYYY-MM-DD hh:mm:ss". */
  TransactionDatetime: string;
  PaymentAmount: AmountText;
  ReceiptNumber: string;
  AccountNo?: string;
  PaymentMode?: string;
}

export interface Purchase {
  PurchaseDate: string;
  TotalAmount: AmountText;
  ProductName?: string;
  /** The line that it was bought for. */
  MSISDN?: string;
  OriginalChargeAmount?: AmountText;
  DiscountAmount?: AmountText;
  /** Null when there is not even a receipt. */
  URL?: string | null;
}

/** The bills, payments and credit of one billing account. */
export interface BillingRecord {
  BillingHistory?: Bill[];
  /** The bills of a mobile account, as numbers. */
  BillingTrend?: { BillDate: string; TotalDue: number; TotalPaid: number }[];
  PaymentHistory?: Payment[];
  PurchaseHistory?: { SubscriberAndPurchaseDetails?: Purchase[] };
  CreditUtilization?: { AccountNo?: string; CreditLimit?: string; ExposurePct?: string; CreditUtilization?: string };
  LatestDueUnbilledUsage?: { OutstandingAmount?: AmountText; UnbilledAmount?: AmountText } | '';
}

/** Names an account to the older billing systems. */
export interface BillingRequest {
  BillingAccountNo: string;
  SystemName?: SystemName;
}

/** Names an account of the mobile system where its services are asked for. */
export interface MobileServicesRequest {
  billingAccountNo: string;
  billingAccountId?: string;
  systemName: SystemName;
  customerAccountNo: string;
  idType: string;
  idValue: string;
}

export type ServicesRequest = BillingRequest | MobileServicesRequest;

export interface ServicesResponse {
  ServiceAccount: ServiceAccount[] | null;
}

export interface FavouriteAccountEntry {
  accountLabel: string;
  billingAccountNo: string;
  encryptedBillingAccountNo?: string;
  systemName: SystemName;
  nonOwner: boolean;
  active?: boolean;
  /** The broadband login of a fibre account. */
  serviceId?: string;
}
