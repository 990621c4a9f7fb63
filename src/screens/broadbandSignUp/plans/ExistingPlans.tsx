/*
 * Decides how a customer who wants a fibre plan goes on. Guests are sent to sign in, customers
 * without a fibre account of their own go to the address search, and owners choose between a new
 * account and a change of plan. useOwnedAccounts supplies the accounts, where undefined means not
 * known yet and an empty list means none. The redirects and the body both rest on that difference.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { goBack, navigate, openRoutes, replaceScreen, resetStack } from '@/routes/navigate';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import { type AccountCard as Account, profilingData } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3, setCurrentAccount } from '@/store/accounts/details.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** The customer's own fibre accounts, once they are known. Right after a sign-in they are still on their way. */
function useOwnedAccounts() {
  const dispatch = useAppDispatch();
  const { token, isLoading: isSigningIn, isCustomer, isValidated } = useAppSelector((state) => state.persist.profile);
  const entries = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  const { isLoading, hasListError } = useAppSelector((state) => state.accounts.details);
  // Limits the automatic request to one per mount. Without it, an answer with no accounts would
  // make the request due again, and it would repeat without end.
  const [hasAsked, setHasAsked] = useState(false);
  // A token alone is not enough: while a sign-in or a request is under way, an empty list says
  // nothing yet.
  const isIdle = Boolean(token) && !isSigningIn && !isLoading;
  const isMissing = entries.length === 0;
  const load = () => void dispatch(getAccountMainV3v3());

  const ask = useEffectEvent(() => {
    load();
    setHasAsked(true);
  });
  // With entries in the cache nothing is due, and the accounts are known as soon as the sign-in is
  // over. With an empty cache, one request goes out first.
  const isDue = isIdle && isMissing && !hasAsked;
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);

  // No list comes for somebody who has yet to prove that their services are theirs.
  const isSettled = (isIdle && !isDue) || (!isSigningIn && isCustomer && !isValidated);
  // An error counts only when there is nothing to show. Cached accounts stay usable after a failed
  // request.
  const hasFailed = isSettled && isMissing && hasListError;
  // Accounts that belong to somebody else are dropped, so a customer who has nothing but those is
  // treated as owning none.
  const own = filterAccountsBySystem('KELVA', entries).filter(({ isNonOwnerAccount }) => !isNonOwnerAccount);
  return { accounts: isSettled && !hasFailed ? profilingData(own) : undefined, hasFailed, load };
}

function changePlanOf(acctObj: Account) {
  // The change concerns the first service of the account. An account without one does nothing on a
  // press.
  const serviceObj = acctObj.ListOfServices?.[0];
  if (!serviceObj) return;
  // Account and service are set before the navigation, so that ChangePlanList opens with both in
  // place.
  setCurrentAccount(acctObj);
  setCurrentService({ serviceObj, acctObj });
  logEvent('A17');
  navigate('ChangePlanList');
}

/** Asks the owner of a fibre account whether the plan is for a new line or for that one. Others go straight on. */
export function ExistingPlans() {
  const { colors, tint } = useTheme();
  const isGuest = !useIsSignedIn();
  const { accounts, hasFailed, load } = useOwnedAccounts();
  const isFocused = useIsFocused();
  // False while accounts is undefined, so nobody is sent on before the list is known.
  const ownsNone = accounts?.length === 0;

  // Redirects happen only while this screen is in front, so a sign-out under a later screen waits
  // until the customer returns. Guests come first, whatever the accounts say. The search takes the
  // place of this screen, since going back to it would just redirect again.
  useEffect(() => {
    if (!isFocused) return;
    if (isGuest) resetStack('GetStarted', { nextScreen: 'ExistingPlans' });
    else if (ownsNone) replaceScreen('SearchAddress');
  }, [isFocused, isGuest, ownsNone]);

  // The failure is tested first, because accounts is undefined then too and the indicator would
  // never end. An empty list also shows the indicator, for the moment until the effect has moved
  // on.
  function body() {
    if (hasFailed) return <CommonPage type="Layout" onPressCallApiAgain={load} />;
    if (!accounts?.length) return <LoadingActivityIndicator />;
    const changeable = accounts[0]?.ListOfServices ? accounts.filter((account) => account.ListOfServices?.length) : [];
    return (
      <PageBody>
        <ContentTitle text="Plan purchase options" description="Choose options to proceed plan purchase" />
        <View style={cardOutset}>
          <AccountCard
            header="Create New Account"
            description={'Purchase plan for new account. \nProceed to select new location.'}
            backgroundColor={colors.backgroundColor2}
            onPress={() => navigate('SearchAddress', { searchText: null })}
          />
        </View>
        {changeable.length > 0 && (
          <CardView style={styles.box}>
            <View style={styles.texts}>
              <SectionHeading>Change Plan For Existing Account</SectionHeading>
              <Text type={{ textSize: 'Description', textColor: 'grey' }}>
                Purchase plan for existing account. Select account to change to the selected plan.
              </Text>
            </View>
            {changeable.map((account) => (
              <AccountCard
                key={account.billingAccountNumber}
                header={account.nickname ?? ''}
                description={account.billingAccountNumber}
                backgroundColor={tint}
                onPress={() => changePlanOf(account)}
              />
            ))}
          </CardView>
        )}
      </PageBody>
    );
  }

  // As the sole open screen there is nothing to go back to, so the stack is reset instead.
  return (
    <Container>
      <Header onPress={() => (openRoutes().length > 1 ? goBack() : resetStack())} />
      {body()}
    </Container>
  );
}

interface CardProps {
  header: string;
  description: string;
  backgroundColor: string;
  onPress: () => void;
}

/**
 * An account without a nickname has an empty header. Its title is then left out, and the button is
 * announced with the account number instead. The press is handed to internetConnectionCheck and
 * not run directly.
 */
const AccountCard = ({ header, description, backgroundColor, onPress }: CardProps) => (
  <CardView style={[styles.card, { backgroundColor }]}>
    <Row style={{ gap: 12 }}>
      <View style={[styles.texts, { flex: 1 }]}>
        {header !== '' && (
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            {header}
          </Text>
        )}
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>{description}</Text>
      </View>
      <ButtonGradient
        type="Solid2"
        aria-label={`Proceed, ${header || description}`}
        onPress={() => void internetConnectionCheck(onPress)}
      >
        Proceed
      </ButtonGradient>
    </Row>
  </CardView>
);

const styles = StyleSheet.create({
  box: { ...cardOutset, gap: 12, padding: 15 },
  texts: { gap: 4 },
  card: { padding: 15 },
});
