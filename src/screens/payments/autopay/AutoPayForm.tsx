/*
 * Collects a credit card, its owner and a consent, and sends them as the autopay request of one
 * account. The values live in a single form object made by CardForm; Card and OwnerId receive that
 * object and write back through its handlers. Checking, grouping of digits and building the
 * request are left to the functions of cardForm. The submit button stays inactive until the form
 * is valid, and only then are the values joined with the account and dispatched.
 */
import { StyleSheet, View } from 'react-native';

import { Bold } from '@/components/base/inlineText';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { type Consent, Consents } from '@/components/forms/Consents';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { type Form, useForm } from '@/components/forms/useForm';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { URL } from '@/config/backEnd/url';
import { idType, VemuRelationship } from '@/config/options';
import { cardOwnerIds } from '@/config/payments/autopay';
import {
  type CardValues,
  cardTypeOf,
  checkCardForm,
  emptyCardForm,
  groupCardNumber,
  groupExpiry,
  isSignUp,
  toAutopayRequest,
} from '@/screens/payments/autopay/cardForm';
import { useOwnAccount } from '@/screens/payments/autopay/useOwnAccount';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { submitAutoPayForm } from '@/store/payments/autopay/autoPayForm.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Has an entry for each value that creditCardType takes here, including the plain card for a
 * number whose type isn't known.
 */
const cardImages = { Visa: 'fa:cc-visa', Mastercard: 'fa:cc-mastercard', '': 'fa:credit-card' } as const;

const consent: Consent = [
  'I have read the ',
  { text: 'Privacy Notice', uri: URL.drupal.privacyNotice, caption: 'Privacy Notice', cache: false },
  ' and agreed to the ',
  { text: 'Terms & Conditions', uri: URL.drupal.generalTnC, caption: 'General Terms & Conditions of zelvo' },
  ' .',
];

type Props = { form: Form<CardValues> };

/** A text box counts as right until something is typed into it. */
const bound = (form: Form<CardValues>, name: 'creditCardNo' | 'expiryDate' | 'email') => ({
  textBoxValue: form.values[name],
  onChangeText: form.handleChange(name),
  validTextState: !(form.touched[name] && form.errors[name]),
  errorText: form.errors[name],
});

/**
 * The two boxes spread the common props first and give their own onChangeText after them. The
 * order matters: spread last, the plain handler would win and the text would be stored without its
 * grouping.
 */
function Card({ form }: Props) {
  const { values, handleChange } = form;
  // Each choice carries the whole bank record as its value, so the form holds that record and not
  // just the name.
  const banks = useAppSelector((state) => state.accounts.autoPayForm.list_of_banks);
  return (
    <>
      <CustomTextBox
        {...bound(form, 'creditCardNo')}
        labelText="CREDIT CARD NO."
        placeholder="Credit card no. (eg: 1234 5678 9101 1121)"
        keyboardType="numeric"
        maxLength={19}
        autoComplete="cc-number"
        imageOnRight={cardImages[values.creditCardType]}
        onChangeText={(typed) => {
          // The limit of 19 characters counts the spaces: 16 digits in four groups need 3 of them.
          // The limit of 5 for the expiry date likewise counts the slash of MM/YY.
          handleChange('creditCardNo')(groupCardNumber(typed, values.creditCardNo));
          // Worked out again at every keystroke from what was typed, so the picture on the right
          // and the stored type follow the number and can't be set apart from it.
          handleChange('creditCardType')(cardTypeOf(typed));
        }}
      />
      <View style={styles.pair}>
        <View style={styles.half}>
          <PickerComponent
            placeholder={{ label: 'Issued Bank', value: null }}
            data={banks.map((bank) => ({ label: bank.bankName, value: bank }))}
            selectedValue={values.bank}
            onValueChange={handleChange('bank')}
          />
        </View>
        <View style={styles.half}>
          <CustomTextBox
            {...bound(form, 'expiryDate')}
            labelText="CREDIT CARD EXPIRY DATE"
            placeholder="Expiry date (MM/YY)"
            keyboardType="numeric"
            maxLength={5}
            onChangeText={(typed) => handleChange('expiryDate')(groupExpiry(typed, values.expiryDate))}
          />
        </View>
      </View>
    </>
  );
}

