import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';
import type { CampaignOffer } from '@/services/types/offers';
import { loginAction } from '@/store/identity/profile.signIn';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { campaignGroups, joinOffers, toRow } from '@/store/offers/eligibleOffers';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { freshStore } from '@/testing/openScreen';

const [together, alone] = campaignGroups as [(typeof campaignGroups)[0], (typeof campaignGroups)[0]];

test.each([
  ['all is said', together, ['MESH', 'ELIGIBLE', '10'], '2', ['MESH', 'ELIGIBLE', '10', '2']],
  ['no account', together, ['5G', 'ELIGIBLE'], '2', ['5G', 'ELIGIBLE', 'No Account No', '2']],
  ['no priority', together, ['ZPB', 'ELIGIBLE', '10'], undefined, ['ZPB', 'ELIGIBLE', '10', 'NO PRIORITY']],
  ['asked alone', alone, ['SMARTDEVICE', 'ELIGIBLE'], undefined, ['SMARTDEVICE', 'ELIGIBLE', 'NO ACC NO', '1']],
  ['alone, refused', alone, ['SMARTHOME', 'NO', 10 as never], undefined, ['SMARTHOME', 'NO', '10', 'NO PRIORITY']],
])('a row of eligibility: %s', (_, group, EligibilityFlags, Priority, row) => {
  expect(toRow(group)({ EligibilityFlags, Priority })).toEqual(row);
});

const mesh = { campaignCategory: 'MESH', campaignBannerurl: '/mesh.png' } as CampaignOffer;
const packs = { campaignCategory: 'TV PACKS' } as CampaignOffer;
const row = (category: string, account = '10', status = 'ELIGIBLE') => [category, status, account, '1'];

test.each([
  ['two accounts', [mesh, packs], [row('MESH', '10'), row('MESH', '20')], ['MESH 10', 'MESH 20']],
  ['nobody', [mesh, packs], [], []],
  ['refused', [mesh], [row('MESH', '10', 'NOT ELIGIBLE')], []],
  ['another name', [packs], [row('TVPACK'), row('tv packs')], []],
  ['the feed decides on the order', [packs, mesh], [row('MESH'), row('TV PACKS')], ['TV PACKS 10', 'MESH 10']],
  ['the newest mesh alone', [mesh], [row('MESH', '10', 'NO'), row('MESH WIFI 6', '20')], ['MESH 20']],
  ['both kinds of mesh', [mesh], [row('MESH', '10'), row('MESH WIFI 6', '20')], ['MESH 10']],
])('campaigns that customers may take part in: %s', (_, campaigns, rows, offered) => {
  const offers = joinOffers(campaigns, rows);
  expect(offers.map((offer) => `${offer.campaignCategory} ${offer.userBillingAccountNo}`)).toEqual(offered);
});

test('an offer has whole addresses, and none for what its campaign lacks', () => {
  const [offer] = joinOffers([mesh], [row('MESH')]);
  expect(offer?.campaignBannerurl).toBe(`${environment.baseWhatsNewURL}/mesh.png`);
  expect(offer?.campaignFaqLink).toBeUndefined();
});

async function loadOffers(prepare?: Parameters<typeof freshStore>[0]) {
  const { store, gateway } = freshStore({ signedInAs: 'aina', ...prepare });
  await store.dispatch(getOfferv3());
  const offered = () => store.getState().persist.greetings.offer.offerData.map((offer) => offer.campaignCategory);
  return { store, gateway, offered };
}

test('what could not be asked about is not offered; the rest is', async () => {
  const { store, offered } = await loadOffers({
    prepare: ({ plan }) => plan(endpoints.campaignCheckEligible, { status: 500 }),
  });
  expect(offered()).toEqual(['MESH', 'SMARTDEVICE', 'SMARTHOME']);
  expect(store.getState().offer.mesh6Eligibility?.[0]).toBe('MESH WIFI 6');
});

test.each([{ status: 503 }, { isCut: true }, { body: {} }, { body: 'Not here' }])(
  'offers stay when their feed answers with %j',
  async (answer) => {
    const { store, gateway, offered } = await loadOffers();
    const before = store.getState().persist.greetings.offer;
    expect(before.offerData.length).toBeGreaterThan(5);
    gateway.plan(endpoints.getOfferData, answer);
    await store.dispatch(getOfferv3());
    expect(store.getState().persist.greetings.offer).toBe(before);
    expect(offered()).toContain('TV PACKS');
  },
);

test('nobody is offered what another customer may have', async () => {
  const { store, gateway, offered } = await loadOffers();
  gateway.answerLast(endpoints.campaignCheckEligible);
  const late = store.dispatch(getOfferv3());
  store.dispatch(logoutDispatch());
  expect(offered()).toEqual([]);

  gateway.whoSignsIn = 'marco';
  store.dispatch(loginAction('', 'personal'));
  await late;
  expect(offered()).toEqual([]);
  expect(store.getState().offer.eligible).toEqual([]);
  // The other three groups are not even asked about.
  expect(gateway.requestsTo(endpoints.campaignCheckEligible)).toHaveLength(5);
});
