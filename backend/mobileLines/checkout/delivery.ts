import { states } from '@/config/states';
import type { BranchInfo } from '@/services/types/mobileCheckout';
import { stateCaseSensitive } from '@/utils/addresses';
import type { toDeliveryAddress } from '@/utils/products/mobileOrder';

/** The courier goes everywhere but to one postcode. */
export const isServed = (postcode: unknown) => /^\d{5}$/.test(String(postcode)) && postcode !== '99999';

/** Whether a parcel can be sent to the address of a record's step "DEL". */
export const isWholeAddress = (address?: Partial<ReturnType<typeof toDeliveryAddress>>) =>
  Boolean(address?.DeliveryAddress1 && address.DeliveryCity && address.DeliveryState && address.DeliveryMobileNo) &&
  isServed(address?.DeliveryPostcode);

/** The towns with a shop and their postcodes, by state. Perlis has none. */
const towns: Record<(typeof states)[number], Record<string, string>> = {
  JOHOR: { 'Johor Bahru': '80000', 'Batu Pahat': '83000' },
  KEDAH: { 'Alor Setar': '05000' },
  KELANTAN: { 'Kota Bharu': '15000' },
  'KUALA LUMPUR': { Bangsar: '59100', Cheras: '56000', Setapak: '53300' },
  LABUAN: { Victoria: '87000' },
  MELAKA: { 'Ayer Keroh': '75450' },
  'N.SEMBILAN': { Seremban: '70000' },
  PAHANG: { Kuantan: '25000' },
  PERAK: { Ipoh: '30000' },
  PERLIS: {},
  'PULAU PINANG': { 'George Town': '10200', 'Bayan Lepas': '11900' },
  PUTRAJAYA: { 'Presint 15': '62050' },
  SABAH: { 'Kota Kinabalu': '88000' },
  SARAWAK: { Kuching: '93000' },
  SELANGOR: { 'Petaling Jaya': '46200', 'Shah Alam': '40000', Klang: '41000' },
  TERENGGANU: { 'Kuala Terengganu': '20000' },
};

/** The shops at which an order can be picked up. */
export const branches: BranchInfo[] = states.flatMap((state) =>
  Object.entries(towns[state]).map(([City, Postcode], index) => ({
    BranchCode: `BR${Postcode}`,
    BranchName: `zelvo Store ${City}`,
    BranchAddress: {
      Address1: `Lot G-${12 + index * 7}, Plaza ${City}`,
      Address2: 'Jalan Besar',
      City,
      State: stateCaseSensitive(state) ?? state,
      Postcode,
    },
    BranchOpeningHours: index === 0 ? 'Daily, 10am - 9pm' : 'Monday to Saturday, 9am - 6pm',
  })),
);
