import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { navigate } from '@/routes/navigate';
import { RewardsArtwork } from '@/screens/rewards/RewardsArtwork';
import { TierCard } from '@/screens/rewards/TierCard';
import { isMember } from '@/store/rewards/membership';
import { useAppSelector } from '@/store/store';

const NoMember = () => (
  <RewardsArtwork style={{ aspectRatio: 1.6 }}>
    <Text isBold type={{ textSize: 'Header', textColor: 'white' }}>
      Oh uh, you will enjoy zelvo Rewards points soon.
    </Text>
    <Text type={{ textSize: 'Description2', textColor: 'white' }} style={{ width: '60%' }}>
      But we got you covered. Checkout our Mobile App Exclusive deals for you to enjoy DoDirad App.
    </Text>
  </RewardsArtwork>
);

/** The card of the membership. */
export function CardJoinNow() {
  const status = useAppSelector((state) => state.rewards.rewards.tallixMembershipStatus);
  return (
    <CardView style={styles.card}>
      {status ? <TierCard /> : <NoMember />}
      {isMember(status) && (
        <View style={styles.link}>
          <TextLink onPress={() => navigate('MemberDetails1')}>View Membership Details</TextLink>
        </View>
      )}
    </CardView>
  );
}

const styles = StyleSheet.create({ card: { overflow: 'hidden' }, link: { paddingVertical: 6 } });
