/*
 * Shares a PDF with a mocked screenshot and mocked share sheets, then looks at what is left in the
 * shared folder. The file may stay only after a successful share on Android. After a failure
 * there, or once the sheet on iOS has ended, nothing remains.
 */
import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import { appMetrics } from '@/platform/appMetrics';
import { customerFolders } from '@/platform/files/customerFolders';
import { sharePdf } from '@/platform/files/sharePdf';

// The start of a picture and the header of its frame: 780 by 1688 pixels.
const mockPicture = Buffer.from('ffd8ffe000041234ffc0000b080698030c01011100ffd9', 'hex');

jest.mock('react-native-view-shot', () => ({ captureScreen: async () => mockPicture.toString('base64') }));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

const kept = () => (customerFolders.shared().exists ? customerFolders.shared().list() : []);

test('on Android a readable PDF under a safe name waits for the app that takes it, until the next is shared', async () => {
  await sharePdf('R1');
  await sharePdf('../Receipt-10/2026');
  // The second share empties the folder first, so R1.pdf is gone. The slashes in the title become
  // dashes, which keeps the file inside the folder.
  expect(kept().map(({ name }) => name)).toEqual(['..-Receipt-10-2026.pdf']);

  const [uri = ''] = jest.mocked(shareAsync).mock.lastCall ?? [];
  // Latin-1 gives one character for each byte, so the byte offsets in the PDF work as string
  // indexes below.
  const pdf = Buffer.from(await new File(uri).bytes()).toString('latin1');
  // The page keeps the picture's proportions: 780 / 1688 × 1500 is about 693.
  expect(pdf).toContain('/MediaBox[0 0 693 1500]');
  expect(pdf).toContain('/Width 780/Height 1688');
  // Every entry in use in the cross-reference table must point at the start of its object, or a
  // reader can't find it.
  const starts = [...pdf.matchAll(/^(\d{10}) 00000 n/gm)].map(([, start]) => pdf.slice(Number(start)).slice(0, 7));
  expect(starts).toEqual(['1 0 obj', '2 0 obj', '3 0 obj', '4 0 obj', '5 0 obj']);
  expect(pdf.slice(Number(pdf.match(/startxref\n(\d+)/)?.[1]))).toMatch(/^xref/);
});

test('a picture of a receipt does not stay on the phone when sharing fails', async () => {
  // The sheet fails after the PDF has been written, so the empty folder proves the clean-up.
  jest.mocked(shareAsync).mockRejectedValue(new Error('No app takes it'));
  await expect(sharePdf('Receipt')).rejects.toThrow();
  expect(kept()).toEqual([]);
});

test('on iOS the PDF goes out with its message and subject, and is gone afterwards', async () => {
  const ios = jest.replaceProperty(appMetrics, 'isIos', true);
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await sharePdf('R1');
  ios.restore();
  expect(share).toHaveBeenCalledWith(
    { url: expect.stringMatching(/\/R1\.pdf$/), message: 'Please find pdf attached' },
    { subject: 'Receipt' },
  );
  expect(kept()).toEqual([]);
});
