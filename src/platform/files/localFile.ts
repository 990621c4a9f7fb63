import { File } from 'expo-file-system';

/** In bytes. */
export const sizeOf = async (uri: string): Promise<number> => new File(uri).size;

/**
 * A file as a part of a form. Expo's fetch takes whatever has `bytes`, and refuses React Native's parts with `uri`. The
 * file itself would go by the random name of its copy.
 */
export const toFormPart = async (uri: string, name: string, type: string): Promise<Blob> =>
  ({ name, type, bytes: () => new File(uri).bytes() }) as object as Blob;
