import dayjs, { type Dayjs } from 'dayjs';

import type {
  DeliveryTrackingEntry,
  DeviceDetail,
  MobileOrderStatus,
  OrderLineStatus,
  TechnicianDetails,
} from '@/services/types/activity';
import type { Account, Address } from '../accounts/accounts';
import { plainAmount } from '../core/money';

/** Something that a customer has ordered, reported or asked. */
interface Activity {
  /** The id of the demo person. */
  person: string;
  reference: string;
  created: Dayjs;
  closed?: Dayjs;
}

export interface Step {
  title: string;
  /** Of a home order it is HTML. */
  description: string;
  at: Dayjs;
}

/** When somebody comes. */
export interface Visit {
  start: Dayjs;
  end: Dayjs;
}

export interface HomeOrder extends Activity {
  /** The order system gives it once it has taken the order over. */
  orderId?: string;
  orderNumber: string;
  type: string;
  plan: string;
  address: Address;
  serviceId?: string;
  addOns: string[];
  /** A TV pack and a call plan that were chosen beside the plan. */
  entertainment?: string;
  voice?: string;
  /** The newest first: its title is the status of the order. */
  steps: Step[];
  appointment?: Visit;
  /** The appointment that was given up, while no other is set. */
  deferred?: Visit;
  /** How often the appointment was changed or cancelled. */
  changes: number;
  technician?: TechnicianDetails;
}

export interface MobileOrder extends Activity {
  title: string;
  lines: OrderLineStatus[];
  /** What is paid, and how it gets to the customer. */
  details: Omit<MobileOrderStatus, 'ServiceLineStatus'>;
}

export interface DeviceOrder extends Activity {
  /** By which the system of add-ons knows it. */
  orderNumber: string;
  /** The reference that the customer was told. */
  crmOrderId: string;
  device: DeviceDetail;
  courier: { name: string; page?: string };
  tracking: DeliveryTrackingEntry[];
}

export interface Report extends Activity {
  account: Account;
  title: string;
  /** The newest first. */
  steps: Step[];
  appointment?: Visit;
  technician?: TechnicianDetails;
  /** What goes wrong when the field force is asked about it. */
  trouble?: 'notFound' | 'noProgress';
}

export interface ServiceRequest extends Activity {
  title: string;
  topic: string;
  description: string;
  status: 'Open' | 'Resolved' | 'Approved' | 'Rejected';
  line: string;
  plan: string;
}

/** All that My Activity shows. Whatever takes an order adds it to its list. */
export interface Activities {
  homeOrders: HomeOrder[];
  mobileOrders: MobileOrder[];
  deviceOrders: DeviceOrder[];
  reports: Report[];
  serviceRequests: ServiceRequest[];
}

export const ownedBy = <Item extends Activity>(person: { id: string }, items: Item[]) =>
  items.filter((item) => item.person === person.id);

export const statusOf = ({ steps }: { steps: Step[] }) => steps[0]?.title ?? '';

/** An amount as the mobile system writes it. */
export const toAmount = (cents: number) => (cents === 0 ? '0.0' : plainAmount(cents));

/** The lines of an address on file end in one, and My Activity adds its own. */
const withoutComma = (line?: string) => line?.replace(/,\s*$/, '');

/** Where a mobile order goes, from the address that its checkout saved. */
export const toDeliveryInfo = (
  address: Partial<Record<`Delivery${'Address1' | 'Address2' | 'City' | 'Postcode' | 'State'}`, string>>,
): MobileOrderStatus['DeliveryInfo'] => ({
  deliveryAddress1: withoutComma(address.DeliveryAddress1),
  deliveryAddress2: withoutComma(address.DeliveryAddress2),
  deliveryCity: address.DeliveryCity,
  deliveryPostcode: address.DeliveryPostcode,
  deliveryState: address.DeliveryState,
});

/** A moment of the working day, some days ago. What happens today has just happened. */
export const daysAgo = (days: number, hour = 10) =>
  days === 0
    ? dayjs()
    : dayjs()
        .subtract(days, 'day')
        .hour(hour)
        .minute((days * 7 + hour) % 60);

/** What the customer is told of each status of a home order. */
const homeSteps = {
  'Order Submitted': '<p>We have received your order.</p>',
  'Order Processing':
    '<p>We are working on your order. Your <a href="dodirad://inbox">inbox</a> has all news of it.</p>',
  'To Set Appointment': '<p>Please choose a day for your installation.</p>',
  'To Confirm Appointment': '<p>We have proposed a day for your installation. Please <b>confirm</b> it.</p>',
  'Installation Scheduled': '<p>Your installation is booked. Somebody over 18 has to be at home.</p>',
  'To Confirm Postpone': '<p>The way to your home is blocked by building work. May we come on another day?</p>',
  Postponed: '<p>Your installation has been postponed.</p>',
  'On the way': '<p>Our technician is on the way to you.</p>',
  Activated: '<p>Your service is ready. Enjoy!</p>',
  Cancelled: '<p>Your order has been cancelled at your wish.</p>',
};

export type HomeStatus = keyof typeof homeSteps;

export const homeStep = (title: HomeStatus, at = dayjs()): Step => ({ title, description: homeSteps[title], at });

/** A home order that has just come in: what is not said of it is as usual. */
export const homeOrder = (
  order: Pick<HomeOrder, 'person' | 'reference' | 'plan' | 'address'> & Partial<HomeOrder>,
): HomeOrder => ({
  orderId: `1-${order.reference}`,
  orderNumber: `1-9${order.reference.replace(/\D/g, '').padStart(9, '0')}`,
  type: 'New Install',
  created: dayjs(),
  addOns: [],
  steps: [homeStep('Order Submitted', order.created)],
  changes: 0,
  ...order,
});

/** The change of plan that is under way on an account. */
export const changeOfPlan = (account: Account, reference: string, plan: string, created = dayjs()) =>
  homeOrder({
    person: account.customer.person ?? '',
    reference,
    created,
    plan,
    type: 'Change Plan',
    address: account.address,
    serviceId: account.services[0]?.ServiceID,
    steps: [homeStep('Order Processing', created), homeStep('Order Submitted', created)],
  });
