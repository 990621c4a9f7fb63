// What the back end and the content site say for Home. Only the fields that the app reads.

/** A message of the greeting banner. */
export interface GreetingItem {
  /** "DEFAULT", "GREETINGS", "BILLING" or another word to show as a tag. */
  category: string;
  /** "IMAGE" for a picture, "COPYTEXT" for a text. */
  type: string;
  personalizedMessage?: string;
  imageUrl?: string;
  /** Where "View More" leads: an address, or "DEFAULT", "null" or nothing. */
  lovPath?: string | null;
}

/** A banner of the "More For You" section, as the content site lists it. */
export interface MoreForYouEntry {
  field_image_url: string;
  /** An address, or the name of a route. */
  field_link_url: string;
  field_date_start: string;
  field_date_end: string;
  /** "consumer", "business", or empty for consumers too. */
  field_usertype?: string;
}

/** The same banner as the app keeps it. */
export interface MoreForYouItem {
  image: string;
  link: string;
  date_start: string;
  date_end: string;
  userType?: string;
}

export interface HomeGreetings {
  personalizedMessage: GreetingItem[];
  show24HoursRebate?: boolean;
  imageLinksLst?: MoreForYouItem[];
}

/** An `item` of the promotions feed, by the names of its elements. All of them are texts and may be missing. */
export interface PromotionFeedItem {
  field_banners_body: string;
  field_banners_footer: string;
  'promo-date': string;
  /** A path at the host of the feed. */
  field_banners_imagedesktop: string;
  field_banners_href: string;
  field_banners_category: string;
  field_banners_code: string;
}
