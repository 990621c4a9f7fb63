import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { isMember } from '@/store/rewards/membership';
import { useAppSelector } from '@/store/store';
import { platformImage } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

/** How much the texts may grow on the picture, whose height is its own. */
const LARGEST = 1.3;

/** The head of a card: the picture of the tier, and on it who a member is. */
export function TierCard() {
  const { currentTier, tallixMembershipDetails, tallixMembershipStatus } = useAppSelector(
    (state) => state.rewards.rewards,
  );
  const tier = asText(currentTier?.tier);
  // The ground keeps the texts readable while there is no picture.
  const [textColor, backgroundColor] =
    tier === 'Diamond' ? (['white', '#14306E'] as const) : (['black', '#E3E6EB'] as const);
  return (
    <View style={styles.card}>
      <Picture
        address={platformImage(currentTier?.tierData?.banner_url)}
        glyph={null}
        style={[StyleSheet.absoluteFill, { backgroundColor }]}
      />
      {isMember(tallixMembershipStatus) && (
        <>
          <Text
            role="heading"
            isPrimaryBrand
            maxFontSizeMultiplier={LARGEST}
            type={{ textSize: 'BigHeadline', textColor }}
          >
            {tier.toUpperCase()} MEMBER
          </Text>
          <View style={styles.number}>
            <Text maxFontSizeMultiplier={LARGEST} type={{ textSize: 'Description2', textColor }}>
              Membership ID
            </Text>
            <Text isBold maxFontSizeMultiplier={LARGEST} type={{ textSize: 'SubHeadline', textColor }}>
              {asText(tallixMembershipDetails?.member_no)}
            </Text>
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 2.25, justifyContent: 'space-between', padding: 16 },
  number: { gap: 2 },
});
