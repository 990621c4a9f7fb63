import type { HomeDraftOrder } from '@/services/types/broadbandSignUp';
import { daysAgo } from '../activity/activities';
import { lineOf } from '../core/codes';
import type { Person } from '../identity/people';

const street = { Street: 'Jalan Kenanga', Section: 'Seksyen 13', PostCode: '46200', City: 'Petaling Jaya' };

/** Left at the extras, with one of each kind. */
const draftOfRavi = (): HomeDraftOrder => ({
  MobileNumber: '0123456789',
  OrderId: 'HO0977',
  UpdatedDate: daysAgo(3).toISOString(),
  ProductCategory: 'Home Broadband',
  OrderProgress: 'ADDONS',
  OrderStatus: 'DRAFT',
  Data: {
    ProductDetails: { PlanID: '300Mbps-CONS-HSBB', PlanName: 'zelvo Home 300Mbps', PlanFee: 129 },
    SmartMapInstallationAddress: {
      ...street,
      FormattedAddress: 'Residensi Sastria, Jalan Kenanga, 46200 Petaling Jaya, Selangor',
      Building: 'Residensi Sastria',
      State: 'SELANGOR',
      Location: { Lat: 3.1128, Lon: 101.6412 },
    },
    InstallationAddress: {
      ...street,
      AddressId: 'G700803',
      Unit: 'C-08-03',
      Floor: '8',
      Building: 'Residensi Sastria',
      StreetType: 'JALAN',
      State: 'SELANGOR',
      Area: 'Residensi Sastria, Jalan Kenanga, 46200 Petaling Jaya',
      AddressSource: 'GRN',
    },
    PersonalDetails: null,
    Addons: {
      VoicePlan: {
        NationalPlan: {},
        InternationalPlan: {
          ProductID: 'IDD-WORLD',
          PlanId: 'IDD-WORLD-24',
          ProductName: 'Voice IDD World',
          Price: '15',
        },
      },
      Devices: {
        SmartDevices: [{ DeviceId: 'HOME-TV-43', DeviceName: 'Orbel TV 43"', MonthlyRc: 49 }],
        DeliveryDetails: { IsSameAsInstallationAddress: true, AlternateContactNumber: '' },
      },
      EntertainmentPlan: { ProductID: 'PACK-OLZEN', ProductName: 'Olzen Plus Pack', Price: 46 },
    },
  },
});

/** What the operator holds of sign-ups for home broadband. A submitted order is among the activities. */
export function makeHomeSignUps() {
  const proven = new Set<string>();
  return {
    /** One for each person, by their id. */
    drafts: new Map([['ravi', draftOfRavi()]]),
    /** The orders whose survey is over. */
    surveyed: new Set<string>(),
    ratings: [] as { person: string; orderId: string; rating: number; comment: string }[],
    /** Remembers that somebody has typed the code that went to a number. */
    prove: (person: Person, number: string) => void proven.add(`${person.id} ${lineOf(number)}`),
    hasProven: (person: Person, number: string) => proven.has(`${person.id} ${lineOf(number)}`),
  };
}
