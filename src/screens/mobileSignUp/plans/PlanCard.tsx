/*
 * Draws one plan of the sign-up as a card, and the placeholder cards that stand in while the
 * catalogue loads. The card derives its tags and price from the plan it is given and dispatches
 * nothing: buying and opening the details are left to the two callbacks. A device plan takes its
 * price block from DevicePrices, any other from MonthlyPrice. Card and placeholder share one style
 * sheet, so both keep the same frame and margins.
 */
import { StyleSheet, View } from 'react-native';
import { Bold } from '@/components/base/inlineText';
import { Picture } from '@/components/base/pictures/Picture';
import { Row } from '@/components/base/Row';
import { Skeleton } from '@/components/base/Skeleton';
import { Tag } from '@/components/base/Tag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';
import { PlanButton, PlanCardFoot, PlanPrice, planCard } from '@/components/lists/planParts';
import { FeatureBoxArray } from '@/components/mobileLines/FeatureBoxArray';
import { StruckFee } from '@/components/mobileLines/Pricing';
import { DevicePrices } from '@/screens/mobileSignUp/plans/DevicePrices';
import type { SignupProduct } from '@/services/types/mobileSignUp';
import { amountOf } from '@/utils/price';
import { featuresOf, hasOthersFee, lastFeature, yearlySaving } from '@/utils/products/planFacts';

const CONTRACT_ORANGE = '#FFA24D';

/**
 * The old fee is struck through only when it amounts to something and is not the fee for customers
 * without home broadband. In that case PlanCard prints the same OriginalFee below as a price still
 * in force, so it must not look cancelled here. Boolean() matters as well: a bare 0 would be
 * rendered as text directly inside a View, which React Native does not allow.
 */
const MonthlyPrice = ({ plan }: { plan: SignupProduct }) => (
  <View style={{ gap: 2 }}>
    {Boolean(amountOf(plan.OriginalFee)) && !hasOthersFee(plan) && (
      <StruckFee fee={`RM ${plan.OriginalFee} `} note={`(Saving RM ${yearlySaving(plan)} yearly)`} />
    )}
    <PlanPrice>{`RM${plan.MonthlyFee}/month`}</PlanPrice>
  </View>
);

interface Props {
  item: SignupProduct;
  /**
   * Picks the price block. It comes from the type of the list, not from the item.
   */
  isDevicePlan: boolean;
  goToBuy: () => void;
  goToPlanDetail: () => void;
}

export function PlanCard({ item, isDevicePlan, goToBuy, goToPlanDetail }: Props) {
  const { colors } = useTheme();
  const features = featuresOf(item.PlanFeaturesDesc);
  // Without a 'Contract' feature this is undefined and the orange tag is left out. The other tag
  // skips 'NO CONTRACT', so a plan with that tag and no such feature shows an empty tag row.
  const contract = lastFeature(features, 'Contract')?.desc;
  return (
    <CardView style={styles.card}>
      <View style={styles.tags}>
        {item.PlanTag && item.PlanTag !== 'NO CONTRACT' ? (
          <Tag color="white" fill={colors.color4}>
            {item.PlanTag}
          </Tag>
        ) : null}
        {contract ? (
          <Tag color="black" fill={CONTRACT_ORANGE}>
            {contract.toUpperCase()}
          </Tag>
        ) : null}
      </View>
      <Row style={{ gap: 14 }}>
        <Picture
          address={item.ThumbnailUrl}
          glyph="ionic:phone-portrait-outline"
          fit="contain"
          style={styles.picture}
        />
        <View style={styles.grows}>
          <Text role="heading" isBold type={{ textSize: 'Headline', textColor: 'blue' }}>
            {item.DisplayName}
          </Text>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>{item.PlanTagline}</Text>
        </View>
      </Row>
      <FeatureBoxArray features={features} />
      <Row style={{ gap: 12 }}>
        <View style={styles.grows}>
          {isDevicePlan ? <DevicePrices plan={item} /> : <MonthlyPrice plan={item} />}
          {hasOthersFee(item) && (
            <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
              (<Bold>{` RM ${item.OriginalFee} `}</Bold>per month for non Zelvo Home Broadband customers)
            </Text>
          )}
        </View>
        <PlanButton aria-label={`BUY NOW: ${item.DisplayName}`} onPress={goToBuy}>
          BUY NOW
        </PlanButton>
      </Row>
      <PlanCardFoot label={`View Plan Details of ${item.DisplayName}`} onDetails={goToPlanDetail} />
    </CardView>
  );
}

/**
 * Returns an array of two cards, not one element, hence the keys. The 80 by 80 block matches the
 * size of the real picture.
 */
export const PlanSkeleton = () =>
  [1, 2].map((place) => (
    <CardView key={place} style={styles.card}>
      <Skeleton height={20} width={90} />
      <Row style={{ gap: 14 }}>
        <Skeleton height={80} width={80} />
        <View style={styles.grows}>
          <Skeleton height={15} width="100%" />
          <Skeleton height={15} width="80%" />
          <Skeleton height={15} width="60%" />
        </View>
      </Row>
      <Skeleton height={45} width={120} style={{ alignSelf: 'flex-end' }} />
    </CardView>
  ));

/**
 * The margins follow the spread of planCard so that they win over any it brings. With flex 1,
 * grows takes the width that the picture or the button leaves.
 */
const styles = StyleSheet.create({
  card: { ...planCard, marginTop: 15, marginHorizontal: 15 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 5 },
  picture: { width: 80, height: 80, borderRadius: 10 },
  grows: { flex: 1, gap: 6 },
});
