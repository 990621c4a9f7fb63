import { isQuickLink, type QuickLinkTitle, quickLinks } from '@/config/quickLinks';
import type { QuickLink } from '@/services/api/profileApi';

/** What stands at each place that the customer has left empty. */
const defaults: QuickLinkTitle[] = ['Link Account', 'Notifications', 'Pay Bills', 'Pay For Anyone'];

/** The four shortcuts of Home: those of a customer in their order, or a guest's. One that the app does not know leads nowhere. */
export const quickLinkTiles = (saved: readonly QuickLink[] = []) =>
  defaults.map((standard, place) => {
    const name = saved[place]?.title || standard;
    const link = isQuickLink(name) ? name : undefined;
    return { name, link, ...quickLinks[link ?? standard] };
  });
