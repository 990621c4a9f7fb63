import { ScriptedGamePage } from '@/components/offers/GamePage';
import { WebPage } from '@/components/page/WebPage';
import { URL } from '@/config/backEnd/url';
import { type WheelLink, wheelLinks } from '@/config/rewards/spinTheWheel';
import { goHome, navigate } from '@/routes/navigate';
import { smartDeviceOffer } from '@/screens/rewards/wheel/smartDeviceOffer';
import { wheelPage } from '@/screens/rewards/wheel/wheelPage';
import { setSelectedAddon } from '@/store/addOns/setAddon';
import { logEvent } from '@/store/analytics/firebase.requests';
import { resetSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { getWheelScript } from '@/store/rewards/wheel.requests';
import { type AppThunk, useAppDispatch } from '@/store/store';

const beginHomeSignUp =
  (event: 'QX16' | 'QX17'): AppThunk =>
  (dispatch) => {
    dispatch(resetSignUp());
    logEvent(event);
    navigate('zelvoHomeMain');
  };

/** How the app goes on from each link that claims a prize. */
const signUps: Record<WheelLink, AppThunk> = {
  homePlans: beginHomeSignUp('QX16'),
  home100: beginHomeSignUp('QX17'),
  smartDevice(dispatch) {
    dispatch(setSelectedAddon(smartDeviceOffer));
    navigate('SpecialOffer', { fromWeb: true });
  },
  mobile: () => navigate('zelvoMobileMain', { fromWeb: true }),
};

const linkAt = (address: string) =>
  (Object.keys(wheelLinks) as WheelLink[]).find((link) => URL.oldDrupalHostname + wheelLinks[link].path === address);

function SpinTheWheelWebView({ script }: { script: string }) {
  const dispatch = useAppDispatch();
  const follow = (link?: WheelLink) => link && dispatch(signUps[link]);
  return (
    <WebPage
      source={{ html: wheelPage }}
      script={script}
      onLink={(address) => follow(linkAt(address))}
      // The mobile sign-up opens only for a link that the customer pressed.
      onAddress={(address) => linkAt(address) !== 'mobile' && follow(linkAt(address))}
    />
  );
}

const loadScript: AppThunk<Promise<string | undefined>> = async (dispatch) => {
  const outcome = await dispatch(getWheelScript());
  return outcome.ok ? outcome.answer.text : undefined;
};

/** A game of chance. The app brings the page, the campaign's script plays in it, and a sign-up claims the prize. */
export const SpinTheWheel = () => (
  <ScriptedGamePage onBack={goHome} loadScript={loadScript}>
    {({ script }) => <SpinTheWheelWebView script={script} />}
  </ScriptedGamePage>
);
