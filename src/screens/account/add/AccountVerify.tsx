import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomActionButton } from '@/components/BottomActionButton';
import { CommonPage } from '@/components/CommonPage';
import { Consents } from '@/components/Consents';
import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { IllustrationBand } from '@/components/Illustration';
import { LabelValue } from '@/components/LabelValue';
import { ScrollView } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import { WhileLoading } from '@/components/WhileLoading';
import { requestNonOwnerAccountAdd } from '@/store/accounts/nonOwnerAccount.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { internetConnectionCheck } from '@/store/dialogBoxList';
import { useAppDispatch, useAppSelector } from '@/store/store';

const useLink = () => useAppSelector((state) => state.accounts.nonOwnerAccount);

/** Shows whose account was found, before it is linked. */
export function AccountVerify() {
  const dispatch = useAppDispatch();
  const { isLoading, error, nonOwnerAccountVerification: account } = useLink();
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

const consents = [['I confirm that the information provide is valid and accurate.']];

function Found({ onSubmit }: { onSubmit: () => void }) {
  const { AccountNumber, OwnerName, AccountLabel, Relationship } = useLink().nonOwnerAccountVerification;
  const [given, setGiven] = useState<number[]>([]);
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
