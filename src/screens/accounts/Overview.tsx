import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { LastUpdated } from '@/components/accounts/LastUpdated';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Touchable } from '@/components/buttons/Touchable';
import { FlatlistWithLoading } from '@/components/lists/FlatlistWithLoading';
import { WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { SurveyRibbon } from '@/components/support/SurveyRibbon';
import { settings } from '@/config/settings';
import { navigate } from '@/routes/navigate';
import { ContactUpdate } from '@/screens/accounts/ContactUpdate';
import { OverviewCard } from '@/screens/accounts/OverviewCard';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { moePushPhone } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { openSisterApp } from '@/store/ui/openSisterApp';

const MOBILE_NOTE =
  'Your Zelvo Mobile account does not appear here? \n\nDownload Zelvo Mobile App and manage your Zelvo Mobile Postpaid account effortlessly.';

/** How many accounts are in sight at first. The others are drawn while the customer scrolls, and can't take their time. */
const FIRST = 4;

const renderCard = ({ item, index }: { item: AccountListEntry; index: number }) => (
  <OverviewCard entry={item} isStill={index >= FIRST} />
);
const keyOf = (_: AccountListEntry, index: number) => String(index);

function linkAccount() {
  logEvent('A64');
  navigate('AccountAdd');
}

function payBills() {
  logEvent('H05');
  navigate('PayScreen', { fromHome: true });
}

const PayBills = () => (
  <View style={{ paddingHorizontal: 3, paddingVertical: 8 }}>
    <ButtonGradient onPress={payBills}>Pay Bills</ButtonGradient>
  </View>
);

/** What stands over the accounts. */
function Lead() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.accounts.details.isLoading);
  return (
    <View style={{ gap: 4, padding: 8 }}>
      {!isLoading && <LastUpdated />}
      <Touchable role="link" onPress={linkAccount} style={{ minHeight: 44, justifyContent: 'center' }}>
        <Text type={{ textSize: 'Description' }} style={{ textAlign: 'center' }}>
          Manage someone else account?{' '}
          <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }} style={underlined}>
            Link Account
          </Text>
        </Text>
      </Touchable>
      <SurveyRibbon caption={MOBILE_NOTE} onPress={() => void dispatch(openSisterApp(settings.mobileApp))} />
    </View>
  );
}

const underlined = { textDecorationLine: 'underline' } as const;

/** The accounts of the customer, their own and those that others share with them. */
export function Overview() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  const isLoading = useAppSelector((state) => state.accounts.details.isLoading);
  const hasListError = useAppSelector((state) => state.accounts.details.hasListError);
  const isValidated = useAppSelector((state) => state.persist.profile.isValidated);
  const phone = accounts[0]?.CustomerAccount.caPhone;
  const before = useRef({ isValidated, isLoading });
  const reload = useCallback(() => void dispatch(getAccountMainV3v3()), [dispatch]);

  useEffect(() => {
    const { isValidated: wasValidated, isLoading: wasLoading } = before.current;
    before.current = { isValidated, isLoading };
    // A sign-in loads them by itself, in the same moment.
    const hasBegun = isLoading && !wasLoading;
    if (isValidated && !wasValidated && !hasBegun) reload();
  }, [isValidated, isLoading, reload]);

  useEffect(() => {
    if (phone) dispatch(moePushPhone(phone));
  }, [dispatch, phone]);

  return (
    <>
      <WithCommonAndError fetchApi={reload} error={hasListError} loading={isLoading} lists={accounts}>
        {accounts.length === 0 && <Lead />}
        <FlatlistWithLoading
          type="Account"
          data={accounts}
          initialNumToRender={FIRST}
          renderItem={renderCard}
          keyExtractor={keyOf}
          fetchApi={reload}
          loading={isLoading}
          showActivityIndicator
          listHeaderComponent={Lead}
          listFooterComponent={PayBills}
        />
      </WithCommonAndError>
      <ContactUpdate />
    </>
  );
}
