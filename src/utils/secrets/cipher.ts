import { cbc } from '@noble/ciphers/aes.js';
import { base64 } from '@scure/base';

import { APP } from '@/config/app';

// The form in which the back end takes some account and identity values. Its vector is always the same and nothing
// proves that a text is whole, so it serves for these fields alone.

const toBytes = (text: string) => new TextEncoder().encode(text);

const cipher = (key: string, iv: string) => cbc(toBytes(key), toBytes(iv));

export const encryptValue = ({ key, iv, text }: { key: string; iv: string; text: string }) =>
  base64.encode(cipher(key, iv).encrypt(toBytes(text)));

export const quasorEncryptValue = (text: string) =>
  encryptValue({ key: APP.ENCRPYTION_KEY, iv: APP.ENCRPYTION_IV, text });

/** What a text of `quasorEncryptValue` says; nothing for any other. */
export function decryptValue(text: string): string {
  try {
    return new TextDecoder().decode(cipher(APP.ENCRPYTION_KEY, APP.ENCRPYTION_IV).decrypt(base64.decode(text)));
  } catch {
    return '';
  }
}
