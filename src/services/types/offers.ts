// What the back end and the content site say of offers and campaigns. Only the fields that the app reads.

/** A campaign of the special offers. Its links are paths at the host of the feed. */
export interface CampaignOffer {
  campaignId?: string;
  campaignCategory: string;
  campaignName: string;
  campaignBannerurl?: string;
  campaignFaqLink?: string;
  campaignTncLink?: string;
  campaignWarrantyPolicy?: string;
  campaignDetailTitle: string;
  campaignDescription: string;
  campaignDetailDescription?: string;
  campaignExpiryDate?: string;
  merchantName?: string;
}

/** Whether a customer may take part in a campaign: its category, "ELIGIBLE" or not, and the number of an account. */
export interface EligibilityEntry {
  EligibilityFlags: string[];
  Priority?: string;
}

/** A campaign for something to add to a fibre service. */
export interface AddonCampaignEntry {
  campaignCategory: string;
  campaignBannerurl: string;
  campaignDetailTitle: string;
  campaignDetailTitleDescription: string;
  campaignDetailDescription: string;
}

/** The campaign with prizes that is on. */
export interface FunContent {
  tileBanner: string;
  banner: string;
  title: string;
  description: string;
  bannerPrizeImage: string;
  faqLink: string;
  tncLink: string;
  ctaLink: string;
}

/** What the first of the season's videos says about all of them. */
export const specialContentHeadings = [
  'HeaderUrl',
  'MainHeaderBanner',
  'MainHeaderDescription',
  'MainTitle',
  'MainHeaderTitle',
  'MiddleTitle',
  'HeaderTitle',
] as const;

export type SpecialContentHeader = Partial<Record<(typeof specialContentHeadings)[number], string>>;

/** One of the season's videos. */
export interface SpecialContentItem extends SpecialContentHeader {
  id: string | number;
  /** The id at the video service, in base64. */
  VideoUrl: string;
  VideoDescription: string;
  /** Empty while there is no video. */
  url: string;
  StartDate: string;
  campaignCategory: string;
}

/** Which of the customer's services may renew their contract: all whose label is not "NOTELIGIBLE". */
export interface CustomerContracts {
  ServiceInfoList: { ServiceLabel: string }[];
}

export interface CampaignQuestion {
  questionType: string;
  answer?: unknown;
}

/** The answers to the questions of a campaign, and who gave them. */
export interface CampaignSurvey {
  camsEmail: string;
  [field: string]: unknown;
}

export interface MicrositePlan {
  /** Empty for none. */
  planLabelText: string;
  planIcon: string;
  planName: string;
  planPrice: string;
  CTAButton: string;
  /** The route that the button opens; without one it opens the page `CTALinks`. */
  CTAPath?: string;
  CTALinks?: string;
  detailsTitle: string;
  detailsDescription: string;
  tvAppsImages: string;
}

/** Its first element has the plans by bundle, then by speed. */
export type MicrositeDocument = Record<string, Record<string, MicrositePlan[]>>[];
