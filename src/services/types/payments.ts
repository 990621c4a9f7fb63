// What goes to the payment services and what they answer. Their answers are plain records, without an envelope.

/** One account of a payment. Amounts are in ringgit. */
export interface PaymentBilling {
  /** Empty when the account has no bill yet, or is somebody else's. An order names none. */
  billNo?: string;
  billingAccountNo: string;
  amount: string | number;
  priceBeforeTax: '';
  taxAmount: '';
}

/** The body that creates a payment of bills, or of an existing customer's order. */
export interface CreateDetailsRequest {
  /** "1" names Vemu, "2" iPay88; the path decides. */
  paymentMethod: '1' | '2';
  isMobile: false;
  /** Where the gateway sends the customer back to. */
  URL: string;
  billings: PaymentBilling[];
  payerEmail?: string;
  source?: string;
  systemName?: string;
  mobileNo?: string;
  orderTrxRefId?: string;
  revenueCode?: string;
}

export interface RoamingDepositRequest {
  paymentMethod: '';
  URL: string;
  systemName: string;
  source: string;
  mobileNo: string;
  revenueCode: number;
  billings: [{ billingAccountNo: string; amount: string }];
}

export interface SignUpPaymentRequest {
  URL: string;
  orderTrxRefId?: string | null;
  IdValue?: string | null;
  AccountCode?: string | null;
  RevenueCode: number;
}

/** What the back end has prepared for the page of the operator's own gateway. */
export interface VemuDetails {
  VEMU_URL: string;
  MERCHANT_TRANID: string;
  AMOUNT?: string;
  /** Its double quotes arrive as "&quot;". */
  CHILD_TRANSACTION?: string;
  CURRENCYCODE?: string;
  CUSTEMAIL?: string;
  CUSTNAME?: string;
  DESCRIPTION?: string;
  LANG?: string;
  MERCHANTID?: string;
  RETURN_URL?: string;
  SIGNATURE?: string;
  TOTAL_CHILD_TRANSACTION?: string;
  PYMT_IND?: string;
  PYMT_CRITERIA?: string;
}

/** The same for the outside card gateway. */
export interface Ipay88Details {
  paymentUrl: string;
  refNo: string;
  merchantCode?: string;
  paymentId?: string;
  amountMoney?: string;
  currency?: string;
  prodDesc?: string;
  userName?: string;
  userEmail?: string;
  userContact?: string;
  remark?: string;
  lang?: string;
  signature?: string;
  /** Where the gateway posts its result. */
  responseUrl?: string;
  backendUrl?: string;
  actionType?: string;
  tokenId?: string;
}

export type CreateDetails = VemuDetails | Ipay88Details;

/** How a payment stands. */
export interface PaymentStatus {
  /** "SUCCESSFUL", "UNSUCCESSFUL" or "PENDING"; anything else is no result yet. */
  status?: string;
  /** As the gateway names it; "18" is the e-wallet. */
  payment_method?: string | null;
  paid_amount?: string | number;
  /** The number of the receipt. */
  transaction_no?: string;
  /** Of the payer. */
  customer_name?: string;
  /** "DD-MM-YYYY HH:mm:ss". */
  payment_date?: string;
  account?: string | null;
  /** In place of `account`, when several were paid. */
  accountDetails?: { account: string; amount: string | number }[];
  /** Of the bank or the gateway. */
  ref_no?: string | null;
}

export interface PayForAnyoneHistoryEntry {
  uniqueTrxId: string;
  transactionDate: string;
  amount: string;
  referenceNo: string;
  accountNo: string;
}
