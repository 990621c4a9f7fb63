import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/base/Avatar';
import { IconButton } from '@/components/base/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { ASSETS } from '@/config/assets';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppSelector } from '@/store/store';
import { avatarUrl } from '@/utils/avatarUrl';

function openProfile() {
  logEvent('H29');
  navigate('Profile');
}

function openRewards() {
  logEvent('H30');
  navigate('RewardsScreen');
}

/** Who is here, over everything else on Home. */
export function HomeHeader() {
  const { colors, iconBackground } = useTheme();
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
      <IconButton
        label="Rewards"
        glyph={ASSETS.rewards}
        glyphSize={28}
        disc={48}
        discColor={iconBackground}
        onPress={openRewards}
      />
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
  greeting: { flex: 1, minHeight: 44, justifyContent: 'center', gap: 1 },
});
