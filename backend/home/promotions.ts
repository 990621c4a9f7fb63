import dayjs from 'dayjs';

import type { MoreForYouEntry, PromotionFeedItem } from '@/services/types/home';
import type { FunContent } from '@/services/types/offers';
import { patterns } from '@/utils/dates';
import { pictureOf } from '../core/pictures/pictures';
import { type AtSite, type SitePage, sitePages } from '../core/sitePages';

/** A mobile plan that the shop sells. */
export const POSTPAID_PLAN = 'LBSP0C12UQ00HA';

const inWeeks = (weeks: number) => dayjs().add(weeks, 'week').format(patterns.date);

const promotion = (page: SitePage, weeks: number, category = '', code = '') => ({ page, weeks, category, code });

/** What is advertised now, and for how many weeks still; nothing is said of the end of what has none. */
const promotions = [
  promotion(sitePages.wifi, 6),
  promotion(sitePages.postpaid, 4, 'OSTRAMOBILE', POSTPAID_PLAN),
  promotion(sitePages.coffee, 9, 'REWARD', '42'),
  promotion(sitePages.sports, 3, 'ZELVO_TV'),
  promotion(sitePages.phone, 0),
  promotion(sitePages.fibre, 8),
];

/** The promotions as items of their feed. */
export const promotionItems = (atSite: AtSite): PromotionFeedItem[] =>
  promotions.map(({ page, weeks, category, code }) => ({
    field_banners_body: page.title,
    field_banners_footer: page.text,
    'promo-date': weeks ? `Until ${inWeeks(weeks)}` : '',
    field_banners_imagedesktop: pictureOf(page.picture),
    field_banners_href: atSite(page.path),
    field_banners_category: category,
    field_banners_code: code,
  }));

/** The banners below the offers. One leads to a screen of the app. */
export const moreForYou = (atSite: AtSite): MoreForYouEntry[] =>
  [
    { picture: pictureOf('banner-refer'), link: atSite(sitePages.refer.path), field_usertype: 'consumer' },
    { picture: pictureOf('banner-business'), link: atSite(sitePages.business.path), field_usertype: 'business' },
    { picture: pictureOf('banner-movies'), link: 'FunAtZelvo', field_usertype: '' },
  ].map(({ picture, link, field_usertype }) => ({
    field_image_url: atSite(picture),
    field_link_url: link,
    field_date_start: inWeeks(-2),
    field_date_end: inWeeks(6),
    field_usertype,
  }));

/** The campaign with prizes. */
export const funContent = (atSite: AtSite): FunContent => ({
  tileBanner: atSite(pictureOf('banner-draw')),
  banner: atSite(pictureOf('draw')),
  title: sitePages.draw.title,
  description: sitePages.draw.text,
  bannerPrizeImage: atSite(pictureOf('prizes')),
  faqLink: atSite('/sites/default/files/campaigns/lucky-draw-faq.pdf'),
  tncLink: atSite('/sites/default/files/campaigns/lucky-draw-terms.pdf'),
  ctaLink: atSite(sitePages.draw.path),
});
