import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { SceneMap, TabView } from 'react-native-tab-view';
import { ContentTitle } from '@/components/base/separators';

import { useTheme } from '@/components/base/useTheme';
import { FilterChips } from '@/components/buttons/FilterChips';
import { ContainerWithTabView } from '@/components/page/ContainerWithTabView';
import { Header } from '@/components/page/Header';
import { useOwnPayment } from '@/components/payments/useOwnPayment';
import { unscrolled } from '@/platform/views/browserStyles';
import { navigate, useParams } from '@/routes/navigate';
import { PayNonOwner } from '@/screens/payments/pay/PayNonOwner';
import { PayOwner } from '@/screens/payments/pay/PayOwner';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppSelector } from '@/store/store';

const routes = [
  { key: '1', title: 'PAY MY BILLS' },
  { key: '2', title: 'PAY FOR ANYONE' },
];
const renderScene = SceneMap({ 1: PayOwner, 2: PayNonOwner });
const chips = ['For My Account', 'For Anyone'];

const isSet = (param?: boolean | string) => String(param) === 'true';

function Tabs() {
  const params = useParams('PayScreen');
  const asked = { params, index: isSet(params?.deeplinkParam) ? 1 : 0 };
  const [shown, setShown] = useState(asked);
  // Whoever leads here again, as the empty history does, names the tab again.
  if (shown.params !== params) setShown(asked);
  const show = (index: number) => setShown({ params, index });

  function choose(chip: string) {
    if (chip === chips[shown.index]) return;
    Keyboard.dismiss();
    logEvent('PN40', { info: chip });
    show(chips.indexOf(chip));
  }

  return (
    <TabView
      style={unscrolled}
      lazy
      // A browser stays scrolled sideways when a box gets the focus while its tab slides in.
      animationEnabled={false}
      navigationState={{ index: shown.index, routes }}
      onIndexChange={show}
      renderScene={renderScene}
      renderTabBar={() => (
        <View>
          <View style={{ padding: 20, paddingBottom: 0 }}>
            <ContentTitle text="Pay Bills" />
          </View>
          <FilterChips choices={chips} chosen={chips[shown.index]} onChoose={choose} />
        </View>
      )}
    />
  );
}

/** Where bills are paid: the customer's own, or those of any account. */
export function Pay() {
  const { scheme } = useTheme();
  const { fromHome, fromSummary } = useParams('PayScreen') ?? {};
  const customer = useAppSelector((state) => state.persist.profile.id);
  const ended = useOwnPayment(({ paymentStatus, hasError }) => Boolean(paymentStatus.status || hasError));

  function leave() {
    logEvent('PN43');
    navigate(isSet(fromSummary) && !isSet(fromHome) ? 'AccountSummary' : 'Home');
  }

  return (
    <ContainerWithTabView theme={scheme}>
      <Header hideIcon homeIcon onPress={leave} />
      {/* What was chosen and typed stays neither for the next customer nor, when a link leads back here, for a second payment. */}
      <Tabs key={`${customer} ${ended?.transId}`} />
    </ContainerWithTabView>
  );
}
