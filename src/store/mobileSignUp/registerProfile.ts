import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type {
  BranchInfo,
  DeliveryInfo,
  PaymentEntry,
  RecordStep,
  TransactionRecord,
} from '@/services/types/mobileCheckout';
import type { PickUpSla } from '@/services/types/mobileSignUp';
import { blankCheckout, editedDelivery, type Prefill, readBack } from '@/store/mobileLines/checkout/checkoutState';
import { patch } from '@/utils/patch';
import type { CartLine } from '@/utils/products/mobileCart';
import type { BillingAddressForm } from '@/utils/products/mobileOrder';

/** What the wizard starts from whenever it opens. */
const untouched = {
  ...blankCheckout,
  storeName: null as BranchInfo | string | null,
  isLoadingBranchDetails: false,
  lockDeviceError: null as Failure | string | null,
  lastStep: null as RecordStep | 'CANCEL' | null,
  /** In ringgit. */
  paymentDetails: { paymentPosition: 0, upfrontCharge: 0, grandTotal: 0, foreignerCharge: 0, devicePrice: 0 },
  finalizeOrder: {
    reservedNumberSuccess: [] as CartLine[],
    reservedNumberFailed: [] as CartLine[],
    /** What was tried last: to make the record final, or to create its payment. */
    lastStep: '' as '' | 'UPDATE' | 'CREATE',
  },
};

const initialState = {
  ...untouched,
  referralCode: '',
  fromDynamicLinkFlag: false,
  ...readBack({}),
  Payment: undefined as PaymentEntry[] | null | undefined,
  PickUpSLA: undefined as PickUpSla | undefined,
};

export type SignUpCheckout = typeof initialState;

type Forms = Pick<
  SignUpCheckout,
  'registerProfile' | 'billingAddress' | 'deliveryAddress' | Extract<keyof SignUpCheckout, `${string}FormValidated`>
>;

type Referral = ({ value: string } | { referralNumberCaptured: string }) & { fromDynamicLinkFlag: boolean };

// The profile.
export const setCurrentPositionOstra = createAction<number>('ostraRegisterProfile/SET_CURRENT_POSITION');
export const getPersonalDetailsStarted = createAction('ostraRegisterProfile/GET_PERSONAL_DETAILS');
export const initRegisterDataSuccess = createAction<Prefill>('ostraRegisterProfile/INIT_REGISTER_DATA');
export const updateRegisterData = createAction<Forms>('ostraRegisterProfile/UPDATE_REGISTER_DATA');
export const resetRegisterDataOstra = createAction('ostraRegisterProfile/RESET_REGISTER_DATA');
export const updateReferral = createAction<Referral>('ostraRegisterProfile/UPDATE_UPDATE_REFERRAL_CODE');
export const setReferralCodeFinalizeOrder = createAction('ostraRegisterProfile/SET_REFERRAL_CODE_FINALIZE_ORDER');

// The delivery.
export const updateDeliveryMethodOstra = createAction<number>('ostraRegisterProfile/UPDATE_DELIVERY_METHOD');
export const updateDeliveryAddress = createAction<{
  newDeliveryAddress: BillingAddressForm;
  alternativeContact: string;
}>('ostraRegisterProfile/UPDATE_DELIVERY_ADDRESS');
export const setTempDeliveryAddress = createAction('ostraRegisterProfile/SET_TEMP_DELIVERY_ADDRESS', editedDelivery);
export const updateTempDeliveryAddress = createAction(
  'ostraRegisterProfile/UPDATE_TEMP_DELIVERY_ADDRESS',
  editedDelivery,
);
export const deliveryInfoStarted = createAction('ostraRegisterProfile/RETRIEVE_DELIVERY_INFO');
export const deliveryInfoSuccess = createAction<DeliveryInfo>('ostraRegisterProfile/RETRIEVE_DELIVERY_INFO_SUCCESS');
export const deliveryInfoFailed = createAction('ostraRegisterProfile/RETRIEVE_DELIVERY_INFO_FAILED');
export const getBranchListStarted = createAction('ostraRegisterProfile/GET_BRANCH_LIST');
export const getBranchListSuccess = createAction<{ result: BranchInfo[]; state: string }>(
  'ostraRegisterProfile/GET_BRANCH_LIST_SUCCESS',
);
export const getBranchListFailed = createAction('ostraRegisterProfile/GET_BRANCH_LIST_FAILED');
export const resetBranchList = createAction('ostraRegisterProfile/RESET_BRANCH_LIST');
export const getBranchDetailsStarted = createAction('ostraRegisterProfile/GET_BRANCH_DETAILS');
export const getBranchDetailsSuccess = createAction<{ result: BranchInfo | null; storeName: BranchInfo | string }>(
  'ostraRegisterProfile/GET_BRANCH_DETAILS_SUCCESS',
);
export const getBranchDetailsFailed = createAction<BranchInfo | null>('ostraRegisterProfile/GET_BRANCH_DETAILS_FAILED');
export const updateStoreAddress = createAction(
  'ostraRegisterProfile/UPDATE_STORE_ADDRESS',
  (storeAddress: BranchInfo | null, PickUpSLA?: PickUpSla) => ({ payload: { storeAddress, PickUpSLA } }),
);

