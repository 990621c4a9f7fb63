/*
 * Shows the details of an account found for linking, and asks the store to add it once the
 * customer has given the consent. AccountVerify picks between loading, error and details and owns
 * the request; Found gathers the consent and calls back through onSubmit. Both read the same store
 * slice, so the outcome of the request comes back through its isLoading and error and not through
 * a return value.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Consents } from '@/components/forms/Consents';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WhileLoading } from '@/components/page/states/WhileLoading';
import { requestNonOwnerAccountAdd } from '@/store/accounts/edit/nonOwnerAccount.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

const useLink = () => useAppSelector((state) => state.accounts.nonOwnerAccount);

/** Shows whose account was found, before it is linked. */
export function AccountVerify() {
  const dispatch = useAppDispatch();
  const { isLoading, error, nonOwnerAccountVerification: account } = useLink();
  // Serves the first submit as well as the retry on the error page. The promise is dropped on
  // purpose, since the screen follows the slice.
  const add = () => void dispatch(requestNonOwnerAccountAdd(account));
  return (
    <Container>
      <Header isSolid caption="Verify Account" />
      <WhileLoading isLoading={isLoading}>
        {error ? <CommonPage type="Layout" onPressCallApiAgain={add} /> : <Found onSubmit={add} />}
      </WhileLoading>
    </Container>
  );
}

/**
 * The length of this list is the number of consents needed: with none given 0 < 1 keeps the button
 * inactive, with one given 1 < 1 is false and frees it.
 */
const consents = [['I confirm that the information provide is valid and accurate.']];

function Found({ onSubmit }: { onSubmit: () => void }) {
  const { AccountNumber, OwnerName, AccountLabel, Relationship } = useLink().nonOwnerAccountVerification;
  const [given, setGiven] = useState<number[]>([]);
  // Each key is both the visible label and the React key, so the labels must differ. The rows show
  // in the order written here.
  const facts = {
    'ACCOUNT NUMBER': AccountNumber,
    'ACCOUNT HOLDER NAME': OwnerName,
    'ACCOUNT NICKNAME': AccountLabel,
    'RELATIONSHIP OF ACCOUNT OWNER': Relationship,
  };
  const confirm = (now: number[]) => {
    logEvent('A48');
    setGiven(now);
  };
  // It is there when the customer comes from the form.
  if (!AccountNumber) return <CommonPage pageType="isEmptyPage" type="Layout" />;

  // The press is logged before the connection check, so it counts even when the request is then
  // held back.
  const submit = () => {
    logEvent('A49');
    void internetConnectionCheck(onSubmit);
  };
  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <IllustrationBand name="ionic:people-outline" />
        <View style={styles.facts}>
          <Text type={{ textSize: 'SubHeadline' }}>Kindly check the information below before submitting.</Text>
          {Object.entries(facts).map(([label, value]) => (
            <LabelValue key={label} label={label}>
              {value}
            </LabelValue>
          ))}
          <Consents consents={consents} given={given} onChange={confirm} />
        </View>
      </ScrollView>
      <BottomActionButton content="SUBMIT" isInactive={given.length < consents.length} onPress={submit} />
    </>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 18, padding: 20 },
});
