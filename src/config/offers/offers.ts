import type { namedEvents } from '@/config/analytics/engagementEvents';
import type { EventId } from '@/config/analytics/events';

/** The screen that a tap on a special offer opens, by the category of its campaign. */
export const offerRoutes = {
  MESH: 'SpecialOffer',
  ZPB: 'SpecialOffer',
  ZPBRM0: 'SpecialOffer',
  SMARTDEVICE: 'SpecialOffer',
  SMARTHOME: 'SpecialOffer',
  '5G': 'Account',
  CROSSCAMPAIGN: 'PlanDetails',
  OSTRADEVICEBUNDLE: 'PlanList',
  'TV PACKS': 'HomeServices',
} as const;

/** The mobile plans that offers are about. */
export const offeredPlans = {
  PlanDetails: { productCode: 'LBSP0C12UQ00HA' },
  PlanList: { planType: 'Device Plan' },
};

export type OfferCategory = keyof typeof offerRoutes;

/** The categories that open from one place, and how analytics and the engagement service hear of the tap. */
export type OfferTaps = Partial<
  Record<OfferCategory, { event?: EventId<'campaignName'>; engagement?: keyof typeof namedEvents }>
>;

export const homeOfferTaps: OfferTaps = {
  MESH: { event: 'H17', engagement: 'H17' },
  ZPB: { event: 'H18', engagement: 'H18' },
  ZPBRM0: {},
  SMARTDEVICE: { event: 'H20', engagement: 'H20' },
  SMARTHOME: { event: 'H35', engagement: 'H22' },
  '5G': {},
  CROSSCAMPAIGN: { event: 'H19' },
  OSTRADEVICEBUNDLE: { event: 'H21', engagement: 'H21' },
  'TV PACKS': { event: 'H24' },
};

export const receiptOfferTaps: OfferTaps = {
  MESH: { event: 'H17' },
  ZPB: { event: 'H18' },
  ZPBRM0: {},
  SMARTDEVICE: { event: 'H19' },
  CROSSCAMPAIGN: { event: 'H19' },
  OSTRADEVICEBUNDLE: { event: 'H19' },
};
