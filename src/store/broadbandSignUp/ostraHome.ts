import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { InstallationSlot } from '@/config/broadbandSignUp/installationTimes';
import type { Failure } from '@/services/answers';
import type {
  HomeAddonProduct,
  HomeDraftOrder,
  HomePlan,
  PlanFeeOption,
  SentTac,
  TacVerification,
} from '@/services/types/broadbandSignUp';
import { optionsOf, tvPacksOf } from '@/store/broadbandSignUp/homePlans';
import { type Choices, type DraftInfo, planWith } from '@/store/broadbandSignUp/orderSummary';
import * as actions from '@/store/broadbandSignUp/ostraHome.actions';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';
import { amountOf } from '@/utils/price';

const nobody: actions.GuestUser = {
  name: null,
  email: null,
  idType: null,
  idValue: null,
  country: null,
  date_of_birth: null,
};

const nothingChosen: Omit<Choices, 'productList' | 'selectedPlan'> = {
  selectedAddonIndex: 0,
  selectedSmartDevice: null,
  selectedIdd: null,
  selectedTvPack: null,
};

/** What the customer said about delivery and installation holds for one order. */
const nothingArranged = {
  /** Whom to call when a device is delivered. */
  alternateContactNumber: '',
  /** At first "Anyday". */
  selectedInstallationSlot: 2,
};

/** The catalogue of extras is that of one plan. */
const noExtras = {
  iddProducts: null as HomeAddonProduct[] | null,
  smartDeviceProducts: null as HomeAddonProduct[] | null,
  tvPackProducts: null as HomeAddonProduct[] | null,
  addOnNotAvailable: false,
};

/** What a plan comes with costs what the plan says, whatever others pay for it. Any other pack needs a price. */
const pricedWith = (plan?: HomePlan) => (pack: HomeAddonProduct) => {
  const own = tvPacksOf(plan).find(({ productId }) => productId === pack.productId);
  if (own) return [{ ...pack, monthlyRc: own.price }];
  return amountOf(pack.monthlyRc) === undefined ? [] : [pack];
};

const initialState = {
  // One pair for all requests: the one that ends last decides.
  isLoading: false,
  hasError: false,

  productList: null as Choices['productList'],
  selectedPlan: null as string | null,
  productIndex: 0 as number | null,
  selectedAddon: {} as Partial<PlanFeeOption> | null,
  selectedTvPackAddonIndex: 0,
  ...nothingChosen,
  ...noExtras,
  draftInfo: null as DraftInfo | null,
  draftOrder: null as HomeDraftOrder | null,
  hasDraftOrderError: false,

  guestUser: nobody,
  /** Where the last code went, until a draft or the form of personal details names another number. */
  MobileNumber: null as string | null,
  tacResult: null as SentTac | null,
  tacVerification: null as (TacVerification & Failure) | null,
  fromTacScreen: false,
  /** The checkout of an add-on has borrowed the screens of the code. */
  fromSmartDeviceCheckoutScreen: false,
  /** The bearer of the sign-up's requests, in place of the customer's token. */
  jwtToken: null as string | null,

  installationSlots: null as InstallationSlot[] | null,
  ...nothingArranged,

  ratingDone: null as unknown,
  ratingSkipped: 'YES',
  ratingJourney: 'Ostra',
  ratingActivity: 'Submit Order',
  ratingDisableNES: false,
  ratingContext: 'PRE',

  orderSuccess: null,
  planMonthlyTotalPrice: null,
  channel: null,
};

const loading = { isLoading: true, hasError: false };
const done = { isLoading: false, hasError: false };
const failed = { isLoading: false, hasError: true };

