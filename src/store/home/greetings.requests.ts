import { listOf } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { greetingsApi } from '@/services/api/greetingsApi';
import type { GreetingItem, MoreForYouEntry, MoreForYouItem } from '@/services/types/home';
import { getHomeGreetingsFailed, getHomeGreetingsStarted, getHomeGreetingsSuccess } from '@/store/home/greetings';
import type { UserType } from '@/store/identity/profile';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { asText } from '@/utils/text';

const toItem = (entry: MoreForYouEntry): MoreForYouItem => ({
  image: entry.field_image_url,
  link: entry.field_link_url,
  date_start: entry.field_date_start,
  date_end: entry.field_date_end,
  userType: entry.field_usertype,
});

/** What names nobody is for personal customers. */
const isFor =
  (userType: UserType) =>
  ({ userType: meant }: MoreForYouItem) =>
    (meant || 'consumer') === (userType === 'business' ? 'business' : 'consumer');

// These are saved: what Home can't draw would break it at every start.
const checkedGreeting = ({ category, type, personalizedMessage, imageUrl, lovPath }: GreetingItem): GreetingItem => ({
  category: asText(category),
  type: asText(type),
  personalizedMessage: asText(personalizedMessage),
  imageUrl: asText(imageUrl),
  lovPath: asText(lovPath),
});
const checkedBanner = (item: MoreForYouItem) => ({ ...item, image: asText(item.image), link: asText(item.link) });

const loadGreetings = request({
  start: getHomeGreetingsStarted,
  async send(_: UserType) {
    const [answer, banners] = await Promise.all([
      greetingsApi.getHomeGreetings({ category: 'HOME' }),
      campaignApi.getMoreForYouCampaign().catch(() => undefined),
    ]);
    return answer && { ...answer, banners };
  },
  test: ({ response }) => Boolean(response),
  done({ response, banners }, userType) {
    // The content site knows better what it advertises; without it, the back end's own banners do.
    const listed = Array.isArray(banners)
      ? listOf(banners).map(toItem).filter(isFor(userType))
      : response.imageLinksLst;
    return getHomeGreetingsSuccess({
      personalizedMessage: listOf(response.personalizedMessage).map(checkedGreeting),
      show24HoursRebate: response.show24HoursRebate,
      imageLinksLst: listOf(listed).map(checkedBanner),
    });
  },
  failed: getHomeGreetingsFailed,
});

/** Loads the messages and banners for the customer. */
export const getHomeGreetings = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(loadGreetings(getState().persist.profile.userType));
