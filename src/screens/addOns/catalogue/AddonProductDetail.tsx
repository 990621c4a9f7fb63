/*
 * Shows the chosen device with its price, shipping, quantity and documents, and starts the order.
 * The screen keeps the device together with the offer and account it was opened for, and shows it
 * while those still match. The inner component first asks for an open order, which blocks a new
 * one, and where needed for the number of devices allowed. NEXT hands the device and the quantity
 * to prepareOrder. Leaving clears the mobile number and the verification state that a checkout may
 * have left in the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { SeparatorLine } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { addonCategoryOf, FREE_BOX, MESH_6 } from '@/config/addOns/addonCategories';
import { useBackKey } from '@/routes/backKey';
import { goBack } from '@/routes/navigate';
import { prepareOrder } from '@/screens/addOns/catalogue/prepareOrder';
import { ProductDescription, ProductSection, ProductTitle, Support } from '@/screens/addOns/catalogue/productParts';
import { NoQuantity, OneQuantity, SelectQuantity } from '@/screens/addOns/catalogue/quantities';
import { Shipping } from '@/screens/addOns/catalogue/Shipping';
import type { AddonDevice } from '@/services/types/addOns';
import { mayHaveMesh6 } from '@/store/addOns/checkAddon';
import { getAddonEligible, getAddonEligibleProduct, getAddonOpenOrder } from '@/store/addOns/checkAddon.requests';
import { chosenDevice } from '@/store/addOns/setAddon';
import { resetTacVerification, setOrderMobileNumber } from '@/store/broadbandSignUp/ostraHome.actions';
import { rewardsApply } from '@/store/offers/offer';
import { queryMembership } from '@/store/rewards/membership.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { titlePrice } from '@/utils/products/addOns';

/**
 * Devices of this type do not go through shipping: they show no shipping section and are asked
 * about under a category spelling of their own.
 */
const isInstalled = (device: AddonDevice) => device.deviceType === MESH_6.deviceType;

/** Asks for an open order, and for the points that the checkout will need. */
const begin =
  (device: AddonDevice, category: string): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // The spelling follows the device before the category. A mesh device of the newest type is
    // asked for as 'Mesh Wifi 6' although its offer is 'MESH'.
    const { spelling } = isInstalled(device) ? MESH_6 : addonCategoryOf(category);
    const billingAccountNo = getState().addon.setAddon.selectedService.encryptedBillingAccountNo;
    const check = dispatch(getAddonOpenOrder({ billingAccountNo, category: spelling.openOrder }));
    // Not waited for: the returned promise covers the open order alone, so slow points do not hold
    // back the page.
    if (rewardsApply(getState())) void dispatch(queryMembership());
    return check;
  };

/** For the free box and the newest mesh devices no list has asked how many the account may take. */
const askForCount =
  (category: string): AppThunk =>
  (dispatch, getState) => {
    const { billingAccountNo = '', serviceName: serviceId } = getState().addon.setAddon.selectedService;
    if (category === FREE_BOX) void dispatch(getAddonEligibleProduct({ category, billingAccountNo }));
    // Both conditions are needed, as the category 'MESH' also covers accounts that may not have
    // the newest devices. The request uses the spelling of those devices, not that of the offer.
    if (category === 'MESH' && mayHaveMesh6(getState())) {
      void dispatch(getAddonEligible({ category: MESH_6.spelling.products, billingAccountNo, serviceId }));
    }
  };

function Product({ device, category }: { device: AddonDevice; category: string }) {
  const dispatch = useAppDispatch();
  // The count lives in the store and can change while this page is open, so it is read at each
  // render and not copied into state.
  const {
    addonCount: count,
    addonOpenOrder,
    addonOpenOrderLoading,
  } = useAppSelector((state) => state.addon.checkAddon);
  // The first render comes before the effect has asked anything, when the loading flag may still
  // be false and the store may hold an earlier answer. This flag keeps the product hidden until
  // this page's own check is done.
  const [isChecked, setIsChecked] = useState(false);
  // May end up above the count, if that falls after the choice. The order therefore takes the
  // smaller of the two: 3 chosen with a count of 2 orders 2.
  const [quantity, setQuantity] = useState(1);

  // void drops the promise, because React would take whatever an effect returns for its cleanup
  // function.
  useEffect(() => void dispatch(begin(device, category)).then(() => setIsChecked(true)), [dispatch, device, category]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a count that has changed is asked for once more.
  useEffect(() => dispatch(askForCount(category)), [dispatch, category, count]);

  if (!isChecked || addonOpenOrderLoading) {
    return <LoadingActivityIndicator bottomText="Hold on tight, it may take a while" />;
  }
  // Replaces the whole product, NEXT included, so a second order cannot be started from here.
  if (addonOpenOrder) return <CommonPage hasTab pageType="isPendingOrder" />;
  return (
    <>
      <ScrollView>
        <ProductTitle
          image={device.deviceImage}
          title={device.displayName}
          price={titlePrice(device)}
          description={device.deviceSummary}
        />
        {!isInstalled(device) && (
          <>
            <SeparatorLine />
            <Shipping />
          </>
        )}
        <ProductSection title="Quantity">
          {count < 1 && <NoQuantity />}
          {count === 1 && <OneQuantity device={device} />}
          {count > 1 && <SelectQuantity device={device} quantity={quantity} onChange={setQuantity} />}
        </ProductSection>
        <ProductDescription title={device.displayName} deviceDetail={device.deviceDescription} />
        <Support rows={addonCategoryOf(category).deviceDocuments} addresses={device} />
      </ScrollView>
      <BottomActionButton
        content="NEXT"
        isInactive={count < 1}
        onPress={() => dispatch(prepareOrder(device, Math.min(quantity, count)))}
      />
    </>
  );
}

/** The selected device, and how many of it are to be ordered. */
export function AddonProductDetail() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(chosenDevice);
  const category = useAppSelector((state) => state.addon.setAddon.selectedAddon?.campaignCategory);
  const account = useAppSelector((state) => state.addon.setAddon.selectedService.billingAccountNo);
  // A snapshot of what belongs together. The device in the store can change while another screen
  // lies on top, and this one must not change with it.
  const [opened, setOpened] = useState({ device: selected, category, account });
  // The way to another device may end at this screen while it is still open.
  const isFocused = useIsFocused();
  // Setting state while rendering makes React render again at once. It ends there, because
  // opened.device then equals selected. Without the focus check, a device picked on a screen above
  // would replace the one shown here.
  if (isFocused && selected !== opened.device) setOpened({ device: selected, category, account });
  // An offer or a service that was chosen above this screen does not go with its device.
  const device = category === opened.category && account === opened.account ? opened.device : undefined;

  // The next checkout asks for the number anew.
  function leave() {
    dispatch(setOrderMobileNumber(null));
    dispatch(resetTacVerification());
    goBack();
  }
  // Going back has to run through leave; a plain step back would keep the number and the
  // verification in the store for the next order.
  useBackKey(leave);

  // The free box without a service gets the page on eligibility. Any other gap, such as no device
  // or no offer, gets the empty page.
  const missing = category === FREE_BOX && !account ? 'isNotEligibleAddon' : 'isEmptyPage';
  return (
    <Container>
      <Header isSolid caption={device?.displayName} />
      {device && category && account ? (
        <Product key={device.partnerId} device={device} category={category} />
      ) : (
        <CommonPage pageType={missing} type="Layout" />
      )}
    </Container>
  );
}
