/*
 * Lets the customer pick which of their services the selected offer is for. The category of the
 * offer supplies the captions, the banner and the spelling under which the services are requested.
 * The list loads through the store but is then held by the component, which shows a spinner, a
 * retry page, a page for no eligible service, or the cards. Picking a card reports it, stores the
 * service and opens the product list, which reads that service from the store.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RightArrow } from '@/components/base/pictures/icons';
import { TitleSection } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { type AddonCategory, addonCategoryOf } from '@/config/addOns/addonCategories';
import { darkBand } from '@/config/look/colors';
import { navigate } from '@/routes/navigate';
import type { AddonCustomerService } from '@/services/types/addOns';
import { getAddonServices } from '@/store/addOns/getAddon.requests';
import { setSelectedAddonService } from '@/store/addOns/setAddon.requests';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { sensitiveData } from '@/utils/secrets/masks';
import { asText } from '@/utils/text';

/** Gives the services of a category; nothing when they did not load. */
const loadServices =
  (category?: string): AppThunk<Promise<AddonCustomerService[] | undefined>> =>
  async (dispatch, getState) => {
    // Without a category there is nothing to request. The empty list leads to the page on
    // eligibility and not to the one that offers a retry.
    if (!category) return [];
    await dispatch(getAddonServices(category));
    // The state has to be read after the wait; values taken before it would be those of the
    // previous request.
    const { services, servicesError, isLoading } = getState().addon.getAddon;
    // A list that is still marked as loading after the wait counts as not loaded, just like an
    // error, because its services need not be those of this category.
    return servicesError || isLoading ? undefined : services;
  };

const choose =
  (service: AddonCustomerService, { events }: AddonCategory): AppThunk =>
  (dispatch, getState) => {
    const screenName = getState().nav.activeScreen;
    // Some categories have an event of their own for this step. SA11 is sent for all of them, with
    // or without it.
    if (events.service) dispatch(moeAnalyticsLog({ id: events.service, screenName }));
    dispatch(moeAnalyticsLog({ id: 'SA11', screenName }));
    // Stored before navigating, since the product screen takes the billing account from the
    // selected service as soon as it renders.
    dispatch(setSelectedAddonService(service));
    navigate('AddOnProduct2');
  };

function Service({ service, onPress }: { service: AddonCustomerService; onPress: () => void }) {
  const { serviceName, unitNo, streetName, postcode, city, state } = service;
  // The unit number is masked while street and town stay readable, so homes can still be told
  // apart: 'B-11-02' is expected to show as seven bullets before the street.
  const address = `${sensitiveData(asText(unitNo), 'unit')} ${asText(streetName)}, ${asText(postcode)} ${asText(city)}, ${asText(state)}`;
  return (
    <View style={{ gap: 6 }}>
      <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Service</Text>
      <CardView aria-label={serviceName} onPress={onPress} style={styles.service}>
        <View style={{ flex: 1, gap: 4 }}>
          <Text isBold type={{ textSize: 'Title' }}>
            {asText(serviceName)}
          </Text>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>{address}</Text>
        </View>
        <RightArrow isEnable />
      </CardView>
    </View>
  );
}

function ServiceList({ category }: { category: AddonCategory }) {
  const dispatch = useAppDispatch();
  // Its own copy: the list in the store is that of whichever screen asked last.
  const [list, setList] = useState<AddonCustomerService[] | 'loading' | 'failed'>('loading');
  // Keeps its identity until the category changes. The effect below depends on it, and a new
  // function at each render would start a new request after every answer.
  const load = useCallback(() => {
    // Also needed for the retry button, which calls load directly: it swaps the error page for the
    // spinner.
    setList('loading');
    // Undefined becomes 'failed', while an empty list stays a list, so a failed request and a
    // customer without a fitting service lead to different pages.
    void dispatch(loadServices(category.spelling.services)).then((services) => setList(services ?? 'failed'));
  }, [dispatch, category]);

  useEffect(load, [load]);

  // The two strings have to be ruled out before the length is read, as a string has a length too
  // and would slip past the check for an empty list.
  if (list === 'loading') return <LoadingActivityIndicator />;
  if (list === 'failed') return <CommonPage onPressCallApiAgain={load} />;
  if (list.length === 0) return <CommonPage pageType="isNotEligibleAddon" />;
  return (
    <ScrollView contentContainerStyle={{ gap: 15, padding: 15, paddingBottom: 40 }}>
      {list.map((service) => (
        <Service
          key={`${service.billingAccountNo} ${service.serviceName}`}
          service={service}
          onPress={() => dispatch(choose(service, category))}
        />
      ))}
    </ScrollView>
  );
}

/** The customer's fibre services that can take the selected offer: one of them is to be picked. */
export function SelectServices() {
  const offer = useAppSelector((state) => state.addon.setAddon.selectedAddon);
  // Gives a category even when there is no offer, so the header has its caption; whether the
  // banner and the list appear is decided by the offer itself.
  const category = addonCategoryOf(offer?.campaignCategory);
  return (
    <Container>
      <Header isSolid caption={category.servicesCaption} />
      {offer && category.servicesBanner && <TitleSection name={category.servicesBanner} color={darkBand} />}
      {offer ? <ServiceList category={category} /> : <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}

const styles = StyleSheet.create({ service: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 } });
