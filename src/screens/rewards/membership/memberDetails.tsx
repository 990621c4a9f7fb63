import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FilterButton } from '@/components/buttons/FilterButton';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { WhileLoading } from '@/components/page/states/WhileLoading';
import { RedemptionHistory } from '@/screens/rewards/membership/RedemptionHistory';
import { TierCard } from '@/screens/rewards/TierCard';
import { listOf, recordsOf } from '@/services/answers';
import { isMember } from '@/store/rewards/membership';
import { useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

/** The member's own tier, and what each tier brings. */
function Tiers() {
  const { colors } = useTheme();
  const { currentTier, tallixMembershipDetails } = useAppSelector((state) => state.rewards.rewards);
  const [chosen, setChosen] = useState<string>();
  const tiers = recordsOf(tallixMembershipDetails?.tier_info);
  const shown = tiers.find(({ name }) => name === (chosen ?? currentTier?.tier));
  return (
    <CardView style={styles.card}>
      <TierCard />
      <View style={[styles.part, { borderBottomWidth: 1, borderBottomColor: colors.cardBorderColor }]}>
        <SectionHeading>Congratulations</SectionHeading>
        <Text type={{ textSize: 'Description' }}>You are our valued {asText(currentTier?.tier)} customer</Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>
          Find out more about your exclusive benefit below
        </Text>
      </View>
      <View style={styles.part}>
        <View style={styles.chips}>
          {tiers.map((tier) => (
            <FilterButton
              key={tier.name}
              type={tier === shown ? 'Active' : 'InActive'}
              hitSlop={4}
              onPress={() => setChosen(tier.name)}
              style={styles.chip}
            >
              {asText(tier.name)}
            </FilterButton>
          ))}
        </View>
        <SectionHeading>Member Benefit</SectionHeading>
        {listOf(shown?.benefit).map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <Text aria-hidden type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
              {'●   '}
            </Text>
            <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
              {asText(benefit)}
            </Text>
          </View>
        ))}
      </View>
    </CardView>
  );
}

function MemberDetails() {
  const { isLoading } = useAppSelector((state) => state.persist.profile);
  const status = useAppSelector((state) => state.rewards.rewards.tallixMembershipStatus);
  return (
    <Container>
      <Header caption="Membership Details" isSolid isBorderless />
      <WhileLoading isLoading={isLoading}>
        <RedemptionHistory>{isMember(status) && <Tiers />}</RedemptionHistory>
      </WhileLoading>
    </Container>
  );
}

export { MemberDetails as memberDetails };

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  part: { gap: 6, padding: 15 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 10 },
  chip: {
    width: 'auto',
    minWidth: '23%',
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    fontSize: 12,
    fontFamily: 'Roboto-Bold',
  },
  benefit: { flexDirection: 'row' },
});
