import type { namedEvents } from '@/config/engagementEvents';
import type { EventId } from '@/config/events';

interface OfferKind {
  /** The screen that a tap on the offer opens. */
  route: 'SpecialOffer' | 'Account' | 'PlanDetails' | 'PlanList' | 'HomeServices';
  /** How analytics and the engagement service hear of the tap. */
  event?: EventId<'campaignName'>;
  engagement?: keyof typeof namedEvents;
}

/** The special offers by the category of their campaign. */
export const offerKinds: Partial<Record<string, OfferKind>> = {
  MESH: { route: 'SpecialOffer', event: 'H17', engagement: 'H17' },
  ZPB: { route: 'SpecialOffer', event: 'H18', engagement: 'H18' },
  ZPBRM0: { route: 'SpecialOffer' },
  SMARTDEVICE: { route: 'SpecialOffer', event: 'H20', engagement: 'H20' },
  SMARTHOME: { route: 'SpecialOffer', event: 'H35', engagement: 'H22' },
  '5G': { route: 'Account' },
  CROSSCAMPAIGN: { route: 'PlanDetails', event: 'H19' },
  OSTRADEVICEBUNDLE: { route: 'PlanList', event: 'H21', engagement: 'H21' },
  'TV PACKS': { route: 'HomeServices', event: 'H24' },
};
