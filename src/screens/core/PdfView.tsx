import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { LoadingActivityIndicator } from '@/components/LoadingActivityIndicator';
import { useTheme } from '@/components/useTheme';
import { isSecure } from '@/config/origins';
import { useParams } from '@/navigation/routes';
import { PdfDocument } from '@/platform/PdfDocument';
import { logEvent } from '@/store/analytics/firebase.requests';

/** A document from an address, or one that a screen holds as data. */
const isDocument = (uri: string) => isSecure(uri) || /^data:application\/pdf[;,]/i.test(uri);

export function PdfView() {
  const { uri, cache, caption, onPress } = useParams('PdfView');
  const { colors } = useTheme();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  const finish = (outcome: 'shown' | 'failed') => {
    setState(outcome);
    logEvent(outcome === 'shown' ? 'O01' : 'O02');
  };

  return (
    <Container>
      <Header isSolid caption={caption} onPress={onPress} />
      {state === 'failed' || !isDocument(uri) ? (
        <CommonPage pageType="isDocumentUnavailable" onPressCallApiAgain={() => setState('loading')} />
      ) : (
        <View style={{ flex: 1, backgroundColor: colors.backgroundColor3 }}>
          <PdfDocument uri={uri} cache={cache} onLoaded={() => finish('shown')} onFailed={() => finish('failed')} />
          {state === 'loading' && (
            <View style={StyleSheet.absoluteFill}>
              <LoadingActivityIndicator />
            </View>
          )}
        </View>
      )}
    </Container>
  );
}
