/*
 * Keeps one entry for each sign-up in the customer's list of mobile orders. `track` builds the
 * entry anew from the saved lines, the profile and the chosen collection, and either overwrites
 * the one with the transaction's reference or adds it. Because of that it can be called after
 * every saved step without listing an order twice.
 */
import dayjs from 'dayjs';

import { type MobileOrder, toAmount, toDeliveryInfo } from '../activity/activities';
import type { RouteContext } from '../types';
import type { SignUpOrder } from './onSignUp';
import { type Collection, centsOf, type SignUpLine } from './signUp';

/** What the customer is told of a line at each stage. */
const stages = {
  DRAFT: 'Your order has not been submitted yet.',
  'PENDING PAYMENT': 'We are waiting for your payment.',
  'IN PROGRESS': 'We are preparing your order.',
};

/**
 * 'N' also decides the model below, where the other two letters count as ported in.
 */
const lineTypes = { new: 'N', planChange: 'N', principal: 'P', supplementary: 'S' };

/**
 * Only the first line names the order. A principal or supplementary line falls through to the last
 * title.
 */
function titleOf([first]: SignUpLine[]): string {
  if (first?.kind === 'new') return first.sku ? 'New line with a phone' : 'New mobile line';
  return first?.kind === 'planChange' ? 'Change to a device plan' : 'Switch to zelvo';
}

/**
 * Returns just the part that applies, to be spread over the empty defaults in `track`. Before a
 * choice is made both stay empty. A pick-up time of '14:00' is shown as '1400'.
 */
function collectionOf(collection?: Collection): MobileOrder['details'] {
  if (!collection) return {};
  if ('address' in collection) return { DeliveryInfo: toDeliveryInfo(collection.address) };
  const { BranchName, BranchAddress, BranchOpeningHours } = collection.branch;
  const PickupInfoList = {
    SelfPickBranchName: BranchName,
    SelfPickAddress1: BranchAddress.Address1,
    SelfPickAddress2: BranchAddress.Address2,
    SelfPickPostCode: BranchAddress.Postcode,
    SelfPickCity: BranchAddress.City,
    SelfPickState: BranchAddress.State,
    SelfPickBusHour: BranchOpeningHours,
    SelfPickDate: collection.date,
    SelfPickTime: collection.time.replace(':', ''),
  };
  return { PickupInfoList };
}

/** Shows a sign-up in My Activity as it stands now. */
export function track(order: SignUpOrder, lineStage: keyof typeof stages, { person, operator }: RouteContext): void {
  const { transaction, checkout, signUp } = order;
  const { lines, collection } = signUp;
  // Without a collection the order counts as delivered, so a draft may change its model once a
  // branch is chosen.
  const isPickedUp = collection !== undefined && 'branch' in collection;
  // A line that is not ported in gets model 1 when picked up and 2 when delivered; a ported one
  // gets 3 or 4. The payment amount leaves out the deposit, which has a field of its own: RM50
  // upfront and a deposit of RM100 are shown as 50 and 100, though 150 is due.
  const shown = {
    title: titleOf(lines),
    lines: lines.map(({ kind, number, plan }) => ({
      MSISDN: number,
      PlanName: plan.DisplayName,
      lineType: lineTypes[kind],
      // The models differ by whether a line is delivered, and whether it is ported in.
      Model: (isPickedUp ? 1 : 2) + (lineTypes[kind] === 'N' ? 0 : 2),
      lineStage,
      lineStatus: stages[lineStage],
      StageError: 'N',
    })),
    details: {
      CustomerName: checkout.profile?.PersonalDetails.CustomerName ?? person.claims.name,
      MobileNo: checkout.profile?.PersonalDetails.ContactMobileNumber ?? person.claims.phone,
      PaymentDetails: {
        PaymentAmount: toAmount(centsOf(lines, 'upfrontCents', 'deviceCents')),
        DevicePrice: toAmount(centsOf(lines, 'deviceCents')),
        DepositAmount: toAmount(centsOf(lines, 'depositCents')),
        DeliveryFee: toAmount(0),
      },
      DeliveryInfo: {},
      PickupInfoList: {},
      ...collectionOf(collection),
    },
  };
  const { mobileOrders } = operator.activities;
  const listed = mobileOrders.find(({ reference }) => reference === transaction.id);
  // Overwriting in place keeps the person, the reference and the creation time, while lines and
  // details are replaced whole, so nothing of an earlier cart or delivery remains.
  if (listed) Object.assign(listed, shown);
  else mobileOrders.push({ person: person.id, reference: transaction.id, created: dayjs(), ...shown });
}
