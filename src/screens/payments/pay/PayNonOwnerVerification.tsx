import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { ContentTitle } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Consents } from '@/components/forms/Consents';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { ASSETS } from '@/config/look/assets';
import { resetStack } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getStore } from '@/store/getStore';
import { openGateway } from '@/store/payments/opened.requests';
import type { PayForAnyoneEntry } from '@/store/payments/paymentNonOwner';
import { type RootState, useAppSelector } from '@/store/store';
import { showRinggit } from '@/utils/price';

const consents = [['I confirm that the information provide is valid and accurate.']];

/** The gateway takes the payment that was created last: an entry counts only while that is for its account. */
function entryToConfirm({ payment }: RootState) {
  const entry = payment.paymentNonOwner.nonOwnerVerification;
  return entry && payment.global.accountNumbers.includes(entry.BillingAccountNo) ? entry : null;
}

function pay() {
  logEvent('PN24');
  getStore().dispatch(openGateway('PaymentGatewayVemuScreen'));
}

function Confirmation({ entry }: { entry: PayForAnyoneEntry }) {
  const [given, setGiven] = useState<number[]>([]);
  return (
    <>
      <ScrollView>
        <IllustrationBand name={ASSETS.payForAnyone} />
        <View style={{ gap: 16, padding: 20 }}>
          <ContentTitle text="Kindly check the information below before proceed with payment" />
          <LabelValue label="ACCOUNT NO">{entry.BillingAccountNo}</LabelValue>
          <LabelValue label="AMOUNT">{showRinggit(entry.AmountToBePaid)}</LabelValue>
          <LabelValue label="EMAIL ADDRESS">{entry.Email}</LabelValue>
          <Consents consents={consents} given={given} onChange={setGiven} />
        </View>
      </ScrollView>
      <BottomActionButton content="PAY" isInactive={given.length === 0} onPress={pay} />
    </>
  );
}

/** The payer confirms what they have typed before the gateway opens. Without a payment it leads back to the form. */
export function PayNonOwnerVerification() {
  const entry = useAppSelector(entryToConfirm);
  const hasError = useAppSelector((state) => Boolean(state.payment.paymentNonOwner.error));

  useFocusEffect(
    useCallback(() => {
      if (!entry) resetStack('PayScreen', { deeplinkParam: true });
    }, [entry]),
  );

  return (
    <Container>
      <Header isSolid caption="Pay For Anyone" />
      {entry && (hasError ? <CommonPage type="Layout" onPressCallApiAgain={pay} /> : <Confirmation entry={entry} />)}
    </Container>
  );
}
