import { whatsNewAddress } from '@/config/backEnd/url';
import { campaignApi } from '@/services/api/campaignApi';
import type { PromotionFeedItem } from '@/services/types/home';
import { getPromoFailed, getPromoStarted, getPromoSuccess, type PromotionItem } from '@/store/home/promotions';
import type { UserType } from '@/store/identity/profile';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { readFeed } from '@/utils/documents/feeds';

const toPromotion = (item: Partial<PromotionFeedItem>): PromotionItem => ({
  header: item.field_banners_body ?? '',
  body: item.field_banners_footer ?? '',
  period: item['promo-date'] || null,
  image: { uri: whatsNewAddress(item.field_banners_imagedesktop) },
  link: item.field_banners_href ?? '',
  category: item.field_banners_category ?? '',
  code: item.field_banners_code ?? '',
});

const userTypeOf = ({ persist }: RootState) => persist.profile.userType;

const loadPromotions = request({
  start: getPromoStarted,
  send: async (_: UserType) => readFeed(await campaignApi.getCampaigns()),
  test: (items) => items.length > 0,
  // All of them are made for personal customers.
  done: (items, userType) => getPromoSuccess(userType === 'personal' ? items.map(toPromotion) : []),
  failed: () => getPromoFailed(),
  about: userTypeOf,
  isPublic: true,
});

/** Loads what is advertised to customers of the present type. */
export const getPromoV2 = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(loadPromotions(userTypeOf(getState())));
