import { closeScreens, navigate, openRoutes } from '@/routes/navigate';
import { resetTvApp } from '@/store/entertainment/tvApps';
import { renewOpenSubscription } from '@/store/entertainment/tvApps.requests';
import { getStore } from '@/store/getStore';

// Neither leaves a page of the order to come back to: its list and its summary would place it again.

/** Ends an order of streaming apps. */
export function backToHome(): void {
  navigate('Home');
  getStore().dispatch(resetTvApp());
}

/** Leads to My Entertainment, also from an order that was begun somewhere else. It opens anew, with what was ordered. */
export function backToEntertainment(): void {
  if (openRoutes().includes('AccountDetails')) navigate('AccountDetails');
  else closeScreens();
  navigate('MainEntertainment');
  getStore().dispatch(renewOpenSubscription());
}
