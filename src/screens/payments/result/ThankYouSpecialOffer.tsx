import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { CardView } from '@/components/lists/CardView';
import { receiptOfferTaps } from '@/config/offers/offers';
import { openOffer } from '@/store/offers/openOffer';
import { logReceiptEvent } from '@/store/payments/receipt';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';

function thankYouOffer({ persist }: RootState) {
  const offers = persist.greetings.offer.offerData;
  return (
    offers.find(({ campaignName }) => campaignName === 'SMARTDEVICE') ?? offers.find(({ priority }) => priority === '1')
  );
}

/** The one offer that a receipt shows, when the customer has it. */
export function ThankYouSpecialOffer() {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(thankYouOffer);
  if (!offer) return null;

  const buy = () => {
    dispatch(logReceiptEvent('PN38'));
    dispatch(openOffer(offer, receiptOfferTaps));
  };
  return (
    <View style={styles.section}>
      <SectionHeading>Special For You</SectionHeading>
      <Text type={{ textSize: 'Description', textColor: 'grey' }}>Don't miss this out</Text>
      <CardView style={styles.card}>
        <Picture address={offer.campaignBannerurl ?? ''} style={styles.picture} />
        <View style={styles.texts}>
          <Text isBold type={{ textSize: 'SubHeadline2' }}>
            {offer.campaignDetailTitle}
          </Text>
          <Text type={{ textSize: 'Description2', textColor: 'grey' }} style={styles.line}>
            {offer.campaignExpiryDate ? `Promotion ends ${offer.campaignExpiryDate}` : offer.campaignDetailDescription}
          </Text>
          <ButtonGradient type="Solid2" hitSlop={6} onPress={buy} style={styles.buy}>
            Buy Now
          </ButtonGradient>
        </View>
      </CardView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 4 },
  card: { flexDirection: 'row', marginTop: 8, overflow: 'hidden' },
  picture: { width: '40%' },
  texts: { flex: 1, gap: 4, padding: 12 },
  line: { lineHeight: 17 },
  buy: { alignSelf: 'flex-start', marginTop: 6 },
});
