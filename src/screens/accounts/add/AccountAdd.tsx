import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { TextLink } from '@/components/buttons/TextLink';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WhileLoading } from '@/components/page/states/WhileLoading';
import { URL } from '@/config/backEnd/url';
import { NonOwnerRelationship } from '@/config/options';
import { useParams } from '@/routes/navigate';
import { getNonOwnerAccountManageVerification } from '@/store/accounts/edit/nonOwnerAccount.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { textboxValidator } from '@/utils/validators';

/** Where a customer begins to link an account of somebody else. */
export function AccountAdd() {
  const { token, idValue } = useAppSelector((state) => state.persist.profile);
  const { isLoading } = useAppSelector((state) => state.accounts.nonOwnerAccount);
  return (
    <Container>
      <Header isSolid caption="Add Account" />
      <WhileLoading isLoading={isLoading}>
        {idValue ? (
          <LinkForm />
        ) : (
          <CommonPage pageType={token ? 'isNoIDFoundLinkAccount' : 'isNoServicePageAccount'} type="Layout" />
        )}
      </WhileLoading>
    </Container>
  );
}

function LinkForm() {
  const dispatch = useAppDispatch();
  const { tint } = useTheme();
  const [accountNumber, setAccountNumber] = useState(useParams('AccountAdd')?.nonOwnerAccountNo ?? '');
  const [isNumberValid, setNumberValid] = useState(true);
  const [accountLabel, setAccountLabel] = useState('');
  const [relationship, setRelationship] = useState('');
  const isComplete = accountNumber !== '' && isNumberValid && accountLabel.trim() !== '' && relationship !== '';

  const next = () => {
    logEvent('A72');
    logEvent('A47');
    void internetConnectionCheck(
      () => void dispatch(getNonOwnerAccountManageVerification({ accountNumber, accountLabel, relationship })),
    );
  };
  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <View style={[styles.band, { backgroundColor: tint }]}>
          <Text type={{ textSize: 'Description' }}>Manage & make quick payment for another account</Text>
        </View>
        <View style={styles.form}>
          <CustomTextBox
            labelText="ACCOUNT NUMBER"
            placeholder="Account Number (eg: 1000100000)"
            textBoxValue={accountNumber}
            onChangeText={(text) => {
              setAccountNumber(text);
              setNumberValid(textboxValidator.isValidAccountNumber(text));
            }}
            validTextState={isNumberValid}
            errorText="Invalid format. Please check your account number"
          />
          <TextLink align="left" onPress={() => void inAppBrowserService.open(URL.drupal.userGuideAddAccountNumber)}>
            How to find Account Number?
          </TextLink>
          <Nickname value={accountLabel} onChange={setAccountLabel} />
          <PickerComponent
            labelText="RELATIONSHIP"
            data={NonOwnerRelationship}
            placeholder={{ label: 'Select Relationship', value: '' }}
            selectedValue={relationship}
            onValueChange={setRelationship}
          />
          <WhatShows />
        </View>
      </ScrollView>
      <BottomActionButton content="NEXT" isInactive={!isComplete} onPress={next} />
    </>
  );
}

/** Says how long a nickname may be as soon as there is one, and that there has to be one when it is gone again. */
function Nickname({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const { inks } = useTheme();
  const [isUntouched, setUntouched] = useState(true);
  return (
    <CustomTextBox
      labelText="ACCOUNT NICKNAME"
      placeholder="Account Nickname (eg: My House)"
      maxLength={25}
      textBoxValue={value}
      onChangeText={(text) => {
        onChange(text);
        setUntouched(false);
      }}
      validTextState={isUntouched}
      errorText="Max 25 Characters"
      errorTextColor={value === '' ? undefined : inks.grey}
    />
  );
}

const shown = {
  'Outstanding payment': true,
  'Payment history': true,
  'Current charges': true,
  'Service Detail': false,
};

/** What a customer sees of an account that is not theirs. */
function WhatShows() {
  const reflow = useReflow();
  const { colors, inks } = useTheme();
  return (
    <View style={styles.shown}>
      <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
        {reflow('These information can be viewed after adding this \naccount, except:')}
      </Text>
      {Object.entries(shown).map(([name, isShown]) => (
        <View key={name} style={styles.row}>
          <Glyph
            name={isShown ? 'fa:check' : 'fa:times'}
            size={16}
            color={isShown ? colors.statusVerifiedGreen : inks.red}
            style={styles.mark}
          />
          <Text type={{ textSize: 'Description' }}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 20, paddingVertical: 14 },
  form: { gap: 10, padding: 20 },
  shown: { gap: 10, marginTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  mark: { width: 18, textAlign: 'center' },
});
