import { View } from 'react-native';

import { SurveyRibbon } from '@/components/support/SurveyRibbon';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** Asks the customers whom the operator has chosen for their opinion. */
export function SurveyInvitation() {
  const isValidated = useAppSelector((state) => state.persist.profile.isValidated);
  const { tnpsEligible, surveyUrl } = useAppSelector((state) => state.persist.greetings.tnps);
  const customer = useAppSelector((state) => state.persist.cacheState.accounts.encryptedCustomerId);
  if (!isValidated || !tnpsEligible || !surveyUrl || !customer) return null;
  return (
    <View style={{ marginTop: 15, marginHorizontal: 15 }}>
      <SurveyRibbon
        caption="JOM SHARE! Tell us about your experience."
        onPress={() => void inAppBrowserService.open(surveyUrl + customer)}
      />
    </View>
  );
}