// The back end's record.
export const updateRecordStarted = createAction('ostraRegisterProfile/UPDATE_TRANSACTION_RECORD');
export const updateRecordSuccess = createAction<{ LastStep: RecordStep | 'CANCEL'; currentPosition: number }>(
  'ostraRegisterProfile/UPDATE_TRANSACTION_RECORD_SUCCESS',
);
export const updateRecordFailed = createAction<Failure>('ostraRegisterProfile/UPDATE_TRANSACTION_RECORD_FAILED');
export const retrieveRecordStarted = createAction('ostraRegisterProfile/RETRIEVE_TRANSACTION_RECORD');
export const retrieveRecordSuccess = createAction<{
  record: TransactionRecord;
  payment: PaymentEntry[] | null;
  totalamount: number;
}>('ostraRegisterProfile/RETRIEVE_TRANSACTION_RECORD_SUCCESS');
export const retrieveRecordFailed = createAction<Failure>('ostraRegisterProfile/RETRIEVE_TRANSACTION_RECORD_FAILED');

// The payment.
export const paymentCalculationStarted = createAction('ostraRegisterProfile/PAYMENT_CALCULATION');
export const paymentCalculationSuccess = createAction('ostraRegisterProfile/PAYMENT_CALCULATION_SUCCESS');
export const paymentCalculationFailed = createAction<Failure>('ostraRegisterProfile/PAYMENT_CALCULATION_FAILED');
export const setPaymentPosition = createAction<number>('ostraRegisterProfile/SET_PAYMENT_POSITION');
export const setPaymentUpfrontAmount = createAction<number>('ostraRegisterProfile/SET_PAYMENT_UPFRONT_AMOUNT');
export const setPaymentDepositAmount = createAction<number>('ostraRegisterProfile/SET_PAYMENT_DEPOSIT_AMOUNT');
export const setPaymentDevicePriceAmount = createAction<number>('ostraRegisterProfile/SET_PAYMENT_DEVICE_PRICE_AMOUNT');
export const setPaymentGrandTotal = createAction<number>('ostraRegisterProfile/SET_PAYMENT_GRAND_TOTAL');
export const proceedToPaymentStarted = createAction('ostraRegisterProfile/REQUEST_PROCEED_TO_PAYMENT');
export const proceedToPaymentSuccess = createAction('ostraRegisterProfile/REQUEST_PROCEED_TO_PAYMENT_SUCCESS');
export const proceedToPaymentUnsuccessful = createAction(
  'ostraRegisterProfile/REQUEST_PROCEED_TO_PAYMENT_UNSUCCESSFUL',
);
export const proceedToPaymentFailed = createAction('ostraRegisterProfile/REQUEST_PROCEED_TO_PAYMENT_FAILED');

