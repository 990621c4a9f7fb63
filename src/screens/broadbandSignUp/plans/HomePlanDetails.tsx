/*
 * Shows the chosen plan in full and lets the customer settle the price option and the TV pack
 * before ordering. The outer component reads the plan from the store and reloads the product list
 * when the choice changes, while Plan draws the page. The price option is kept in the store, so
 * the radio list, the pricing part and the bar at the bottom agree. The TV pack stays in local
 * state until Get It Now passes it on.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/base/inlineText';
import { Picture, usePictureSize } from '@/components/base/pictures/Picture';
import { SeparatorLine } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { ImageWithDescription } from '@/components/lists/ImageWithDescription';
import { PlanTitle } from '@/components/lists/planParts';
import { PriceBar } from '@/components/mobileLines/PriceBar';
import { PriceBlock } from '@/components/mobileLines/Pricing';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate } from '@/routes/navigate';
import { DeviceAddOnList } from '@/screens/broadbandSignUp/plans/DeviceAddOnList';
import { MonthlyPrice } from '@/screens/broadbandSignUp/plans/MonthlyPrice';
import { TvPackAddon } from '@/screens/broadbandSignUp/plans/TvPackAddon';
import type { HomePlan, PlanFeeOption } from '@/services/types/broadbandSignUp';
import { getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { setSelectedAddOn } from '@/store/broadbandSignUp/choices';
import { getItNow } from '@/store/broadbandSignUp/getItNow';
import { freePackIndexOf, homeFeaturesOf, optionsOf } from '@/store/broadbandSignUp/homePlans';
import { chosenPlanOf, homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

/** All about the chosen plan, with its price options. */
export function HomePlanDetails() {
  const dispatch = useAppDispatch();
  const plan = useAppSelector(chosenPlanOf);
  const { selectedPlan } = useAppSelector(homeSignUpOf);
  // The id that was handled last. A ref will do, since a change of it needs no new render. It
  // starts with the plan on show, so opening the screen loads nothing.
  const shown = useRef(plan?.planId);

  // The next plan may be of a speed that the list was not loaded for.
  useEffect(() => {
    // Going from one plan to another loads the list once. Clearing the choice counts as a change
    // too, but the first choice after that does not, because shown is undefined by then.
    if (shown.current !== undefined && shown.current !== selectedPlan) void dispatch(getOstraHomeProductList());
    shown.current = selectedPlan ?? undefined;
  }, [dispatch, selectedPlan]);

  return (
    <Container>
      <Header />
      {plan ? <Plan key={plan.planId} plan={plan} /> : <CommonPage pageType="isPlanNotAvailable" type="Layout" />}
    </Container>
  );
}

function Plan({ plan }: { plan: HomePlan }) {
  const dispatch = useAppDispatch();
  const { productList, selectedAddonIndex } = useAppSelector(homeSignUpOf);
  // Worked out once per mount. The planId as key on Plan mounts it anew for another plan, so a
  // pack index from the last plan is never applied to the next.
  const [tvPackIndex, setTvPackIndex] = useState(() => freePackIndexOf(plan));
  // Until the size of the banner is known, 1.5 keeps a place for it: a width of 300 gives a height
  // of 200.
  const { aspectRatio = 1.5 } = usePictureSize(plan.banner) ?? {};
  // Found by identity, so plan has to be the very object from productList and not a copy. Without
  // a list, or when the plan is not in it, the index is -1.
  const productIndex = productList?.indexOf(plan) ?? -1;
  const options = optionsOf(plan);
  // Undefined when the stored index has no option in this plan, which is why the parts that show
  // prices must cope without one.
  const option = options[selectedAddonIndex];
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <View>
          <PlanTitle text={asText(plan.displayName)} description={asText(plan.displayNameDesc) || undefined} />
          <Picture address={plan.banner} glyph="ionic:wifi" style={{ aspectRatio }} />
        </View>
        <View style={styles.part}>
          <DeviceAddOnList
            deviceSelection={options}
            focusIndex={selectedAddonIndex}
            setFocusIndex={(index) => dispatch(setSelectedAddOn(index, productIndex))}
          />
          <TvPackAddon
            item={plan}
            productIndex={productIndex}
            selectedIndexTvPack={tvPackIndex}
            setSelectedIndexTvPack={setTvPackIndex}
          />
        </View>
        <View>
          {homeFeaturesOf(plan.planFeaturesDesc).map((feature) => (
            <ImageWithDescription key={feature.title} item={feature} />
          ))}
          {plan.channel ? <OstraChannels description={asText(plan.channel)} /> : null}
        </View>
        <SeparatorLine />
        <View style={styles.part}>
          <PricingPlan plan={plan} option={option} />
        </View>
      </ScrollView>
      <PriceBar button="Get It Now" onPress={() => dispatch(getItNow(plan, tvPackIndex, 'details'))}>
        <MonthlyPrice plan={plan} option={option} />
      </PriceBar>
    </>
  );
}

/**
 * Wraps the one text in a list, because ImageWithDescription is given its descriptions as an
 * array.
 */
const OstraChannels = ({ description }: { description: string }) => (
  <ImageWithDescription item={{ glyph: 'ionic:tv-outline', title: 'Channels', desc: [description] }} />
);

/**
 * Returns the handler instead of navigating, so it can be called while rendering and the document
 * opens on the press.
 */
const openDocument = (uri: string, caption: string) => () => navigate('PdfView', { uri, cache: false, caption });

/**
 * The usual price appears only when the option has one that is not 0. The null branch matters:
 * with &&, a price of 0 would itself be rendered.
 */
const PricingPlan = ({ plan, option }: { plan: HomePlan; option?: PlanFeeOption }) => (
  <PriceBlock fee={asText(option?.price)}>
    {option?.originalPrice ? (
      <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Usual Price RM{asText(option.originalPrice)}</Text>
    ) : null}
    <Text type={{ textSize: 'Description' }} style={{ lineHeight: 32 }}>
      View Plan <Link onPress={openDocument(plan.faq, 'FREQUENTLY ASKED QUESTIONS(FAQ)')}>FAQ</Link> and{' '}
      <Link onPress={openDocument(plan.tnc, 'Terms of Use')}>T&C</Link>
    </Text>
  </PriceBlock>
);

/**
 * The page has no padding at the sides, so the banner can use the full width. The parts that need
 * a margin bring their own 20.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  part: { gap: 16, paddingHorizontal: 20 },
});
