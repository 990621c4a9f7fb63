import { createAction } from '@reduxjs/toolkit';

import { getPreferredInstallationTime } from '@/config/broadbandSignUp/installationTimes';
import type { Failure } from '@/services/answers';
import type {
  HomeAddonProduct,
  HomeDraftOrder,
  HomePlan,
  PlanFeeOption,
  SentTac,
  TacVerification,
} from '@/services/types/broadbandSignUp';
import type { DraftInfo, SelectedDevice, SelectedTvPack } from '@/store/broadbandSignUp/orderSummary';

/** The applicant, as the form of personal details was saved. */
export type GuestUser = Record<'name' | 'email' | 'idType' | 'idValue' | 'country' | 'date_of_birth', string | null> & {
  phoneNumber?: string;
};

export type Extras = Record<'idds' | 'smartDevices' | 'tvPacks', HomeAddonProduct[]>;

// The one-time code and the session
export const tacRequestStarted = createAction<{ MobileNumber: string }>('ostraHome/TAC_REQUEST');
export const tacRequestSuccess = createAction<SentTac>('ostraHome/TAC_REQUEST_SUCCESS');
export const tacRequestFailed = createAction('ostraHome/TAC_REQUEST_FAILED');
export const tacVerificationStarted = createAction('ostraHome/TAC_VERIFICATION');
export const tacVerificationSuccess = createAction<TacVerification>('ostraHome/TAC_VERIFICATION_SUCCESS');
export const tacVerificationFailed = createAction<Failure>('ostraHome/TAC_VERIFICATION_FAILED');
export const resetTacVerification = createAction('ostraHome/RESET_TAC_VERIFICATION');
export const resetFromTacScreenFlag = createAction('ostraHome/RESET_FROM_TAC_SCREEN_FLAG');
export const setFromSmartDeviceCheckoutScreen = createAction<boolean>(
  'ostraHome/SET_FROM_SMART_DEVICE_CHECKOUT_SCREEN',
);
export const getJwtTokenStarted = createAction('ostraHome/GET_JWT_TOKEN');
export const getJwtTokenSuccess = createAction<string | null>('ostraHome/GET_JWT_TOKEN_SUCCESS');
export const getJwtTokenFailed = createAction('ostraHome/GET_JWT_TOKEN_FAILED');
export const jwtTokenRenewed = createAction<string | null>('ostraHome/JWT_TOKEN_RENEWED');

// The catalogues
export const getProductListStarted = createAction('ostraHome/GET_OSTRA_HOME_PRODUCT');
export const getProductListSuccess = createAction<HomePlan[]>('ostraHome/GET_OSTRA_HOME_PRODUCT_SUCCESS');
export const getProductListFailed = createAction('ostraHome/GET_OSTRA_HOME_PRODUCT_FAILED');
export const getProductAddonStarted = createAction('ostraHome/GET_OSTRA_HOME_PRODUCT_ADDON');
export const getProductAddonSuccess = createAction<Extras>('ostraHome/GET_OSTRA_HOME_PRODUCT_ADDON_SUCCESS');
export const getProductAddonFailed = createAction<{ addOnNotAvailable: boolean }>(
  'ostraHome/GET_OSTRA_HOME_PRODUCT_ADDON_FAILED',
);
export const setSmartDeviceProducts = createAction<HomeAddonProduct[]>('ostraHome/SET_SMART_DEVICE_PRODUCTS');

