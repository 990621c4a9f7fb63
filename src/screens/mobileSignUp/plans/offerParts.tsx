/*
 * Supplies the parts of the details page that are special to a sign-up offer: the device with its
 * pictures and specification, the feature rows, and the pricing. PlanDetails passes PlanFeatureRow
 * to the shared PlanDetail as its row component, and chooses between OfferPricing and the device
 * prices. The parts work from the plan they are given and keep no state; links in the features
 * open the plan's Hyperlink.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Bold, Link } from '@/components/base/inlineText';
import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { TileGrid } from '@/components/lists/TileGrid';
import { FeatureText, PlanFeatureLine } from '@/components/mobileLines/PlanFeatureLine';
import { PlanDocuments, Pricing } from '@/components/mobileLines/Pricing';
import { openWebPage } from '@/platform/openAddress';
import { planTypeOf } from '@/screens/mobileSignUp/plans/catalogue';
import type { SignupProduct } from '@/services/types/mobileSignUp';
import { hasOthersFee, type PlanFeature, picturesOf } from '@/utils/products/planFacts';

interface Props {
  plan: SignupProduct;
}

/**
 * The keys are the captions of the tiles, and their order here is the order on screen. A field the
 * plan lacks still gets its tile, with the caption alone. Memory joins two fields: '128GB' and
 * '8GB' give '128GB/8GB', and a missing half leaves just its side of the slash empty.
 */
const specificationOf = (plan: SignupProduct) => ({
  'IPS LCD Display': '6.5"',
  Colour: plan.Colour,
  'Memory ROM/RAM': `${plan.MemoryRom ?? ''}/${plan.MemoryRam ?? ''}`,
  'Battery Capacity': plan.Battery,
  'Front Camera': plan.FrontCamera,
  'Rear Camera': plan.RearCamera,
});

/** The device of a plan: its pictures, and what it is made of. */
export function DeviceShowcase({ plan }: Props) {
  const { tint } = useTheme();
  // Read through the hook, so the carousel gets a new width when the window changes, for instance
  // on rotation.
  const { width } = useWindowDimensions();
  return (
    <View style={{ gap: 12 }}>
      <CustomCarousel
        payload={picturesOf(plan)}
        initialView={0}
        widthSize={width}
        autoplay={false}
        hasArrows
        renderCard={(address) => (
          <Picture address={address} glyph="ionic:phone-portrait-outline" fit="contain" style={styles.slide} />
        )}
      />
      <TileGrid>
        {Object.entries(specificationOf(plan)).map(([caption, title]) => (
          <View key={caption} accessible style={[styles.spec, { backgroundColor: tint }]}>
            <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.centred}>
              {title}
            </Text>
            <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{caption}</Text>
          </View>
        ))}
      </TileGrid>
    </View>
  );
}

/** The catalogue has no way to mark words: this one text is known, and set by the app. */
const LIMITED_OFFER =
  'Limited time offer: Get zelvo Mobile™ 99 Promotion for only RM59 per month once you subscribe this plan now!More details on zelvo Mobile™ 99 promotion';

/** A feature of an offer. Rewards lead to the page of its promotion. */
export function PlanFeatureRow({ feature, plan: { Hyperlink } }: Props & { feature: PlanFeature }) {
  // The limited offer is recognised by comparing the whole text, including the missing space in
  // 'now!More'. If the catalogue changes one character, the special layout no longer applies, and
  // the feature is treated like any other.
  const { type, desc } = feature;
  const openPromotion = () => void openWebPage(Hyperlink ?? '');
  // The two conditions exclude each other, so the limited offer is not written twice when its type
  // is 'Reward'. Another reward becomes a link only if the plan has a Hyperlink, and is plain text
  // otherwise. PlanFeatureLine receives the feature in either case.
  return (
    <>
      {desc === LIMITED_OFFER && (
        <FeatureText type={type}>
          Limited time offer:<Bold> Get zelvo Mobile™ 99 Promotion for only RM59 per month </Bold>
          {'once you subscribe this plan now! \nMore details on '}
          <Link isUnderlined onPress={openPromotion}>
            zelvo Mobile™ 99 promotion
          </Link>
        </FeatureText>
      )}
      {desc && desc !== LIMITED_OFFER && type === 'Reward' ? (
        <FeatureText type={type}>{Hyperlink ? <Link onPress={openPromotion}>{desc}</Link> : desc}</FeatureText>
      ) : null}
      <PlanFeatureLine feature={feature} />
    </>
  );
}

/**
 * The type is taken from the plan itself, not from the store. PlanDetails also falls back to this
 * pricing for a device plan when the stored type is a different one, and the documents must stay
 * out then too.
 */
export const OfferPricing = ({ plan }: Props) => (
  <Pricing plan={plan}>
    {hasOthersFee(plan) && (
      <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
        (<Bold>{`RM ${plan.OriginalFee} `}</Bold>per month for non zelvo Home Broadband customers)
      </Text>
    )}
    {planTypeOf(plan) !== 'Device Plan' && <PlanDocuments plan={plan} />}
  </Pricing>
);

/**
 * The slide has a fixed size, while the specification tiles grow to fill their row.
 */
const styles = StyleSheet.create({
  slide: { alignSelf: 'center', width: 200, height: 200, borderRadius: 10 },
  spec: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 3, padding: 10, borderRadius: 8 },
  centred: { textAlign: 'center' },
});
