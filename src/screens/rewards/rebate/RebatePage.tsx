import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ContentTitle } from '@/components/base/separators';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';

interface ScreenProps {
  isLoading: boolean;
  onBack?: () => void;
  children: ReactNode;
}

/** The frame of a screen of the rebate that has to wait for something. */
export const RebateScreen = ({ isLoading, onBack, children }: ScreenProps) => (
  <Container>
    <Header onPress={onBack} />
    {isLoading ? <LoadingActivityIndicator /> : children}
  </Container>
);

interface Props {
  title: string;
  text: string;
  /** Stays at the foot while the rest scrolls. */
  button?: { title: string; onPress: () => void };
  children: ReactNode;
}

/** What stands under the header of every screen of the rebate. */
export const RebatePage = ({ title, text, button, children }: Props) => (
  <>
    <PageBody>
      <ContentTitle text={title} description={text} />
      {children}
    </PageBody>
    {button && <BottomGradientButton {...button} />}
  </>
);

export const TintedBox = ({ children }: { children: ReactNode }) => (
  <View style={{ gap: 10, padding: 16, borderRadius: 10, backgroundColor: useTheme().iconBackground }}>{children}</View>
);
