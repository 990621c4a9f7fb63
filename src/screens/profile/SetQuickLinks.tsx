import { useEffect, useState } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';

import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { LoadingActivityIndicator } from '@/components/LoadingActivityIndicator';
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import { goBack } from '@/navigation/routes';
import { QuickLinkList, SHOWN_ON_HOME } from '@/screens/profile/QuickLinkList';
import type { QuickLink } from '@/services/api/profileApi';
import { getQuickLinks, setQuickLinks } from '@/store/persist/quickLinks.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Customers put the shortcuts of Home in their order; the first four are shown there. */
export function SetQuickLinks() {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const isLoading = useAppSelector((state) => state.persist.quickLinks.isLoading);
  const [loaded, setLoaded] = useState<QuickLink[] | 'failed'>();
  const [reordered, setReordered] = useState<QuickLink[]>();
  const scroll = useAnimatedRef<Animated.ScrollView>();

  useEffect(() => {
    dispatch(getQuickLinks()).then((outcome) => setLoaded(outcome.ok ? outcome.answer.response : 'failed'));
  }, [dispatch]);

  const leave = async () => {
    const isSaving = isLoading && reordered;
    if (isSaving) return;
    if (reordered) await dispatch(setQuickLinks(reordered.slice(0, SHOWN_ON_HOME)));
    goBack();
  };

  return (
    <Container backgroundColor={colors.backgroundColor1}>
      <Header isSolid onPress={leave} />
      <Animated.ScrollView ref={scroll} contentContainerStyle={{ flexGrow: 1, padding: 20, gap: 12 }}>
        <Text role="heading" isBold type={{ textSize: 'Headline' }}>
          Customize Quick Links
        </Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ lineHeight: 20 }}>
          For best experience, drag and drop your favourite widgets. Select only 4 widgets to show
        </Text>
        {isLoading || !loaded ? (
          <LoadingActivityIndicator />
        ) : (
          <>
            <Text role="heading" isBold type={{ textSize: 'SubHeadline' }} style={{ marginTop: 12 }}>
              Quick Links
            </Text>
            {loaded === 'failed' ? (
              <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
                {'Error retrieving quicklinks.\nPlease try again later.'}
              </Text>
            ) : (
              <QuickLinkList links={reordered ?? loaded} onReorder={setReordered} scroll={scroll} />
            )}
          </>
        )}
      </Animated.ScrollView>
    </Container>
  );
}
