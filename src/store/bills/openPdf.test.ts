import { File } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { openPdf } from '@/store/bills/openPdf';
import { endSession } from '@/store/identity/profile.signOut';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { freshStore } from '@/testing/openScreen';

jest.mock('@/platform/files/pdfFile', () => jest.requireActual('@/platform/files/pdfFile'));
jest.mock('react-native-blob-util', () => ({ android: { actionViewIntent: jest.fn(async () => undefined) } }));

const address = 'https://www.example.com/bill.pdf';
const download = jest.spyOn(File, 'downloadFileAsync');
const ask = jest.spyOn(PermissionsAndroid, 'request');
const apiLevel = jest.spyOn(Platform, 'Version', 'get');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  apiLevel.mockReturnValue(33);
  download.mockImplementation(async (_, file) => file as File);
});

test.each([
  [33, 'denied', 0, 1],
  [32, 'granted', 1, 1],
  [32, 'denied', 1, 0],
  [29, 'never_ask_again', 1, 0],
] as const)('API level %s, storage %s: %s questions, %s downloads', async (level, answer, questions, downloads) => {
  const { store } = freshStore();
  apiLevel.mockReturnValue(level);
  ask.mockResolvedValue(answer);
  await openPdf(address, 'Bill');
  jest.runOnlyPendingTimers();
  expect(ask).toHaveBeenCalledTimes(questions);
  expect(download).toHaveBeenCalledTimes(downloads);
  expect(store.getState().app.dialog.isVisible).toBe(false);
});

test.each([
  ['05 Jan 2024', false, '/Bill/05 Jan 2024 .pdf'],
  ['../05/01', true, '/Bill/..-05-01 Bill.pdf'],
])('"%s" opens from the folder of bills once the dialog has gone', async (name, isBill, path) => {
  const { store } = freshStore();
  dialogBoxList('GENERIC_ERROR_DIALOG');
  await openPdf(address, name, { isBill });
  expect(store.getState().app.dialog.isVisible).toBe(false);
  jest.advanceTimersByTime(500);
  expect(BlobUtil.android.actionViewIntent).toHaveBeenCalledWith(expect.stringContaining(path), 'application/pdf');
});

test('Android downloads only an address without spaces, and its signature stays as it is', async () => {
  freshStore();
  await openPdf('https://www.example.com/Bill 05|01.pdf?key=a%2Bb', 'Bill');
  expect(download.mock.calls[0]?.[0]).toBe('https://www.example.com/Bill%2005%7C01.pdf?key=a%2Bb');
});

test('only a web address is downloaded, and a failed download says so', async () => {
  const { store } = freshStore();
  for (const text of [undefined, 'NA', `file:///data/secret?${address}`]) await openPdf(text, 'Bill');
  expect(download).not.toHaveBeenCalled();

  download.mockRejectedValue(new Error('404'));
  await openPdf(address, 'Bill');
  expect(store.getState().app).toMatchObject({ dialog: { isVisible: true }, activityModal: { isVisible: false } });
});

test('a phone without an app for PDFs says so', async () => {
  const { store } = freshStore();
  jest.mocked(BlobUtil.android.actionViewIntent).mockRejectedValueOnce(new Error('No app installed'));
  await openPdf(address, 'Bill');
  await jest.advanceTimersByTimeAsync(500);
  expect(store.getState().app.dialog.body).toMatchObject({ type: 'NO_APP_FOR_PDF' });
});

test('a bill that arrives after its customer has left is not opened', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  download.mockImplementation(async (_, file) => {
    store.dispatch(endSession());
    return file as File;
  });
  await openPdf(address, 'March');
  jest.advanceTimersByTime(500);
  expect(BlobUtil.android.actionViewIntent).not.toHaveBeenCalled();
});
