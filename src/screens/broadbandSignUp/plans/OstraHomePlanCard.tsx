import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { PlanButton, PlanCardFoot, planCard } from '@/components/lists/planParts';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { navigate } from '@/routes/navigate';
import { MonthlyPrice } from '@/screens/broadbandSignUp/plans/MonthlyPrice';
import { TvPackAddon } from '@/screens/broadbandSignUp/plans/TvPackAddon';
import type { HomePlan } from '@/services/types/broadbandSignUp';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getItNow } from '@/store/broadbandSignUp/getItNow';
import { freePackIndexOf, optionsOf } from '@/store/broadbandSignUp/homePlans';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { resetSelectedAddOn, setSelectedPlanToBuy } from '@/store/broadbandSignUp/ostraHome.actions';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

export const viewPlan =
  (planId: string, productIndex: number): AppThunk =>
  (dispatch) => {
    dispatch(setSelectedPlanToBuy(planId, productIndex));
    dispatch(resetSelectedAddOn());
    navigate('zelvoHomePlanDetails');
  };

/** A card for each plan that was loaded. */
export function OstraHomePlanCard({ onRetry }: { onRetry: () => void }) {
  const { productList, isLoading, hasError } = useAppSelector(homeSignUpOf);
  if (isLoading) return <LoadingActivityIndicator />;
  if (hasError) return <CommonPage type="Layout" onPressCallApiAgain={onRetry} />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {productList?.map((plan, index) => (
        <Card key={plan.planId} item={plan} productIndex={index} />
      ))}
    </ScrollView>
  );
}

interface Props {
  item: HomePlan;
  productIndex: number;
}

function Card({ item, productIndex }: Props) {
  const dispatch = useAppDispatch();
  const showDetails = () => {
    logEvent('QX21', { info: item.planName });
    dispatch(viewPlan(item.planId, productIndex));
  };
  return (
    <CardView style={planCard}>
      <Row style={styles.row}>
        <Text role="heading" isBold type={{ textSize: 'Headline', textColor: 'userTypeColor' }} style={styles.text}>
          {asText(item.displayName)}
        </Text>
        {item.promotionIconUrl ? <Picture address={item.promotionIconUrl} glyph={null} style={styles.icon} /> : null}
      </Row>
      <DeviceAddOnSelection item={item} productIndex={productIndex} />
      <PlanCardFoot label={`View Plan Details, ${asText(item.displayName)}`} onDetails={showDetails} />
    </CardView>
  );
}

function DeviceAddOnSelection({ item, productIndex }: Props) {
  const dispatch = useAppDispatch();
  const [tvPackIndex, setTvPackIndex] = useState(() => freePackIndexOf(item));
  return (
    <>
      <TvPackAddon
        item={item}
        productIndex={productIndex}
        selectedIndexTvPack={tvPackIndex}
        setSelectedIndexTvPack={setTvPackIndex}
      />
      <Row style={styles.row}>
        <View style={styles.text}>
          <MonthlyPrice plan={item} option={optionsOf(item)[0]} />
        </View>
        <PlanButton
          aria-label={`Get It Now, ${asText(item.displayName)}`}
          onPress={() => dispatch(getItNow(item, tvPackIndex, 'list'))}
        >
          Get It Now
        </PlanButton>
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 15, padding: 15, paddingTop: 5, paddingBottom: 40 },

  row: { gap: 12 },
  text: { flex: 1, gap: 2 },
  icon: { width: 44, height: 44, borderRadius: 10 },
});
