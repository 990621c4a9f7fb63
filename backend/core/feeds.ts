/*
 * Maps each path to a function that makes its content when it is asked for. Those that need
 * absolute addresses take atSite from the request and hand it to the modules that own the content.
 * Campaigns are turned into XML here, while the others return what their modules give. The spreads
 * at the end would replace an entry of the same path above them.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { scratchAndWin } from '@/config/offers/scratchAndWin';
import type { PromotionFeedItem } from '@/services/types/home';
import { mapSearches } from '../broadbandSignUp/places.routes';
import { moreForYou, promotionItems } from '../home/promotions';
import { microsite } from '../offers/microsite';
import { offers } from '../offers/offers';
import { scratchPage, scratchScript } from '../offers/scratchAndWin';
import { wheelFeeds } from '../rewards/wheel';
import type { Feeds } from '../types';
import { escapeHtml } from './pages/page';

/**
 * Puts the content in as it is, so that elements can be nested. Plain text has to be escaped
 * before it comes here.
 */
const element = (name: string, content: string) => `<${name}>${content}</${name}>`;

/**
 * The fields of an item become elements in the order of its keys. A field title with the text A &
 * B holds A &#38; B, a numeric reference that XML knows without any declaration.
 */
const toXml = (items: PromotionFeedItem[]) =>
  `<?xml version="1.0" encoding="utf-8"?>\n${element(
    'response',
    items
      .map((item) =>
        element(
          'item',
          Object.entries(item)
            .map(([name, text]) => element(name, escapeHtml(text)))
            .join(''),
        ),
      )
      .join('\n'),
  )}`;

/** What the public site and the map service publish for the app, by path. Everybody may read it. */
export const feeds: Feeds = {
  [endpoints.getCampaigns]: ({ atSite }) => toXml(promotionItems(atSite)),
  [endpoints.getOfferData]: () => offers,
  '/more-for-you': ({ atSite }) => moreForYou(atSite),
  [endpoints.getMicrositeContent]: ({ atSite }) => microsite(atSite),
  [scratchAndWin.script]: () => scratchScript,
  [scratchAndWin.home.page]: () => scratchPage('zelvo Home', 'a month of fibre'),
  [scratchAndWin.mobile.page]: () => scratchPage('zelvo Mobile', '20 GB of data'),
  ...wheelFeeds,
  ...mapSearches,
};
