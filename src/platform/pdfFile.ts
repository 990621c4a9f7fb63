import { Directory, File, Paths } from 'expo-file-system';
import BlobUtil from 'react-native-blob-util';

import { appMetrics } from '@/platform/appMetrics';

const billFolder = () => new Directory(Paths.document, 'Bill');

export function deleteSavedPdf(): void {
  const folder = billFolder();
  if (folder.exists) folder.delete();
}

/** Downloads a document into the app's own folder, which needs no permission. Only the last one is kept. */
export async function savePdf(address: string, name: string): Promise<string> {
  deleteSavedPdf();
  const folder = billFolder();
  folder.create();
  const { uri } = await File.downloadFileAsync(address, new File(folder, `${name} .pdf`));
  return decodeURIComponent(uri.replace('file://', ''));
}

/** Opens a saved document in the phone's own viewer. */
export const viewPdf = (path: string): Promise<unknown> =>
  appMetrics.isIos ? BlobUtil.ios.openDocument(path) : BlobUtil.android.actionViewIntent(path, 'application/pdf');
