import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Platform } from 'react-native';

const mockKeychain = { items: new Map<string, string>(), isLocked: false, broken: '' };
const mockStorage = AsyncStorage;

type Held = { bytes: Uint8Array };

jest.mock('expo-secure-store', () => {
  const placeOf = (name: string, { keychainService }: { keychainService: string }) => {
    if (mockKeychain.isLocked) throw new Error('User interaction is not allowed');
    if (mockKeychain.broken === keychainService) throw new Error('Could not decrypt the value');
    return `${keychainService} ${name}`;
  };
  return {
    getItemAsync: async (name: string, options: { keychainService: string }) =>
      mockKeychain.items.get(placeOf(name, options)) ?? null,
    setItemAsync: async (name: string, value: string, options: { keychainService: string }) =>
      void mockKeychain.items.set(placeOf(name, options), value),
  };
});

// The real cipher, behind the doors of the package's Kotlin side.
jest.mock('expo-crypto', () => {
  const { gcm } = require('@noble/ciphers/aes.js');
  const { randomBytes } = require('node:crypto');
  const held = (bytes: Uint8Array) => {
    const text = async (format: BufferEncoding) => Buffer.from(bytes).toString(format);
    return { bytes, encoded: text, combined: text };
  };
  return {
    AESEncryptionKey: {
      generate: async () => held(randomBytes(32)),
      import: async (text: string, encoding: BufferEncoding) => held(Buffer.from(text, encoding)),
    },
    AESSealedData: {
      fromCombined(combined: Uint8Array | string) {
        if (typeof combined === 'string') throw new Error('The 1st argument cannot be cast to type ByteArray');
        return held(combined);
      },
    },
    async aesEncryptAsync(plain: Uint8Array, key: Held) {
      const iv = randomBytes(12);
      return held(Buffer.concat([iv, gcm(key.bytes, iv).encrypt(plain)]));
    },
    async aesDecryptAsync({ bytes }: Held, key: Held) {
      const buffer = new Uint8Array(bytes.length);
      buffer.set(gcm(key.bytes, bytes.subarray(0, 12)).decrypt(bytes.subarray(12)));
      return buffer;
    },
  };
});

/** The file as a new run of the app finds it. */
function startApp(phone: typeof Platform.OS = 'android'): typeof import('@/platform/secureStorage') {
  jest.resetModules();
  jest.requireActual('react-native').Platform.OS = phone;
  jest.doMock('@react-native-async-storage/async-storage', () => mockStorage);
  return jest.requireActual('@/platform/secureStorage');
}

const state = JSON.stringify({ token: 'secret-token', name: 'Zoë 陈' });

test('what one run has saved, the next one reads, and nobody without the key', async () => {
  expect(await startApp().getItem('root')).toBeNull();
  await startApp().setItem('root', state);
  expect(await startApp().getItem('root')).toBe(state);

  const saved = (await AsyncStorage.getItem('root')) ?? '';
  expect(saved + Buffer.from(saved, 'base64')).not.toContain('secret-token');
  mockKeychain.items.clear();
  expect(await startApp().getItem('root')).toBeNull();
});

test('an iPhone that was locked is asked again, and its key stays the same', async () => {
  await startApp().setItem('root', state);
  const storage = startApp('ios');
  mockKeychain.isLocked = true;
  await expect(storage.getItem('root')).rejects.toThrow('not allowed');
  mockKeychain.isLocked = false;
  expect(await storage.getItem('root')).toBe(state);
});

test('where Android can read a key no more, a new one takes its place, and what the old one sealed goes', async () => {
  await startApp().setItem('root', state);
  await startApp().setItem('push-device', 'old');
  mockKeychain.broken = 'myKeychain';
  const storage = startApp();
  expect([await storage.getItem('root'), await storage.getItem('push-device')]).toEqual([null, null]);
  await storage.setItem('root', state);
  expect(await startApp().getItem('root')).toBe(state);
});

test('two first writes at once agree on one key', async () => {
  mockKeychain.items.clear();
  const storage = startApp();
  await Promise.all([storage.setItem('one', '1'), storage.setItem('two', '2')]);
  expect([await startApp().getItem('one'), await startApp().getItem('two')]).toEqual(['1', '2']);
});