export const ostraHome = createReducer(initialState, (on) =>
  on
    .addCase(actions.tacRequestStarted, (state, { payload }) => patch(state, { ...loading, ...payload }))
    .addCase(actions.tacRequestSuccess, (state, { payload }) => patch(state, { ...done, tacResult: payload }))
    .addCase(actions.tacVerificationSuccess, (state, { payload }) =>
      patch(state, { ...done, tacVerification: payload, jwtToken: payload.JWTToken ?? null, fromTacScreen: true }),
    )
    .addCase(actions.tacVerificationFailed, (state, { payload }) =>
      patch(state, { ...failed, tacVerification: payload, fromTacScreen: true }),
    )
    .addCase(actions.resetTacVerification, (state) => patch(state, { tacVerification: null }))
    .addCase(actions.resetFromTacScreenFlag, (state) => patch(state, { fromTacScreen: false }))
    .addCase(actions.setFromSmartDeviceCheckoutScreen, (state, { payload }) =>
      patch(state, { fromSmartDeviceCheckoutScreen: payload }),
    )
    .addCase(actions.getJwtTokenSuccess, (state, { payload }) => patch(state, { ...done, jwtToken: payload }))
    .addCase(actions.jwtTokenRenewed, (state, { payload }) => patch(state, { jwtToken: payload }))

    .addCase(actions.getProductListSuccess, (state, { payload }) => patch(state, { ...done, productList: payload }))
    .addCase(actions.getProductAddonSuccess, (state, { payload }) =>
      patch(state, {
        ...done,
        iddProducts: payload.idds,
        smartDeviceProducts: payload.smartDevices,
        tvPackProducts: payload.tvPacks.flatMap(pricedWith(planWith(state.productList, state.selectedPlan))),
        addOnNotAvailable: false,
        fromTacScreen: false,
      }),
    )
    .addCase(actions.getProductAddonFailed, (state, { payload }) =>
      patch(state, { ...failed, ...payload, fromTacScreen: false }),
    )
    .addCase(actions.setSmartDeviceProducts, (state, { payload }) => patch(state, { smartDeviceProducts: payload }))

    .addCase(actions.setSelectedPlanToBuy, (state, { payload }) => {
      if (payload.selectedPlan === state.selectedPlan) return patch(state, payload);
      // No plan is ordered with what was chosen for another. The summary of a draft stays: its plan is being taken up.
      return patch(state, {
        ...payload,
        ...nothingChosen,
        ...noExtras,
        ...nothingArranged,
        selectedAddon: optionsOf(planWith(state.productList, payload.selectedPlan))[0] ?? null,
        selectedTvPackAddonIndex: 0,
        draftInfo: state.draftOrder && state.draftInfo,
      });
    })
    .addCase(actions.resetSelectedPlan, (state) => patch(state, { selectedPlan: null, productIndex: null }))
    .addCase(actions.optionSelected, (state, { payload }) => patch(state, payload))
    .addCase(actions.resetSelectedAddOn, (state) => patch(state, { selectedAddon: null, selectedAddonIndex: 0 }))
    .addCase(actions.planTvPackSelected, (state, { payload }) => patch(state, payload))
    .addCase(actions.setSelectedTVPack, (state, { payload }) => patch(state, { selectedTvPack: payload }))
    .addCase(actions.resetSelectedTVPack, (state) => patch(state, { selectedTvPack: null }))
    .addCase(actions.setSelectedDevice, (state, { payload }) => patch(state, { selectedSmartDevice: payload }))
    .addCase(actions.deviceUnselected, (state) => patch(state, { selectedSmartDevice: null }))
    .addCase(actions.setSelectedCallPlan, (state, { payload }) => patch(state, { selectedIdd: payload }))
    .addCase(actions.resetSelectedCallPlan, (state) => patch(state, { selectedIdd: null }))
    .addCase(actions.resetSelectedDeviceDraft, (state) => {
      state.selectedSmartDevice = null;
      state.draftInfo = { ...state.draftInfo, SmartDevices: null };
      const devices = state.draftOrder?.Data.Addons?.Devices;
      if (devices) devices.SmartDevices = null;
    })
    .addCase(actions.resetSelectedIddDraft, (state) => {
      state.selectedIdd = null;
      state.draftInfo = { ...state.draftInfo, idd: null };
      const calls = state.draftOrder?.Data.Addons?.VoicePlan;
      if (calls) calls.InternationalPlan = null;
    })
    .addCase(actions.resetSelectedTvPackDraft, (state) => {
      state.selectedTvPack = null;
      state.draftInfo = { ...state.draftInfo, tvPack: null };
      const extras = state.draftOrder?.Data.Addons;
      if (extras) extras.EntertainmentPlan = null;
    })
    .addCase(actions.draftInfoSet, (state, { payload }) => patch(state, { draftInfo: payload }))

    .addCase(actions.saveGuestUser, (state, { payload }) => patch(state, { ...done, guestUser: payload }))
    .addCase(actions.resetGuestUser, (state) => patch(state, { guestUser: nobody }))
    .addCase(actions.setOrderMobileNumber, (state, { payload }) => patch(state, { MobileNumber: payload }))
    .addCase(actions.setAlternateContactNumber, (state, { payload }) =>
      patch(state, { alternateContactNumber: payload }),
    )
    .addCase(actions.getInstallationSlots, (state, { payload }) =>
      patch(state, { ...done, installationSlots: payload }),
    )
    .addCase(actions.setInstallationTime, (state, { payload }) => patch(state, { selectedInstallationSlot: payload }))

    .addCase(actions.getDraftOrderSuccess, (state, { payload: draftOrder }) =>
      patch(state, { isLoading: false, hasDraftOrderError: false, draftOrder, MobileNumber: draftOrder.MobileNumber }),
    )
    .addCase(actions.getDraftOrderFailed, (state) => patch(state, { isLoading: false, hasDraftOrderError: true }))
    .addCase(actions.resetDraftOrder, (state) =>
      patch(state, { draftOrder: null, draftInfo: null, ...nothingArranged }),
    )

    .addCase(actions.submitRatingSuccess, (state, { payload }) => patch(state, { ...done, ratingDone: payload }))
    .addCase(actions.skipRatingSuccess, (state, { payload }) => patch(state, { ...done, ratingSkipped: payload }))

    .addMatcher(isAnyOf(actions.deleteDraftOrderSuccess, actions.draftOrderForgotten), (state) =>
      patch(state, { ...done, draftOrder: null }),
    )
    .addMatcher(isAnyOf(actions.getDraftOrderStarted, actions.deleteDraftOrderStarted), (state) =>
      patch(state, { isLoading: true }),
    )
    .addMatcher(isAnyOf(actions.submitRatingStarted, actions.skipRatingStarted), (state) =>
      patch(state, { isLoading: true, hasError: true }),
    )
    .addMatcher(
      isAnyOf(
        actions.tacVerificationStarted,
        actions.getJwtTokenStarted,
        actions.getProductListStarted,
        actions.getProductAddonStarted,
      ),
      (state) => patch(state, loading),
    )
    .addMatcher(
      isAnyOf(
        actions.tacRequestFailed,
        actions.getJwtTokenFailed,
        actions.getProductListFailed,
        actions.deleteDraftOrderFailed,
        actions.submitRatingFailed,
        actions.skipRatingFailed,
      ),
      (state) => patch(state, failed),
    ),
);

export const homeSignUpOf = (state: RootState) => state.ostraHome.ostraHome;

/** The plan that is being bought, when the list holds it. */
export const chosenPlanOf = (state: RootState) =>
  planWith(homeSignUpOf(state).productList, homeSignUpOf(state).selectedPlan);
