import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/components/base/useTheme';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { isSecure } from '@/config/backEnd/origins';
import { PdfDocument } from '@/platform/files/PdfDocument';
import { useParams } from '@/routes/navigate';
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
