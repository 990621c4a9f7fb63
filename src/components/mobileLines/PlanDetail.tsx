import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Picture } from '@/components/base/pictures/Picture';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { Skeleton } from '@/components/base/Skeleton';
import { Tag } from '@/components/base/Tag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';
import { PlanPrice, PlanTitle, planCard } from '@/components/lists/planParts';
import { FeatureBoxArray } from '@/components/mobileLines/FeatureBoxArray';
import { PriceBar } from '@/components/mobileLines/PriceBar';
import { Saving } from '@/components/mobileLines/Pricing';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { ScrollView } from '@/components/page/ScrollView';
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import { addOnsOf, featuresOf, type PlanFeature, picturesOf } from '@/utils/products/planFacts';

const ImagePromo = ({ plan }: { plan: MobilePlanRecord }) => (
  <View>
    <Picture address={picturesOf(plan)[0]} glyph="ionic:phone-portrait-outline" style={{ aspectRatio: 2 }} />
    <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.7)']} locations={[0.1, 1]} style={styles.shade}>
      {plan.PlanTag ? (
        <Tag color="black" fill="white">
          {plan.PlanTag}
        </Tag>
      ) : null}
      <Text isBold type={{ textSize: 'Headline', textColor: 'white' }}>
        {plan.PlanTagline}
      </Text>
    </LinearGradient>
  </View>
);

function AddOns({ table }: { table: MobilePlanRecord['AddOn'] }) {
  const { tint, colors } = useTheme();
  const categories = addOnsOf(table);
  if (categories.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeading>Available Add-ons</SectionHeading>
      {categories.map(({ title, lines }) => (
        <View key={title ?? ''} style={styles.category}>
          <Text
            isBold
            type={{ textSize: 'Description' }}
            style={[styles.cell, styles.title, { backgroundColor: tint }]}
          >
            {title}
          </Text>
          {lines.map(({ desc, Amount }) => (
            <Row key={`${desc} ${Amount}`} style={[styles.cell, { backgroundColor: colors.tableHeaderBg }]}>
              <Text type={{ textSize: 'Description' }} style={styles.grows}>
                {desc}
              </Text>
              <Text isBold type={{ textSize: 'Description' }}>
                {Amount}
              </Text>
            </Row>
          ))}
        </View>
      ))}
    </View>
  );
}

interface Props<Plan> {
  plan: Plan;
  /** In place of the plan's banner. */
  picture?: ReactNode;
  Feature: ComponentType<{ feature: PlanFeature; plan: Plan }>;
  price: ReactNode;
  button: string;
  onPress: () => void;
}

/** All about a mobile plan, under the header of its page. */
export function PlanDetail<Plan extends MobilePlanRecord>(props: Props<Plan>) {
  const { plan, picture, Feature, price, button, onPress } = props;
  const { iconColor } = useTheme();
  const features = featuresOf(plan.PlanFeaturesDesc);
  return (
    <>
      <PlanTitle text={plan.DisplayName} />
      <ScrollView>
        {picture || <ImagePromo plan={plan} />}
        <View style={styles.page}>
          <View style={styles.section}>
            <SectionHeading>Plan Details</SectionHeading>
            <CardView style={styles.card}>
              <Row style={{ gap: 10 }}>
                <Text isBold type={{ textSize: 'Headline', textColor: 'blue' }} style={styles.grows}>
                  {plan.DisplayName}
                </Text>
                <Glyph name="fa:dot-circle-o" color={iconColor} />
              </Row>
              <FeatureBoxArray features={features} />
              {features.map((feature) => (
                <Feature key={`${feature.type} ${feature.desc}`} feature={feature} plan={plan} />
              ))}
            </CardView>
          </View>
          <AddOns table={plan.AddOn} />
          {price}
        </View>
      </ScrollView>
      <PriceBar button={button} onPress={onPress}>
        <PlanPrice>{`RM ${plan.MonthlyFee} / mth`}</PlanPrice>
        <Saving plan={plan} />
      </PriceBar>
    </>
  );
}

export const PlanDetailSkeleton = () => (
  <PageBody>
    <Skeleton height={200} width="100%" style={{ borderRadius: 10 }} />
    <Skeleton height={10} width="100%" />
    <Skeleton height={10} width="80%" />
    <Skeleton height={10} width="60%" />
    <Skeleton height={200} width="100%" />
    <Skeleton height={170} width="100%" />
  </PageBody>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', gap: 6, padding: 20 },
  page: { gap: 24, padding: 20 },
  section: { gap: 12 },
  card: { ...planCard, ...cardOutset },
  category: { ...cardOutset, gap: 2, borderRadius: 10, overflow: 'hidden' },
  cell: { gap: 12, paddingVertical: 12, paddingHorizontal: 15 },
  title: { textAlign: 'center' },
  grows: { flex: 1 },
});
