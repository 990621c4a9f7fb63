import { endpoints } from '@/config/backEnd/endpoints';
import { told } from '@/platform/vendors/outsideServices';
import * as routes from '@/routes/navigate';
import { logoutDispatch } from '@/store/identity/profile.signOut';
import { selectCampaignId } from '@/store/offers/campaign';
import { getSpecialContent, resetCampaignState } from '@/store/offers/campaign.requests';
import {
  getCampaignPlanRedeem,
  getCampaignQuestion,
  requestCampaignSubmitSurvey,
  retrieveCampaign,
} from '@/store/offers/contractRenewal.requests';
import { getMicrositeContent } from '@/store/offers/microsite.requests';
import { freshStore } from '@/testing/openScreen';

const opened = jest.spyOn(routes, 'goOnByName');
const lastEvent = () => told.findLast(({ call }) => call === 'logEvent')?.values[1];

beforeEach(() => opened.mockClear());

test.each([
  [['NOTELIGIBLE', 'ELIGIBLE'], 'SERVICE_IS_ELIGIBLE', [['CampaignVerifyProfileScreen']], undefined],
  [['NOTELIGIBLE'], 'SERVICE_IS_ELIGIBLE', [['CampaignNotEligibleScreen']], undefined],
  [[], 'SERVICE_IS__NOT_ELIGIBLE', [], { dialogParams: { faqTncLinkConsumer: '/a', faqTncLinkBusiness: '/b' } }],
  [undefined, 'FAIL_CHECK_ELIGIBILITY', [], { type: 'GENERIC_ERROR_DIALOG' }],
])('contracts with the labels %j are logged as %s and lead on', async (labels, event_label, ways, body) => {
  const { gateway, store } = freshStore({ signedInAs: 'aina' });
  gateway.plan(endpoints.getOfferData, { body: [{ campaignId: '1' }, { campaignId: '2', campaignFaqLink: '/a;/b' }] });
  const ServiceInfoList = labels?.map((ServiceLabel) => ({ ServiceLabel }));
  gateway.plan(endpoints.getCampaignPlanRedeemList, { body: { Response: { ServiceInfoList } } });
  await store.dispatch(retrieveCampaign());
  store.dispatch(selectCampaignId('2'));
  await store.dispatch(getCampaignPlanRedeem());

  expect(lastEvent()).toMatchObject({ event_label });
  expect(opened.mock.calls).toEqual(ways);
  expect(store.getState().app.dialog).toMatchObject(body ? { isVisible: true, body } : { isVisible: false });
});

test('only numbers start at 0, and only a survey that was taken is finished', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  await store.dispatch(getCampaignQuestion({}));
  expect(store.getState().campaign.campaign.campaignQuestion).toMatchObject([{ answer: 0 }, { answer: '' }]);

  await store.dispatch(requestCampaignSubmitSurvey({ camsEmail: '' }));
  expect([opened.mock.calls, store.getState().campaign.campaign.hasError]).toEqual([[], true]);
  await store.dispatch(requestCampaignSubmitSurvey({ camsEmail: 'aina@example.com' }));
  expect(opened.mock.calls).toEqual([['CampaignFinishScreen']]);
});

test('a sign-out empties the campaign and leaves the microsite, which goes only with the full reset', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  await Promise.all([store.dispatch(getSpecialContent()), store.dispatch(getMicrositeContent())]);
  const held = () => {
    const { campaign, microsite } = store.getState().campaign;
    return [campaign.specialContentItem.length, microsite.micrositeContent.length];
  };
  expect(held()).toEqual([3, 1]);
  store.dispatch(logoutDispatch());
  expect(held()).toEqual([0, 1]);
  store.dispatch(resetCampaignState());
  expect(held()).toEqual([0, 0]);
});
