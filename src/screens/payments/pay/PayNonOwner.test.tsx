import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, navigationRef } from '@/routes/navigate';
import { press, type } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { payAtGateway } from '@/testing/payment';

const openForm = (options: Parameters<typeof openScreen<'PayScreen'>>[1] = {}) =>
  openScreen('PayScreen', { params: { deeplinkParam: true }, ...options });

const messages = () => screen.queryAllByRole('alert').map(({ children }) => children.join(''));

test('a guest is told what is wrong, keeps the form after a refusal, and confirms before the gateway opens', async () => {
  const { gateway } = await openForm();
  expect(screen.queryByText('PAYMENT HISTORY')).toBeNull();
  expect(messages()).toEqual([]);
  await type('ACCOUNT NUMBER', '1000109999');
  expect(messages()).toEqual(['Minimum amount is RM 1.00', 'Please fill up this field']);
  await type('AMOUNT', '1e3');
  await type('EMAIL ADDRESS', 'guest@');
  await press('Pay');
  expect(messages()).toEqual(['Amount must be a number', 'Invalid format. Email format is name@example.com']);
  expect(gateway.requestsTo(endpoints.requestGuestCreatedetailsVemu)).toEqual([]);

  await type('AMOUNT', '1234.5');
  await type('EMAIL ADDRESS', 'guest@example.com');
  await press('Pay');
  await press('TRY AGAIN');
  await type('ACCOUNT NUMBER', '1000100012');
  await press('Pay');
  for (const text of ['1000100012', 'RM 1,234.50', 'guest@example.com']) await screen.findByText(text);
  expect(gateway.requestsTo(endpoints.requestGuestCreatedetailsVemu)[1]?.body).toMatchObject({
    payerEmail: 'guest@example.com',
    billings: [{ billingAccountNo: '1000100012', amount: '1234.5' }],
  });

  expect(screen.getByRole('button', { name: 'PAY' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('PAY');
  await payAtGateway(gateway);
  expect(await screen.findByText('We have received your RM 1,234.50.')).toBeTruthy();
});

test('a customer pays under their own e-mail, and finds the payment in their history', async () => {
  const { gateway } = await openForm({ signedInAs: 'aina' });
  expect(screen.getByLabelText('EMAIL ADDRESS')).toBeDisabled();
  await type('ACCOUNT NUMBER', '1000100012');
  await type('AMOUNT', '61.205');
  await press('Pay');
  expect(await screen.findByText('RM 61.20')).toBeTruthy();
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('PAY');
  const { payer, receipt } = await payAtGateway(gateway);
  expect(payer.email).toBe('aina@example.com');

  await press('Make another payment');
  await press('For Anyone');
  gateway.plan(endpoints.getNonOwnerAccountPaymentHistory, { status: 500 });
  await press('Show my payment history');
  await press('TRY AGAIN');
  for (const text of ['RM 61.20', receipt, '1000100012']) expect(await screen.findByText(text)).toBeTruthy();
});

test('"PAY NOW" of an empty history leads to the own accounts, every time', async () => {
  await openForm({ signedInAs: 'aina', params: { deeplinkParam: false } });
  await press('For Anyone');
  await press('Show my payment history');
  await press('PAY NOW');
  expect(await screen.findByText('My House')).toBeTruthy();
  expect(screen.queryByText('PAYMENT HISTORY')).toBeNull();
});

test.each([
  ['true', 'Account No.(eg: 100010000)'],
  ['false', undefined],
])('a link with deeplinkParam=%s shows the form or not', async (deeplinkParam, placeholder) => {
  await openForm({ params: { deeplinkParam } });
  expect(screen.queryByLabelText('ACCOUNT NUMBER')?.props.placeholder).toBe(placeholder);
});

test('the check page without a payment leads to the form', async () => {
  await openScreen('About');
  await act(async () => navigate('PayNonOwnerVerificationScreen'));
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Tab', 'PayScreen']),
  );
});
