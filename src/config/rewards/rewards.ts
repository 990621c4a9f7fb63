/** A bill rebate of RM 1 costs as much, and so does one unit of whatever is redeemed in steps. */
export const POINTS_PER_UNIT = 100;

/** The tabs of the rewards screen, and the same two under the titles that they have for deals. */
export const rewardsTabs = [
  { key: 'allRewards', title: 'My Tier & Benefit' },
  { key: 'myRewards', title: 'My Vouchers' },
];

export const dealsTabs = [
  { key: 'allRewards', title: 'Overview' },
  { key: 'myRewards', title: 'My Rewards' },
];

export const pointHistoryTabs = [
  { key: 'earned', title: 'EARNED' },
  { key: 'redeemed', title: 'REDEEMED' },
  { key: 'expiring', title: 'EXPIRING' },
];

/** The app's own two categories: they stand before those of the platform. */
export const ownCategories = [
  { id: 0, name: 'All', sortType: 'asc' },
  { id: 0, name: 'Favourite Picks', sortType: 'asc' },
] as const;

export const voucherFilters = [
  { id: 1, label: 'All', value: 'all' },
  { id: 2, label: 'Unused Voucher', value: 'new' },
  { id: 3, label: 'Used Voucher', value: 'used' },
] as const;

export type VoucherFilter = (typeof voucherFilters)[number];

export interface RedeemedDialog {
  /** `{name}` stands for what was redeemed. */
  body: string;
  button: string;
  leadsTo?: 'rating' | 'vouchers';
}

const rating = { button: 'Enjoying App? Rate now', leadsTo: 'rating' } as const;

/** What follows a redemption of a flow that the app does not know. */
export const otherRedeemedDialog: RedeemedDialog = {
  body: 'Your voucher is now ready to be used. Click on the button below to view all your vouchers',
  button: 'VIEW MY VOUCHERS',
};

/** What follows a redemption, by its flow. */
export const redeemedDialogs = new Map<string | undefined, RedeemedDialog>([
  ['account', { body: 'Your bill rebate has been redeemed.', ...rating }],
  ['multiple', { body: 'Donated to {name}', ...rating }],
  ['default', { ...otherRedeemedDialog, leadsTo: 'vouchers' }],
  ['download', { ...otherRedeemedDialog, leadsTo: 'vouchers' }],
]);

/** What points are good for. */
export const programmeTiles = [
  { glyph: 'ionic:receipt-outline', text: 'Save on your zelvo bill with point rebates' },
  { glyph: 'ionic:film-outline', text: 'Enjoy free movie with  VOD vouchers on Cinevo Plus' },
  { glyph: 'ionic:heart-outline', text: 'Contribute to world healing by turning your points into monetory donation' },
  { glyph: 'ionic:shirt-outline', text: 'Spread the joy with Orbel and zelvo Merchandises' },
  { glyph: 'ionic:pricetags-outline', text: 'Get discounts and rebates vouchers for use at zelvo partners' },
] as const;
