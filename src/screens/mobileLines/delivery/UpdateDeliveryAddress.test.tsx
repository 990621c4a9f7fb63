import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef } from '@/routes/navigate';
import { setCartSuccess, type VerdoCart } from '@/store/mobileLines/cart/managePlan';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { setFlowType } from '@/store/mobileLines/verdo';
import { store } from '@/store/store';
import { press, type } from '@/testing/controls';
import { openLine } from '@/testing/openLine';
import { shownDialog } from '@/testing/shown';

const CONTACT = 'ALTERNATE CONTACT NO.';

const typed = (label: string) => screen.getByLabelText(label).props.value;
const save = () => screen.getByRole('button', { name: 'SAVE' });
const record = () => store.getState().accounts.registerProfile;
const hasLeft = () => expect(navigationRef.getCurrentRoute()?.name).toBe('About');

const open = () => act(async () => navigate('UpdateDeliveryAddress'));

beforeEach(async () => {
  await openLine('About', '0123456789');
  await store.dispatch(initRegisterData());
  store.dispatch(setFlowType('CHANGE_OF_PLAN'));
  store.dispatch(setCartSuccess([{ serviceID: '0123456789' }] as VerdoCart));
  await open();
});

test('another address is saved once the courier goes there, and the billing address can take its place again', async () => {
  const { billingAddress } = record();
  await press('Delivery to another address');
  await type('ADDRESS LINE 1', '7 Kinta Court');
  await type('POSTCODE', '99999');
  await type(CONTACT, '+60 |  171112233');
  fireEvent.press(save());
  await waitFor(() => expect(shownDialog()).toBe('OSTRA_POSTCODE_INVALID'));
  expect(record().deliveryAddress).toEqual(billingAddress);
  await press('Try Again');

  await type('POSTCODE', '30000');
  fireEvent.press(save());
  await waitFor(hasLeft);
  expect(record()).toMatchObject({
    billingAddress,
    deliveryAddress: { ...billingAddress, billAddr1: '7 Kinta Court', billPostcode: '30000' },
    alternateContact: '0171112233',
  });

  await open();
  await press('Same as Billing Address');
  fireEvent.press(save());
  await waitFor(hasLeft);
  expect(record()).toMatchObject({ deliveryAddress: billingAddress, alternateContact: '0171112233' });
});

test('what is missing or wrong can not be saved, and a change of the option drops it', async () => {
  for (const [label, text, canSave] of [
    ['ADDRESS LINE 2', '', true],
    ['ADDRESS LINE 1', '', false],
    ['CITY', '', false],
    ['POSTCODE', '3000', false],
    ['POSTCODE', '3000a', true],
    [CONTACT, '+60 |  151112233', false],
    [CONTACT, '+60 |  ', false],
  ] as const) {
    await press('Delivery to another address');
    await type(label, text);
    expect([label, text, !save().props.accessibilityState.disabled]).toEqual([label, text, canSave]);
    await press('Same as Billing Address');
    expect(typed(CONTACT)).toBe('+60 |  123456789');
  }
});
