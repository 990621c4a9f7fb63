/*
 * Lists the devices that may be ordered under the selected offer for the selected service, as
 * cards with price and stock. The offer's category and the billing account come from the store;
 * once both are there, the list loads its products and shows either the cards, a retry page or a
 * page that says why there are none. A press on an orderable card puts the device in the store,
 * opens the details screen and then reports the choice.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text, type TextColor } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { addonCategoryOf } from '@/config/addOns/addonCategories';
import { navigate } from '@/routes/navigate';
import { type ListedDevice, loadProducts, type Products } from '@/screens/addOns/catalogue/loadProducts';
import { DEVICE_GLYPH } from '@/screens/addOns/catalogue/productParts';
import type { StockStatus } from '@/services/types/addOns';
import { setSelectedDeviceAddon } from '@/store/addOns/setAddon';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { cardPrice } from '@/utils/products/addOns';
import { asText } from '@/utils/text';

/**
 * Leaving isOrderable out is what makes a card inert: its onPress is then undefined.
 */
interface Action {
  label: string;
  color: TextColor;
  isOrderable?: true;
}

/**
 * The key type admits undefined, so a device without a stock status can be looked up as it is and
 * falls through to unknownStock.
 */
const actions = new Map<StockStatus | undefined, Action>([
  ['Available', { label: 'I WANT THIS', color: 'userTypeColor', isOrderable: true }],
  ['Low Stock', { label: 'LOW STOCK', color: 'orange', isOrderable: true }],
  ['Out of Stock', { label: 'OUT OF STOCK', color: 'red' }],
]);
/**
 * Reads like an available device, but in grey and without a press, because the stock was not
 * established.
 */
const unknownStock: Action = { label: 'I WANT THIS', color: 'lightGrey' };

const choose =
  (device: ListedDevice, category: string): AppThunk =>
  (dispatch, getState) => {
    // Read before navigating, so that the event names the screen on which the device was chosen
    // and not the one that opens.
    const screenName = getState().nav.activeScreen;
    // Has to come before the navigation: the details screen takes its device from the store when
    // it opens.
    dispatch(setSelectedDeviceAddon(device));
    navigate('AddonProductDetails2');
    const id = addonCategoryOf(category).events.product;
    // A category without a product event still opens the details; it just goes unreported.
    if (!id) return;
    logEvent(id, { api1: device.partnerId });
    dispatch(moeAnalyticsLog({ id, screenName, api1: device.partnerId }));
  };

function DeviceCard({ device, category }: { device: ListedDevice; category: string }) {
  const dispatch = useAppDispatch();
  // Low stock can still be ordered. Dimming is decided separately, by 'Out of Stock' alone, so a
  // card of unknown stock is inert without being faded.
  const { label, color, isOrderable } = actions.get(device.stockAvailable) ?? unknownStock;
  return (
    <CardView onPress={isOrderable && (() => dispatch(choose(device, category)))} style={{ overflow: 'hidden' }}>
      <View style={device.stockAvailable === 'Out of Stock' && { opacity: 0.4 }}>
        <Picture address={device.deviceImage} glyph={DEVICE_GLYPH} style={{ aspectRatio: 4 / 3 }} />
        <View style={{ gap: 6, paddingHorizontal: 15, paddingTop: 15 }}>
          <Text isBold numberOfLines={1} type={{ textSize: 'Header' }}>
            {asText(device.displayName)}
          </Text>
          <Text isBold type={{ textSize: 'Description' }}>
            {cardPrice(device)}
          </Text>
          <Text numberOfLines={2} type={{ textSize: 'Description2', textColor: 'grey' }}>
            {asText(device.deviceSummary)}
          </Text>
        </View>
      </View>
      <Text isBold type={{ textSize: 'Description', textColor: color }} style={{ padding: 15, textAlign: 'center' }}>
        {label}
      </Text>
    </CardView>
  );
}

function ProductList({ category }: { category: string }) {
  const dispatch = useAppDispatch();
  // Undefined means that loading is under way or about to start. Otherwise it holds the devices,
  // 'failed', or the page type and message to show in their place.
  const [products, setProducts] = useState<Products>();

  useEffect(() => {
    // Loads while there is no result. The retry button sets products back to undefined, which runs
    // this effect again; a result that is in place stops it, even if the category were to change.
    if (!products) void dispatch(loadProducts(category)).then(setProducts);
  }, [dispatch, category, products]);

  if (!products) return <LoadingActivityIndicator bottomText="Hold on tight, it may take a while" />;
  // The string has to be dealt with before the array check, since what is left after both is read
  // as an object with a pageType.
  if (products === 'failed') return <CommonPage hasTab onPressCallApiAgain={() => setProducts(undefined)} />;
  if (!Array.isArray(products)) return <CommonPage pageType={products.pageType} param={products.message} />;
  return (
    <ScrollView contentContainerStyle={{ gap: 15, padding: 15, paddingBottom: 40 }}>
      {products.map((device, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names repeat, and the list changes only as a whole.
        <DeviceCard key={index} device={device} category={category} />
      ))}
    </ScrollView>
  );
}

/** The devices of the selected offer that the selected service may have. */
export function AddonProduct() {
  const category = useAppSelector((state) => state.addon.setAddon.selectedAddon?.campaignCategory);
  // Joined with the category into the key of the list. A change of either mounts a new list with
  // empty state, and without that the old devices would stay, as a loaded list does not ask again.
  const account = useAppSelector((state) => state.addon.setAddon.selectedService.billingAccountNo);
  return (
    <Container>
      <Header isSolid caption={addonCategoryOf(category).productsCaption} />
      {category && account ? (
        <ProductList key={`${category} ${account}`} category={category} />
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
    </Container>
  );
}