// The order.
export const setLastStepFOOstra = createAction<'UPDATE' | 'CREATE'>('ostraRegisterProfile/SET_LAST_STEP_FO');
export const setReservedSuccess = createAction<CartLine[]>('ostraRegisterProfile/SET_RESERVED_SUCCESS');
export const setReservedFailed = createAction<CartLine[]>('ostraRegisterProfile/SET_RESERVED_FAILED');
export const reserveNumberStarted = createAction('ostraRegisterProfile/RESERVE_NUMBER_ORDER');
export const reserveNumberSuccess = createAction('ostraRegisterProfile/RESERVE_NUMBER_ORDER_SUCCESS');
export const reserveNumberFailed = createAction('ostraRegisterProfile/RESERVE_NUMBER_ORDER_FAILED');
export const lockDeviceStarted = createAction('ostraRegisterProfile/LOCK_DEVICE');
export const lockDeviceSuccess = createAction('ostraRegisterProfile/LOCK_DEVICE_SUCCESS');
export const lockDeviceFailed = createAction<Failure | string>('ostraRegisterProfile/LOCK_DEVICE_FAILED');

export const mobileOrder = {
  started: createAction('ostraRegisterProfile/REQUEST_CREATE_MOBILE_ORDER'),
  success: createAction('ostraRegisterProfile/REQUEST_CREATE_MOBILE_ORDER_SUCCESS'),
  unsuccessful: createAction<string>('ostraRegisterProfile/REQUEST_CREATE_MOBILE_ORDER_UNSUCCESSFUL'),
  failed: createAction<Failure | string>('ostraRegisterProfile/REQUEST_CREATE_MOBILE_ORDER_FAILED'),
};

export const changePlanOrder = {
  started: createAction('ostraRegisterProfile/CHANGE_PLAN_SUBMIT_ORDER'),
  success: createAction('ostraRegisterProfile/CHANGE_PLAN_SUBMIT_ORDER_SUCCESS'),
  unsuccessful: createAction<string>('ostraRegisterProfile/CHANGE_PLAN_SUBMIT_ORDER_UNSUCCESSFUL'),
  failed: createAction<Failure | string>('ostraRegisterProfile/CHANGE_PLAN_SUBMIT_ORDER_FAILED'),
};

export const setRatingOrderConfirmation = createAction<number>('ostraRegisterProfile/SET_RATING_ORDER_CONFIRMATION');
export const setFeedbackOrderConfirmation = createAction<string>(
  'ostraRegisterProfile/SET_FEEDBACK_ORDER_CONFIRMATION',
);

const ended = { isLoading: false, hasError: false };

