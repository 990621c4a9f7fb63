import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { Rule, RuledSection } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { plainRinggit } from '@/utils/price';
import { type BillingAddressForm, isForeigner, type RegistrationProfile } from '@/utils/products/mobileOrder';

// The blocks in which a checkout shows an order, to be checked or as it was taken. They stand in a `PageBody`.

/** Some lines under their label. Empty ones are left out. */
export const Lines = ({ label, lines }: { label: string; lines: (string | undefined)[] }) => (
  <LabelValue label={label}>{lines.filter(Boolean).join('\n')}</LabelValue>
);

export const DeliveryNote = () => (
  <LabelValue label="DELIVERY NOTE">
    <Text type={{ textSize: 'Description' }} style={styles.lines}>
      <Text isBold type={{ textSize: 'Description' }}>
        FREE
      </Text>
      {' - Your estimated delivery time is within 3 days'}
    </Text>
  </LabelValue>
);

const commas = (...parts: string[]) => parts.filter(Boolean).join(', ');

export const PersonalDetails = ({
  profile,
  address,
}: {
  profile: RegistrationProfile;
  address: BillingAddressForm;
}) => (
  <RuledSection title="Personal Details">
    <Lines label="FULL NAME / ID" lines={[profile.fullName, profile.idValue]} />
    <Lines label="CONTACT NUMBER" lines={[profile.contactNo]} />
    <Lines
      label="BILLING ADDRESS"
      lines={[address.billAddr1, address.billAddr2, commas(address.billPostcode, address.billCity), address.billState]}
    />
  </RuledSection>
);

export const DeliveryAddress = ({ address, contactNo }: { address: BillingAddressForm; contactNo: string }) => (
  <RuledSection title="Delivery Address">
    <Lines
      label="ADDRESS"
      lines={[address.billAddr1, address.billAddr2, commas(address.billCity, address.billPostcode), address.billState]}
    />
    <Lines label="ALTERNATE CONTACT NO." lines={[contactNo]} />
    <DeliveryNote />
  </RuledSection>
);

/** `amount` is the text that shows, with its "RM". */
export const AmountRow = ({ label, amount, isBold }: { label: string; amount: string; isBold?: boolean }) => (
  <Row accessible style={styles.row}>
    <Text
      isBold={isBold}
      type={{ textSize: 'Description', textColor: isBold ? undefined : 'grey' }}
      style={styles.label}
    >
      {label}
    </Text>
    <Text isBold={isBold} type={{ textSize: 'Description' }}>
      {amount}
    </Text>
  </Row>
);

interface PaymentsProps {
  subtotal: number;
  isDoorstep: boolean;
  idType: string;
  /** The rows that make up the subtotal. */
  children: ReactNode;
}

export const Payments = ({ subtotal, isDoorstep, idType, children }: PaymentsProps) => (
  <RuledSection title="Payments">
    {children}
    <Rule />
    {(isDoorstep || isForeigner(idType)) && (
      <>
        <AmountRow label="Subtotal" amount={plainRinggit(subtotal)} />
        {isDoorstep && <AmountRow label="DELIVERY CHARGES" amount={plainRinggit(0)} />}
        <Rule />
      </>
    )}
  </RuledSection>
);

export function GrandTotal({ amount }: { amount: number }) {
  const { tint } = useTheme();
  return (
    <Row accessible style={[styles.row, styles.total, { backgroundColor: tint }]}>
      <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.label}>
        Grand Total Payable
      </Text>
      <Text isBold type={{ textSize: 'Header', textColor: 'userTypeColor' }}>
        {plainRinggit(amount)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  lines: { lineHeight: 20 },
  row: { gap: 16 },
  label: { flexShrink: 1 },
  total: { padding: 15, borderRadius: 10 },
});
