import { FREE_BOX } from '@/config/addOns/addonCategories';
import type { screenEvents } from '@/config/analytics/engagementEvents';
import type { EventId } from '@/config/analytics/events';
import { settings } from '@/config/settings';

const faq = { title: 'Frequently Asked Questions', icon: 'fa:question-circle', link: 'campaignFaqLink' } as const;
const terms = { title: 'Terms & Conditions', icon: 'fa:file-text', link: 'campaignTncLink' } as const;
const warranty = { title: 'Warranty Policy', icon: 'fa:shield', link: 'campaignWarrantyPolicy' } as const;
const faqAndTerms = { title: 'FAQ and T&C', icon: 'fa:question-circle', link: 'campaignTncLink' } as const;

const { videoGuides: ids } = settings;
const guide = (VideoUrl: string, VideoDescription: string) => ({ VideoUrl, VideoDescription });
const plusBoxGuide = guide(ids.plusBox, 'zelvo Plus Box: DIY Installation Guide');

/** How analytics and the engagement service hear of a press on a button. */
export interface OfferPress {
  event?: EventId<never>;
  engagement?: (keyof typeof screenEvents)[];
  /** Where that is not the name of the route. */
  screenName?: string;
}

export interface AddonOffer {
  /** The back end lists a device once for every way to pay for it. */
  hasVariants?: true;
  guides: ReturnType<typeof guide>[];
  documents: (typeof faq | typeof terms | typeof warranty | typeof faqAndTerms)[];
  topButton?: OfferPress;
  bottomButton?: OfferPress;
}

/** What the page of an offer shows, by the category of its campaign. */
const addonOffers: Record<string, AddonOffer> = {
  MESH: {
    guides: [
      guide(ids.meshDeadZone, 'ZELVO Mesh Wifi Deadzone'),
      guide(ids.meshM4, 'How to setup Mesh Wi-Fi Deco M4 for zelvo'),
      guide(ids.meshM9, 'How to setup Mesh Wi-Fi Deco M9 Plus for zelvo'),
      guide(ids.meshX60, 'How to setup Mesh Wi-Fi Deco X60 for zelvo'),
      guide(ids.meshX60, 'Deco X60 Plus zelvo Setup '),
    ],
    documents: [faqAndTerms],
    topButton: { event: 'SA01', engagement: ['SA01', 'SA001'] },
  },
  ZPB: {
    guides: [plusBoxGuide],
    documents: [faq, terms, warranty],
    topButton: { event: 'SA02', engagement: ['SA02', 'SA002'] },
  },
  [FREE_BOX]: { guides: [plusBoxGuide], documents: [faq, terms, warranty] },
  SMARTDEVICE: {
    hasVariants: true,
    guides: [],
    documents: [faq, terms],
    topButton: { engagement: ['SA04'] },
    bottomButton: { engagement: ['SA04'], screenName: 'Add-On Smart Device - Get It Now' },
  },
  SMARTHOME: {
    hasVariants: true,
    guides: [],
    documents: [faq, terms],
    bottomButton: { engagement: ['SA04'], screenName: 'Add-On Smart Home - Get It Now' },
  },
};

/** Nothing for a campaign that sells no add-on. */
export const addonOfferOf = (category: string) =>
  Object.hasOwn(addonOffers, category) ? addonOffers[category] : undefined;
