import { base64 } from '@scure/base';
import { captureScreen } from 'react-native-view-shot';

import { jpegToPdf } from '@/utils/documents/jpegPdf';

/** The visible screen as a PDF. The picture never becomes a file, so that none can be left behind. */
export async function screenPdf(): Promise<Uint8Array<ArrayBuffer>> {
  const picture = await captureScreen({ format: 'jpg', quality: 0.8, result: 'base64' });
  return jpegToPdf(base64.decode(picture.replace(/\s/g, '')));
}
