/*
 * Checks that a picked file reaches the body of a form unchanged, and that a pick without size and
 * type is still usable. The picker and the file system are mocked around one file of eight bytes:
 * any other address throws, as a missing file would. The form and its encoding are the real ones
 * from Expo and React Native.
 */
import { pickDocument } from '@/platform/files/documentPicker';
import { toFormPart } from '@/platform/files/localFile';

/**
 * Bytes such as 0x89 and 0xff don't survive being read as UTF-8, so a detour through text would
 * show.
 */
const mockContent = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x00, 0xff];
const mockCopy = 'file:///cache/DocumentPicker/5f1c.png';
let mockPicked: string;

jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({ assets: [{ uri: mockPicked, name: 'Signal.png', size: null, mimeType: null }] }),
}));
jest.mock('expo-file-system', () => ({
  File: function open(uri: string) {
    if (uri !== mockCopy) throw new Error('No such file');
    return { size: mockContent.length, bytes: async () => Uint8Array.from(mockContent) };
  },
}));

// What a phone sends a form with. None of it is exported: if an update moves it, read it anew.
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
const PhoneForm = installFormDataPatch(jest.requireActual('react-native/Libraries/Network/FormData').default);

test("a phone's fetch sends a file under its own name and type, byte for byte", async () => {
  const form = new PhoneForm();
  form.append('files', await toFormPart(mockCopy, 'Signal.png', 'image/png'));
  const { body } = await convertFormDataAsync(form, 'edge');
  // One character for each byte keeps the comparison exact. The blank line parts the headers from
  // the content.
  expect(String.fromCharCode(...body).split('\r\n\r\n')).toEqual([
    '--edge\r\ncontent-disposition: form-data; name="files"; filename="Signal.png"\r\ncontent-type: image/png',
    `${String.fromCharCode(...mockContent)}\r\n--edge--\r\n`,
  ]);
});

test.each([
  [mockCopy, { fileUri: mockCopy, fileName: 'Signal.png', fileSize: 8, type: 'application/octet-stream' }],
  ['file:///cache/gone.png', undefined],
])('a pick without size and type is measured, or counts as none: %s', async (uri, file) => {
  // The mocked picker reads this only when called, so each case can set its own address.
  mockPicked = uri;
  expect(await pickDocument()).toEqual(file);
});
