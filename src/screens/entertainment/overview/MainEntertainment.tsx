import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { replaceScreen } from '@/routes/navigate';
import { StreamingApps } from '@/screens/entertainment/overview/StreamingApps';
import { Television } from '@/screens/entertainment/overview/Television';
import { NothingToShow } from '@/screens/entertainment/parts/StreamingPage';
import { getTvPackList } from '@/store/addOns/tvPacks.requests';
import { getTvAppsProductCatalogSoftBundle } from '@/store/entertainment/catalogue.requests';
import { getTvAppsEntitlementList } from '@/store/entertainment/entitlements.requests';
import { broadband, catalogueNames, type Subscriber, subscriberOf } from '@/store/entertainment/subscriber';
import { getPendingOttActivationAccountList, renewOpenSubscription } from '@/store/entertainment/tvApps.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { isSkinnyPack } from '@/utils/products/tvPackNames';

const loadByPack =
  (subscriber: Subscriber): AppThunk<void> =>
  (dispatch) => {
    const { accountId, packName, planName } = subscriber;
    const names = catalogueNames(subscriber, 'myEntertainment');
    void dispatch(getTvPackList('All', isSkinnyPack(packName) ? 'Skinny Pack' : undefined));
    void dispatch(getTvAppsEntitlementList({ ...broadband(accountId), ...names, internetPlanName: planName }));
    void dispatch(getTvAppsProductCatalogSoftBundle({ ...names, addOns: true }, true));
  };

/** What the customer did here may have ended the wait that Home's button tells of. Home asks only when it opens. */
const renewPending = (): AppThunk<void> => (dispatch, getState) => {
  if (getState().tvApps.pendingActivateAccountList.length > 0) void dispatch(getPendingOttActivationAccountList());
};

function Entertainment({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  const { rule } = useTheme();
  const isFocused = useIsFocused();
  const loadedFor = useRef<Subscriber>(undefined);

  // The page before asks for the pack, and its answer may come later. Under another page the loads have to wait: they
  // would empty the catalogue that is shown there.
  useEffect(() => {
    if (!isFocused || (loadedFor.current && loadedFor.current.packName === subscriber.packName)) return;
    loadedFor.current = subscriber;
    dispatch(loadByPack(subscriber));
  }, [dispatch, isFocused, subscriber]);

  useEffect(() => () => dispatch(renewPending()), [dispatch]);

  return (
    <>
      <Text type={{ textSize: 'Description', textColor: 'grey' }} style={[styles.introduction, rule]}>
        My entertainment pack details.
      </Text>
      <ScrollView contentContainerStyle={styles.page}>
        <Television subscriber={subscriber} />
        <StreamingApps subscriber={subscriber} />
      </ScrollView>
    </>
  );
}

/** Counts the returns from outside the app once a partner's page was opened there: an app may be active since. */
function useReturns(): number {
  const dispatch = useAppDispatch();
  const hasActivated = useAppSelector((state) => state.tvApps.activatedOtt !== null);
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    if (!hasActivated) return;
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      setReturns((before) => before + 1);
      dispatch(renewOpenSubscription());
    });
    return () => listening.remove();
  }, [dispatch, hasActivated]);
  return returns;
}

/** All that the open fibre service has to watch. The page before has loaded its plans. */
export function MainEntertainment() {
  const subscriber = useAppSelector(subscriberOf);
  const returns = useReturns();
  const hasPlans = useAppSelector((state) => Array.isArray(state.tvApps.details.planSubscribed));
  return (
    <Container>
      <Header caption="Entertainment Pack" onPress={subscriber && (() => replaceScreen('AccountDetails'))} />
      {subscriber && hasPlans ? <Entertainment key={returns} subscriber={subscriber} /> : <NothingToShow />}
    </Container>
  );
}

const styles = StyleSheet.create({
  introduction: { paddingHorizontal: 20, paddingVertical: 12 },
  page: { paddingHorizontal: 20, paddingBottom: 40 },
});
