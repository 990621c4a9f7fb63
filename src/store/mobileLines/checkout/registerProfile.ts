import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type {
  BranchInfo,
  DeliveryInfo,
  PaymentEntry,
  RecordStep,
  TransactionRecord,
} from '@/services/types/mobileCheckout';
import { blankCheckout, editedDelivery, type Prefill, readBack } from '@/store/mobileLines/checkout/checkoutState';
import { patch } from '@/utils/patch';
import type { BillingAddressForm } from '@/utils/products/mobileOrder';

const initialState = {
  ...blankCheckout,
  /** 1 the billing address, 2 another. */
  selectedAddressIndex: 1,
  /** Whom the courier calls for a change of plan or added lines, which go to `deliveryAddress`. */
  alternateContact: '',
  storeName: null as BranchInfo | null,
  lastStep: null as RecordStep | null,
  ...readBack({}),
  Payment: undefined as PaymentEntry[] | undefined,
  paymentDetails: {
    paymentPosition: 0,
    upfrontCharge: 0,
    /** What the gateway charges. */
    grandTotal: 0,
    foreignerCharge: 0,
  },
  finalizeOrder: {
    reservedNumberSuccess: [] as unknown[],
    reservedNumberFailed: [] as unknown[],
    lastStep: '' as '' | 'CREATE' | 'UPDATE',
    referralCode: undefined as string | undefined,
  },
  fromDynamicLinkFlag: false,
  referralCode: '',
  lockDeviceError: null as Failure | null,
  isLoadingUnlockDevice: false,
  unlockDeviceError: null as Failure | string | null,
  /** What added lines cost at once. */
  totalUpfrontPayment5GVerdo: null as number | null,
};

/** What is entered and learnt on the way from an existing customer's cart to their confirmed order. */
export type CheckoutRecord = typeof initialState;

export interface OrderPrefill extends Prefill {
  alternateContact: string;
}

type Forms = Pick<
  CheckoutRecord,
  | 'registerProfile'
  | 'billingAddress'
  | 'deliveryAddress'
  | 'registerFormValidated'
  | 'billAddressFormValidated'
  | 'mobilenumFormValidated'
  | 'emailFormValidated'
>;

// The profile.
export const setCurrentPosition = createAction<number>('verdoRegisterProfile/SET_CURRENT_POSITION');
export const getPersonalDetailsStarted = createAction('verdoRegisterProfile/GET_PERSONAL_DETAILS');
export const initRegisterDataSuccess = createAction<OrderPrefill>('verdoRegisterProfile/INIT_REGISTER_DATA');
export const initRegisterDataFailed = createAction<Failure>('verdoRegisterProfile/INIT_REGISTER_DATA_FAILED');
/** What is left out stays as it is. */
export const updateRegisterData = createAction<Partial<Forms>>('verdoRegisterProfile/UPDATE_REGISTER_DATA');
export const resetRegisterData = createAction('verdoRegisterProfile/RESET_REGISTER_DATA');

// The delivery.
export const updateDeliveryMethod = createAction<number>('verdoRegisterProfile/UPDATE_DELIVERY_METHOD');
export const updateAddressIndex = createAction<number>('verdoRegisterProfile/UPDATE_ADDRESS_INDEX');
export const updateDeliveryAddress = createAction<{
  newDeliveryAddress: BillingAddressForm;
  alternativeContact: string;
}>('verdoRegisterProfile/UPDATE_DELIVERY_ADDRESS');
export const setTempDeliveryAddress = createAction('verdoRegisterProfile/SET_TEMP_DELIVERY_ADDRESS', editedDelivery);
export const updateTempDeliveryAddress = createAction(
  'verdoRegisterProfile/UPDATE_TEMP_DELIVERY_ADDRESS',
  editedDelivery,
);
export const deliveryInfoStarted = createAction('verdoRegisterProfile/RETRIEVE_DELIVERY_INFO');
export const deliveryInfoSuccess = createAction<DeliveryInfo>('verdoRegisterProfile/RETRIEVE_DELIVERY_INFO_SUCCESS');
export const deliveryInfoFailed = createAction('verdoRegisterProfile/RETRIEVE_DELIVERY_INFO_FAILED');
export const getBranchListStarted = createAction('verdoRegisterProfile/GET_BRANCH_LIST');
export const getBranchListSuccess = createAction<{ result: BranchInfo[]; state: string }>(
  'verdoRegisterProfile/GET_BRANCH_LIST_SUCCESS',
);
export const getBranchListFailed = createAction('verdoRegisterProfile/GET_BRANCH_LIST_FAILED');
export const getQuasorBranchDetails = createAction<BranchInfo>('verdoRegisterProfile/GET_BRANCH_DETAILS_SUCCESS');
export const updateStoreAddress = createAction<BranchInfo>('verdoRegisterProfile/UPDATE_STORE_ADDRESS');
export const resetBranchList = createAction('verdoRegisterProfile/RESET_BRANCH_LIST');

