import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { type AppThunk, useAppDispatch } from '@/store/store';

interface Props {
  onBack: () => void;
  isLoading: boolean;
  children: ReactNode;
}

/** The web page of a campaign under a round back button. */
export const GamePage = ({ onBack, isLoading, children }: Props) => (
  <Container>
    <Header onPress={onBack} />
    {isLoading ? (
      <View style={{ paddingTop: 45 }}>
        <LoadingActivityIndicator />
      </View>
    ) : (
      children
    )}
  </Container>
);

/** The games are everybody's: signing in would not help a guest. */
export const GameFailed = ({ onRetry }: { onRetry: () => void }) => (
  <CommonPage type="Layout" pageType="errorNoButton" onPressCallApiAgain={onRetry} />
);

interface ScriptedProps {
  onBack: () => void;
  /** Resolves to the script, or to nothing when it did not come. */
  loadScript: AppThunk<Promise<string | undefined>>;
  /** The page, which shows `failed` when it does not load itself. */
  children: (game: { script: string; failed: ReactElement }) => ReactNode;
}

/** A game whose page opens once its script is there. After a failure of either, both are loaded again. */
export function ScriptedGamePage({ onBack, loadScript, children }: ScriptedProps) {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState<{ script?: string }>();

  useEffect(() => {
    if (!loaded) void dispatch(loadScript).then((script) => setLoaded({ script }));
  }, [dispatch, loadScript, loaded]);

  const failed = <GameFailed onRetry={() => setLoaded(undefined)} />;
  return (
    <GamePage onBack={onBack} isLoading={!loaded}>
      {loaded?.script ? children({ script: loaded.script, failed }) : failed}
    </GamePage>
  );
}
