import { waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import {
  addNewLine,
  addSwitchToZelvoLine,
  removeEmptyData,
  removePreviousCartItem,
  removeSelectedCartItem,
  setNewPlanSecond,
} from '@/store/mobileSignUp/cart';
import { getCOPReturnPlans, getExistingPlans } from '@/store/mobileSignUp/changeOfPlan.requests';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { retrieveAvailableNumber } from '@/store/mobileSignUp/numbers.requests';
import { checkBeforeBuy } from '@/store/mobileSignUp/ostra.requests';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';
import { dialog, shownDialog } from '@/testing/shown';
import { addNewNumber, choosePlan, freeNumbers, signUpPlans, verifyLine } from '@/testing/signUp';
import { isCartLine } from '@/utils/products/mobileCart';

const { dispatch } = store;
const lines = () => signUpLines(store.getState());
const managePlan = () => store.getState().ostra.managePlan;
const types = () => managePlan().cart.map((entry) => (isCartLine(entry) ? entry.type : 'slot'));

async function begin(signedInAs = 'aina', plan = signUpPlans.value) {
  const { gateway } = freshStore({ signedInAs });
  await choosePlan(plan);
  return gateway;
}

describe('the cart', () => {
  test.each([signUpPlans.value, signUpPlans.device])(
    'that was left behind is not that of the next "BUY NOW" of %s',
    async (plan) => {
      await begin();
      await addNewNumber();
      await choosePlan(plan);
      await dispatch(checkBeforeBuy());
      expect(managePlan().cart).toEqual([]);
    },
  );

  test('keeps its slot last while there is room, and gives back the last purchase', async () => {
    await begin();
    for (let count = 0; count < 5; count += 1) dispatch(addNewLine('New Number'));
    expect(types()).toEqual(Array(5).fill('New Number'));
    dispatch(removeSelectedCartItem(lines()[1]?.id ?? 0));
    expect(types().slice(3)).toEqual(['New Number', 'slot']);
    dispatch(removePreviousCartItem());
    expect(types()).toEqual(Array(3).fill('New Number'));
  });

  test('holds a device plan under the code of its offer, and no more of them than are allowed', async () => {
    await begin('aina', signUpPlans.device);
    dispatch(addNewLine('New Number'));
    expect(managePlan().cart).toMatchObject([
      { productCode: `${signUpPlans.device}-P`, planUpfrontPayment: 200, planDevicePrice: 899, planPrice: 99 },
    ]);
  });

  test.each([
    ['aina', 0],
    ['marco', 50],
  ])('takes the switched-in lines of %s as a group, at RM %i upfront', async (person, planUpfrontPayment) => {
    await begin(person);
    dispatch(addSwitchToZelvoLine({ numberOfLineToSwitch: '3' }));
    expect(types()).toEqual(['Principal', 'Supplementary', 'Supplementary', 'slot']);
    expect(lines()[2]).toMatchObject({ planUpfrontPayment, planCode: undefined });
    dispatch(removeEmptyData());
    expect(managePlan().hasSwitchZelvo).toBe(true);
    dispatch(removePreviousCartItem());
    expect(managePlan()).toMatchObject({ cart: [], hasSwitchZelvo: false });
  });

  test.each([
    ['aina', 30],
    ['maju', 0],
  ])('gives a verified line of %s another plan, at RM %i upfront', async (person, planUpfrontPayment) => {
    await begin(person);
    await addNewNumber();
    dispatch(setNewPlanSecond(lines()[0]?.id ?? 0, 'ZEL5G Postpaid 39'));
    expect(lines()).toMatchObject([{ status: 'Verified', number: freeNumbers[0], planPrice: 39, planUpfrontPayment }]);
  });
});

describe('numbers', () => {
  test('a search past the last page begins again', async () => {
    await begin();
    await dispatch(retrieveAvailableNumber({ numPatterns: '8888', pageSize: 10, startNum: 10, numberCategory: '' }));
    expect(managePlan().availableNumbers?.pageInfo).toMatchObject({ totalNum: 5, startNum: 0 });
  });

  test('a line that gave its number back for one that is taken has none', async () => {
    const gateway = await begin();
    await addNewNumber();
    expect(await verifyLine(0, '0199999990')).toBe(false);
    const sent = gateway.requestsTo(endpoints.reserveQuasorOstraNumber).slice(1);
    expect(sent.map(({ body }) => `${body.OperationType} ${body.MSISDN}`)).toEqual([
      `UNRESERVE ${freeNumbers[0]}`,
      'RESERVE 0199999990',
    ]);
    expect([shownDialog(), managePlan().hasError]).toEqual(['OSTRA_NUMBER_NOT_AVAILABLE', true]);
    expect(lines()).toMatchObject([{ status: 'In-Progress', number: null }]);
  });

  test('a line whose number could not be given back keeps it', async () => {
    const gateway = await begin();
    await addNewNumber();
    gateway.plan(endpoints.reserveQuasorOstraNumber, { body: { status: 'Failed' } });
    await verifyLine(0, freeNumbers[1]);
    expect([shownDialog(), lines()[0]?.number]).toEqual(['GENERIC_ERROR_DIALOG', freeNumbers[0]]);
  });

  test.each([
    ['0167700236', undefined],
    ['0167700232', 'OSTRA_NUMBER_IS_ORBEL'],
    ['0167700233', 'OSTRA_NUMBER_NO_LONGER_AVAILABLE'],
    ['0167700234', 'OSTRA_NUMBER_NO_LONGER_AVAILABLE'],
    ['0167700235', 'OSTRA_SWITCH_NUMBER_INVALID'],
  ])('%s as the second switched-in number opens %s', async (number, dialog) => {
    await begin();
    dispatch(addSwitchToZelvoLine({ numberOfLineToSwitch: 2 }));
    await verifyLine(0, '0167700231');
    expect([await verifyLine(1, number), shownDialog(), managePlan().hasError]).toEqual([!dialog, dialog, !!dialog]);
    expect(lines().map((line) => line.number)).toEqual(['0167700231', dialog ? null : number]);
  });
});

describe('a change of plan', () => {
  test('never keeps the offering of another of the lines', async () => {
    await begin('aina', signUpPlans.outOfStock);
    await dispatch(getExistingPlans());
    await dispatch(getCOPReturnPlans('0126655447', 'NO'));
    expect([shownDialog(), lines()]).toEqual(['SUBSCRIBER_NOT_ALLOWED_TO_CHANGE_PLAN', []]);
    dialog().onButtonPress?.();
    await waitFor(() => expect(lines()).toMatchObject([{ subscriberId: 'SUB0126655447', planPrice: 79 }]));

    // This line is not offered the cheaper plan.
    await dispatch(getCOPReturnPlans('0123456789', 'NO'));
    expect(lines()).toMatchObject([{ subscriberId: 'SUB0123456789', planPrice: 99 }]);
    expect(managePlan().selectedCurrentPlan).toMatchObject([{ ProdName: 'zelvo Mobile 99' }]);

    await dispatch(getCOPReturnPlans('0198877665', 'NO'));
    expect(lines()).toMatchObject([{ subscriberId: undefined, offeringId: undefined }]);
  });

  test.each([
    [undefined, 1, undefined],
    [{ status: 500, body: { status: { errors: [{ message: 'Down' }] } } }, 0, 'GENERIC_ERROR_DIALOG'],
  ])('without offerings, answered with %j, has %i lines', async (answer, count, dialog) => {
    const gateway = await begin('aina', signUpPlans.device);
    if (answer) gateway.plan(endpoints.requestCOPReturnPlans, answer);
    await dispatch(getCOPReturnPlans('0198877665', 'NO'));
    dispatch(addNewLine('Change of Plan'));
    expect([lines().length, managePlan().availableCOP, shownDialog()]).toEqual([count, null, dialog]);
  });

  test.each([
    ['ravi', undefined],
    ['aina', { body: { response: { SubscribedPlan: [] } } }],
  ])('is not for %s with the answer %j', async (person, answer) => {
    const gateway = await begin(person, signUpPlans.device);
    if (answer) gateway.plan(endpoints.getQuasorExistingPlans, answer);
    expect([await dispatch(getExistingPlans()), shownDialog()]).toEqual([false, 'DEVICE_NON_ZELVO_MOBILE']);
  });
});
