import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { navigate } from '@/routes/navigate';
import { type Bar, balancesOf } from '@/screens/accounts/service/balances';
import { Section } from '@/screens/accounts/service/Section';
import type { ServiceAccount } from '@/services/types/accounts';
import { openOrderCheck } from '@/store/mobileLines/verdo.requests';
import { useAppDispatch } from '@/store/store';

const LEFT = '#F07200';
// Darker than the track: a full bar must not look like an empty one.
const UNLIMITED = '#A8A8A8';

function BalanceBar({ title, percentLeft, validity, balance, isUnlimited }: Bar) {
  const { colors } = useTheme();
  const width = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    Animated.timing(width, { toValue: percentLeft, duration: 1500, useNativeDriver: false }).start();
  }, [width, percentLeft]);

  const fill = {
    width: width.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'], extrapolate: 'clamp' }),
    backgroundColor: isUnlimited ? UNLIMITED : LEFT,
  } as const;
  return (
    <View style={{ gap: 6 }}>
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        {title}
      </Text>
      <View
        role="progressbar"
        aria-label={`${title}, ${balance}`}
        aria-valuenow={percentLeft}
        style={[styles.track, { backgroundColor: colors.barChartBorder, borderColor: colors.barChartBorder }]}
      >
        <Animated.View style={[{ height: '100%' }, fill]} />
      </View>
      <View style={styles.ends}>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{validity}</Text>
        <Text type={{ textSize: 'Description2' }}>{balance}</Text>
      </View>
    </View>
  );
}

/** What a mobile line has left. */
export function ServiceSummary({ service }: { service: ServiceAccount }) {
  const dispatch = useAppDispatch();
  const buy = async () => {
    if (await dispatch(openOrderCheck())) navigate('AccountTopup');
  };
  return (
    <Section title="My Service Details">
      {balancesOf(service).map(({ type, label, bars }) => (
        <View key={type} style={{ gap: 10 }}>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>{label}</Text>
          {bars.map((bar, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an add-on that was bought twice has two bars of one name
            <BalanceBar key={place} {...bar} />
          ))}
        </View>
      ))}
      <View style={{ gap: 4 }}>
        <ButtonGradient onPress={buy}>GET MORE ADD-ONS</ButtonGradient>
        <Text type={{ textSize: 'Description2' }} style={{ textAlign: 'center' }}>
          <Text isBold type={{ textSize: 'Description2', textColor: 'red' }}>
            New Add-Ons!
          </Text>{' '}
          Click now to check out new 5G Add-Ons!
        </Text>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  track: { height: 10, borderWidth: 1, borderRadius: 5, overflow: 'hidden' },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
});
