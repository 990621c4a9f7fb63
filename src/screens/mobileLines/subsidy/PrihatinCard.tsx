import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { CardView } from '@/components/lists/CardView';
import { ASSETS } from '@/config/look/assets';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { getVoltiaEligible, setPrihatinTermination } from '@/store/mobileLines/subsidy/voltia.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const ELIGIBLE_PLAN = 'zelvo Mobile 39';

function Action({ billingAccountNo }: { billingAccountNo: string }) {
  const dispatch = useAppDispatch();
  const { subscribeData, terminateEligible, msisdnEligibility } = useAppSelector((state) => state.voltia);
  const line = { billingAccountNo, msisdn: subscribeData.msisdn ?? '' };

  if (!(subscribeData.isRegisteredPrihatinUser && msisdnEligibility)) {
    return (
      <Button style={styles.button} onPress={() => void dispatch(getVoltiaEligible(line))}>
        CLAIM NOW
      </Button>
    );
  }
  if (terminateEligible === true) {
    return (
      <Text isBold type={{ textSize: 'Description2' }} style={styles.notice}>
        Termination of Jaringan Prihatin Program is not allowed on first day of each calendar month
      </Text>
    );
  }
  const confirm = () =>
    dialogBoxList('PRIHATIN_TERMINATE_CONFIRMATION', () => void dispatch(setPrihatinTermination(line)));
  return (
    <Button type="Outline" style={[styles.button, styles.cancel]} onPress={confirm}>
      I WANT TO CANCEL
    </Button>
  );
}

/** Offers the government's subsidy to a line that may have it, or to end it. */
export function PrihatinCard({ serviceObj, acctObj }: ServiceSelection) {
  const subscribeEligible = useAppSelector((state) => state.voltia.subscribeEligible);
  if (!subscribeEligible || !serviceObj.ProdPromName?.includes(ELIGIBLE_PLAN)) return null;
  return (
    <CardView style={styles.card}>
      <LinearGradient colors={['#1B2F8F', '#0B1654']} style={StyleSheet.absoluteFill} />
      <Glyph name={ASSETS.voltia.imgBG} size={130} color="#ffffff14" style={styles.picture} />
      <View style={{ gap: 4 }}>
        <Text role="heading" isBold type={{ textSize: 'Header', textColor: 'white' }}>
          Jaringan Prihatin
        </Text>
        <Text isBold type={{ textSize: 'SubHeadline2', textColor: 'white' }}>
          RM180 OFF for eligible Malaysians
        </Text>
      </View>
      <Text type={{ textSize: 'Description2', textColor: 'white' }} style={{ lineHeight: 19 }}>
        An initiative by the Government of Malaysia to allow eligible Malaysians to claim RM15 credit per month for a
        mobile internet subscription for 12 months.
      </Text>
      <Action billingAccountNo={acctObj.id} />
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, overflow: 'hidden' },
  picture: { position: 'absolute', right: 8, bottom: -12 },
  button: { alignSelf: 'flex-start', height: 40, margin: 0 },
  cancel: { borderRadius: 20, borderColor: 'white', color: 'white' },
  // Its ground is light in both schemes.
  notice: { padding: 12, borderRadius: 8, backgroundColor: '#ffffffd9', color: '#B00020', textAlign: 'center' },
});
