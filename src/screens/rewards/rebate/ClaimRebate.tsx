import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useBackKey } from '@/routes/backKey';
import { goBack, openRoutes, resetStack } from '@/routes/navigate';
import { NothingToClaim } from '@/screens/rewards/rebate/noRebate';
import { RebatePage, TintedBox } from '@/screens/rewards/rebate/RebatePage';
import type { Rebate } from '@/services/types/rebates';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { checkEligibilityRebate24Hour, claimRebate24HourV3 } from '@/store/rewards/rebate.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { asText } from '@/utils/text';

const leave = () => (openRoutes().length > 1 ? goBack() : resetStack());

/** The rebates that the customer may claim. */
export function ClaimRebate() {
  const dispatch = useAppDispatch();
  const isGuest = !useIsSignedIn();
  const { list_of_rebate: rebates, isLoading, hasError } = useAppSelector((state) => state.rewards.rebate);
  const isFocused = useIsFocused();
  const [isOpening, setIsOpening] = useState(true);
  const check = () => void dispatch(checkEligibilityRebate24Hour());

  // Also on a return: a sign-in or a validation above this screen has emptied the list. A failure waits for TRY AGAIN.
  const arrive = useEffectEvent(() => {
    if (isGuest) resetStack('GetStarted', { nextScreen: 'ClaimRebate', originalProductCode: 'NA' });
    else if (!rebates && (isOpening || !hasError)) check();
    setIsOpening(false);
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);

  // A claim ends on its reference, wherever the customer is by then.
  const isClaiming = isLoading && rebates !== null;
  useBackKey(undefined, isClaiming);

  function content() {
    if (isLoading || isGuest || (isOpening && !rebates)) return <LoadingActivityIndicator />;
    if (rebates) return <Rebates rebates={rebates} />;
    if (hasError) return <CommonPage type="Layout" onPressCallApiAgain={check} />;
    return <NothingToClaim onHome={() => resetStack()} />;
  }

  return (
    <Container>
      <Header onPress={leave} hideIcon={isClaiming} />
      {content()}
    </Container>
  );
}

const Rebates = ({ rebates }: { rebates: Rebate[] }) => (
  <RebatePage title="Available Rebate Just For You!" text="You are eligible to claim as per below.">
    {rebates.map((rebate) => (
      <RebateCard key={rebate.referenceNumber} {...rebate} />
    ))}
    <TintedBox>
      <Text isBold type={{ textSize: 'Description2', textColor: 'red' }}>
        IMPORTANT NOTES
      </Text>
      <Text type={{ textSize: 'Description2', textColor: 'red' }} style={{ lineHeight: 19 }}>
        ⬤ Once proceed, we will process the adjustment and you will see the deducted bill amount in next month's bill.
      </Text>
    </TintedBox>
  </RebatePage>
);

function RebateCard({ referenceNumber, accountNo, ServiceId, description, expiredDate }: Rebate) {
  const dispatch = useAppDispatch();
  const claim = () => void dispatch(claimRebate24HourV3(accountNo, referenceNumber, ServiceId));
  return (
    <CardView style={styles.card}>
      <View style={styles.words}>
        <StatusTag status="Active" />
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {asText(description).replace(/[\r\n]/g, '')}
        </Text>
        <Text type={{ textSize: 'Description' }}>{asText(accountNo)}</Text>
        {asText(expiredDate) !== '' && (
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>Expired by {expiredDate}</Text>
        )}
      </View>
      <ButtonGradient type="Solid2" hitSlop={6} onPress={() => void internetConnectionCheck(claim)}>
        Claim
      </ButtonGradient>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, alignItems: 'flex-start', gap: 8 },
});
