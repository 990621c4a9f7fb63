import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import type { RouteParams } from '@/routes/params';
import { ownsKelva } from '@/store/accounts/accountInfoUtils';
import type { RootState } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

type Saved = RootState['persist'];

/** Customers with fibre at home choose the account whose television it is about; others read what there is. */
export function openTelevision({ cacheState, profile }: Saved, params?: RouteParams['HomeServices']): void {
  if (ownsKelva(cacheState.accounts.list_of_accounts)) navigate('HomeServices', params);
  else void inAppBrowserService.open(URL.drupal[profile.userType === 'business' ? 'bizTvPage' : 'homeTvPage']);
}

/** The map of free Wi-Fi, drawn by the services that this phone has. */
export const openWifiMap = ({ deviceInfo }: Saved) => navigate(deviceInfo.isHMS ? 'HmsMapWifi' : 'MapWifi');
