import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { LoadingActivityIndicator } from '@/components/page/LoadingActivityIndicator';

/** The web page of a campaign under a round back button, and a spinner for as long as there is none. */
export const GamePage = ({ onBack, children }: { onBack: () => void; children: ReactNode }) => (
  <Container>
    <Header onPress={onBack} />
    {children || (
      <View style={{ paddingTop: 45 }}>
        <LoadingActivityIndicator />
      </View>
    )}
  </Container>
);
