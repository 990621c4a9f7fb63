import type { AddonDevice } from '@/services/types/addOns';
import { type PictureName, pictureOf } from '../core/pictures/pictures';
import { type AtSite, type SitePage, sitePages } from '../core/sitePages';

const device = (
  deviceName: string,
  displayName: string,
  picture: PictureName,
  deviceSummary: string,
  page?: SitePage,
) => ({ deviceName, displayName, picture, deviceSummary, page });

const plusBox = (deviceName: string, summary: string) =>
  device(deviceName, 'zelvo Plus Box', 'device-box', summary, sitePages.tv);

/** What the offers sell, by the word that the app asks with. A device is listed once for every way to pay for it. */
const catalogue: Record<string, ReturnType<typeof device>[]> = {
  'Mesh Wifi 6': [
    device('DECO X60', 'Deco X60 Wi-Fi 6', 'device-mesh', 'Two units for 500 m². RM 20 a month.', sitePages.wifi),
    device('DECO X60 PLUS', 'Deco X60 Plus', 'device-router', 'One more unit for the attic or garden. RM 12 a month.'),
  ],
  mesh: [
    device('DECO M4', 'Deco M4', 'device-mesh', 'Two units for a flat or a terrace. RM 10 a month.', sitePages.wifi),
    device('DECO M9 PLUS', 'Deco M9 Plus', 'device-router', 'Three bands for a busy household. RM 15 a month.'),
  ],
  zpb: [plusBox('PLUS BOX', '4K, voice search and all your apps. RM 10 a month.')],
  ZPBRM0: [plusBox('PLUS BOX RM0', '4K, voice search and all your apps. Free for 24 months.')],
  SMARTDEVICE: [
    device('ORBEL TAB 11', 'Orbel Tab 11', 'device-tablet', 'Eleven inches, 128 GB. RM 79 a month for 12 months.'),
    device('ORBEL TV 55', 'Orbel TV 55"', 'device-television', '4K with all apps. RM 89 a month.', sitePages.sports),
    device('ORBEL TAB 11', 'Orbel Tab 11', 'device-tablet', 'Eleven inches, 128 GB. RM 42 a month for 24 months.'),
  ],
  SMARTHOME: [
    device('STARTER SET', 'Smart Home Starter Set', 'device-home', 'Hub, two bulbs and a door sensor. RM 299 once.'),
    device('SECURITY SET', 'Smart Home Security Set', 'device-house', 'Camera, bell and lock. RM 35 a month.'),
  ],
};

/** None for a word that no offer has. */
export const devicesOf = (category: string, atSite: AtSite): AddonDevice[] =>
  (Object.hasOwn(catalogue, category) ? (catalogue[category] ?? []) : []).map(({ picture, page, ...names }) => ({
    ...names,
    deviceImage: atSite(pictureOf(picture)),
    deviceSpec: page && atSite(page.path),
  }));
