import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import { appMetrics } from '@/platform/appMetrics';
import { screenPdf } from '@/platform/files/screenPdf';
import { toFileName } from '@/utils/text';

/** On Android one of the two ways to share takes only texts, and the other only a file. */
const openSheet = (url: string, title: string): Promise<unknown> =>
  appMetrics.isIos
    ? Share.share({ url, message: 'Please find pdf attached' }, { subject: 'Receipt' })
    : shareAsync(url, { mimeType: 'application/pdf', dialogTitle: title });

/** Opens the share sheet with a PDF of the visible screen. Ends when the sheet has closed. */
export async function sharePdf(title: string): Promise<void> {
  const pdf = await screenPdf();
  const file = new File(Paths.cache, `${toFileName(title)}.pdf`);
  try {
    file.create({ overwrite: true });
    file.write(pdf);
    await openSheet(file.uri, title);
  } finally {
    if (file.exists) file.delete();
  }
}
