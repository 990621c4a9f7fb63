import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Tag } from '@/components/base/Tag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { CardView } from '@/components/lists/CardView';
import { PlanCardFoot, planCard } from '@/components/lists/planParts';
import type { ChangePlanProduct } from '@/services/types/changePlan';
import { monthlyPrice } from '@/store/accounts/plan/changePlanUtils';

/** What a plan brings, a line for each thing. */
function Features({ planBundles = [] }: ChangePlanProduct) {
  const { colors } = useTheme();
  if (planBundles.length === 0) return null;
  return (
    <View style={{ gap: 8 }}>
      {planBundles.map(({ title }) => (
        <View key={title} style={styles.feature}>
          <Glyph name="fa:check" size={12} color={colors.statusVerifiedGreen} />
          <Text type={{ textSize: 'Description' }}>{title}</Text>
        </View>
      ))}
    </View>
  );
}

interface Props {
  data: ChangePlanProduct;
  /** What can be done with a plan in a list; the card of a chosen plan has nothing to press. */
  actions?: { onDetails: (plan: ChangePlanProduct) => void; onChoose: (plan: ChangePlanProduct) => void };
}

/** A home broadband plan in short. */
export function ChangePlanCard({ data: plan, actions }: Props) {
  const { ink, colors } = useTheme();
  const { displayName } = plan.planDetailsApp[0];
  return (
    <CardView style={planCard}>
      {plan.isRecommendedBySorvane && (
        <Tag color={colors.cardColor} fill={ink}>
          RECOMMENDED FOR YOU
        </Tag>
      )}
      <View style={styles.head}>
        <Text role="heading" isBold type={{ textSize: 'SubHeadline' }} style={styles.name}>
          {displayName}
        </Text>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {monthlyPrice(plan)}
        </Text>
      </View>
      <Features {...plan} />
      {actions ? (
        <PlanCardFoot label={`View Plan Details ${displayName}`} onDetails={() => actions.onDetails(plan)}>
          <ButtonGradient
            type="Solid2"
            aria-label={`Choose Plan ${displayName}`}
            onPress={() => actions.onChoose(plan)}
          >
            Choose Plan
          </ButtonGradient>
        </PlanCardFoot>
      ) : (
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>*Price shown is exclusive of Service Tax</Text>
      )}
    </CardView>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  // A larger price goes under it.
  name: { flex: 1, minWidth: '35%' },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
