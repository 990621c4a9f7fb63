import { useEffect } from 'react';
import { View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { type Messages, useForm } from '@/components/forms/useForm';
import { TouchableListItem } from '@/components/lists/TouchableListItem';
import { PageBody } from '@/components/page/PageBody';
import { WhileLoading } from '@/components/page/states/WhileLoading';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { AmountBox } from '@/screens/payments/pay/AmountBox';
import { amountMessage, BELOW_MINIMUM, MISSING, wholeSen } from '@/screens/payments/pay/amountRules';
import { PayButton } from '@/screens/payments/pay/PayButton';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { type PayForAnyoneEntry, resetNonOwnerState } from '@/store/payments/paymentNonOwner';
import { getNonOwnerAccountVarification } from '@/store/payments/paymentNonOwner.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { email } from '@/utils/validators';

const SAMPLE_ADDRESS = 'name@example.com';

function emailMessage(text: string): string | undefined {
  if (text === '') return MISSING;
  return email(text).isValid ? undefined : `Invalid format. Email format is ${SAMPLE_ADDRESS}`;
}

/** Whether there is such an account is for the back end to say. */
const validate = (entry: PayForAnyoneEntry): Messages<PayForAnyoneEntry> => ({
  BillingAccountNo: entry.BillingAccountNo === '' ? MISSING : undefined,
  AmountToBePaid: amountMessage(entry.AmountToBePaid, BELOW_MINIMUM),
  Email: emailMessage(entry.Email),
});

function openHistory() {
  logEvent('PN41');
  navigate('PayNonOwnerHistory');
}

function HistoryLink() {
  const { iconColor } = useTheme();
  return (
    <View style={{ marginTop: 12 }}>
      <SectionHeading>PAYMENT HISTORY</SectionHeading>
      <TouchableListItem isRow role="link" onPress={openHistory} style={{ gap: 12, paddingVertical: 12 }}>
        <Glyph name="materialicons:replay" size={22} color={iconColor} />
        <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
          Show my payment history
        </Text>
        <Glyph name="fa:angle-right" color={iconColor} />
      </TouchableListItem>
    </View>
  );
}

/** Pays the bill of any account by its number, for customers and guests alike. */
export function PayNonOwner() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.payment.paymentNonOwner.isLoading);
  const isSignedIn = useIsSignedIn();
  const ownEmail = useAppSelector((state) => (isSignedIn && state.persist.profile.email) || '');
  // The address of a profile is the one that shows and goes out, also when it has changed under the form.
  const entryOf = (values: PayForAnyoneEntry) => ({ ...values, Email: ownEmail || values.Email });
  const form = useForm(
    { BillingAccountNo: '', AmountToBePaid: '', Email: '' },
    (values) => validate(entryOf(values)),
    'atOnce',
  );

  useEffect(() => void dispatch(resetNonOwnerState()), [dispatch]);

  return (
    <WhileLoading isLoading={isLoading}>
      <PageBody>
        <Text isBold type={{ textSize: 'SubHeadline' }} style={{ lineHeight: 22 }}>
          Help your loved ones including friends and family to sort out their zelvo bills online
        </Text>
        <View>
          <Row>
            <FormBoundTextBox
              form={form}
              fieldName="BillingAccountNo"
              label="ACCOUNT NUMBER"
              placeholder="Account No.(eg: 100010000)"
            />
          </Row>
          <TextLink align="right" onPress={() => void inAppBrowserService.open(URL.drupal.userGuideAddAccountNumber)}>
            How to find Account Number?
          </TextLink>
        </View>
        <AmountBox
          label="AMOUNT"
          value={form.values.AmountToBePaid}
          onChange={(text) => form.handleChange('AmountToBePaid')(wholeSen(text))}
          error={form.errors.AmountToBePaid}
        />
        <Row>
          <FormBoundTextBox
            form={form}
            fieldName="Email"
            label="EMAIL ADDRESS"
            placeholder={`Email Address (eg: ${SAMPLE_ADDRESS})`}
            keyboardType="email-address"
            value={ownEmail}
          />
        </Row>
        {isSignedIn && <HistoryLink />}
      </PageBody>
      <PayButton
        onPress={form.handleSubmit((values) => void dispatch(getNonOwnerAccountVarification(entryOf(values))))}
      >
        Pay
      </PayButton>
    </WhileLoading>
  );
}
