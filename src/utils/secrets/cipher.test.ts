import { createCipheriv } from 'node:crypto';

import { APP } from '@/config/app';
import { decryptValue, encryptValue, quasorEncryptValue } from '@/utils/secrets/cipher';

const { ENCRPYTION_KEY: key, ENCRPYTION_IV: iv } = APP;

/** As another maker's cipher, such as the back end's, writes it. */
function encryptElsewhere(text: string): string {
  const cipher = createCipheriv('aes-128-cbc', key, iv);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}

test.each(['1000100000', 'aina@example.com', 'Kafé 中文', ''])(
  '%p can be read by the back end and back here',
  (text) => {
    expect(quasorEncryptValue(text)).toBe(encryptElsewhere(text));
    expect(encryptValue({ key, iv, text })).toBe(encryptElsewhere(text));
    expect(decryptValue(encryptElsewhere(text))).toBe(text);
  },
);

test('a text that is no cipher breaks nothing', () => {
  expect(decryptValue('aina@example.com')).toBe('');
});
