import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { FREE_BOX } from '@/config/addOns/addonCategories';
import { addonOfferOf } from '@/config/offers/addonOffers';
import { goBack, resetStack, useParams } from '@/routes/navigate';
import { useSignInGate } from '@/routes/signInGate';
import { Maintenance } from '@/screens/core/Maintenance';
import { OfferBody } from '@/screens/offers/OfferBody';
import { type SelectedAddon, setSelectedAddon } from '@/store/addOns/setAddon';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { offerOf } from '@/store/offers/openOffer';
import { useAppDispatch, useAppSelector } from '@/store/store';

const NotAvailable = () => <CommonPage pageType="isAddOnNotAvailable" type="Layout" />;

/** The offer of an add-on: the one that is selected, or the one that a link names. */
export function OfferScreen() {
  const dispatch = useAppDispatch();
  const { fromWeb, type } = useParams('SpecialOffer') ?? {};
  const linked = type || (fromWeb === 'go' ? FREE_BOX : undefined);
  const isSignedIn = useIsSignedIn();
  const selected = useAppSelector((state) => state.addon.setAddon.selectedAddon);
  const found = useAppSelector((state) => (linked ? offerOf(state, linked) : undefined));
  const offer = linked ? found : selected;

  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);
  // Only with focus: a screen above may be about another offer.
  useFocusEffect(useCallback(() => void (found && dispatch(setSelectedAddon(found))), [dispatch, found]));

  return (
    <Container>
      <Header isSolid caption={offer?.campaignDetailTitle} onPress={fromWeb || type ? () => resetStack() : goBack} />
      {!isSignedIn && <Guest fromWeb={fromWeb} />}
      {isSignedIn && offer && offer.campaignCategory === selected?.campaignCategory && <Offer offer={offer} />}
      {isSignedIn && !offer && (linked ? <MissingOffer /> : <CommonPage pageType="isEmptyPage" type="Layout" />)}
    </Container>
  );
}

function Offer({ offer }: { offer: SelectedAddon }) {
  const { campaignCategory: category } = offer;
  const maintenance = useAppSelector((state) => maintenanceFor(state, `SpecialOffer/${category}`));
  const kind = addonOfferOf(category);
  if (maintenance) return <Maintenance data={maintenance} />;
  return kind ? <OfferBody key={category} offer={offer} kind={kind} /> : <NotAvailable />;
}

/** Sends a guest to the sign-in, which leads back here. */
function Guest({ fromWeb }: { fromWeb?: string | true }) {
  const wasSent = useSignInGate({ nextScreen: useRoute().name as 'SpecialOffer' | 'FreeZpb', fromWeb });
  const isBack = useIsFocused() && wasSent;
  return isBack ? <CommonPage pageType="isNoServicePageAccount" type="Layout" /> : <LoadingActivityIndicator />;
}

/** Stands for the offer of a link while the customer's offers don't hold it, and loads them when there are none yet. */
function MissingOffer() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasList = useAppSelector((state) => Boolean(state.persist.greetings.offer.cacheTime));
  const [load, setLoad] = useState<'due' | 'running' | 'ended'>('due');

  // Not during a sign-in above this screen: that loads them itself, once the back end knows the customer.
  useEffect(() => {
    if (!isFocused || hasList || load !== 'due') return;
    setLoad('running');
    void dispatch(getOfferv3()).then(() => setLoad('ended'));
  }, [dispatch, isFocused, hasList, load]);

  if (hasList) return <NotAvailable />;
  if (load === 'ended') return <CommonPage type="Layout" onPressCallApiAgain={() => setLoad('due')} />;
  return <LoadingActivityIndicator />;
}
