import { closeScreens, navigate, openRoutes } from '@/routes/navigate';
import { resetTvApp } from '@/store/entertainment/tvApps';
import { getStore } from '@/store/getStore';

// Neither leaves a page of the order to come back to: its list and its summary would place it again.

/** Ends an order of streaming apps. */
export function backToHome(): void {
  navigate('Home');
  getStore().dispatch(resetTvApp());
}

/** Leads to My Entertainment, also from an order that was begun somewhere else. */
export function backToEntertainment(): void {
  const open = openRoutes();
  if (!open.includes('MainEntertainment')) {
    if (open.includes('AccountDetails')) navigate('AccountDetails');
    else closeScreens();
  }
  navigate('MainEntertainment');
}
