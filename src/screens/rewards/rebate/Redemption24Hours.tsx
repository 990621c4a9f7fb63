import { View } from 'react-native';
import { Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { useForm } from '@/components/forms/useForm';
import { goBack, navigate, openRoutes, resetStack } from '@/routes/navigate';
import { useSignInGate } from '@/routes/signInGate';
import { RebatePage, RebateScreen, TintedBox } from '@/screens/rewards/rebate/RebatePage';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { checkEligibilityRebate24Hour } from '@/store/rewards/rebate.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const signIn = { nextScreen: 'Redemption24Hours', originalProductCode: 'NA' } as const;

const leave = () => (openRoutes()[1] === 'AccountSummary' ? goBack() : resetStack('AccountScreen'));

/** Asks for an ID before a check. The ID is not sent: the back end goes by who is signed in. */
export function Redemption24Hours() {
  const dispatch = useAppDispatch();
  const isGuest = !useIsSignedIn();
  const isLoading = useAppSelector((state) => state.rewards.rebate.isLoading);
  const form = useForm({ NRIC: '' }, ({ NRIC }) => ({ NRIC: NRIC ? undefined : 'Please insert this field' }), 'atOnce');
  useSignInGate(signIn, isGuest);

  function check() {
    logEvent('R22');
    if (isGuest) navigate('GetStarted', signIn);
    else void dispatch(checkEligibilityRebate24Hour());
  }

  return (
    <RebateScreen isLoading={isLoading} onBack={leave}>
      <RebatePage
        title="zelvo 24 Hours Service Restoration Guarantee"
        text="We are sorry it took longer than expected to restore your service. Claim your RM50 billing rebate for your affected account(s) here."
        button={{ title: 'Check Eligibility', onPress: form.handleSubmit(check) }}
      >
        <TintedBox>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            Key in your NRIC, Passport Number or Business Registration Number (BRN)
          </Text>
          <Intro>
            Please key in the correct ID. NRIC, Passport Number or Business Registration Number (BRN) must be the one
            registered for zelvo account
          </Intro>
          <View style={{ flexDirection: 'row', marginTop: 6 }}>
            <FormBoundTextBox
              form={form}
              fieldName="NRIC"
              label="NRIC, PASSPORT OR BRN NO."
              placeholder="eg: 912345-01-0001"
            />
          </View>
        </TintedBox>
      </RebatePage>
    </RebateScreen>
  );
}