/** What is entered and learnt on the way from the sign-up's user agreement to the confirmed order. */
export const ostraRegisterProfile = createReducer(initialState, (on) => {
  on.addCase(setCurrentPositionOstra, (state, { payload }) => patch(state, { currentPosition: payload }))
    .addCase(initRegisterDataSuccess, (state, { payload: { personal, address, deposit } }) =>
      patch(state, {
        registerProfile: personal,
        billingAddress: address,
        deliveryAddress: address,
        deposit,
        registerFormValidated: personal.existingUser,
        billAddressFormValidated: personal.existingUser,
      }),
    )
    .addCase(updateRegisterData, (state, { payload }) => patch(state, payload))
    .addCase(resetRegisterDataOstra, (state) => patch(state, untouched))
    .addCase(updateReferral, (state, { payload }) => {
      state.referralCode = 'value' in payload ? payload.value : payload.referralNumberCaptured;
      state.fromDynamicLinkFlag = payload.fromDynamicLinkFlag;
    });

  on.addCase(updateDeliveryMethodOstra, (state, { payload }) => patch(state, { selectedDeliveryIndex: payload }))
    .addCase(updateDeliveryAddress, (state, { payload }) => {
      state.deliveryAddress = payload.newDeliveryAddress;
      state.registerProfile.contactNo = payload.alternativeContact;
    })
    .addCase(deliveryInfoStarted, (state) => patch(state, { isLoadingDeliveryInfo: true, deliveryInfo: null }))
    .addCase(deliveryInfoSuccess, (state, { payload }) =>
      patch(state, { isLoadingDeliveryInfo: false, deliveryInfo: payload }),
    )
    .addCase(deliveryInfoFailed, (state) => patch(state, { isLoadingDeliveryInfo: false, deliveryInfo: null }))
    .addCase(getBranchListStarted, (state) => patch(state, { isLoadingBranchList: true, storeList: [] }))
    .addCase(getBranchListSuccess, (state, { payload: { result: storeList, state: storeState } }) =>
      patch(state, { isLoadingBranchList: false, storeList, storeState, storeName: null, storeAddress: null }),
    )
    .addCase(getBranchListFailed, (state) => patch(state, { isLoadingBranchList: false, storeList: [] }))
    .addCase(resetBranchList, (state) =>
      patch(state, { isLoadingBranchList: false, isLoadingBranchDetails: false, storeList: [], storeDetails: null }),
    )
    .addCase(getBranchDetailsStarted, (state) => patch(state, { isLoadingBranchDetails: true }))
    .addCase(getBranchDetailsSuccess, (state, { payload: { result, storeName } }) =>
      patch(state, { isLoadingBranchDetails: false, storeDetails: result, storeName }),
    )
    .addCase(getBranchDetailsFailed, (state, { payload }) =>
      patch(state, { isLoadingBranchDetails: false, storeDetails: payload }),
    );

  on.addCase(updateRecordSuccess, (state, { payload: { LastStep, currentPosition } }) =>
    patch(state, { ...ended, lastStep: LastStep, currentPosition }),
  )
    .addCase(paymentCalculationSuccess, (state) => patch(state, ended))
    .addCase(retrieveRecordSuccess, (state, { payload: { record, payment, totalamount } }) => {
      patch(state, { ...ended, ...readBack(record), Payment: payment });
      state.paymentDetails.grandTotal = totalamount;
    });

  for (const [setter, field] of [
    [setPaymentPosition, 'paymentPosition'],
    [setPaymentUpfrontAmount, 'upfrontCharge'],
    [setPaymentDepositAmount, 'foreignerCharge'],
    [setPaymentDevicePriceAmount, 'devicePrice'],
    [setPaymentGrandTotal, 'grandTotal'],
  ] as const) {
    on.addCase(setter, ({ paymentDetails }, { payload }) => patch(paymentDetails, { [field]: payload }));
  }

  for (const { success, unsuccessful, failed } of [mobileOrder, changePlanOrder]) {
    on.addCase(success, ({ orderConfirmation }) => patch(orderConfirmation, { error: false }))
      .addCase(unsuccessful, ({ orderConfirmation }) => patch(orderConfirmation, { error: true }))
      .addCase(failed, ({ orderConfirmation }, { payload }) => patch(orderConfirmation, { error: payload }));
  }

  on.addCase(setLastStepFOOstra, (state, { payload }) => patch(state.finalizeOrder, { lastStep: payload }))
    .addCase(setReservedSuccess, (state, { payload }) => patch(state.finalizeOrder, { reservedNumberSuccess: payload }))
    .addCase(setReservedFailed, (state, { payload }) => patch(state.finalizeOrder, { reservedNumberFailed: payload }))
    .addCase(lockDeviceStarted, (state) => patch(state, { isLoadingLockDevice: true, lockDeviceError: null }))
    .addCase(lockDeviceSuccess, (state) => patch(state, { isLoadingLockDevice: false, lockDeviceError: null }))
    .addCase(lockDeviceFailed, (state, { payload }) =>
      patch(state, { isLoadingLockDevice: false, lockDeviceError: payload }),
    )
    .addCase(setRatingOrderConfirmation, (state, { payload }) => patch(state.orderConfirmation, { rating: payload }))
    .addCase(setFeedbackOrderConfirmation, (state, { payload }) =>
      patch(state.orderConfirmation, { feedback: payload }),
    )
    .addMatcher(isAnyOf(setTempDeliveryAddress, updateTempDeliveryAddress, updateStoreAddress), (state, { payload }) =>
      patch(state, payload),
    )
    .addMatcher(isAnyOf(updateRecordStarted, retrieveRecordStarted, paymentCalculationStarted), (state) =>
      patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(isAnyOf(updateRecordFailed, retrieveRecordFailed, paymentCalculationFailed), (state) =>
      patch(state, { isLoading: false, hasError: true }),
    );
});
