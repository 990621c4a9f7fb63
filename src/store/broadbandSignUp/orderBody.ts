import { getPreferredInstallationTime } from '@/config/broadbandSignUp/installationTimes';
import type {
  Amount,
  HomeOrderData,
  HomeOrderRequest,
  OrderedCallPlan,
  OrderedDevice,
  OrderedPlan,
} from '@/services/types/broadbandSignUp';
import type { InstallationAddress, SavedMapAddress, SmartMapAddress } from '@/services/types/premises';
import { orderSummaryOf } from '@/store/broadbandSignUp/choices';
import { includedLines, withoutCurrency } from '@/store/broadbandSignUp/homePlans';
import { type OrderStep, orderSteps } from '@/store/broadbandSignUp/order';
import { type DraftInfo, planWith } from '@/store/broadbandSignUp/orderSummary';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import type { RootState } from '@/store/store';
import type { SavedInstallationAddress } from '@/utils/addresses';
import { quasorEncryptValue } from '@/utils/secrets/cipher';

const productDetails = ({ ProductDetails: plan = {}, PlanFee = '', planFeaturesDesc }: DraftInfo): OrderedPlan => ({
  PlanID: plan.PlanID || plan.planId || '',
  PlanName: plan.PlanName || plan.planName || '',
  PlanFee,
  PromoCode: '',
  PlanType: plan.PlanType || plan.planType,
  PlanHybrid: plan.PlanHybrid || plan.planHybrid,
  HsiOffer: plan.HsiOffer || plan.hsiOffer,
  BrandType: plan.BrandType || plan.brandType,
  CustType: plan.CustType || plan.custType,
  WhatsIncluded: includedLines(plan.PlanFeaturesDesc || planFeaturesDesc).join(','),
  Channels: plan.Channel || plan.channel,
});

const mapAddress = (place: SmartMapAddress): SavedMapAddress => ({
  FormattedAddress: place.formatted_address,
  Apt: place.apt || null,
  City: place.city,
  PostCode: place.postcode,
  Section: place.section || null,
  Building: place.building || null,
  Street: place.street,
  StreetName: place.street_name || place.street,
  StreetType: place.street_type || null,
  State: place.state,
  Location: { Lat: place.latitude, Lon: place.longitude },
});

const installationAddress = (house: InstallationAddress): SavedInstallationAddress => ({
  AddressId: house.addressId || '',
  Unit: house.houseNo || null,
  Floor: house.floor || null,
  Building: house.building || null,
  StreetType: house.streetType || null,
  StreetName: house.streetName || house.street,
  Street: house.street || null,
  Section: house.section || null,
  PostCode: house.postcode,
  City: house.city,
  State: house.state,
  Country: 'MALAYSIA',
  Area: house.area,
  AddressSource: house.addressSource || 'UserInput',
  Platform: house.addressSource === 'GRN' ? null : '',
});

const billingAddress = (house: InstallationAddress): HomeOrderData['BillingAddress'] => ({
  Unit: house.houseNo || null,
  Floor: house.floor || null,
  Block: house.block || null,
  Building: house.building || null,
  Street: house.street || null,
  Section: house.section || null,
  PostCode: house.postcode,
  City: house.city,
  State: house.state,
});

function personalDetails(state: RootState): HomeOrderData['PersonalDetails'] {
  const { profile } = state.persist;
  const { guestUser: form } = homeSignUpOf(state);
  const hasPassport = profile.idType === 'Passport';
  return {
    FullName: form.name || profile.name,
    IdType: form.idType || profile.idType,
    // Nobody orders under another number than the one they signed in with.
    IdNumber: quasorEncryptValue(profile.idValue || form.idValue || ''),
    Email: form.email || profile.email,
    CountryOfIssue: hasPassport ? form.country : null,
    DateOfBirth: hasPassport ? form.date_of_birth : null,
  };
}

/** That of the summary, like the other extras: a draft's counts before the catalogue has come. */
function callPlan({ idd }: DraftInfo): OrderedCallPlan {
  if (!idd || Object.keys(idd).length === 0) return {};
  return {
    ProductID: idd.deviceId ?? idd.ProductID,
    PlanId: idd.packageId ?? idd.PlanId,
    ProductName: idd.deviceName ?? idd.ProductName,
    Price: withoutCurrency(idd.monthlyRc ?? idd.Price) || 0,
  };
}

const isCharge = (amount: Amount | undefined) => Number(amount) >= 0;

/** None for the plan alone, which has no id of a device. */
function smartDevices({ SmartDevices: device }: DraftInfo): OrderedDevice[] {
  if (!device || ![device.addonPrice, device.monthlyRc, device.MonthlyRc].some(isCharge)) return [];
  const DeviceId = (isCharge(device.addonPrice) && device.deviceId) || device.DeviceId || device.deviceId;
  if (!DeviceId) return [];
  return [
    {
      MarketingName: device.marketingName || device.MarketingName || device.addonDescription,
      MarketingDesc: device.marketingDesc || device.MarketingDesc || device.description,
      MonthlyRc: device.monthlyRc ?? device.MonthlyRc ?? device.addonPrice,
      DeviceName: device.deviceName || device.DeviceName || device.addonName,
      DeviceId,
    },
  ];
}

const entertainmentPlan = ({ tvPack }: DraftInfo) =>
  tvPack
    ? {
        ProductID: tvPack.productId ?? tvPack.ProductID,
        ProductName: tvPack.marketingName ?? tvPack.ProductName,
        Price: tvPack.price ?? tvPack.Price,
      }
    : null;

/** The order as far as a step knows it. Nothing without a plan, nor for the last step without an address. */
export function orderBody(step: OrderStep, state: RootState): HomeOrderRequest | undefined {
  const signUp = homeSignUpOf(state);
  const summary = signUp.draftInfo?.ProductDetails ? signUp.draftInfo : orderSummaryOf(state);
  const house = state.ostraHome.address.installationAddress;
  const place = state.ostra.smartMap.selectedAddress;
  if (!summary?.ProductDetails || (step === 'J5' && !house)) return undefined;

  const isFrom = (first: OrderStep) => step >= first;
  return {
    MobileNumber: signUp.guestUser.phoneNumber || '',
    OrderId: isFrom('J2') ? state.ostraHome.order.orderId : null,
    ProductCategory: planWith(signUp.productList, summary.ProductDetails.PlanID)?.productCategory ?? 'Home Broadband',
    OrderProgress: orderSteps[step].progress,
    OrderStatus: 'DRAFT',
    Data: {
      ProductDetails: productDetails(summary),
      SmartMapInstallationAddress: place && mapAddress(place),
      InstallationAddress: isFrom('J2') && house ? installationAddress(house) : null,
      PersonalDetails: isFrom('J3') ? personalDetails(state) : null,
      Addons: {
        VoicePlan: isFrom('J4') ? { NationalPlan: {}, InternationalPlan: callPlan(summary) } : null,
        Devices: {
          SmartDevices: smartDevices(summary),
          DeliveryDetails: { IsSameAsInstallationAddress: true, AlternateContactNumber: signUp.alternateContactNumber },
        },
        EntertainmentPlan: entertainmentPlan(summary),
      },
      ...(step === 'J5' &&
        house && {
          BillingAddress: billingAddress(house),
          PromoCode: { Name: 'MyPromo', Applied: true },
          MonthlyTotal: summary.planMonthlyTotalPrice,
          PreferredInstallationTime: getPreferredInstallationTime()[signUp.selectedInstallationSlot]?.dayType,
        }),
    },
  };
}