// The plan and its extras
export const setSelectedPlanToBuy = createAction(
  'ostraHome/SET_SELECTED_PLAN',
  (selectedPlan: string, productIndex: number) => ({ payload: { selectedPlan, productIndex } }),
);
export const resetSelectedPlan = createAction('ostraHome/RESET_SELECTED_PLAN');
export const optionSelected = createAction<{
  selectedAddon: PlanFeeOption | null;
  productIndex: number;
  selectedAddonIndex: number;
}>('ostraHome/SET_SELECTED_ADDON');
export const resetSelectedAddOn = createAction('ostraHome/RESET_SELECTED_ADDON');
export const planTvPackSelected = createAction<{
  selectedTvPack: SelectedTvPack;
  productIndex: number;
  selectedTvPackAddonIndex: number;
}>('ostraHome/SET_SELECTED_ADDON_TV_PACK');
export const setSelectedTVPack = createAction(
  'ostraHome/SET_SELECTED_TV_PACK_PLAN',
  ({ marketingName, marketingDesc, monthlyRc, productId }: HomeAddonProduct): { payload: SelectedTvPack } => ({
    payload: { marketingName, marketingDesc, price: monthlyRc, productId },
  }),
);
export const resetSelectedTVPack = createAction('ostraHome/RESET_SELECTED_TV_PACK');
export const setSelectedDevice = createAction<SelectedDevice | null>('ostraHome/SET_SELECTED_SMART_DEVICE');
export const deviceUnselected = createAction('ostraHome/RESET_SELECTED_SMART_DEVICE');
export const setSelectedCallPlan = createAction<HomeAddonProduct>('ostraHome/SET_SELECTED_CALL_PLAN');
export const resetSelectedCallPlan = createAction('ostraHome/RESET_SELECTED_CALL_PLAN');
// These three also take the extra out of the summary and out of a draft that is held.
export const resetSelectedDeviceDraft = createAction('ostraHome/RESET_SELECTED_SMART_DEVICE_DRAFT');
export const resetSelectedIddDraft = createAction('ostraHome/RESET_SELECTED_IDD_DRAFT');
export const resetSelectedTvPackDraft = createAction('ostraHome/RESET_SELECTED_TV_PACK_DRAFT');
export const draftInfoSet = createAction<DraftInfo | null>('ostraHome/SET_DRAFT_INFO');

// The applicant and the installation
export const saveGuestUser = createAction<GuestUser>('ostraHome/SAVE_GUEST_USER');
export const resetGuestUser = createAction('ostraHome/RESET_GUEST_USER');
export const setOrderMobileNumber = createAction<string | null>('ostraHome/SET_ORDER_MOBILE_NUMBER');
export const setAlternateContactNumber = createAction<string>('ostraHome/SET_ALTERNATE_CONTACT_NUMBER');
export const getInstallationSlots = createAction('ostraHome/GET_INSTALLATION_SLOTS_SUCCESS', () => ({
  payload: getPreferredInstallationTime(),
}));
export const setInstallationTime = createAction<number>('ostraHome/SET_SELECTED_INSTALLATION_SLOT');

// The saved draft
export const getDraftOrderStarted = createAction('ostraHome/GET_DRAFT_ORDER');
export const getDraftOrderSuccess = createAction<HomeDraftOrder>('ostraHome/GET_DRAFT_ORDER_SUCCESS');
export const getDraftOrderFailed = createAction('ostraHome/GET_DRAFT_ORDER_FAILED');
export const deleteDraftOrderStarted = createAction('ostraHome/DELETE_DRAFT_ORDER');
export const deleteDraftOrderSuccess = createAction('ostraHome/DELETE_DRAFT_ORDER_SUCCESS');
export const deleteDraftOrderFailed = createAction('ostraHome/DELETE_DRAFT_ORDER_FAILED');
/** Unlike the reset, it leaves the summary. */
export const draftOrderForgotten = createAction('ostraHome/FORGET_DRAFT_ORDER');
export const resetDraftOrder = createAction('ostraHome/RESET_DRAFT_ORDER');

// The survey
export const submitRatingStarted = createAction('ostraHome/SUBMIT_RATING');
export const submitRatingSuccess = createAction<unknown>('ostraHome/SUBMIT_RATING_SUCCESS');
export const submitRatingFailed = createAction('ostraHome/SUBMIT_RATING_FAILED');
export const skipRatingStarted = createAction('ostraHome/SKIP_SUBMIT_RATING');
export const skipRatingSuccess = createAction<string>('ostraHome/SKIP_SUBMIT_RATING_SUCCESS');
export const skipRatingFailed = createAction('ostraHome/SKIP_SUBMIT_RATING_FAILED');
