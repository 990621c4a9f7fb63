/*
 * Builds the demo home orders, each from a reference, a plan, an age in days and the statuses it
 * has passed through. The steps and their dates follow from the age and the path, while
 * appointments are set relative to today. Accounts with an open order add their change of plan at
 * the end of the list.
 */
import dayjs from 'dayjs';

import type { Account } from '../accounts/accounts';
import { condominium, shop, terrace } from '../accounts/newAccount';
import { changeOfPlan, daysAgo, type HomeOrder, type HomeStatus, homeOrder, homeStep } from './activities';
import { visitOn, workingDay } from './slots';

/** An order of some days ago that has taken a step on each day since, the oldest first. */
function placed(reference: string, plan: string, days: number, path: HomeStatus[], more: Partial<HomeOrder> = {}) {
  // The first status is put in here, so a path names only what came after it and may be empty, as
  // for HO3008.
  const statuses: HomeStatus[] = ['Order Submitted', ...path];
  // The position of a status moves its day forward and its second argument up. HO3009 with 40 days
  // and five statuses ends at (36, 14), the same pair as its closing date, so the two must be
  // changed together. HO3005 with 3 days and four statuses ends today, and one more status would
  // lie in the future.
  const steps = statuses.map((status, step) => homeStep(status, daysAgo(days - step, 10 + step))).reverse();
  // The extra fields are spread last and win over the defaults: HO3021 replaces both the person
  // and the address this way.
  return homeOrder({ person: 'aina', reference, plan, address: condominium, created: daysAgo(days), steps, ...more });
}

/**
 * Shared by several orders. It stays unchanged because the path is copied into a new array before
 * the steps are made and reversed.
 */
const scheduled: HomeStatus[] = ['Order Processing', 'Installation Scheduled'];

/** An order in every status that offers something, and in some that don't. */
export const demoHomeOrders = (accounts: Account[]): HomeOrder[] => [
  placed('HO3001', 'zelvo Home 500Mbps', 3, ['Order Processing', 'To Confirm Appointment'], {
    appointment: visitOn(workingDay(6), 'morning'),
    addOns: ['Mesh Wi-Fi', 'Plus Box'],
  }),
  placed('HO3002', 'zelvo Home 1Gbps', 4, scheduled, {
    address: terrace,
    appointment: visitOn(workingDay(14), 'afternoon'),
  }),
  placed('HO3003', 'zelvo Home 300Mbps', 5, ['Order Processing', 'To Set Appointment'], {
    deferred: visitOn(workingDay(9), 'noon'),
  }),
  // Too near to be changed.
  placed('HO3004', 'zelvo Home 100Mbps', 6, scheduled, { appointment: visitOn(dayjs().add(1, 'day'), 'morning') }),
  placed('HO3005', 'zelvo Home 800Mbps', 3, [...scheduled, 'On the way'], {
    type: 'Relocation',
    serviceId: 'aina.studio@zelvo',
    appointment: visitOn(dayjs(), 'afternoon'),
    technician: {
      technicianName: 'Azman bin Yusof',
      phoneNumber: '+60 19-555 0142',
      latitude: 3.1128,
      longitude: 101.6412,
      etta: '03:45 PM',
    },
  }),
  placed('HO3006', 'zelvo Home 2Gbps', 8, [...scheduled, 'To Confirm Postpone'], {
    appointment: visitOn(workingDay(3), 'noon'),
  }),
  placed('HO3007', 'zelvo Home 30Mbps', 9, [...scheduled, 'To Confirm Postpone', 'Postponed'], { address: terrace }),
  placed('HO3008', 'zelvo Home 100Mbps with TV', 10, [], { orderId: undefined }),
  placed('HO3009', 'zelvo Home 300Mbps with TV', 40, [...scheduled, 'On the way', 'Activated'], {
    closed: daysAgo(36, 14),
    serviceId: 'aina.rahman@zelvo',
    addOns: ['Plus Box'],
    technician: { technicianName: 'Lim Wei Jie' },
  }),
  placed('HO3010', 'zelvo Air 79', 60, ['Order Processing', 'Cancelled'], { closed: daysAgo(58, 12) }),
  placed('HO3021', 'zelvo Biz 800Mbps', 4, ['Order Processing', 'To Confirm Appointment'], {
    person: 'maju',
    address: shop,
    appointment: visitOn(workingDay(8), 'noon'),
  }),
  ...accounts.flatMap((account) =>
    account.openOrder ? changeOfPlan(account, account.openOrder, 'zelvo Home 300Mbps Plus', daysAgo(11)) : [],
  ),
];
