import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { notificationSteps } from '@/components/messages/NotificationSteps';
import { Dialog } from '@/components/overlays/Dialog';
import { type DialogKey, dialogs } from '@/config/dialogs';
import { openPdf } from '@/store/bills/openPdf';
import type { DialogOptions } from '@/store/ui/app';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import type { OwnBodies } from '@/store/ui/dialogBody';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { freshStore } from '@/testing/openScreen';

jest.mock('@/store/bills/openPdf', () => ({ ...jest.requireActual('@/store/bills/openPdf'), openPdf: jest.fn() }));
afterEach(() => jest.mocked(openPdf).mockClear());

function open(options: Partial<DialogOptions>) {
  const { store } = freshStore();
  render(
    <Provider store={store}>
      <Dialog />
    </Provider>,
  );
  act(() => showDialogDispatch(options));
}

const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

test('the button closes the dialog before its action opens the next', () => {
  open({ title: 'First', onButtonPress: () => showDialogDispatch({ title: 'Second' }) });
  press('OKAY');
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
  press('OKAY');
  expect(screen.queryByRole('button')).toBeNull();
});

test('a dialog takes nothing over from the one on screen', () => {
  const onButtonPress = jest.fn();
  open({ title: 'Pay now?', hasClose: true, onButtonPress });
  act(() => showDialogDispatch({ title: 'Saved' }));
  expect(screen.queryByLabelText('Close')).toBeNull();
  press('OKAY');
  expect(onButtonPress).not.toHaveBeenCalled();
});

test('the cross only closes', () => {
  const onButtonPress = jest.fn();
  open({ hasClose: true, onButtonPress });
  press('Close');
  expect(screen.queryByRole('button')).toBeNull();
  expect(onButtonPress).not.toHaveBeenCalled();
});

test('a dialog can stay while its action runs, and speaks for itself when it was told nothing', () => {
  const onButtonPress = jest.fn();
  open({ buttonTitle: '', onButtonPress, isAutoDismissal: false });
  press('Okay');
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
});

test('every dialog of the table can be drawn, whatever its caller left out', () => {
  open({});
  for (const key of Object.keys(dialogs) as DialogKey<never>[]) {
    act(() => dialogBoxList(key));
    expect(screen.getAllByRole('button')).toBeTruthy();
    expect([key, screen.queryAllByText(/undefined|null/).length]).toEqual([key, 0]);
  }
});

test.each([undefined, null, ' ', { message: 'no' }])('a dialog whose whole text is %j says the usual', (bodyData) => {
  open({});
  act(() => dialogBoxList('TOP_UP_ERROR_DIALOG', null, { bodyData }));
  expect(screen.getByText(/^Something went wrong. Let's/)).toBeTruthy();
});

test.each<[string, Partial<OwnBodies['chargesV2']>, boolean]>([
  ['a secure address', { URL: 'https://bills.example/1.pdf' }, true],
  ['no document', { URL: 'NA' }, false],
  ['a plain address that only names the secure scheme', { URL: 'http://bills.example/https' }, false],
  ['the account of somebody else', { URL: 'https://bills.example/1.pdf', isNonOwner: true }, false],
])('a bill can be viewed or not: %s', (_name, bill, canView) => {
  open({ body: { type: 'chargesV2', accountNo: '1', billDate: '2024-05-01', ...bill } });
  fireEvent.press(screen.getByRole('link', { name: 'VIEW PDF BILL' }));
  expect(jest.mocked(openPdf).mock.calls).toEqual(canView ? [[bill.URL, '01 May 2024']] : []);
});

test.each<[Partial<OwnBodies['purchase']>, string[]]>([
  [{ purchaseDate: '2024-05-01 23:45:10', purchaseDiscount: 5 }, ['01 May, 2024', '- RM 5']],
  [{ purchaseDiscount: 0 }, ['NA', 'RM 0']],
  [{ purchaseDate: '2024-05-01 23:45:10', purchaseTotal: undefined }, ['NA', 'RM 30']],
])('a receipt shows its date and amounts: %j', (purchase, texts) => {
  const rest = { purchaseContact: '012', purchasePrice: 30, purchaseDiscount: 0, purchaseTotal: 25 };
  open({ body: { type: 'purchase', ...rest, ...purchase } });
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});

test('a TAC counts when it has four digits, and is asked for again otherwise', () => {
  const callback = jest.fn();
  open({ body: { type: 'TAC', callback } });
  const enter = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('TAC Number'), text);
    fireEvent(screen.getByLabelText('TAC Number'), 'blur');
  };
  enter('12a3');
  expect(screen.getByRole('alert')).toBeTruthy();
  expect(screen.getByLabelText('TAC Number').props.value).toBe('');
  enter('1234');
  expect(screen.queryByRole('alert')).toBeNull();
  enter('123');
  expect(callback.mock.calls).toEqual([[undefined], ['1234'], [undefined]]);
});

test.each([
  ['09:00:00', false],
  ['09:00:01', true],
  ['23:29:59', true],
  ['23:30:00', false],
])('a failed reservation offers the chat at %s: %s', (time, isOpen) => {
  jest.useFakeTimers({ now: new Date(`2024-05-01T${time}`) });
  open({ body: { type: 'ostraReserveFailed', dialogParams: [{ id: 1, number: '0123456789' }] } });
  expect(screen.getByText('Line Number: 0123456789')).toBeTruthy();
  expect(screen.queryByText('Chat with us for assistance') !== null).toBe(isOpen);
  jest.useRealTimers();
});

test.each([
  ['ios', '18', false, ['Tap Notifications', 'Set Allow Notifications to ON']],
  ['android', 25, true, ['Turn ON Block all']],
  ['android', 25, false, ['Turn OFF Block all']],
  ['android', 26, true, ['Turn OFF Notification']],
  ['web', '0.0.0', false, ['Turn ON Notifications']],
] as const)('the steps to the notification settings of %s %s', (OS, Version, isEnabled, texts) => {
  expect(notificationSteps(isEnabled, { OS, Version }).map(([, text]) => text)).toEqual(texts);
});
