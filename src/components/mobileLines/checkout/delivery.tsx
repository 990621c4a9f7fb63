import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatableView } from '@/components/base/AnimatableView';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { useChoiceFrame } from '@/components/forms/Choice';
import { RadioButton } from '@/components/forms/RadioButton';
import { AddressLines, ContactField } from '@/components/mobileLines/checkout/fields';
import { DeliveryNote } from '@/components/mobileLines/checkout/review';
import { cardOutset } from '@/components/page/PageBody';
import type { BillingAddressForm } from '@/utils/products/mobileOrder';

interface MethodProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
  /** Its form, which is there only while it is selected. */
  children: ReactNode;
}

/** One way in which an order may reach the customer. */
export function MethodCard({ title, isSelected, onPress, children }: MethodProps) {
  const frame = useChoiceFrame(isSelected);
  return (
    <View style={[cardOutset, frame]}>
      <Touchable role="radio" aria-label={title} aria-checked={isSelected} onPress={onPress} style={styles.head}>
        <RadioButton isSelected={isSelected} />
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {title}
        </Text>
      </Touchable>
      {isSelected && (
        <AnimatableView animation="fadeIn" duration={400} style={styles.form}>
          {children}
        </AnimatableView>
      )}
    </View>
  );
}

interface FormProps {
  address: BillingAddressForm;
  contactNo: string;
  isContactWrong: boolean;
  onChange: (address: BillingAddressForm, contactNo: string) => void;
}

/** Where the courier goes, and whom they call. */
export const DeliveryForm = ({ address, contactNo, isContactWrong, onChange }: FormProps) => (
  <View style={{ gap: 12 }}>
    <AddressLines address={address} onChange={(change) => onChange({ ...address, ...change }, contactNo)} />
    <ContactField
      name="Alternate Contact No."
      value={contactNo}
      isWrong={isContactWrong}
      onChange={(number) => onChange(address, number)}
    />
    <DeliveryNote />
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  form: { padding: 15, paddingTop: 5 },
});
