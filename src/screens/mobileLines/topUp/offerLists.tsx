import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardView } from '@/components/lists/CardView';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import type { CommonPageType } from '@/config/commonPages';
import { logEvent } from '@/store/analytics/firebase.requests';
import type { TopupOffer } from '@/store/mobileLines/topUp/topupProducts';
import { requestBuyTopup } from '@/store/mobileLines/topUp/topupProducts.requests';
import { useAppDispatch } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

function OfferCard({ offer, onPress }: { offer: TopupOffer; onPress: () => void }) {
  const { accent } = useTheme();
  const { PlanName, PlanDescription, PlanPriceDescription } = offer;
  return (
    <CardView aria-label={`Buy ${PlanName}, ${PlanPriceDescription}`} onPress={onPress} style={styles.card}>
      <View style={styles.words}>
        <Text isBold numberOfLines={1} type={{ textSize: 'SubHeadline' }}>
          {PlanName}
        </Text>
        <Text numberOfLines={2} type={{ textSize: 'Description2', textColor: 'grey' }}>
          {PlanDescription}
        </Text>
        <Text isBold type={{ textSize: 'SubHeadline', textColor: 'userTypeColor' }}>
          {PlanPriceDescription}
        </Text>
      </View>
      <View style={[styles.buy, { backgroundColor: accent }]}>
        <Text isBold type={{ textSize: 'SubHeadline', textColor: 'white' }} style={{ textAlign: 'center' }}>
          {'BUY\nNOW'}
        </Text>
      </View>
    </CardView>
  );
}

interface Props {
  offers: TopupOffer[];
  phoneNo: string;
  billingAcc: string;
}

interface ListProps extends Props {
  planCGroupId?: string | null;
  event: 'A33' | 'A34';
  emptyPage: CommonPageType;
}

function OfferList({ offers, phoneNo, billingAcc, planCGroupId, event, emptyPage }: ListProps) {
  const dispatch = useAppDispatch();

  function confirm(offer: TopupOffer) {
    dialogBoxList(
      'TOPUP_PURCHASE_CONFIRMATION',
      () => void dispatch(requestBuyTopup({ ...offer, phoneNo, planCGroupId })),
      { productPlanName: offer.PlanName, phoneNoData: phoneNo, amount: offer.PlanPrice, billingAcc },
    );
    logEvent(event);
  }

  if (offers.length === 0) return <CommonPage pageType={emptyPage} type="Layout" />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {offers.map((offer) => (
        <OfferCard key={`${offer.AcctResCode} ${offer.OfferingId}`} offer={offer} onPress={() => confirm(offer)} />
      ))}
    </ScrollView>
  );
}

export const DataPlanList = (props: Props & { planCGroupId: string | null }) => (
  <OfferList {...props} event="A33" emptyPage="isUnlimitedDataPlan" />
);

export const ValueAddedServicesList = (props: Props) => (
  <OfferList {...props} event="A34" emptyPage="isUnlimitedPlan" />
);

const styles = StyleSheet.create({
  list: { gap: 15, padding: 15, paddingBottom: 40 },
  card: { flexDirection: 'row', overflow: 'hidden' },
  words: { flex: 1, gap: 6, padding: 15 },
  buy: { justifyContent: 'center', paddingHorizontal: 20 },
});