/**
 * The number may show as wrong once it or the type has been touched, because the type decides
 * which message applies.
 */
function OwnerId({ form: { values, touched, errors, handleChange } }: Props) {
  const { inks } = useTheme();
  // Each selectable ID type needs its entry in cardOwnerIds. For one without, taking it apart here
  // would throw.
  const { hint, message } = cardOwnerIds[values.idType];
  // Up to three characters the box gives a grey hint instead of a red complaint. For example,
  // '123' still shows the hint, while '1234' shows the message if the number is wrong.
  const isJustBegun = values.idNumber.length < 4;
  const text = isJustBegun ? hint : message;
  return (
    <View style={styles.pair}>
      <View style={styles.half}>
        <PickerComponent
          aria-label="ID Type"
          data={idType}
          selectedValue={values.idType}
          onValueChange={handleChange('idType')}
        />
      </View>
      <View style={styles.half}>
        <CustomTextBox
          labelText="CARD OWNER ID"
          placeholder="Enter ID Number"
          maxLength={30}
          textBoxValue={values.idNumber}
          onChangeText={handleChange('idNumber')}
          validTextState={!((touched.idNumber || touched.idType) && errors.idNumber)}
          errorText={text}
          emptyErrorText={text}
          errorTextColor={isJustBegun ? inks.grey : inks.red}
        />
      </View>
    </View>
  );
}

function CardForm({ account }: { account: AccountCard }) {
  const dispatch = useAppDispatch();
  // The form starts empty even when the account already pays by card: nothing of the stored card
  // is filled in.
  const form = useForm(emptyCardForm, checkCardForm, 'asTyped');
  const { values, handleChange } = form;
  // An account without an invoice profile counts as having no card. This affects the wording of
  // the heading, not the fields or the request.
  const hasCard = account.invoiceProfileIntegration?.PaymentMethod === 'Credit Card';

  // Reached through a button that is inactive while the form is invalid, so there is no second
  // check here. The outcome isn't awaited, and this form does nothing with it.
  function submit() {
    logEvent('A63');
    void dispatch(submitAutoPayForm(toAutopayRequest(values, account)));
  }

  // The consent is a boolean in the form but a list of indices in the Consents component. With one
  // consent, true becomes [0], and an emptied list turns back into false.
  return (
    <>
      <PageBody gap={8}>
        <Text role="heading" type={{ textSize: 'Header', textColor: 'darkGrey' }} style={{ marginBottom: 12 }}>
          {hasCard ? 'Edit your payment info for account ' : 'Fill up your payment info for account '}
          <Bold>{account.nickname || account.billingAccountNumber}</Bold>
        </Text>
        <Card form={form} />
        <CustomTextBox
          labelText="NAME ON CARD"
          placeholder="Enter Owner Name"
          textBoxValue={values.ownerName}
          onChangeText={handleChange('ownerName')}
        />
        <OwnerId form={form} />
        <PickerComponent
          aria-label="Relationship"
          placeholder={{ label: 'Select a Relationship...', value: '' }}
          data={VemuRelationship}
          selectedValue={values.relationship}
          onValueChange={handleChange('relationship')}
        />
        <CustomTextBox
          {...bound(form, 'email')}
          labelText="NOTIFICATION EMAIL"
          placeholder="Receive monthly payment notification"
          keyboardType="email-address"
        />
        <Consents
          consents={[consent]}
          given={values.termsAndCondition ? [0] : []}
          onChange={(given) => handleChange('termsAndCondition')(given.length > 0)}
        />
      </PageBody>
      <BottomActionButton content="SUBMIT" isInactive={!form.isValid} onPress={submit} />
    </>
  );
}

/** Takes the card that pays the bills of the open account. What is typed stays in this screen until it is sent. */
export function AutoPayForm() {
  // While there is no account, only the header shows. The key ties the form to the account number:
  // if another account opens, the form is built anew, so card details typed for one can't be sent
  // for the other.
  const account = useOwnAccount();
  return (
    <Container>
      <Header isSolid caption={isSignUp(account) ? 'Signup Autopay' : 'Modify Autopay'} />
      {account && <CardForm key={account.billingAccountNumber} account={account} />}
    </Container>
  );
}

/**
 * Both halves grow equally after the gap is taken off. A row 358 wide gives each (358 - 16) / 2 =
 * 171.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
