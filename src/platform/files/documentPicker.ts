import { getDocumentAsync } from 'expo-document-picker';

import { sizeOf } from '@/platform/files/localFile';

export interface PickedFile {
  /** Of the app's own copy. */
  fileUri: string;
  fileName: string;
  /** In bytes. */
  fileSize: number;
  type: string;
}

/** Lets the customer pick one file of any type. Gives nothing when they change their mind, or it can't be had. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const picked = await getDocumentAsync({ copyToCacheDirectory: true, base64: false }).catch(() => undefined);
  const [file] = picked?.assets ?? [];
  if (!file) return undefined;
  // Some of Android's sources tell neither size nor type.
  const fileSize = file.size ?? (await sizeOf(file.uri).catch(() => undefined));
  if (fileSize === undefined) return undefined;
  return { fileUri: file.uri, fileName: file.name, fileSize, type: file.mimeType || 'application/octet-stream' };
}
