/*
 * Writes the personal report that the app shows as a series of pages. The app first asks whether
 * there is a report and receives the ids of its pages in order, then fetches each page by its id.
 * The texts are made from the member at the time of the call, so they follow the current points
 * and vouchers.
 */
import dayjs from 'dayjs';
import type { ReportEligibility, ReportPage } from '@/services/types/rewards';
import { ok, plain, refuse } from '../core/answers';
import type { Look } from '../core/pictures/pictures';
import { pictureOf } from '../core/pictures/pictures';
import type { Routes } from '../types';
import { type Member, onMember } from './members';
import { atPlatform, platformPicture } from './platformPages';

/**
 * Groups the digits: 12345 becomes 12,345.
 */
const count = (number: number) => number.toLocaleString('en');

/** One page for each kind of call to action. */
const pages: Record<string, (member: Member) => ReportPage & { look: Look }> = {
  // The keys are the page ids that `getReportEligibility` hands out. `look` names the picture
  // behind the page and is not sent itself.
  1: ({ tier }) => ({
    look: 'night-gem',
    position1: '<p>What a half-year! You are a</p>',
    position2: `<h1>${tier} member</h1>`,
    position3: '<p>Thank you for staying with us.</p>',
    buttonAttribute: [{ purpose: 'overview', label: 'See my benefits', itemId: -1 }],
  }),
  // A hundred points are one Ringgit, so 12345 points read RM 123.45. The button leads to item 11,
  // which has to remain the Bill Rebate in the catalogue.
  2: ({ points }) => ({
    look: 'blue-bill',
    position1: '<p>You have collected</p>',
    position2: `<h1>${count(points)} points</h1>`,
    position3: `<p>They are worth <b>RM ${(points / 100).toFixed(2)}</b> off a bill.</p>`,
    buttonAttribute: [{ purpose: 'rebate', label: 'Get a bill rebate', itemId: 11 }],
  }),
  // Counts the whole list, used and archived vouchers included.
  3: ({ vouchers }) => ({
    look: 'peach-gift',
    backgroundColor: '#ffffff',
    position1: `<h1>${vouchers.length} vouchers</h1>`,
    position2: '<p>From coffee to cinema: you made the most of your points.</p>',
    buttonAttribute: [{ purpose: 'Vouchers', label: 'Find the next one' }],
  }),
  4: () => ({
    look: 'orange-friends',
    position1: '<h1>Enjoying the app?</h1>',
    position2: '<p>Tell us with one tap.</p>',
    buttonAttribute: [{ purpose: 'survey' }],
  }),
};

/** The personal report, which members get who have redeemed something. */
export const reportRoutes: Routes = {
  getReportEligibility: onMember(({ transactions }, { operator }) => {
    // Any transaction counts, be it redeemed, earned or expired. Without one the answer is still a
    // success, with an empty banner and no pages.
    const hasReport = transactions.length > 0;
    // The order of `bannerIds` is the order of the report and differs from that of the keys. Each
    // id needs an entry in `pages`, or fetching it ends in 404.
    return ok({
      bannerUrl: hasReport ? operator.atSite(pictureOf('banner-report')) : '',
      bannerIds: hasReport ? [3, 1, 2, 4] : [],
      reportDateRange: `${dayjs().subtract(6, 'month').format('MMMM YYYY')} to ${dayjs().format('MMMM YYYY')}`,
    } satisfies ReportEligibility);
  }),

  getPersonalizedReward: onMember((member, { query, operator }) => {
    // The id arrives as text. Something that isn't a number becomes NaN, for which there is no
    // page.
    const write = pages[Number(query.pageId)];
    if (!write) return refuse(404, 'No such page');
    // Takes `look` out of the record, as only the address of the finished picture belongs in the
    // answer.
    const { look, ...page } = write(member);
    return plain({
      ...page,
      background: atPlatform(operator.atSite, platformPicture('story', look)),
    } satisfies ReportPage);
  }),
};
