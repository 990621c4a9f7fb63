import { endpoints } from '@/config/backEnd/endpoints';
import { resetSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { setDraftInfo, setSelectedAddOn, setSelectedAddOnTvPackByProductId } from '@/store/broadbandSignUp/choices';
import { getJwtToken, requestOstraHomeTac, verifyOstraHomeTac } from '@/store/broadbandSignUp/code.requests';
import { draftSettled, getDraftOrder } from '@/store/broadbandSignUp/draft.requests';
import { loadExtras, switchCallPlan, switchDevice } from '@/store/broadbandSignUp/extras';
import type { OrderStep } from '@/store/broadbandSignUp/order';
import { ostraHomeCreateOrder } from '@/store/broadbandSignUp/order.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  setInstallationTime,
  setSelectedCallPlan,
  setSelectedPlanToBuy,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { submitTnpsRating } from '@/store/broadbandSignUp/rating.requests';
import { store } from '@/store/store';
import { userDataEmptied } from '@/store/userData';
import { listenToEvents } from '@/testing/events';
import { chooseFlat, chooseHomePlan, fillInApplicant, homePlans } from '@/testing/homeSignUp';
import { freshStore } from '@/testing/openScreen';
import { shownDialog } from '@/testing/shown';

const { dispatch } = store;
const signUp = () => homeSignUpOf(store.getState());
const orderId = () => store.getState().ostraHome.order.orderId;
const total = () => signUp().draftInfo?.planMonthlyTotalPrice;

async function begin(signedInAs: string, plan = homePlans.withOptions) {
  const { gateway } = freshStore({ signedInAs });
  await chooseHomePlan(plan);
  fillInApplicant();
  return gateway;
}

async function send(...steps: OrderStep[]) {
  for (const step of steps) if (await dispatch(ostraHomeCreateOrder(step))) return 'error';
  return undefined;
}

describe('the summary', () => {
  test.each([
    ['a number', 0, 164],
    ['"RM 15"', 1, 159],
    ['no price', 2, 144],
  ])('adds a price option and a call plan with %s', async (_, callPlan, expected) => {
    await begin('aina');
    await dispatch(loadExtras());
    dispatch(setSelectedAddOn(1, 1));
    dispatch(setSelectedCallPlan(signUp().iddProducts?.[callPlan] ?? { deviceOfferingGrp: 'none' }));
    dispatch(setDraftInfo());
    expect([signUp().draftInfo?.PlanFee, total()]).toEqual([129, expected]);
  });

  test('stays with its plan when the list changes, and keeps nothing of it for another plan', async () => {
    await begin('aina', homePlans.withTvPacks);
    await dispatch(loadExtras());
    dispatch(switchCallPlan(true));
    await dispatch(getOstraHomeProductList('500'));
    dispatch(setDraftInfo());
    expect([total(), signUp().draftInfo?.tvPack?.productId]).toEqual([179, 'PACK-KALUMO']);

    await dispatch(getOstraHomeProductList(''));
    dispatch(setSelectedPlanToBuy(homePlans.plain, 0));
    dispatch(setDraftInfo());
    expect(signUp().draftInfo).toMatchObject({ planMonthlyTotalPrice: 99, idd: null, tvPack: null });
    dispatch(resetSignUp());
    expect(signUp().draftInfo).toEqual({ SmartDevices: null, idd: null, tvPack: null });
  });
});

describe('the order', () => {
  test('grows with each step under the session token, and ends in My Activity', async () => {
    const gateway = await begin('aina', homePlans.withTvPacks);
    await dispatch(getJwtToken());
    await send('J1', 'J3');
    await dispatch(loadExtras());
    dispatch(setSelectedCallPlan(signUp().iddProducts?.[1] ?? { deviceOfferingGrp: 'none' }));
    dispatch(setSelectedAddOn(0, 2));
    dispatch(setInstallationTime(1));
    dispatch(setDraftInfo());
    const events = listenToEvents();
    expect(await send('J4', 'J5')).toBeUndefined();
    expect(events()).toEqual([
      expect.anything(),
      `User tap Submit order button and success submit order [${orderId()}]`,
    ]);

    const [first, applicant, , last] = gateway.requestsTo(endpoints.ostraHomeCreateOrder);
    expect(first?.headers.authorization).toBe(`Bearer ${signUp().jwtToken}`);
    expect(first?.body).toMatchObject({ OrderId: null, Data: { InstallationAddress: null, PersonalDetails: null } });
    expect(JSON.stringify(applicant?.body)).not.toContain('900101');
    expect(last?.body).toMatchObject({
      OrderId: orderId(),
      OrderProgress: 'SUBMITTED',
      Data: {
        ProductDetails: { PlanFee: 159, WhatsIncluded: expect.stringMatching(/^Downloads at 500Mbps,Unlimited data,/) },
        SmartMapInstallationAddress: null,
        InstallationAddress: { Unit: 'B-11-02', AddressSource: 'GRN', Platform: null },
        Addons: {
          VoicePlan: { InternationalPlan: { PlanId: 'IDD-WORLD-24', Price: '15' } },
          Devices: { SmartDevices: [] },
          EntertainmentPlan: { ProductID: 'PACK-KALUMO' },
        },
        MonthlyTotal: 174,
        PreferredInstallationTime: 'Weekend',
      },
    });
    expect(gateway.operator.activities.homeOrders.at(-1)).toMatchObject({
      reference: orderId(),
      plan: 'zelvo Home 500Mbps',
      voice: 'Voice IDD World',
      entertainment: 'Kalumo Plus Pack',
    });
  });

  test.each([
    ['aina', 'a new one'],
    ['hafiz', 'their own, where there is no other'],
  ])('of %s outlasts the token of its session: it goes on with %s', async (person) => {
    const gateway = await begin(person);
    const MobileNumber = '600123456789';
    await dispatch(requestOstraHomeTac({ MobileNumber }));
    await dispatch(verifyOstraHomeTac({ MobileNumber, TacCode: 'ZV1234' }));
    const { jwtToken } = signUp();
    gateway.operator.journeyTokens.lapse();

    gateway.plan(endpoints.getJwtToken, { isCut: true });
    expect([await send('J1'), signUp().jwtToken]).toEqual(['error', jwtToken]);
    await Promise.all([send('J1'), dispatch(requestOstraHomeTac({ MobileNumber }))]);
    expect([await send('J3', 'J4', 'J5'), signUp().tacResult]).toEqual([undefined, expect.anything()]);
    // One was lost, and the two requests that were refused together shared the other.
    expect(gateway.requestsTo(endpoints.getJwtToken)).toHaveLength(2);
    expect(gateway.operator.activities.homeOrders.filter(({ reference }) => reference === orderId())).toHaveLength(1);
  });

  test('is not taken for sent without an answer, nor twice at once, nor out of its order', async () => {
    const gateway = await begin('aina');
    expect(await Promise.all([send('J1'), send('J1')])).toEqual([undefined, 'error']);
    expect(await send('J3', 'J5')).toBe('error');
    await send('J4');
    gateway.disconnect();
    const events = listenToEvents();
    expect(await send('J5')).toBe('error');
    expect(events()).toEqual(['User tap Submit order button but failed submit order']);
    expect([store.getState().ostraHome.order.submitted, shownDialog()]).toEqual([false, 'GENERIC_ERROR_DIALOG']);
  });

  test.each([
    ['950215-10-1234', undefined],
    ['200215-10-1234', 'OSTRA_HOME_AGE_LIMIT'],
  ])('of somebody whose profile has no ID goes with the typed one: %s', async (idValue, dialog) => {
    await begin('nora');
    fillInApplicant({ idType: 'New NRIC', idValue });
    await send('J1', 'J3');
    expect(shownDialog()).toBe(dialog);
  });

  test('takes another number only after its code, of which there are three a day', async () => {
    const gateway = await begin('aina');
    const MobileNumber = '600198765432';
    gateway.plan(endpoints.requestOstraHomeTac, { body: { Response: {} } });
    await dispatch(requestOstraHomeTac({ MobileNumber }));
    expect(shownDialog()).toBe('GENERIC_ERROR_DIALOG');
    fillInApplicant({ phoneNumber: '0198765432' });
    expect(await send('J1', 'J3')).toBe('error');

    await dispatch(requestOstraHomeTac({ MobileNumber }));
    await dispatch(verifyOstraHomeTac({ MobileNumber, TacCode: 'ZV0000' }));
    expect([shownDialog(), signUp().jwtToken]).toEqual(['OSTRA_TAC_NOT_MATCH', null]);
    await dispatch(verifyOstraHomeTac({ MobileNumber, TacCode: `${signUp().tacResult?.PrefixTac}1234` }));
    expect(await send('J3', 'J3')).toBeUndefined();

    for (const _ of [2, 3, 4]) await dispatch(requestOstraHomeTac({ MobileNumber }));
    expect(shownDialog()).toBe('OSTRA_HOME_TAC_REQUEST_EXCEEDED');
  });
});

describe('a saved draft', () => {
  test.each([200, 500])('gives way to a chosen plan, also when its deletion answers %i', async (status) => {
    const gateway = await begin('ravi', homePlans.plain);
    gateway.answerLast(endpoints.deleteOstraHomeDraftOrder, { status, body: {} });
    void dispatch(getDraftOrder());
    await draftSettled();
    expect([signUp().draftOrder, orderId(), store.getState().ostra.smartMap.selectedAddress]).toEqual([
      null,
      null,
      null,
    ]);
    dispatch(setDraftInfo());
    expect(total()).toBe(99);
  });

  test('stays without one, and its extras are found again in the catalogue', async () => {
    freshStore({ signedInAs: 'ravi' });
    await dispatch(getDraftOrder());
    await dispatch(getOstraHomeProductList(''));
    dispatch(setDraftInfo());
    expect([orderId(), total()]).toEqual(['HO0977', 129 + 49 + 15]);

    dispatch(setSelectedPlanToBuy(homePlans.withOptions, 1));
    await dispatch(getDraftOrder());
    await dispatch(loadExtras());
    expect(signUp().draftInfo).toMatchObject({ planMonthlyTotalPrice: 193, tvPack: { productId: 'PACK-OLZEN' } });
    dispatch(switchDevice(false));
    expect(total()).toBe(144);
  });

  test.each(['held', 'deleted'])(
    'keeps the price option of its plan and takes a TV pack, when it is %s',
    async (fate) => {
      const gateway = await begin('aina');
      dispatch(setSelectedAddOn(1, 1));
      dispatch(setDraftInfo());
      await send('J1', 'J3');
      dispatch(resetSignUp());
      await dispatch(getDraftOrder());
      fillInApplicant();
      chooseFlat();
      dispatch(setSelectedPlanToBuy(homePlans.withOptions, 1));
      dispatch(setDraftInfo());
      if (fate === 'deleted') {
        await dispatch(getDraftOrder());
        await send('J1', 'J3');
      }
      await dispatch(loadExtras());
      dispatch(setSelectedAddOnTvPackByProductId('PACK-OLZEN'));
      dispatch(setDraftInfo());
      await send('J4', 'J5');
      expect(gateway.requestsTo(endpoints.ostraHomeCreateOrder).at(-1)?.body.Data.MonthlyTotal).toBe(144);
      expect(gateway.operator.activities.homeOrders.at(-1)).toMatchObject({
        addOns: ['Mesh Wi-Fi'],
        entertainment: 'Olzen Plus Pack',
      });
    },
  );
});

test('the choice of a guest passes a sign-in, the session token does not', async () => {
  await begin('aina');
  await dispatch(getJwtToken());
  dispatch(userDataEmptied('signIn'));
  expect(signUp()).toMatchObject({ selectedPlan: homePlans.withOptions, jwtToken: null, guestUser: { name: null } });
});

test('the words of a rating reach no log', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await dispatch(submitTnpsRating({ rating: 9, comment: 'Quick and easy' } as Parameters<typeof submitTnpsRating>[0]));
  expect(gateway.operator.homeSignUps.ratings).toMatchObject([{ rating: 9, comment: 'Quick and easy' }]);
  expect(JSON.stringify(store.getState().apilog)).toMatch(/^(?!.*Quick and easy).*nes\/create/);
});