// The back end's record.
export const updateRecordStarted = createAction('verdoRegisterProfile/UPDATE_TRANSACTION_RECORD');
export const updateRecordSuccess = createAction<{ LastStep: RecordStep; currentPosition: number }>(
  'verdoRegisterProfile/UPDATE_TRANSACTION_RECORD_SUCCESS',
);
export const updateRecordFailed = createAction<Failure>('verdoRegisterProfile/UPDATE_TRANSACTION_RECORD_FAILED');
export const retrieveRecordStarted = createAction('verdoRegisterProfile/RETRIEVE_TRANSACTION_RECORD');
export const retrieveRecordSuccess = createAction<{ record: TransactionRecord; totalamount: number }>(
  'verdoRegisterProfile/RETRIEVE_TRANSACTION_RECORD_SUCCESS',
);
export const retrieveRecordFailed = createAction<Failure>('verdoRegisterProfile/RETRIEVE_TRANSACTION_RECORD_FAILED');

// The device's reservation.
export const lockDeviceStarted = createAction('verdoRegisterProfile/LOCK_DEVICE');
export const lockDeviceSuccess = createAction('verdoRegisterProfile/LOCK_DEVICE_SUCCESS');
export const lockDeviceFailed = createAction<Failure>('verdoRegisterProfile/LOCK_DEVICE_FAILED');
export const unlockDeviceStarted = createAction('verdoRegisterProfile/UNLOCK_DEVICE');
export const unlockDeviceSuccess = createAction('verdoRegisterProfile/UNLOCK_DEVICE_SUCCESS');
export const unlockDeviceFailed = createAction<Failure | string>('verdoRegisterProfile/UNLOCK_DEVICE_FAILED');

// The payment.
export const setPaymentPositionVerdo = createAction<number>('verdoRegisterProfile/SET_PAYMENT_POSITION');
export const setPaymentUpfrontAmount = createAction<number>('verdoRegisterProfile/SET_PAYMENT_UPFRONT_AMOUNT');
export const setPaymentDepositAmount = createAction<number>('verdoRegisterProfile/SET_PAYMENT_DEPOSIT_AMOUNT');
export const setPaymentGrandTotal = createAction<number>('verdoRegisterProfile/SET_PAYMENT_GRAND_TOTAL');
export const paymentCalculateStarted = createAction('verdoRegisterProfile/PAYMENT_CALCULATE');
export const paymentCalculateSuccess = createAction<number>('verdoRegisterProfile/PAYMENT_CALCULATE_SUCCESS');
export const paymentCalculateFailed = createAction<number | null>('verdoRegisterProfile/PAYMENT_CALCULATE_FAILED');
export const resetTotalUpfrontPayment = createAction('verdoRegisterProfile/RESET_TOTAL_UPFRONT_PAYMENT');
export const handlePaymentStarted = createAction('verdoRegisterProfile/HANDLE_PAYMENT');
export const handlePaymentSuccess = createAction('verdoRegisterProfile/HANDLE_SUCCESSFUL_PAYMENT_SUCCESS');

