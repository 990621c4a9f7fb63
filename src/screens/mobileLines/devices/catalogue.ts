import type { DeviceInfo } from '@/services/types/mobileLines';
import type { DeviceSpecRecord } from '@/store/mobileLines/device/deviceAddOn';

// Nothing here is sorted: every list keeps the order in which its entries first appear.

export type StockedDevice = DeviceSpecRecord & { DeviceInfo: { stock: number } };

export interface BrandTab {
  key: string;
  title: string;
}

export interface DeviceModelEntry {
  brand: string;
  model: string;
  variants: StockedDevice[];
}

/** What the customer has chosen on a card so far. */
export type DeviceChoice = Partial<Pick<DeviceInfo, 'color' | 'storageSize' | 'contractDuration'>>;

export const TAG_LINE = 'Pair with your zelvo Mobile postpaid plan to enjoy great saving';

export const allDevices: BrandTab = { key: 'all', title: 'All Devices' };

/** The first device that has each value of a field. */
const distinct = (devices: DeviceSpecRecord[], field: keyof DeviceInfo): DeviceInfo[] =>
  devices
    .map(({ DeviceInfo }) => DeviceInfo)
    .filter((device, index, all) => all.findIndex((other) => other[field] === device[field]) === index);

/** A device without a brand gets no tab, and so shows nowhere. */
export const addTopTabs = (tabs: BrandTab[], devices: DeviceSpecRecord[]): BrandTab[] => [
  ...tabs,
  ...distinct(devices, 'brand')
    .filter(({ brand }) => brand && !tabs.some(({ title }) => title === brand))
    .map(({ brand }) => ({ key: brand.toLowerCase(), title: brand })),
];

function getAvailableVariants(brand: string, devices: StockedDevice[]): DeviceModelEntry[] {
  const ofBrand = devices.filter(({ DeviceInfo }) => DeviceInfo.brand === brand);
  return distinct(ofBrand, 'model').map(({ model }) => ({
    brand,
    model,
    variants: ofBrand.filter(({ DeviceInfo }) => DeviceInfo.model === model),
  }));
}

export const getModels = ([, ...brands]: BrandTab[], devices: StockedDevice[]) =>
  brands.flatMap(({ title }) => getAvailableVariants(title, devices));

/** Two brands with one name for a model share the options of the first. */
const optionsBy = (field: keyof DeviceChoice) => (model: string, models: DeviceModelEntry[]) =>
  distinct(models.find((entry) => entry.model === model)?.variants ?? [], field);

export const getAvailableColors = optionsBy('color');
export const getAvailableStorages = optionsBy('storageSize');
export const getAvailableContracts = optionsBy('contractDuration');

/** The first variant that has all that was chosen. */
export const variantFor = ({ variants }: DeviceModelEntry, choice: DeviceChoice) =>
  variants.find(({ DeviceInfo }) =>
    Object.entries(choice).every(([field, value]) => DeviceInfo[field as keyof DeviceChoice] === value),
  );
