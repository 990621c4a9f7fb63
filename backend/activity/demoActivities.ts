/*
 * Builds the activity a demo customer starts with: home, mobile and device orders, fault reports
 * and service requests. Dates are counted back from the moment of the call, so the data keeps its
 * age whenever the program starts. The accounts passed in decide which reports exist, and the site
 * function turns paths into links for mobile and device orders.
 */
import dayjs from 'dayjs';

import type { Account } from '../accounts/accounts';
import type { AtSite } from '../core/sitePages';
import { type Activities, daysAgo, type Report, type ServiceRequest } from './activities';
import { demoHomeOrders } from './demoHomeOrders';
import { demoDeviceOrders, demoMobileOrders } from './demoOrders';
import { visitOn } from './slots';

/**
 * The keys double as the titles of the steps, and the type of a report's path is taken from them,
 * so a new step needs its text here first.
 */
const reportSteps = {
  Created: 'We have received your report.',
  'Case Assigned': 'A technician has taken your case.',
  'On the way': 'Our technician is on the way to you.',
  'Ticket closed': 'The fault has been mended.',
  Cancelled: 'Your report has been cancelled.',
};

function demoReports(accounts: Account[]): Report[] {
  // Gives a list of one report or none, so that the callers can spread it and a missing account
  // leaves no gap.
  const report = (
    reference: string,
    number: string,
    title: string,
    days: number,
    path: (keyof typeof reportSteps)[],
    more: Partial<Report> = {},
  ): Report[] => {
    const account = accounts.find((held) => held.number === number);
    // Each step falls one day after the one before, and the list is turned round to put the newest
    // first. TR6002 with 20 days gets the arguments (20, 10), (19, 11) and (18, 12), and its
    // closing date repeats the last pair. A path with more steps than days would count below zero.
    const steps = (['Created', ...path] as const)
      .map((step, count) => ({ title: step, description: reportSteps[step], at: daysAgo(days - count, 10 + count) }))
      .reverse();
    return account ? [{ person: 'aina', reference, account, title, created: daysAgo(days), steps, ...more }] : [];
  };
  return [
    ...report('TR6001', '1000100001', 'No internet connection', 2, ['Case Assigned', 'On the way'], {
      appointment: visitOn(dayjs(), 'noon'),
      technician: {
        technicianName: 'Suresh Nair',
        phoneNumber: '0195550177',
        latitude: 3.1179,
        longitude: 101.6356,
        etta: '12:40 PM',
      },
    }),
    ...report('TR6002', '1000100001', 'Slow Wi-Fi upstairs', 20, ['Case Assigned', 'Ticket closed'], {
      closed: daysAgo(18, 12),
      technician: { technicianName: 'Lim Wei Jie' },
    }),
    ...report('TR6003', '2000200001', 'No dial tone', 33, ['Cancelled'], { closed: daysAgo(32, 11) }),
    ...report('TR6004', '2000200001', 'Crackling on the line', 50, [], { trouble: 'notFound' }),
    ...report('TR6005', '1000100001', 'TV picture freezes', 8, [], { trouble: 'noProgress' }),
  ];
}

const ofAina = { person: 'aina', line: '0123456789', plan: 'zelvo Mobile 99' };

const demoServiceRequests = (): ServiceRequest[] => [
  {
    ...ofAina,
    reference: 'SR7001',
    created: daysAgo(15, 13),
    topic: 'Network',
    title: 'Weak signal at the office',
    description: 'Calls drop in the meeting rooms on the twelfth floor.',
    status: 'Open',
  },
  {
    ...ofAina,
    reference: 'SR7002',
    created: daysAgo(25, 13),
    closed: daysAgo(22, 15),
    topic: 'Billing',
    title: 'Refund of a roaming pass',
    description: 'The pass was charged twice on the same day.',
    status: 'Approved',
  },
];

/**
 * Every call makes new lists with new dates, so two callers share no order or report.
 */
export const makeActivities = (accounts: Account[], atSite: AtSite): Activities => ({
  homeOrders: demoHomeOrders(accounts),
  mobileOrders: demoMobileOrders(atSite),
  deviceOrders: demoDeviceOrders(atSite),
  reports: demoReports(accounts),
  serviceRequests: demoServiceRequests(),
});
