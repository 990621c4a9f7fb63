import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import { appMetrics } from '@/platform/appMetrics';
import { customerFolders, deleteFolder, emptied } from '@/platform/files/customerFolders';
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
  const folder = emptied(customerFolders.shared());
  let isInUse = false;
  try {
    const file = new File(folder, `${toFileName(title)}.pdf`);
    file.create({ overwrite: true });
    file.write(pdf);
    await openSheet(file.uri, title);
    // Android's sheet ends as the chosen app starts, before that has read the file: it stays until the next or the sign-out.
    isInUse = !appMetrics.isIos;
  } finally {
    if (!isInUse) deleteFolder(folder);
  }
}
