import { StyleSheet, View } from 'react-native';
import { SectionHeading } from '@/components/base/Section';

import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { type Consent, Consents } from '@/components/forms/Consents';
import { URL } from '@/config/backEnd/url';
import type { HomePlan } from '@/services/types/broadbandSignUp';
import { chosenPlanOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppSelector } from '@/store/store';

const consentsFor = (plan?: HomePlan): Consent[] => [
  ['I acknowledge that I am subscribing to Zelvo services with a contract of 24 months.'],
  [
    "By submitting this form, I have read and agree with Orbel's ",
    {
      text: 'Privacy Policy',
      uri: plan?.privacyPolicy || URL.drupal.privacyNote,
      caption: 'Privacy Policy',
      cache: false,
    },
    ' and the ',
    { text: 'Terms and Conditions', uri: plan?.tnc ?? '', caption: 'Terms of Use', cache: false },
    ' of the product offerings.',
  ],
];

export const CONSENT_COUNT = consentsFor().length;

interface Props {
  /** The places of the consents that were given. */
  given: readonly number[];
  onChange: (given: number[]) => void;
}

export function TermsNCondition({ given, onChange }: Props) {
  const { tint } = useTheme();
  const plan = useAppSelector(chosenPlanOf);
  return (
    <View style={styles.terms}>
      <SectionHeading>Terms and Conditions</SectionHeading>
      <View style={[styles.notes, { backgroundColor: tint }]}>
        <Text isBold type={{ textSize: 'Description', textColor: 'red' }}>
          Important Notes
        </Text>
        <View style={styles.note}>
          <Text aria-hidden type={{ textSize: 'Description2', textColor: 'red' }} style={styles.lines}>
            •
          </Text>
          <Text type={{ textSize: 'Description2' }} style={[styles.lines, { flex: 1 }]}>
            Advance payment will be charged for online registration. SMS on the charges will be sent to you after Zelvo
            installation is completed
          </Text>
        </View>
      </View>
      <View>
        {/* The texts lie where NEXT was a moment ago: a double tap must not agree to them. */}
        <Consents isBoxOnly consents={consentsFor(plan)} given={given} onChange={onChange} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { gap: 12, paddingHorizontal: 20, paddingVertical: 16 },
  notes: { gap: 6, padding: 15, borderRadius: 10 },
  note: { flexDirection: 'row', gap: 8 },
  lines: { lineHeight: 19 },
});
