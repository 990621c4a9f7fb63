import { waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import {
  addNewLine,
  checkVerifiedMnp,
  filterVerifiedCart,
  setEditMNPNumber,
  unfilterVerifiedCart,
} from '@/store/mobileLines/cart/addedLines';
import { addedLines } from '@/store/mobileLines/cart/managePlan';
import { releaseNumbers, updateMobileNumber, verifyMNPNumber } from '@/store/mobileLines/cart/numbers.requests';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { checkSuppValidity } from '@/store/mobileLines/plan/postpaidCOP.requests';
import {
  handleAddSupplementaryNumber,
  retrieveAvailableNumber,
} from '@/store/mobileLines/supplementary/addSupplementaryLines.requests';
import { calculateTotalUpfrontPayment } from '@/store/mobileLines/supplementary/runningTotal';
import { type SuppType, setFlowType, setSuppType, setValidityCheck } from '@/store/mobileLines/verdo';
import { get5gProductList } from '@/store/mobileLines/verdo.requests';
import { store } from '@/store/store';
import { chooseAccount } from '@/testing/openAccount';
import { freshStore } from '@/testing/openScreen';
import { shownDialog } from '@/testing/shown';
import type { CartLine } from '@/utils/products/mobileCart';

const { dispatch } = store;
const lines = () => addedLines(store.getState());
const line = (index = 0) => lines()[index] as CartLine;
const total = () => store.getState().accounts.addSupplementaryLines.totalUpfrontPayment;
const capital = (Response: object) => ({ body: { Status: { Code: 200, Type: 'OK' }, Response } });

async function openOrder(type: SuppType, idType = 'New NRIC') {
  const { gateway } = freshStore({ signedInAs: 'aina', saved: { profile: { idType } } });
  await chooseAccount('4000400001');
  dispatch(setFlowType('ADD_SUPP_LINE'));
  await dispatch(checkSuppValidity());
  await dispatch(get5gProductList());
  dispatch(setSuppType(type));
  dispatch(addNewLine(type, true));
  return gateway;
}

function reserve(MSISDN: string) {
  const RefNo = store.getState().verdo.verdo.transactionId ?? '';
  return dispatch(updateMobileNumber({ ItemCartId: line().id, MSISDN, SkuCode: 'SKU', RefNo }));
}

function verify(typed: string, index = 0) {
  dispatch(setEditMNPNumber(line(index), typed));
  return dispatch(verifyMNPNumber({ IdValue: '', IdType: '', MSISDN: `0${typed}`, MNPProviderFlag: 'Y' }, line(index)));
}

test.each([
  [{ Status: 'MAXLIMIT', TotalLines: 5, TransactionID: 'T9' }, 'VERDO_ID_MAX_LIMIT'],
  [{ Status: 'OK' }, 'GENERIC_ERROR_DIALOG'],
])('the check %j opens no order', async (verdict, dialog) => {
  const gateway = await openOrder('MNP');
  gateway.plan(endpoints.checkCopValidity, capital(verdict));
  expect([await dispatch(checkSuppValidity()), shownDialog()]).toEqual([false, dialog]);
});

test('a search past its last page shows the first, and a number that was found is reserved and given back', async () => {
  const { operator } = await openOrder('New Number');
  const query = { NumPatterns: '8888', SearchString: '%', NumberQuantity: '10', startNum: 1, NumberCategory: '' };
  await dispatch(retrieveAvailableNumber(query));
  const found = store.getState().accounts.addSupplementaryLines.availableNumbers?.AvailableNumbers ?? [];
  expect(found).toHaveLength(5);

  expect(await reserve('01152028888')).toBe(true);
  expect(line()).toMatchObject({ status: 'Verified', number: '01152028888', productCode: 'PC7039' });
  expect(operator.mobile.numbers.search('8888', 0, 10).total).toBe(4);
  dispatch(releaseNumbers());
  await waitFor(() => expect(operator.mobile.numbers.search('8888', 0, 10).total).toBe(5));
});

test('a line that gave its number up for one that is taken has none, and costs nothing', async () => {
  const { operator } = await openOrder('New Number');
  await reserve('01152028888');
  dispatch(calculateTotalUpfrontPayment('ADD'));
  expect(await reserve('0123456789')).toBe(false);
  expect([shownDialog(), total()]).toEqual(['OSTRA_NUMBER_NOT_AVAILABLE', 0]);
  expect(line()).toMatchObject({ status: 'In-Progress', number: null });
  expect(operator.mobile.numbers.search('01152028888', 0, 1).total).toBe(1);
});

test('lines for a plan that the catalogue lacks are not saved with the plan of the order before', async () => {
  const gateway = await openOrder('New Number');
  const { serviceObj, acctObj } = store.getState().accounts.accountDetails.currentService;
  setCurrentService({ serviceObj: { ...serviceObj, ProdCode: 'PO1' }, acctObj });
  dispatch(addNewLine('New Number', true));
  expect([await dispatch(updateTransactionRecord(1, 'CS')), shownDialog()]).toEqual([false, 'GENERIC_ERROR_DIALOG']);
  expect(gateway.requestsTo(endpoints.updateTransactionRecordCOP)).toEqual([]);
});

test.each([
  ['New NRIC', 'New Number', false, 78],
  ['New NRIC', 'New Number', true, 0],
  ['New NRIC', 'MNP', false, 0],
  ['Passport', 'MNP', true, 600],
  ['Military', 'New Number', false, 0],
] as const)('with %s, two lines of type %s (waived: %s) add up to RM %d', async (idType, type, isWaived, sum) => {
  await openOrder(type, idType);
  dispatch(setValidityCheck({ bypassUpfrontPayment: isWaived }));
  for (const step of ['REMOVE', 'ADD', 'ADD', 'ADD', 'REMOVE'] as const) dispatch(calculateTotalUpfrontPayment(step));
  expect(total()).toBe(sum);
});

test.each([
  ['167770002', undefined, 'OSTRA_NUMBER_IS_ORBEL'],
  ['167770003', undefined, 'OSTRA_NUMBER_NO_LONGER_AVAILABLE'],
  ['167770004', undefined, 'OSTRA_NUMBER_NO_LONGER_AVAILABLE'],
  ['167770001', { Status: 'AVAILABLE', TelcoName: 'Halvo' }, 'OSTRA_NUMBER_IS_ORBEL'],
  ['167770001', { Status: 'SUCCESS', TelcoName: 'YOLU' }, 'GENERIC_ERROR_DIALOG'],
])('0%s (answered: %j) is not brought over: %s', async (typed, verdict, dialog) => {
  const gateway = await openOrder('MNP');
  if (verdict) gateway.plan(endpoints.validatePortInNumber, capital(verdict));
  expect([await verify(typed), shownDialog(), line().status]).toEqual([false, dialog, 'In-Progress']);
});

test('numbers are brought over one after the other, each once, all from one operator', async () => {
  await openOrder('MNP', 'Passport');
  dispatch(setEditMNPNumber(line(), '167770001'));
  dispatch(checkVerifiedMnp());
  expect([shownDialog(), lines().length]).toEqual(['VERDO_VERIFY_LINE_BEFOREHAND', 1]);
  await verify('167770001');
  dispatch(calculateTotalUpfrontPayment('ADD'));
  dispatch(checkVerifiedMnp());

  dispatch(setEditMNPNumber(line(1), '167770001'));
  expect(line(1).isValidMobileNumber).toBe(false);
  expect([await verify('167770005', 1), shownDialog()]).toEqual([false, 'VERDO_SWITCH_NUMBER_INVALID']);
  expect([await verify('167770006', 1), total()]).toEqual([true, 300]);

  dispatch(setEditMNPNumber(line(), '16777000'));
  expect([line().status, total()]).toEqual(['In-Progress', 0]);
  for (const [step, number] of [
    [filterVerifiedCart, '0167770006'],
    [filterVerifiedCart, '0167770006'],
    [unfilterVerifiedCart, '167770006'],
    [unfilterVerifiedCart, '167770006'],
  ] as const) {
    dispatch(step(lines()));
    expect(lines().map((one) => one.number)).toEqual([number]);
  }
});

test('lines are submitted once for a double press, and an expired lock ends the order', async () => {
  const gateway = await openOrder('New Number');
  const body = { status: { errors: [{ message: 'Locked MSISDN is expired' }] } };
  gateway.plan(endpoints.addMemberSupplementary, { status: 400, body });
  const submit = () => dispatch(handleAddSupplementaryNumber());
  expect(await Promise.all([submit(), submit()])).toEqual([false, false]);
  expect(gateway.requestsTo(endpoints.addMemberSupplementary).map((sent) => sent.body)).toEqual([
    {
      subscriberId: 'SUB0123456789',
      groupId: 'G4000400001',
      billingAccountId: 'B4000400001',
      offeringId: 'PO7039',
      externalOrderId: gateway.operator.mobile.transactions.all[0]?.id,
    },
  ]);
  expect(shownDialog()).toBe('VERDO_LOCK_EXPIRE');
  store.getState().app.dialog.onButtonPress?.();
  expect([lines(), store.getState().verdo.verdo.flowType]).toEqual([[], '']);
});
