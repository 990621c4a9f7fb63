import type { Failure } from '@/services/answers';
import type { BranchInfo, DeliveryInfo, Deposit, TransactionRecord } from '@/services/types/mobileCheckout';
import {
  type BillingAddressForm,
  blankBillingAddress,
  blankDeliveryAddress,
  blankProfile,
  type RegistrationProfile,
  unknownAddress,
} from '@/utils/products/mobileOrder';

// A sign-up and an existing customer's order each keep their checkout in a slice of their own. This is what both hold.

/** The steps of the wizard, by `currentPosition`. */
export const checkoutSteps = { profile: 0, collection: 1, finalize: 2, payment: 3, confirmation: 4 } as const;

/** What the payment step shows, by `paymentPosition`. */
export const paymentPositions = { none: 0, gateway: 1, result: 2, handled: 3 } as const;

/** By `selectedDeliveryIndex`. */
export const deliveryMethods = { doorstep: 1, pickUp: 2 } as const;

/** Only the keys of the billing address are ever read of a delivery address. */
const noDeliveryAddress: BillingAddressForm = { ...blankDeliveryAddress, ...unknownAddress };

export const blankCheckout = {
  currentPosition: checkoutSteps.profile as number,
  selectedDeliveryIndex: deliveryMethods.doorstep as number,
  registerProfile: blankProfile,
  billingAddress: blankBillingAddress,
  deliveryAddress: noDeliveryAddress,
  /** What the wizard's delivery step edits: where the courier goes, and whom they call. */
  tempDeliveryAddress: noDeliveryAddress,
  tempProfile: { contactNo: '' },
  registerFormValidated: false,
  billAddressFormValidated: false,
  postcodeFormValidated: true,
  emailFormValidated: true,
  mobilenumFormValidated: true,
  deposit: {} as Deposit,
  storeState: null as string | null,
  storeList: [] as BranchInfo[],
  /** The branch that is shown, and the one that the order names. */
  storeDetails: null as BranchInfo | null,
  storeAddress: null as BranchInfo | null,
  deliveryInfo: null as DeliveryInfo | null,
  isLoadingBranchList: false,
  isLoadingDeliveryInfo: false,
  isLoadingLockDevice: false,
  /** Of the last save, calculation or reading of the record. */
  isLoading: false,
  hasError: false,
  /** Only an `error` of exactly false is a confirmed order. */
  orderConfirmation: { error: false as boolean | string | Failure, feedback: '', rating: 3 },
};

/** What is kept of the record once it has been read back. */
export const readBack = ({ AccountCode = null, CustomerDetails, BillingDetails }: TransactionRecord) => ({
  accountCode: AccountCode,
  CustomerDetails,
  RetrieveBillingDetails: BillingDetails,
});

/** What the forms begin with. */
export interface Prefill {
  personal: RegistrationProfile;
  address: BillingAddressForm;
  deposit: Deposit;
}

export const editedDelivery = (tempDeliveryAddress: BillingAddressForm, tempProfile: { contactNo: string }) => ({
  payload: { tempDeliveryAddress, tempProfile },
});