// The order.
export const setLastStepFO = createAction<'CREATE' | 'UPDATE'>('verdoRegisterProfile/SET_LAST_STEP_FO');
export const setReservedSuccess = createAction<unknown[]>('verdoRegisterProfile/SET_RESERVED_SUCCESS');
export const setReservedFailed = createAction<unknown[]>('verdoRegisterProfile/SET_RESERVED_FAILED');
export const setReferralCode = createAction<string>('verdoRegisterProfile/SET_REFERRAL_CODE_FINALIZE_ORDER');
export const updateReferral = createAction<{ referralNumberCaptured: string; fromDynamicLinkFlag: boolean }>(
  'verdoRegisterProfile/UPDATE_UPDATE_REFERRAL_CODE',
);
export const addDeviceSuccess = createAction('verdoRegisterProfile/REQUEST_ADD_DEVICE_SOFT_BUNDLE_SUCCESS');
export const addDeviceUnsuccessful = createAction<string>(
  'verdoRegisterProfile/REQUEST_ADD_DEVICE_SOFT_BUNDLE_UNSUCCESSFUL',
);
export const addDeviceFailed = createAction<Failure | string>(
  'verdoRegisterProfile/REQUEST_ADD_DEVICE_SOFT_BUNDLE_FAILED',
);
export const changeOfPlanStarted = createAction('verdoRegisterProfile/REQUEST_CHANGE_OF_PLAN');
export const changeOfPlanSuccess = createAction('verdoRegisterProfile/REQUEST_CHANGE_OF_PLAN_SUCCESS');
export const changeOfPlanFailed = createAction<Failure>('verdoRegisterProfile/REQUEST_CHANGE_OF_PLAN_FAILED');
export const setRatingOrderConfirmation = createAction<number>('verdoRegisterProfile/SET_RATING_ORDER_CONFIRMATION');
export const setFeedbackOrderConfirmation = createAction<string>(
  'verdoRegisterProfile/SET_FEEDBACK_ORDER_CONFIRMATION',
);

const done = { isLoading: false, hasError: false };
const failed = { isLoading: false, hasError: true };

