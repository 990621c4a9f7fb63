import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { RuledSection } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { DashList } from '@/components/lists/DashList';
import { Facts } from '@/components/lists/Facts';
import { listOf } from '@/services/answers';
import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { AddonDevice, AddonServiceAddress, TvPackItem } from '@/services/types/addOns';
import { amountOf, toPriceFormat } from '@/utils/price';

// What the pages of an order for a TV pack are made of. They stand in a `PageBody`.

interface ProductProps {
  heading?: string;
  picture: string;
  name: string;
  period: string;
  price: string;
  note: string;
  detailsTitle: string;
  details: string[];
}

function Product({ heading, picture, name, period, price, note, detailsTitle, details }: ProductProps) {
  const { tint } = useTheme();
  return (
    <View style={styles.product}>
      {heading && (
        <Text isBold type={{ textSize: 'Description', textColor: 'grey' }}>
          {heading}
        </Text>
      )}
      <View style={styles.row}>
        <View style={styles.half}>
          <Picture address={picture} glyph="ionic:tv-outline" glyphSize={24} style={styles.picture} />
          <Text isBold type={{ textSize: 'Description' }} style={styles.centred}>
            {name}
          </Text>
        </View>
        <View style={styles.half}>
          <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{period}</Text>
          <Text isBold type={{ textSize: 'Headline', textColor: 'orange' }}>{`RM ${price}`}</Text>
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={styles.centred}>
            {note}
          </Text>
        </View>
      </View>
      <View style={[styles.details, { backgroundColor: tint }]}>
        <Text isBold type={{ textSize: 'Description' }}>
          {detailsTitle}
        </Text>
        <DashList lines={details} />
      </View>
    </View>
  );
}

export const Pack = ({ pack }: { pack: TvPackItem }) => (
  <Product
    heading="Zelvo Tv Pack"
    picture={pack.deviceImage}
    name={pack.displayName}
    period="Monthly"
    price={toPriceFormat(amountOf(pack.monthlyCommitment))}
    note="*Price shown is exclusive of Service Tax"
    detailsTitle="What's included"
    details={pack.deviceSummary ? [pack.deviceDescription, pack.deviceSummary] : [pack.deviceDescription]}
  />
);

export const Box = ({ box, heading }: { box: AddonDevice; heading?: string }) => (
  <Product
    heading={heading}
    picture={box.deviceImage}
    name={box.deviceName}
    period="MONTHLY"
    price={String(box.monthlyCommitment ?? '')}
    note={`Contract renewal of ${box.contractTerm ?? ''} months`}
    detailsTitle="Product Details"
    details={listOf(box.deviceDescription)}
  />
);

export const OrderSummary = ({ children }: { children: ReactNode }) => (
  <RuledSection title="Order Summary">{children}</RuledSection>
);

export const PersonalDetails = ({ customer: { name, contactNo, email } }: { customer: CustomerInfoEntry }) => (
  <Facts title="Personal Details" facts={{ 'FULL NAME': name, 'MOBILE NUMBER': contactNo, 'EMAIL ADDRESS': email }} />
);

export const addressLines = ({ unitNo, streetName, section, city, postcode, state }: AddonServiceAddress) =>
  [
    [unitNo, streetName],
    [section, city],
    [postcode, state],
  ]
    .map((parts) => parts.filter(Boolean).join(', '))
    .join('\n');

const deliveryNotes =
  '1.  Zelvo TV Box will be couriered to your address.\n2.  Follow the guide provided to self-install your Zelvo TV Box.';

interface BoxOrderProps {
  /** Nothing for a link that names none. */
  pack?: TvPackItem;
  customer: CustomerInfoEntry;
  /** The box that comes with the pack, or what stands in its place. */
  children: ReactNode;
}

/** The order of a pack with the free box, as its review and its last page tell it. */
export const BoxOrder = ({ pack, customer, children }: BoxOrderProps) => (
  <>
    <OrderSummary>
      {pack && <Pack pack={pack} />}
      {children}
    </OrderSummary>
    <PersonalDetails customer={customer} />
    <Facts
      title="Delivery Details"
      facts={{
        'DELIVERY ADDRESS': addressLines(customer.deliveryAddress),
        'DELIVERY NOTES': (
          <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
            {deliveryNotes}
          </Text>
        ),
      }}
    />
  </>
);

const styles = StyleSheet.create({
  product: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1, alignItems: 'center', gap: 4 },
  picture: { width: 50, height: 50, borderRadius: 8 },
  centred: { textAlign: 'center' },
  details: { gap: 8, padding: 15, borderRadius: 10 },
});
