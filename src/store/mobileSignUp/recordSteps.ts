import dayjs from 'dayjs';

import type { RecordFields, RecordStep } from '@/services/types/mobileCheckout';
import type { TransactionCartLine } from '@/services/types/mobileSignUp';
import { deliveryMethods } from '@/store/mobileLines/checkout/checkoutState';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import type { SignUpCheckout } from '@/store/mobileSignUp/registerProfile';
import type { RootState } from '@/store/store';
import { wholeRinggit } from '@/utils/price';
import { type CartLine, isSwitchedIn } from '@/utils/products/mobileCart';
import {
  finalStep,
  toBillingDetails,
  toDeliveryAddress,
  toFinalizeDetails,
  toPersonalDetails,
} from '@/utils/products/mobileOrder';

const lineTypes: Partial<Record<CartLine['type'], 'P' | 'S'>> = { Principal: 'P', Supplementary: 'S' };

function toCartDetails(line: CartLine, state: RootState): TransactionCartLine {
  const hasDevice = isDevicePlan(state);
  const list = hasDevice || isSwitchedIn(line) ? 'PromotionalProduct' : 'DisplayProduct';
  const products = state.ostra.ostra.listOfProduct?.[list] ?? [];
  const product = products.filter(({ ProductCode }) => ProductCode === line.productCode).at(-1);
  return {
    RegistrationType: line.type === 'New Number' ? 1 : 2,
    MSISDN: line.number,
    LineType: lineTypes[line.type] ?? null,
    AcctProdType: product?.AccProdType,
    AcctFlag: product?.AcctFlag,
    ProductCode: line.productCode,
    ProductName: product?.PlanName,
    MonthlyFee: line.planPrice,
    SIMCode: 'S4FF3C128',
    ReservationStatus: 'TEMPORARY',
    OfferingId: product?.OfferingId,
    Category: product?.Category,
    DonrID: line.telcoName || undefined,
    ...(hasDevice &&
      product && {
        ChildBundleOfferingId: product.QuasorChildOfferingId,
        DeviceCode: product.PlanCode,
        BundleOfferingId: product.BundleOfferingId,
        DevicePrice: wholeRinggit(product.DevicePrice),
      }),
  };
}

/** A branch that names no time of its own has the order ready after so many days. */
const PICK_UP_DAYS = 3;

function toDeliveryDetails({ selectedDeliveryIndex, storeAddress, tempDeliveryAddress, tempProfile }: SignUpCheckout) {
  if (selectedDeliveryIndex !== deliveryMethods.pickUp) {
    const DeliveryAddress = toDeliveryAddress(tempDeliveryAddress, tempProfile.contactNo);
    return { DeliveryMethod: deliveryMethods.doorstep, DoorstepDelivery: { DeliveryAddress } };
  }
  const SelfPickUp = {
    PickupBranchCode: storeAddress?.BranchCode,
    PickupDate: storeAddress?.DeliverySla?.slaDate || dayjs().add(PICK_UP_DAYS, 'day').format('YYYYMMDD'),
    PickupTime: storeAddress?.DeliverySla?.slaTime || '09:00',
  };
  return { DeliveryMethod: deliveryMethods.pickUp, SelfPickUp };
}

/** What a step writes into the record, beside the fields that name the record. */
export function fieldsOf(step: RecordStep | 'CANCEL', Status: number | null, state: RootState): RecordFields {
  const checkout = state.ostra.registerProfile;
  switch (step) {
    case 'CS':
      return { Status, LastStep: step, CartDetails: signUpLines(state).map((line) => toCartDetails(line, state)) };
    case 'RP': {
      const PersonalDetails = toPersonalDetails(checkout.registerProfile);
      const BillingDetails = toBillingDetails(checkout.billingAddress);
      return { Status, LastStep: step, ProfileDetails: { PersonalDetails, BillingDetails } };
    }
    case 'DEL':
      return { Status, LastStep: step, DeliveryDetails: toDeliveryDetails(checkout) };
    case 'FO-1':
      return finalStep;
    case 'FO':
      return { LastStep: step, FinalizeDetails: toFinalizeDetails(checkout.referralCode, checkout.orderConfirmation) };
    case 'CANCEL':
      return { Status: '15', LastStep: '' };
  }
}
