import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { LoadingActivityIndicator } from '@/components/page/LoadingActivityIndicator';
import { addonOfferOf, FREE_BOX } from '@/config/addonOffers';
import { goBack, navigate, resetStack, useParams } from '@/routes/navigate';
import { Maintenance } from '@/screens/core/Maintenance';
import { OfferBody } from '@/screens/offers/OfferBody';
import { type SelectedAddon, setSelectedAddon } from '@/store/addOns/setAddon';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { getOfferv3 } from '@/store/offers/offer.requests';
import { offerOf } from '@/store/offers/openOffer';
import { useAppDispatch, useAppSelector } from '@/store/store';

const NotAvailable = () => <CommonPage pageType="isAddOnNotAvailable" type="Layout" />;

/** The offer of an add-on: the one that is selected, or the one that a link names. */
export function OfferScreen() {
  const dispatch = useAppDispatch();
  const { fromWeb, type } = useParams('SpecialOffer') ?? {};
  const linked = type || (fromWeb === 'go' ? FREE_BOX : undefined);
  const isSignedIn = useAppSelector((state) => state.persist.profile.token !== null);
  const selected = useAppSelector((state) => state.addon.setAddon.selectedAddon);
  const offer = isSignedIn && (!linked || selected?.campaignCategory === linked) ? selected : undefined;

  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);

  return (
    <Container>
      <Header isSolid caption={offer?.campaignDetailTitle} onPress={fromWeb || type ? () => resetStack() : goBack} />
      {!isSignedIn && <Guest fromWeb={fromWeb} />}
      {offer && <Offer offer={offer} />}
      {isSignedIn && linked && !offer && <FindOffer category={linked} />}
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

/** Sends a guest to the sign-in, which leads back here. Once: whoever returns without it may stay. */
function Guest({ fromWeb }: { fromWeb?: string }) {
  const nextScreen = useRoute().name as 'SpecialOffer' | 'FreeZpb';
  const [wasSent, setWasSent] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (wasSent) return;
      const timer = setTimeout(() => {
        setWasSent(true);
        navigate('GetStarted', { nextScreen, fromWeb });
      }, 100);
      return () => clearTimeout(timer);
    }, [wasSent, nextScreen, fromWeb]),
  );

  return useIsFocused() && wasSent ? <NotAvailable /> : <LoadingActivityIndicator />;
}

/** Selects the customer's offer of a category. Only with focus: a screen above may be about another one. */
function FindOffer({ category }: { category: string }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const found = useAppSelector((state) => offerOf(state, category));
  const hasList = useAppSelector((state) => Boolean(state.persist.greetings.offer.cacheTime));
  const [load, setLoad] = useState<'due' | 'running' | 'ended'>('due');

  useEffect(() => {
    if (!isFocused) return;
    if (found) dispatch(setSelectedAddon(found));
    else if (!hasList && load === 'due') {
      setLoad('running');
      void dispatch(getOfferv3()).then(() => setLoad('ended'));
    }
  }, [dispatch, isFocused, found, hasList, load]);

  if (!found && hasList) return <NotAvailable />;
  if (!found && load === 'ended') return <CommonPage type="Layout" onPressCallApiAgain={() => setLoad('due')} />;
  return <LoadingActivityIndicator />;
}
