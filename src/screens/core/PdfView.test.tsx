import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PdfProps } from 'react-native-pdf';

import { told } from '@/platform/vendors/outsideServices';
import { openScreen } from '@/testing/openScreen';

let shown: PdfProps | undefined;
jest.mock('react-native-pdf', () => (props: PdfProps) => {
  shown = props;
  return null;
});
beforeEach(() => {
  shown = undefined;
});

const lastEvent = () => (told.at(-1)?.values[1] as { event_label?: string })?.event_label;

test('a document that does not load can be tried again', async () => {
  const uri = 'https://content.example/terms.pdf';
  await openScreen('PdfView', { params: { uri, caption: 'Terms of Use' } });
  expect(screen.getByText('Terms of Use')).toBeTruthy();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  expect(shown?.source).toMatchObject({ uri });

  await act(async () => shown?.onError?.(new Error('No answer')));
  expect(screen.getByText(/document can not be opened/)).toBeTruthy();
  expect(lastEvent()).toBe('LOAD_PDF_URL_FAILED');

  await act(async () => fireEvent.press(screen.getByText('TRY AGAIN')));
  await act(async () => shown?.onLoadComplete?.(1, '', { width: 1, height: 1 }));
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(lastEvent()).toBe('LOAD_PDF_URL_SUCCESS');
});

test.each([
  ['data of a PDF', 'data:application/pdf;base64,JVBERg==', true],
  ['a file of the phone', 'file:///data/secret.pdf', false],
  ['a page as data', 'data:text/html,<script>', false],
  ['an address without encryption', 'http://content.example/terms.pdf', false],
  ['nothing, when a link named a stranger', undefined as unknown as string, false],
])('what it gets is %s', async (_name, uri, isOpened) => {
  await openScreen('PdfView', { params: { uri } });
  expect(shown !== undefined).toBe(isOpened);
});
