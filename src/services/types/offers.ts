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
