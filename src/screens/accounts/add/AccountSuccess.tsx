import { StyleSheet, View } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { Glyph } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { FeedbackForm } from '@/components/support/FeedbackForm';
import { navigate } from '@/routes/navigate';
import { useAppSelector } from '@/store/store';

/** Tells which account was linked. */
export function AccountSuccess() {
  const account = useAppSelector((state) => state.accounts.nonOwnerAccount.nonOwnerAccountVerification);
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
      <ScrollView contentContainerStyle={styles.page}>
        <GlyphDisc name="fa:check" size={80} color="white" fill="#3DBF3A" />
        <Text role="heading" isBold type={{ textSize: 'BigHeadline' }}>
          Hooray!
        </Text>
        <Text type={{ textSize: 'SubHeadline' }}>Your account has been added</Text>
        <View style={styles.details}>
          <Text role="heading" isBold type={{ textSize: 'Description', textColor: 'grey' }}>
            ACCOUNT DETAILS
          </Text>
          {Object.entries(rows).map(([label, value]) => (
            <LabelValue key={label} isRow label={label}>
              {value}
            </LabelValue>
          ))}
        </View>
        <Text type={{ textSize: 'Description' }}>Would you like to</Text>
        <Touchable role="link" onPress={() => navigate('AccountAdd')} style={styles.link}>
          <Glyph name="fa:plus-circle" size={20} color="#ee7202" />
          <Text isBold type={{ textSize: 'SubHeadline', textColor: 'userTypeColor' }}>
            Add another account
          </Text>
        </Touchable>
      </ScrollView>
      <FeedbackForm />
      <BottomActionButton content="VIEW ACCOUNT" onPress={() => navigate('Account')} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 32 },
  details: { alignSelf: 'stretch', gap: 14, marginVertical: 20 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
