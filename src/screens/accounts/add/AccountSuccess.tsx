import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Section } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { ResultSign } from '@/components/payments/PaymentDetails';
import { FeedbackForm } from '@/components/support/FeedbackForm';
import { navigate } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { useAppSelector } from '@/store/store';

/** Tells which account was linked. */
export function AccountSuccess() {
  const account = useAppSelector((state) => state.accounts.nonOwnerAccount.nonOwnerAccountVerification);
  useWayOut({});
  if (!account.AccountNumber) {
    return (
      <Container>
        <Header isSolid caption="Add Account" />
        <CommonPage pageType="isEmptyPage" type="Layout" />
      </Container>
    );
  }

  const rows = {
    'Account No.': account.AccountNumber,
    'Account Holder Name': account.OwnerName,
    'Account Nickname': account.AccountLabel,
    Relationship: account.Relationship,
  };
  return (
    <Container>
      <Header isSolid caption="Add Account" hideIcon />
      <PageBody gap={24}>
        <View style={{ gap: 6 }}>
          <ResultSign sign="check" fill="green" />
          <ContentTitle isCentred text="Hooray!" description="Your account has been added" />
        </View>
        <Section title="ACCOUNT DETAILS">
          {Object.entries(rows).map(([label, value]) => (
            <LabelValue key={label} isRow label={label}>
              {value}
            </LabelValue>
          ))}
        </Section>
        <Section title="Would you like to" style={{ gap: 0 }}>
          <Touchable role="link" onPress={() => navigate('AccountAdd')} style={styles.link}>
            <Glyph name="fa:plus-circle" size={20} color="#ee7202" />
            <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
              Add another account
            </Text>
          </Touchable>
        </Section>
      </PageBody>
      <FeedbackForm />
      <BottomActionButton content="VIEW ACCOUNT" onPress={() => navigate('Account')} />
    </Container>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
