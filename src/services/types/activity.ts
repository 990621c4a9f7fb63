// What the back end says of a customer's orders, reports and requests. Any field of an answer may be missing.

import type { AddonServiceAddress } from '@/services/types/addOns';

/** Home order, mobile order, smart-device order, service request, technical report. */
export type ActivityKind = 'HOME' | 'MOBILE' | 'ORDER' | 'MOBILESR' | 'ORBELFORCE';

/** One entry of My Activity. */
export interface ActivityRecord {
  referenceNumber: string;
  category: ActivityKind;
  subCategory?: string;
  title?: string;
  status?: string;
  /** As "5 Mar 2024 9:05 PM". */
  dateCreated?: string;
  dateClosed?: string;
  accountNo?: string;
  billingAccountNo?: string;
  serviceId?: string;
  systemName?: string;
  siebelOrderStatus?: string;
  /** Somebody has to come. */
  truckRoll?: boolean;
  // Of home orders.
  orderId?: string;
  orderNumber?: string;
  orderType?: string;
  // Of smart-device orders.
  gavoRefNum?: string;
  gavoOrderNumber?: string;
  refNum?: string;
  // Of technical reports. The app adds the progress.
  caseTitle?: string;
  progressStatus?: TicketDetails;
}

export type ActivityQuery =
  | { category: 'HOME' | 'SMARTDEVICE' }
  | { category: 'ORBELFORCE'; systemName: string; accountNumber: string; billingAccountNo: string };

export type TicketQuery = Pick<ActivityRecord, 'referenceNumber' | 'category' | 'siebelOrderStatus' | 'systemName'> & {
  isTruckRoll?: boolean;
};

/** One step of an order or a report. Of a home order the description is HTML. */
export interface ReportStatus {
  title: string;
  description?: string;
  timestamp?: string;
}

/** Dates as "05 March 2024", times as "02:30 PM". */
export interface CaseDetails {
  appointmentDate?: string;
  appointmentTime?: string;
  appointmentEndTime?: string;
  /** The appointment that is still to be set. */
  deferredAppointmentDate?: string;
  deferredAppointmentTime?: string;
}

export interface TechnicianDetails {
  technicianName?: string;
  phoneNumber?: string;
  latitude?: number | string | null;
  longitude?: number | string | null;
  /** When they expect to arrive, or "-". */
  etta?: string;
}

/** How far a home order, a technical report or a service request is. */
export interface TicketDetails {
  ticketNumber?: string;
  ticketStatusDescription?: string;
  ticketCategory?: string;
  serviceId?: string;
  status?: string;
  /** The newest first. */
  reportStatus?: ReportStatus[] | null;
  caseDetails?: CaseDetails | null;
  technicianDetails?: TechnicianDetails | null;
  orbelforceTicketNotFoundFlag?: boolean;
  progressUpdateErrorFlag?: boolean;
  technicianDetailsErrorFlag?: boolean;
  // Of service requests. One that is still open was completed on "N/A".
  enquiryDetails?: {
    title?: string;
    description?: string;
    dateTimeCreated?: string;
    dateTimeCompleted?: string;
  } | null;
  serviceInformation?: { planName?: string; startDate?: string } | null;
}

export interface HomeOrderDetail {
  serviceInformation?: {
    planName?: string;
    serviceId?: string;
    /** Four lines. */
    serviceAddress?: string[] | null;
    /** A web page. */
    termAndCondition?: string;
    rnoRegion?: string;
  } | null;
  orderInformation?: { date?: string; time?: string } | null;
  productDetails?: {
    planName?: string;
    contractPeriod?: string;
    entertainment?: string;
    voice?: string;
    addonList?: string[] | null;
  } | null;
}

export interface ProgressUpdate {
  status: string;
  statusDescription?: string;
  date: string;
  time: string;
}

export interface SlotRequest {
  OrderNumber?: string;
  SystemName?: string;
  RNORegion: string;
}

/** Times as "03/12/2024 09:30:00", the month first. */
export interface AppointmentSlot {
  SlotStart: string;
  SlotEnd: string;
  AppointmentId: string | null;
}

export interface AppointmentUpdateRequest {
  SystemName: 'KELVA';
  OrderId?: string;
  OrderNumber?: string;
  Action: 'Change' | 'Ack' | 'Cancel';
  CurrentAppointmentDate: string;
  UpdateAppointmentInfo: Record<
    `${'Change' | 'Cancel'}${'Counter' | 'Reason' | 'Remark'}` | 'NewAppointmentId' | 'NewSlotStart' | 'NewSlotEnd',
    string
  >;
}

/** One line of a mobile order. */
export interface OrderLineStatus {
  MSISDN?: string;
  PlanName?: string;
  /** "P" and "S": a principal and a supplementary line that come from another operator. */
  lineType?: string;
  /** Which stages it goes through: 1 to 4. */
  Model?: number | string;
  lineStage?: string;
  lineStatus?: string;
  /** "Y" when the current stage failed. */
  StageError?: string;
  RejectDescription?: string | null;
  SettleAdvise?: string | null;
}

export interface MobileOrderStatus {
  CustomerName?: string;
  MobileNo?: string;
  /** "0.0" stands for none. */
  PaymentDetails?: Partial<
    Record<'PaymentAmount' | 'DevicePrice' | 'DepositAmount' | 'DeliveryFee', string | null>
  > | null;
  ServiceLineStatus?: OrderLineStatus[] | null;
  /** Without fields when the order is picked up at a store. */
  DeliveryInfo?: Partial<Record<`delivery${'Address1' | 'Address2' | 'City' | 'Postcode' | 'State'}`, string>> | null;
  /** One store. The date as "20240315" or empty, the time as "0930". */
  PickupInfoList?: Partial<
    Record<
      `SelfPick${'BranchName' | 'Address1' | 'Address2' | 'PostCode' | 'City' | 'State' | 'BusHour' | 'Date' | 'Time'}`,
      string
    >
  > | null;
  deliveryTrackingNo?: string | null;
  deliveryTrackingUrl?: string | null;
}

/** One event of a courier. The latest has the highest number. */
export interface DeliveryTrackingEntry {
  rowNo: number;
  trackingNo?: string;
  trackingStatus?: string;
  trackingDesc?: string;
  trackingDate?: string;
}

export interface DeviceDetail {
  deviceName?: string;
  /** In months, as is the next. */
  paymentPeriod?: number | string;
  warrantyPeriod?: number | string;
}

export interface OrderDeliveryDetail {
  rowNo?: number;
  deliveryPartnerOrderNo?: string;
  deliveryPartnerOrderDate?: string;
  /** The reference that the customer knows. */
  crmOrderId?: string;
  orderDate?: string;
  courierId?: string;
  courierName?: string;
  courierURL?: string;
  frontendOrderId?: string;
  code?: string;
}

export interface DeviceOrderStatus {
  deviceDetail: DeviceDetail;
  orderDeliveryDetail: OrderDeliveryDetail & { tracking: DeliveryTrackingEntry[] };
}

/** Who gets a smart device, and where. */
export interface DeviceRecipient {
  customerInfo: Partial<
    Record<'billingAccountNumber' | 'contactNo' | 'customerAccountNo' | 'email' | 'name' | 'serviceId', string>
  >;
  deliveryInfo: Partial<AddonServiceAddress>;
}
