import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

import { screenPdf } from '@/platform/screenPdf';
import { toFileName } from '@/utils/text';

/** Opens the share sheet with a PDF of the visible screen. Ends when the sheet has closed. */
export async function sharePdf(title: string): Promise<void> {
  const pdf = await screenPdf();
  const file = new File(Paths.cache, `${toFileName(title)}.pdf`);
  try {
    file.create({ overwrite: true });
    file.write(pdf);
    await shareAsync(file.uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf', dialogTitle: title });
  } finally {
    if (file.exists) file.delete();
  }
}
