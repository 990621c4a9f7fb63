import Pdf from 'react-native-pdf';

import { wellFormed } from '@/platform/wellFormed';

export interface PdfDocumentProps {
  uri: string;
  /** Whether a copy of the file may be kept. */
  cache?: boolean;
  onLoaded: () => void;
  onFailed: () => void;
}

/** The pages of a PDF, one under the other. */
export const PdfDocument = ({ uri, cache, onLoaded, onFailed }: PdfDocumentProps) => (
  <Pdf
    source={{ uri: wellFormed(uri), cache }}
    trustAllCerts={false}
    renderActivityIndicator={() => <></>}
    onLoadComplete={onLoaded}
    onError={onFailed}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
