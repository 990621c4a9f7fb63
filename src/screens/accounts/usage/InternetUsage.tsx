import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { useBottomInset, useTopInset } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { goBack, navigate } from '@/routes/navigate';
import { TestConnectionBox, UsageError } from '@/screens/accounts/usage/notices';
import { UsageGraph } from '@/screens/accounts/usage/UsageGraph';
import { UsageHighlights } from '@/screens/accounts/usage/UsageHighlights';
import { initDataFetch } from '@/store/accounts/internetUsage.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** What the customer's home broadband was used for in the last months. */
export function InternetUsage() {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const isValidated = useAppSelector((state) => state.persist.profile.isValidated);
  const { isLoading, favAccountError } = useAppSelector((state) => state.internetUsage);
  const load = () => void dispatch(initDataFetch());

  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded as soon as there is somebody to load it for
  useEffect(() => {
    if (isValidated) load();
  }, [isValidated]);

  return (
    <View style={{ flex: 1, backgroundColor: colors.backgroundColor2 }}>
      {(!isValidated || favAccountError) && <Header isSolid caption="Internet Usage" />}
      <WithCommonAndError screenType="Internet" fetchApi={load} error={favAccountError !== null} loading={isLoading}>
        <Usage />
      </WithCommonAndError>
    </View>
  );
}

function Usage() {
  const paddingTop = useTopInset() + 10;
  const paddingBottom = useBottomInset() + 15;
  const { internetAccount, noAccountFound, usageError, isLoading, list_internet_usage } = useAppSelector(
    (state) => state.internetUsage,
  );
  const { accent } = useTheme();
  const usage = isLoading ? undefined : list_internet_usage;

  return (
    <LinearGradient colors={['#D11B49', '#95497C', '#323B8D']} style={{ flex: 1, paddingTop }}>
      <View style={styles.head}>
        <IconButton
          label="Back"
          glyph="fa:arrow-left"
          glyphSize={18}
          color={accent}
          disc={35}
          discColor="white"
          onPress={goBack}
        />
        <Text
          role="heading"
          isBold
          numberOfLines={1}
          type={{ textSize: 'Headline', textColor: 'white' }}
          style={styles.title}
        >
          Internet Usage
        </Text>
        {!noAccountFound && internetAccount.serviceId && (
          <Touchable hitSlop={5} onPress={() => navigate('AccountList')} style={styles.service}>
            <Text
              isBold
              numberOfLines={1}
              type={{ textSize: 'Description2', textColor: 'black' }}
              style={{ flexShrink: 1 }}
            >
              {internetAccount.serviceId}
            </Text>
            <Glyph name="fa:angle-down" size={16} color={accent} />
          </Touchable>
        )}
      </View>
      <ScrollView contentContainerStyle={[styles.body, { paddingBottom }]}>
        {usageError ? (
          <>
            <UsageError />
            <TestConnectionBox />
          </>
        ) : noAccountFound ? (
          <>
            <Text type={{ textSize: 'Header', textColor: 'white' }} style={styles.nothing}>
              No zelvo Home account found
            </Text>
            <TestConnectionBox />
          </>
        ) : (
          <>
            <UsageGraph months={usage?.timelineUsage} />
            <UsageHighlights title={usage?.title} highlights={usage?.latestUsageBreakdown} />
          </>
        )}
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15, paddingBottom: 10 },
  // The name of the service gives way first.
  title: { flexShrink: 0, maxWidth: '55%', marginRight: 'auto' },
  service: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: 'white',
  },
  body: { gap: 20, paddingTop: 15, paddingHorizontal: 15 },
  nothing: { paddingVertical: 60, textAlign: 'center' },
});