export const verdoRegisterProfile = createReducer(initialState, (on) =>
  on
    .addCase(setCurrentPosition, (state, { payload }) => patch(state, { currentPosition: payload }))
    .addCase(getPersonalDetailsStarted, (state) => patch(state, { hasError: false }))
    .addCase(initRegisterDataSuccess, (state, { payload: { personal, address, deposit, alternateContact } }) => {
      const isComplete = personal.existingUser && !personal.existingUserDataNotComplete;
      patch(state, {
        registerProfile: personal,
        billingAddress: address,
        deliveryAddress: address,
        deposit,
        alternateContact,
        registerFormValidated: isComplete,
        billAddressFormValidated: isComplete,
      });
    })
    .addCase(initRegisterDataFailed, (state) => patch(state, { hasError: true }))
    .addCase(updateRegisterData, (state, { payload }) => patch(state, payload))
    .addCase(resetRegisterData, ({ referralCode, accountCode, fromDynamicLinkFlag }) => ({
      ...initialState,
      referralCode,
      accountCode,
      fromDynamicLinkFlag,
    }))

    .addCase(updateDeliveryMethod, (state, { payload }) => patch(state, { selectedDeliveryIndex: payload }))
    .addCase(updateAddressIndex, (state, { payload }) => patch(state, { selectedAddressIndex: payload }))
    .addCase(updateDeliveryAddress, (state, { payload }) =>
      patch(state, { deliveryAddress: payload.newDeliveryAddress, alternateContact: payload.alternativeContact }),
    )
    .addCase(deliveryInfoStarted, (state) => patch(state, { isLoadingDeliveryInfo: true, deliveryInfo: null }))
    .addCase(deliveryInfoSuccess, (state, { payload }) =>
      patch(state, { isLoadingDeliveryInfo: false, deliveryInfo: payload }),
    )
    .addCase(deliveryInfoFailed, (state) => patch(state, { isLoadingDeliveryInfo: false, deliveryInfo: null }))
    .addCase(getBranchListStarted, (state) => patch(state, { isLoadingBranchList: true, storeList: [] }))
    .addCase(getBranchListSuccess, (state, { payload }) =>
      patch(state, {
        isLoadingBranchList: false,
        storeList: payload.result,
        storeState: payload.state,
        storeName: null,
        storeAddress: null,
      }),
    )
    .addCase(getBranchListFailed, (state) => patch(state, { isLoadingBranchList: false, storeList: [] }))
    .addCase(getQuasorBranchDetails, (state, { payload }) =>
      patch(state, { storeDetails: payload, storeName: payload, storeAddress: payload }),
    )
    .addCase(updateStoreAddress, (state, { payload }) => patch(state, { storeAddress: payload }))
    .addCase(resetBranchList, (state) =>
      patch(state, { isLoadingBranchList: false, storeList: [], storeDetails: null }),
    )

    .addCase(updateRecordSuccess, (state, { payload }) =>
      patch(state, { ...done, lastStep: payload.LastStep, currentPosition: payload.currentPosition }),
    )
    .addCase(retrieveRecordSuccess, (state, { payload: { record, totalamount } }) => {
      state.paymentDetails.grandTotal = totalamount;
      patch(state, { ...done, ...readBack(record), Payment: record.CartDetails?.[0]?.Payment });
    })

    .addCase(lockDeviceStarted, (state) => patch(state, { isLoadingLockDevice: true, lockDeviceError: null }))
    .addCase(lockDeviceSuccess, (state) => patch(state, { isLoadingLockDevice: false, lockDeviceError: null }))
    .addCase(lockDeviceFailed, (state, { payload }) =>
      patch(state, { isLoadingLockDevice: false, lockDeviceError: payload }),
    )
    .addCase(unlockDeviceStarted, (state) => patch(state, { isLoadingUnlockDevice: true, unlockDeviceError: null }))
    .addCase(unlockDeviceSuccess, (state) => patch(state, { isLoadingUnlockDevice: false, unlockDeviceError: null }))
    .addCase(unlockDeviceFailed, (state, { payload }) =>
      patch(state, { isLoadingUnlockDevice: false, unlockDeviceError: payload }),
    )

    .addCase(setPaymentPositionVerdo, (state, { payload }) => patch(state.paymentDetails, { paymentPosition: payload }))
    .addCase(setPaymentUpfrontAmount, (state, { payload }) => patch(state.paymentDetails, { upfrontCharge: payload }))
    .addCase(setPaymentDepositAmount, (state, { payload }) => patch(state.paymentDetails, { foreignerCharge: payload }))
    .addCase(setPaymentGrandTotal, (state, { payload }) => patch(state.paymentDetails, { grandTotal: payload }))
    .addCase(paymentCalculateSuccess, (state, { payload }) =>
      patch(state, { ...done, totalUpfrontPayment5GVerdo: payload }),
    )
    .addCase(paymentCalculateFailed, (state, { payload }) =>
      patch(state, { ...failed, totalUpfrontPayment5GVerdo: payload }),
    )
    .addCase(resetTotalUpfrontPayment, (state) => patch(state, { totalUpfrontPayment5GVerdo: null }))
    .addCase(handlePaymentSuccess, (state) => patch(state, done))

    .addCase(setLastStepFO, (state, { payload }) => patch(state.finalizeOrder, { lastStep: payload }))
    .addCase(setReservedSuccess, (state, { payload }) => patch(state.finalizeOrder, { reservedNumberSuccess: payload }))
    .addCase(setReservedFailed, (state, { payload }) => patch(state.finalizeOrder, { reservedNumberFailed: payload }))
    .addCase(setReferralCode, (state, { payload }) => patch(state.finalizeOrder, { referralCode: payload }))
    .addCase(updateReferral, (state, { payload }) =>
      patch(state, { referralCode: payload.referralNumberCaptured, fromDynamicLinkFlag: payload.fromDynamicLinkFlag }),
    )
    .addCase(addDeviceSuccess, (state) => patch(state.orderConfirmation, { error: false }))
    .addCase(addDeviceUnsuccessful, (state) => patch(state.orderConfirmation, { error: true }))
    .addCase(addDeviceFailed, (state, { payload }) => patch(state.orderConfirmation, { error: payload }))
    .addCase(changeOfPlanStarted, (state) => patch(state, { isLoading: true }))
    .addCase(setRatingOrderConfirmation, (state, { payload }) => patch(state.orderConfirmation, { rating: payload }))
    .addCase(setFeedbackOrderConfirmation, (state, { payload }) =>
      patch(state.orderConfirmation, { feedback: payload }),
    )

    .addMatcher(isAnyOf(setTempDeliveryAddress, updateTempDeliveryAddress), (state, { payload }) =>
      patch(state, payload),
    )
    .addMatcher(isAnyOf(changeOfPlanSuccess, changeOfPlanFailed), (state, action) => {
      state.isLoading = false;
      state.orderConfirmation.error = changeOfPlanFailed.match(action);
    })
    .addMatcher(
      isAnyOf(updateRecordStarted, retrieveRecordStarted, paymentCalculateStarted, handlePaymentStarted),
      (state) => patch(state, { isLoading: true, hasError: false }),
    )
    .addMatcher(isAnyOf(updateRecordFailed, retrieveRecordFailed), (state) => patch(state, failed)),
);
