import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Glyph } from '@/components/base/pictures/Glyph';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { StatusbarOverDark } from '@/components/page/Statusbar';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useInFront } from '@/components/page/useInFront';
import { navigate } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { AccountRecords } from '@/screens/accounts/AccountRecords';
import { BillGraph, HEAD_COLOR } from '@/screens/accounts/BillGraph';
import { CardAccountServiceDetails } from '@/screens/accounts/CardAccountServiceDetails';
import { Charges2 } from '@/screens/accounts/Charges2';
import { CreditDetails } from '@/screens/accounts/CreditDetails';
import { useLinesInView } from '@/screens/accounts/useLinesInView';
import { PayBillCardComponent } from '@/screens/payments/pay/PayBillCardComponent';
import { RebateNotice } from '@/screens/rewards/rebate/Redemption24HoursBanner';
import { getAccountDetails, getAccountSummary } from '@/store/accounts/accountDetails.requests';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { isFresh } from '@/store/accounts/cacheState.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { onReturn } from '@/store/ui/onReturn';
import { nowSeconds } from '@/utils/dates';

const useDetails = () => useInFront(useAppSelector((state) => state.accounts.accountDetails));

/** Stands for the summary when a reload of the account has failed. */
function Failed() {
  const dispatch = useAppDispatch();
  const { isLoading } = useDetails();
  if (isLoading) return <LoadingActivityIndicator />;
  return <CommonPage hasTab onPressCallApiAgain={() => void dispatch(getAccountDetails())} />;
}

/** Leads to what the charges of a bill are made of. */
const ChargesNote = () => (
  <Touchable role="link" onPress={() => navigate('BillingHistoryDetails')} style={styles.note}>
    <Glyph name="fa:check-circle" size={18} color={useTheme().colors.statusVerifiedGreen} />
    <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
      View your bill charges details.{' '}
      <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
        Find Out More
      </Text>
    </Text>
  </Touchable>
);

/** The services of the account, up to `count`. */
function Services({ account, count }: { account: AccountCard; count: number }) {
  const { isServiceLoading, list_of_services: services } = useDetails();
  if (isServiceLoading) return <LoadingActivityIndicator size={30} />;
  if (services.length === 0) return null;
  return (
    <View>
      <SectionHeading>My Services</SectionHeading>
      {services.slice(0, count).map((service, index) => (
        <CardAccountServiceDetails
          // biome-ignore lint/suspicious/noArrayIndexKey: lines that somebody shares are masked, and look alike.
          key={index}
          serviceObj={service}
          acctObj={account}
          index={index}
          isLast={index === services.length - 1}
        />
      ))}
    </View>
  );
}

function Content({ account }: { account: AccountCard }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { list_of_services: services, list_of_billings: billings, isBillingError } = useDetails();
  // The bills are asked for last: until they are in, nobody can say that there are none.
  const [isLoading, setIsLoading] = useState(true);
  const [isPaying, setIsPaying] = useState(false);
  // An amount is gone with the sheet that took it.
  useWayOut(undefined, !isPaying);
  // The head answers the tap; what stands under it follows at once.
  const hasBody = useDeferredValue(true, false);

  const lines = useLinesInView(services.length);

  const isFocused = useIsFocused();
  /** At first, and once answers were dropped because another account was open over this one by then. */
  const isDue = useRef(true);
  const loadedAt = useRef(0);

  const load = async () => {
    isDue.current = false;
    loadedAt.current = nowSeconds();
    setIsLoading(true);
    isDue.current = !(await dispatch(getAccountSummary(account)));
    setIsLoading(isDue.current);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload of the account list brings the same account.
  useEffect(() => {
    if (isFocused && isDue.current) void load();
  }, [isFocused]);

  const renew = useEffectEvent(() => {
    if (isFresh(loadedAt.current) && !isBillingError.hasError) return;
    isDue.current = true;
    if (isFocused) void load();
  });
  useEffect(() => onReturn(renew), []);

  return (
    <View style={{ flex: 1, paddingTop: top, backgroundColor: HEAD_COLOR }}>
      <StatusbarOverDark />
      <ScrollView
        {...lines.scrolling}
        style={{ backgroundColor: colors.backgroundColor2 }}
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
        refreshControl={<PullToRefresh title="Refreshing your Account Details" refreshing={false} onRefresh={load} />}
      >
        <BillGraph account={account} billings={billings} isLoading={isLoading} hasFailed={isBillingError.hasError} />
        {hasBody && (
          <View style={styles.body}>
            {(account.SystemName === 'KELVA' || account.SystemName === 'DORVAN') && <ChargesNote />}
            <Charges2 billings={billings} onPayBill={() => setIsPaying(true)} />
            {account.SystemName === 'KELVA' && <RebateNotice />}
            <Services account={account} count={lines.count} />
            {lines.hasAll && <CreditDetails {...billings} />}
            {isLoading || !lines.hasAll ? (
              <LoadingActivityIndicator size={30} />
            ) : (
              <AccountRecords
                billings={billings}
                hasFailed={isBillingError.hasError}
                isNonOwnerAccount={account.isNonOwnerAccount}
              />
            )}
          </View>
        )}
      </ScrollView>
      {isPaying && (
        <PayBillCardComponent
          baInfo={account}
          billings={billings}
          setPayBillCardVisibility={() => setIsPaying(false)}
        />
      )}
    </View>
  );
}

/** The current account: its bills, its services and what happened on it. */
export function Summary() {
  const account = useInFront(useAppSelector((state) => state.accounts.details.current_account));
  const { hasError } = useDetails();
  // There is none when a message has led here, or the identity has changed under this screen.
  const isOpen = account.billingAccountNumber !== undefined;
  if (isOpen && !hasError) return <Content key={account.billingAccountNumber} account={account} />;
  return (
    <Container>
      <Header />
      {isOpen ? <Failed /> : <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { gap: 24, padding: 20 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
});
