/** What the operator owes a customer whose service was not restored within 24 hours. */
export interface Rebate {
  referenceNumber: string | number;
  /** The billing account that it goes to. */
  accountNo: string;
  ServiceId: string;
  /** May hold line breaks. */
  description: string;
  /** Empty or null when it has no end. */
  expiredDate: string | null;
}

export interface RebateClaim {
  billAcctNo: string;
  ttNumber: Rebate['referenceNumber'];
  serviceId: string;
}
