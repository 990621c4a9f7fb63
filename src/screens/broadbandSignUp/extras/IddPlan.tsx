import { ExtraPicker } from '@/screens/broadbandSignUp/extras/ExtraPicker';
import { logEvent } from '@/store/analytics/firebase.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { setSelectedCallPlan } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppSelector } from '@/store/store';

export function IddPlan() {
  const { iddProducts, selectedIdd } = useAppSelector(homeSignUpOf);
  return (
    <ExtraPicker
      title="Choose International Call Plan"
      text="Best IDD offers, especially for your home!"
      list={iddProducts}
      choice={selectedIdd}
      knownBy="deviceId"
      select={setSelectedCallPlan}
      onConfirm={() => logEvent('QX09', { iddName: selectedIdd?.deviceName })}
    />
  );
}
