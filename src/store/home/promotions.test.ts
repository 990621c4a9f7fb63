import { endpoints } from '@/config/backEnd/endpoints';
import { getPromoV2 } from '@/store/home/promotions.requests';
import { freshStore } from '@/testing/openScreen';

const feedOf = (items: string) => ({ body: `<?xml version="1.0"?><response>${items}</response>` });

test('promotions are for personal customers, in the order of the feed', async () => {
  const { store } = freshStore();
  await store.dispatch(getPromoV2());
  const [first, ...others] = store.getState().happenings.promotions.list_of_promo;
  expect(first).toMatchObject({
    header: 'Wi-Fi in every corner',
    body: 'Mesh Wi-Fi and Plus Box together from <b>RM 20</b> a month',
    period: expect.stringMatching(/^Until /),
    image: { uri: expect.stringMatching(/^http.+\/campaigns\/wifi\.png$/) },
  });
  expect(others).toHaveLength(5);

  const business = freshStore({ signedInAs: 'maju', userType: 'business' }).store;
  await business.dispatch(getPromoV2());
  expect(business.getState().happenings.promotions).toEqual({ isLoading: false, list_of_promo: [] });
});

test('one promotion is a list too; a feed without any, or with tricks in it, changes nothing', async () => {
  const { store, gateway } = freshStore();
  const titles = () => store.getState().happenings.promotions.list_of_promo.map(({ header }) => header);
  gateway.plan(endpoints.getCampaigns, feedOf('<item><field_banners_body>Only one</field_banners_body></item>'));
  await store.dispatch(getPromoV2());
  expect(titles()).toEqual(['Only one']);

  for (const plan of [feedOf(''), { status: 503 }, { isCut: true }, { body: '<!DOCTYPE html><p>Not here</p>' }]) {
    gateway.plan(endpoints.getCampaigns, plan);
    await store.dispatch(getPromoV2());
    expect(titles()).toEqual(['Only one']);
  }

  const entity = '<!DOCTYPE r [<!ENTITY x SYSTEM "file:///etc/passwd">]>';
  gateway.plan(endpoints.getCampaigns, {
    body: `${entity}<response><item><field_banners_body>&x;</field_banners_body></item></response>`,
  });
  await store.dispatch(getPromoV2());
  expect(titles()).toEqual(['&x;']);
});
