import { File } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { appMetrics } from '@/platform/appMetrics';
import { customerFolders, emptied } from '@/platform/files/customerFolders';
import { wellFormed } from '@/platform/wellFormed';

const ANDROID_13 = 33;

/** Asks for access to the storage, which only Android below 13 knows. A question that fails is a no. */
export async function maySavePdf(): Promise<boolean> {
  if (Platform.OS !== 'android' || Platform.Version >= ANDROID_13) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title: 'Enable access storage permission for View and Download Bill',
    message: 'my zelvo needs access to your storage so you can view or download you bill.',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  }).catch(() => undefined);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** Downloads a document into the app's own folder. Only the last one is kept. */
export async function savePdf(address: string, fileName: string): Promise<string> {
  const file = new File(emptied(customerFolders.bill()), fileName);
  const { uri } = await File.downloadFileAsync(wellFormed(address), file, { idempotent: true });
  return decodeURIComponent(uri.replace('file://', ''));
}

/** Opens a saved document in the phone's own viewer. */
export const viewPdf = (path: string): Promise<unknown> =>
  appMetrics.isIos ? BlobUtil.ios.openDocument(path) : BlobUtil.android.actionViewIntent(path, 'application/pdf');
