/*
 * Builds the demo mobile orders and device orders in the field names of the services that report
 * them. Small builders fill in what the orders have in common, and each order then overrides what
 * makes it different. Links go through the site function passed in, and dates are counted from the
 * moment of the call.
 */
import dayjs from 'dayjs';

import type { OrderLineStatus } from '@/services/types/activity';
import type { AtSite } from '../core/sitePages';
import { type DeviceOrder, daysAgo, type MobileOrder } from './activities';

/**
 * The extra fields come last, so they can replace the defaults for the line type and the stage
 * error as well as add new ones. The rejected line in MO4003 does both: it changes the two
 * defaults and adds a reason and advice.
 */
const line = (
  MSISDN: string,
  PlanName: string,
  Model: number,
  lineStage: string,
  lineStatus: string,
  more: OrderLineStatus = {},
): OrderLineStatus => ({ MSISDN, PlanName, Model, lineStage, lineStatus, lineType: 'N', StageError: 'N', ...more });

/**
 * Amounts are strings and nothing is added up here: the payment has to be given in full. With one
 * argument, as in MO4001, the other three amounts are '0.0'. The result is wrapped in its own key
 * so that it can be spread into the details of an order.
 */
const amounts = (PaymentAmount: string, DevicePrice = '0.0', DepositAmount = '0.0', DeliveryFee = '0.0') => ({
  PaymentDetails: { PaymentAmount, DevicePrice, DepositAmount, DeliveryFee },
});

/**
 * The details are merged at the top level only. MO4004 passes an empty DeliveryInfo, which
 * replaces the whole default address instead of being merged with it, and so leaves only the
 * pick-up. A partial address would lose its other fields in the same way.
 */
const mobileOrder = (
  reference: string,
  title: string,
  days: number,
  lines: OrderLineStatus[],
  details: MobileOrder['details'],
): MobileOrder => ({
  person: 'aina',
  reference,
  title,
  created: daysAgo(days, 16),
  lines,
  details: {
    CustomerName: 'Aina binti Rahman',
    MobileNo: '0123456789',
    DeliveryInfo: {
      deliveryAddress1: 'B-11-02, Residensi Sastria',
      deliveryAddress2: 'Jalan Kenanga, Seksyen 13',
      deliveryCity: 'Petaling Jaya',
      deliveryPostcode: '46200',
      deliveryState: 'Selangor',
    },
    PickupInfoList: {},
    ...details,
  },
});

/** A draft, a line of every model, a pick-up at a store and a rejection. */
export const demoMobileOrders = (atSite: AtSite): MobileOrder[] => [
  mobileOrder(
    'MO4001',
    'New mobile line',
    12,
    [line('01155500101', 'zelvo Mobile 39', 2, 'DRAFT', 'Your order has not been submitted yet.')],
    amounts('39.0'),
  ),
  mobileOrder(
    'MO4002',
    'New line with a phone',
    14,
    [line('01155500102', 'zelvo Mobile 99', 2, 'PENDING DELIVERY', 'Your parcel has left our warehouse.')],
    {
      ...amounts('500.0', '299.0', '0.0', '10.6'),
      deliveryTrackingNo: 'EP410277365MY',
      deliveryTrackingUrl: atSite('/sites/default/files/courier/EP410277365MY.pdf'),
    },
  ),
  mobileOrder(
    'MO4003',
    'Switch to zelvo',
    16,
    [
      line('0167700231', 'zelvo Mobile 69', 4, 'PORT IN', 'We are waiting for your old operator.', { lineType: 'P' }),
      line('0167700232', 'zelvo Mobile 39', 4, 'PORT IN REJECTED', 'Your old operator has said no.', {
        lineType: 'S',
        StageError: 'Y',
        RejectDescription: 'There is an unpaid bill on this number.',
        SettleAdvise: 'Please pay it at your old operator, then chat with us.',
      }),
    ],
    amounts('108.0', '0.0', '300.0', '8.0'),
  ),
  mobileOrder(
    'MO4004',
    'Switch to zelvo at a store',
    18,
    [line('0178800455', 'zelvo Mobile 69', 3, 'IN PROGRESS', 'Your SIM card is waiting for you.', { lineType: 'P' })],
    {
      ...amounts('69.0'),
      DeliveryInfo: {},
      PickupInfoList: {
        SelfPickBranchName: 'zelvo Store Damansara',
        SelfPickAddress1: 'Lot G-12, Pusat Dagangan Seri',
        SelfPickAddress2: 'Jalan SS 21/39',
        SelfPickPostCode: '47400',
        SelfPickCity: 'Petaling Jaya',
        SelfPickState: 'Selangor',
        SelfPickBusHour: 'Monday to Saturday, 9:30 am - 6:00 pm',
        SelfPickDate: dayjs().add(2, 'day').format('YYYYMMDD'),
        SelfPickTime: '0930',
      },
    },
  ),
  mobileOrder(
    'MO4005',
    'SIM card replacement',
    45,
    [line('0123456701', 'Change SIM Card', 1, 'COMPLETED', 'Your new SIM card is active.')],
    amounts('10.6'),
  ),
];

/**
 * The order counts: a parcel has the first so many of these events, so a new event belongs at its
 * place in time. Here the oldest stays first, unlike the steps of home orders.
 */
const journey = [
  ['Created', 'The sender has announced your parcel.'],
  ['Submitted', 'Your parcel has arrived at our depot in Shah Alam.'],
  ['In Transit', 'Your parcel is out for delivery.'],
  ['Unsuccessful Attempt 1', 'Nobody was at home.'],
  ['Delivered', 'Received by Aina.'],
] as const;

/** One with the first event of its courier, and one with all five. */
export function demoDeviceOrders(atSite: AtSite): DeviceOrder[] {
  // One number makes every id of the order: 5001 gives 1-SD5001, GV5001 and SD5001. The first
  // event falls a day after the order and each further one a day later. Order 5002 is 30 days old,
  // so its five events run from 29 to 25 days ago.
  const order = (number: number, deviceName: string, days: number, events: number, months: number): DeviceOrder => {
    // The same number names the courier's document and stands in each tracking row, so the two
    // agree.
    const trackingNo = `CX88${number}MY`;
    return {
      person: 'aina',
      reference: `1-SD${number}`,
      orderNumber: `GV${number}`,
      crmOrderId: `SD${number}`,
      created: daysAgo(days, 20),
      device: { deviceName, paymentPeriod: months, warrantyPeriod: 12 },
      courier: { name: 'Cepat Express', page: atSite(`/sites/default/files/courier/${trackingNo}.pdf`) },
      tracking: journey.slice(0, events).map(([trackingStatus, trackingDesc], row) => ({
        rowNo: row + 1,
        trackingNo,
        trackingStatus,
        trackingDesc,
        trackingDate: daysAgo(days - row - 1, 9 + row).format('DD MMM YYYY hh:mm A'),
      })),
    };
  };
  // Asking for more events than the journey holds would add no rows, since the slice stops at its
  // end.
  return [order(5001, 'Orbel Tab 11', 13, 1, 24), order(5002, 'Smart TV 43', 30, 5, 36)];
}
