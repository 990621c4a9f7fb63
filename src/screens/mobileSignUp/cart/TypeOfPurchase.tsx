/*
 * Offers the ways a chosen plan can get its number: a new one, one from another operator or, for
 * device plans, a line the customer already has. Each card dispatches a thunk from purchaseTypes,
 * which refuses a type that does not fit the lines in the cart and, for a device plan, checks the
 * customer before going on; it then adds a line or opens the switch-in pages. The page keeps no
 * state of its own and reads what to offer from the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { ArrowRight } from '@/components/base/pictures/icons';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { ASSETS, pagePictures } from '@/config/look/assets';
import { appMetrics } from '@/platform/appMetrics';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { useBackKey } from '@/routes/backKey';
import { chooseChangeOfPlan, chooseNewNumber, chooseSwitchIn } from '@/screens/mobileSignUp/cart/purchaseTypes';
import { useCartExits } from '@/screens/mobileSignUp/cart/useCartExits';
import { typeOfPurchaseBackButton } from '@/store/mobileSignUp/cart';
import { hasChosenPlan } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { isForeigner } from '@/utils/products/mobileOrder';

/**
 * Serves both as the card's caption and as the test for the badge, so the two stay in step when
 * the wording changes.
 */
const SWITCH_IN = 'Switch to zelvo';

interface CardProps {
  caption: string;
  desc: string;
  image: GlyphName;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Matters only where the caption is SWITCH_IN; the other cards leave it out.
   */
  isNonMalaysian?: boolean;
}

const PurchaseTypeCard = ({ caption, desc, image, onPress, disabled, isNonMalaysian }: CardProps) => (
  <Touchable
    aria-label={caption}
    disabled={disabled}
    onPress={onPress}
    style={[cardOutset, disabled && styles.disabled]}
  >
    <CardView style={styles.card}>
      <GlyphDisc name={image} size={52} />
      <View style={styles.texts}>
        <Text isBold={appMetrics.isIos} type={{ textSize: 'SubHeadline' }}>
          {caption}
        </Text>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{desc}</Text>
        {caption === SWITCH_IN && !isNonMalaysian && (
          <Text isBold type={{ textSize: 'SmallDescription', textColor: 'black' }} style={styles.badge}>
            RM 0 Upfront Payment
          </Text>
        )}
      </View>
      <ArrowRight color={disabled ? '#bbbbbb' : '#EE7202'} />
    </CardView>
  </Touchable>
);

/** Asks on which number the chosen plan is to run. */
export function TypeOfPurchase() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { onHome } = useCartExits();
  // Disables the switch-in and change-of-plan cards, while a new number can still be chosen.
  const hasSwitchZelvo = useAppSelector((state) => state.ostra.managePlan.hasSwitchZelvo);
  const isNonMalaysian = useAppSelector((state) => isForeigner(state.persist.profile.idType));
  // A change of plan is offered for device plans alone; its thunk also sets the selected device
  // plan as the one to buy.
  const mayChangePlan = useAppSelector(isDevicePlan);
  // A second tap while the cart slides in would add a second line.
  const choose = (type: () => AppThunk<Promise<void>>) => () => navigation.isFocused() && void dispatch(type());

  // Home goes through the confirmation of useCartExits and empties the order; the back key has a
  // thunk of its own.
  useBackKey(() => dispatch(typeOfPurchaseBackButton()));
  // The empty dependency list reports the view once per mount, so coming back from the cart to a
  // page that stayed mounted is not counted again.
  useEffect(() => {
    const event = 'purchase_type_view';
    TealiumService.trackEvent(event, { screen_name: 'Type of Purchase', tealium_event: event });
  }, []);

  return (
    <OrderPage isRunning={hasChosenPlan}>
      <Header caption="Type of Purchase" onHome={onHome} />
      <PageBody>
        <ContentTitle text="Select new or maintain your current number" />
        <PurchaseTypeCard
          caption="New number"
          desc="For new subscriber"
          image={ASSETS.mobilePostpaid}
          onPress={choose(chooseNewNumber)}
        />
        <PurchaseTypeCard
          caption={SWITCH_IN}
          desc="Maintain your current number from other Telco"
          image={pagePictures['common-switchsim']}
          disabled={hasSwitchZelvo}
          isNonMalaysian={isNonMalaysian}
          onPress={choose(chooseSwitchIn)}
        />
        {mayChangePlan && (
          <PurchaseTypeCard
            caption="Change of Plan"
            desc="Upgrade your plan from Postpaid Plan to Device Bundle Plan"
            image={pagePictures['common-switchsim']}
            disabled={hasSwitchZelvo}
            onPress={choose(chooseChangeOfPlan)}
          />
        )}
      </PageBody>
    </OrderPage>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 96, padding: 15 },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  badge: { marginTop: 2, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4, backgroundColor: '#FBBF00' },
});
