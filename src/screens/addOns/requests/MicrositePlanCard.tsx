import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { CardView } from '@/components/lists/CardView';
import { DashList } from '@/components/lists/DashList';
import { colors as schemes } from '@/config/look/colors';
import { goOnByName, navigate } from '@/routes/navigate';
import type { MicrositePlan } from '@/services/types/offers';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { type AppThunk, type RootState, useAppDispatch } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { asText } from '@/utils/text';

/** A plan with the keys under which it stood in the document. */
export interface ListedPlan extends MicrositePlan {
  planBundle: string;
  planSpeedCategory: string;
}

/** They change something about the home that is open. */
const screensOfHomes = ['AccountChangePlan', 'ChangePlanList', 'FrelVuxForm', 'FrelCloudGaming', 'TvpackList'] as const;

/** The service that was picked last counts only while its account is open. */
const isOwnHomeOpen = (state: RootState) => {
  const { acctObj } = state.accounts.accountDetails.currentService;
  const isOpen = acctObj?.billingAccountNumber === openAccountNumber(state);
  return isOpen && acctObj?.SystemName === 'KELVA' && acctObj.isNonOwnerAccount === false;
};

/** Does what the plan's button says. Without a home of their own open, the customer picks the one that it is for. */
const follow =
  ({ CTAPath, CTALinks, planSpeedCategory, planPrice }: ListedPlan): AppThunk<void> =>
  (_, getState) => {
    const texts = { planSpeedCategory: planSpeedCategory.replace(/\s/g, ''), planPrice: `RM${planPrice}` };
    const nextScreen = screensOfHomes.find((name) => name === CTAPath);
    if (nextScreen && !isOwnHomeOpen(getState())) navigate('HomeServices', { nextScreen, ...texts });
    else if (CTAPath) goOnByName(CTAPath, texts);
    else if (CTALinks) void inAppBrowserService.open(asText(CTALinks));
  };

const PlanTag = ({ caption, backgroundColor }: { caption: string; backgroundColor: string }) => (
  <View style={[styles.tag, { backgroundColor }]}>
    <Text isBold type={{ textSize: 'SmallDescription', textColor: 'white' }}>
      {caption}
    </Text>
  </View>
);

export function MicrositePlanCard({ plan }: { plan: ListedPlan }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { planLabelText, planName, planBundle, CTAButton } = plan;
  const details = asText(plan.detailsDescription);
  return (
    <CardView style={styles.card}>
      <View style={styles.top}>
        <View style={styles.tags}>
          {Boolean(planLabelText) && <PlanTag caption={planLabelText} backgroundColor={schemes.light.personal} />}
          {planBundle === 'Broadband' && <PlanTag caption={planBundle} backgroundColor={schemes.light.business} />}
        </View>
        <Picture address={plan.planIcon} glyph="ionic:wifi" glyphSize={24} style={styles.icon} />
      </View>
      <Text role="heading" isBold type={{ textSize: 'Header', textColor: 'orange' }}>
        {planName}
      </Text>
      <View style={[styles.offer, { backgroundColor: colors.joinRewardsCardColor1 }]}>
        <View style={styles.price}>
          <Text isBold type={{ textSize: 'Header' }}>
            {`RM ${plan.planPrice ?? ''} `}
            <Text type={{ textSize: 'Description2', textColor: 'grey' }}>/month</Text>
          </Text>
          <ButtonGradient
            type="SolidSmallRoundedSquare"
            aria-label={`${asText(CTAButton)} ${asText(planName)}`}
            hitSlop={10}
            style={{ height: 32, paddingHorizontal: 12 }}
            onPress={() => dispatch(follow(plan))}
          >
            {asText(CTAButton)}
          </ButtonGradient>
        </View>
        <Text isBold type={{ textSize: 'Description2', textColor: 'blue' }} style={{ textAlign: 'center' }}>
          {plan.detailsTitle}
        </Text>
        <DashList lines={details ? details.split('.').map((line) => line.trim()) : []} />
        {Boolean(plan.tvAppsImages) && <Picture address={plan.tvAppsImages} glyph={null} style={styles.apps} />}
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 15 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  tags: { flexShrink: 1, alignItems: 'flex-start', gap: 6, marginLeft: -15 },
  tag: { paddingVertical: 4, paddingLeft: 15, paddingRight: 10, borderTopRightRadius: 6, borderBottomRightRadius: 6 },
  icon: { width: 52, height: 52, borderRadius: 8 },
  offer: { gap: 8, padding: 15, borderRadius: 10 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  apps: { alignSelf: 'center', width: 200, height: 100, marginTop: 6, borderRadius: 8 },
});
