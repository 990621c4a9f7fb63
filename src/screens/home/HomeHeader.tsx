import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/base/pictures/Avatar';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { ASSETS } from '@/config/look/assets';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setCurrentTab } from '@/store/rewards/membership';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { avatarUrl } from '@/utils/avatarUrl';
import { asText } from '@/utils/text';

function openProfile() {
  logEvent('H29');
  navigate('Profile');
}

/** Leads to the rewards, and names the tier of a member. */
function RewardIcon() {
  const dispatch = useAppDispatch();
  const { iconBackground, iconColor } = useTheme();
  const isLoading = useAppSelector(({ persist }) => persist.points.isLoading && persist.profile.token !== null);
  const tier = useAppSelector(({ rewards: { rewards } }) =>
    rewards.tallixMembershipStatus === 'Non Active' ? '' : asText(rewards.currentTier?.tier),
  );
  const open = () => {
    logEvent('H30');
    dispatch(setCurrentTab(0));
    navigate('RewardsScreen');
  };
  return (
    <Touchable
      aria-label={tier ? `Rewards, ${tier}` : 'Rewards'}
      hitSlop={10}
      onPress={open}
      style={[styles.rewards, { backgroundColor: iconBackground }]}
    >
      {isLoading ? <Spinkit size={20} /> : <Glyph name={ASSETS.rewards} size={28} color={iconColor} />}
      {tier !== '' && (
        <Text
          isBold
          type={{ textSize: 'Description', textColor: 'userTypeColor' }}
          numberOfLines={1}
          style={styles.tier}
        >
          {tier}
        </Text>
      )}
    </Touchable>
  );
}

/** Who is here, over everything else on Home. */
export function HomeHeader() {
  const { colors } = useTheme();
  const { token, nickname, email, idaasData } = useAppSelector((state) => state.persist.profile);
  return (
    <View style={[styles.bar, { backgroundColor: colors.headerBg, borderBottomColor: colors.horizontalLineColor2 }]}>
      <Touchable aria-label="Profile" onPress={openProfile}>
        <Avatar address={idaasData?.picture || avatarUrl(email)} size={48} />
      </Touchable>
      {token ? (
        <View style={styles.greeting}>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>Hello</Text>
          <Text isBold type={{ textSize: 'Header' }} numberOfLines={1}>
            {nickname}
          </Text>
        </View>
      ) : (
        <Touchable onPress={() => navigate('Login')} style={styles.greeting}>
          <Text isBold type={{ textSize: 'Header', textColor: 'userTypeColor' }}>
            Login Now
          </Text>
        </Touchable>
      )}
      <RewardIcon />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  rewards: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 48,
    height: 48,
    paddingHorizontal: 10,
    borderRadius: 24,
  },
  tier: { maxWidth: 90, marginLeft: 6, marginRight: 4 },
  greeting: { flex: 1, minHeight: 44, justifyContent: 'center', gap: 1 },
});
