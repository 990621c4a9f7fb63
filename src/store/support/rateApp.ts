import { settings } from '@/config/settings';
import { openStore } from '@/platform/openStore';
import { checkMobileServices } from '@/store/core/deviceInfo.requests';

/** Opens the app's page in the store of this phone. */
export async function rateApp(): Promise<void> {
  const services = await checkMobileServices();
  await openStore(settings.stores, services?.isHMS ?? false);
}
